#include "CDLGSTATE_DEFAULT.h"
#include "speechdialog/common/menus.h"
#include <cstdarg>
#include <cstdlib>

namespace Speech
{
CDLGSTATE_DEFAULT::CDLGSTATE_DEFAULT() = default;
CDLGSTATE_DEFAULT::~CDLGSTATE_DEFAULT() = default;

CSpeechDlgCmd CDLGSTATE_DEFAULT::onPTT(unsigned short&, EFunctionBlocks) { return to(RECOG); }
// "New entry" leads here: the dialog asks its question in one of the two, or has none.
CSpeechDlgCmd CDLGSTATE_DEFAULT::onPreAction(unsigned short&, EFunctionBlocks) { return to(DEFAULT); }
CSpeechDlgCmd CDLGSTATE_DEFAULT::onDefault(unsigned short& step, EFunctionBlocks block)
{
    FLOW(step) BLOCK(FB_ENTRY) return to(RECOG);
}
CSpeechDlgCmd CDLGSTATE_DEFAULT::onGCChanged(unsigned short&, EFunctionBlocks) { return to(CANCEL); }
CSpeechDlgCmd CDLGSTATE_DEFAULT::onRecogDone(unsigned short&, EFunctionBlocks) { return EType::NO_TRANSITION; }
CSpeechDlgCmd CDLGSTATE_DEFAULT::onRecognizerProcessing(unsigned short&, EFunctionBlocks) { return EType::NO_TRANSITION; }

// Listens once and hands on what was heard.
CSpeechDlgCmd CDLGSTATE_DEFAULT::onRecog(unsigned short& step, EFunctionBlocks block)
{
    enum
    {
        RESULT_TIMED_OUT = 46
    };
    enum
    {
        RECOGNISED = 1,
        TIMED_OUT = 2,
        NOT_UNDERSTOOD = 3
    };
    static bool prompterBusy;
    static unsigned outcome;
    FLOW(step)
    {
        ANY_BLOCK
        {
            ++timesListened;
            listener = this;
            if (flag(dyn_Sys_PTT_Pressed))
            {
                setFlag(dyn_Sys_PTT_Pressed, 0);
                PROMPT(TXT_GENERIC_START);
            }
            REQUEST(System_Recognizer_Abort);
            ASK(System_Recognizer_Start, m_recogniserValue2, m_recogniserValue1, m_recogniserValue3);
            if (resultCode() == RESULT_TIMED_OUT) return to(TIMEOUT);
            CHECK();
            FETCH((prompterBusy), System_PromptAndRecognize_WaitForPrompterIdle);
            if (prompterBusy) DETOUR(RECOGNIZER_PROCESSING);

            FETCH((outcome), System_Recognizer_Result);
            if (outcome == RECOGNISED)
            {
                DETOUR(RECOG_DONE);
                m_context->getVoiceCommandService().resetASRFailureCount();
                return to(dialog::Intent_Listener_Disambiguation, ENTERED_BY_INTENT);
            }
            if (outcome == NOT_UNDERSTOOD) return to(NOTHING_UNDERSTOOD);
            if (outcome == TIMED_OUT) return to(TIMEOUT);
            FINISH();
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::onTimeout(unsigned short&, EFunctionBlocks)
{
    m_context->getVoiceCommandService().increaseASRFailureCount();
    return to(dialog::ASRFailure, DEFAULT);
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::onNothingUnderstood(unsigned short&, EFunctionBlocks)
{
    m_context->getVoiceCommandService().increaseASRFailureCount();
    return to(dialog::ASRFailure, DEFAULT);
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::onCancel(unsigned short& step, EFunctionBlocks block)
{
    FLOW(step)
    {
        ANY_BLOCK
        {
            REQUEST(System_Prompt_Abort);
            REQUEST(System_Recognizer_Abort);
            FINISH();
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::onInterrupt(unsigned short& step, EFunctionBlocks block)
{
    FLOW(step)
    {
        ANY_BLOCK
        {
            // No DIALOG_END follows.
            setFlag(dyn_Sys_PTT_Pressed, 0);
            clear(SLOT_FREE_TEXT);
            REQUEST(System_Recognizer_Abort);
            REQUEST(System_Prompter_Stop);
            TERMINATE();
        }
    }
}

// The driver uses a control instead of speaking.
CSpeechDlgCmd CDLGSTATE_DEFAULT::onControlInterrupt(unsigned short& step, EFunctionBlocks block)
{
    FLOW(step)
    {
        ANY_BLOCK
        {
            REQUEST(System_Prompt_Abort);
            REQUEST(System_Recognizer_Abort);
            return to(CONTROL);
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::onControl(unsigned short& step, EFunctionBlocks block)
{
    FLOW(step) ANY_BLOCK FINISH();
}

// Another dialog is about to take over.
CSpeechDlgCmd CDLGSTATE_DEFAULT::onPopupSet(unsigned short& step, EFunctionBlocks block)
{
    FLOW(step)
    {
        ANY_BLOCK
        {
            VOICE_PAD();
            return EType::NO_TRANSITION;
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::onDialogEnd(unsigned short& step, EFunctionBlocks block)
{
    FLOW(step)
    {
        ANY_BLOCK
        {
            setFlag(dyn_Sys_PTT_Pressed, 0); // It may end before it has listened.
            clear(SLOT_FREE_TEXT);           // or it is read out as that of another message
            if (!m_endPromptSuppressed && status(res_HighSyncConnectionBuiltUp)) PROMPT_NO_WAIT(TXT_DIALOG_END);
            REQUEST(System_Prompter_Stop);
            TERMINATE();
        }
    }
}

// Every dialog passes through here before it ends. Error handling does too, so a failure goes unheeded.
CSpeechDlgCmd CDLGSTATE_DEFAULT::onPostAction(unsigned short& step, EFunctionBlocks block)
{
    FLOW(step)
    {
        ANY_BLOCK
        {
            if (status(res_HighSyncConnectionBuiltUp)) TRY(System_Prompt_Execute, "", 0, 0, false);
            return EType::NO_TRANSITION;
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::onGeneralSDCError(unsigned short& step, EFunctionBlocks block)
{
    static Text failed;
    FLOW(step)
    {
        ANY_BLOCK
        {
            failed = failedRequest();
            REQUEST(System_Prompt_Abort);
            REQUEST(System_Recognizer_Abort);
            if (failed == "System_Prompt")
            {
                REQUEST(System_Prompter_Stop);
                TERMINATE();
            }
            if (failed == "System_Prompter_Prepare") TERMINATE();
            if (failed == "System_Prompter_Stop") TERMINATE();
            if (!status(res_HighSyncConnectionBuiltUp)) TERMINATE();
            CLOSE_NO_WAIT(TXT_NOT_POSSIBLE_NOW);
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::carryOut(int intent)
{
    CSpeechIntent* understood = hmiplugin::get<IIntentService>()->getIntent(intent);
    if (!understood) return to(dialog::DEFAULT, DIALOG_END);
    const CSpeechDlgCmd target = hmiplugin::get<IIntentService>()->getTargetState(intent);
    begun = nullptr;
    if (target.state() == ENTERED_BY_INTENT && target.block() == FB_ENTRY)
    {
        beginTask(dialog::Id(target.dialogId()));
        forgetHeardBy(dialog::Id(target.dialogId())); // He brings his own words only.
    }
    understood->writeSlotValuesToTargetState();
    return target;
}

void CDLGSTATE_DEFAULT::beginTask(dialog::Id dialog)
{
    constexpr dialog::Id partsOfAnyTask[] = {
        dialog::Back,          dialog::NewEntry, dialog::Cancel,          dialog::Help,
        dialog::VoiceCommands, dialog::Options,  dialog::Disamb_NextPage, dialog::Disamb_PreviousPage,
    };
    if (std::ranges::count(partsOfAnyTask, dialog)) return;
    const auto stateOf = [](dialog::Id id) { return hmiplugin::get<IDialogStateService>()->getDialogState(id); };
    begun = stateOf(dialog);

    // An address may wait for its country or state, and either can answer. Whatever else he begins, he has left it: the next
    // country would go on with it, and "back" would change a Japanese one.
    const auto entersLevelAboveCity = [&](const CSpeechDialog* state)
    { return state == stateOf(dialog::Nav_EnterCountry) || state == stateOf(dialog::Nav_EnterStateProvince); };
    if (entersLevelAboveCity(listener) && entersLevelAboveCity(begun)) return;
    forgetWholeAddress();
    setFlag(dyn_Nav_AddressInput_OneShot_JP, 0);
}

void CDLGSTATE_DEFAULT::forgetHeardBy(dialog::Id dialog)
{
    CSpeechDialog* other = hmiplugin::get<IDialogStateService>()->getDialogState(dialog);
    if (other) static_cast<CDLGSTATE_DEFAULT*>(other)->forgetHeard();
}

void CDLGSTATE_DEFAULT::forgetWholeAddress()
{
    forgetHeardBy(dialog::Nav_SetDestinationByAddress);
    forgetHeardBy(dialog::Nav_SetDestinationByAddress_CN);
}

void CDLGSTATE_DEFAULT::forgetHeard()
{
    constexpr unsigned slots[] = {
#define SLOT(id, name) id,
#include "vocabulary/slots.def"
    };
    for (const unsigned slot : slots)
        if (slot >= FIRST_RECOGNISER_SLOT) clear(ESlot(slot));
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::functionBlockNotInState(EFunctionBlocks block, const char* file, int line,
                                                         const char* handler)
{
    HmiAssertComment("false", file, line, handler, false, "CSpeechDialog::FunctionBlock not in state %d", int(block));
    return to(dialog::DefaultErrorHandling, DEFAULT);
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::makeRequest_(const char* name, const char* types, ...)
{
    CSpeechDlgCmd command{THmiString<char>(name)};
    std::va_list values;
    va_start(values, types);
    for (; *types; ++types)
    {
        switch (*types)
        {
            case 'u': command.params().push(va_arg(values, unsigned)); break;
            case 'i': command.params().push(va_arg(values, int)); break;
            case 'b': command.params().push(va_arg(values, int) != 0); break;
            case 's': command.params().push(va_arg(values, const char*)); break;
            case 't': command.params().push(*va_arg(values, const Text*)); break;
        }
    }
    va_end(values);
    return command;
}

void CDLGSTATE_DEFAULT::comeBack(unsigned short& step, unsigned short resume)
{
    step = resume;
    const CDialogPosition position{dialog::current, CURRENT, resume, FB_ENTRY};
    m_context->setReturnPositionByConfirmation(position);
    m_context->setReturnPositionByNegation(position);
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::errorHandling(unsigned short& step, unsigned short resume)
{
    comeBack(step, resume);
    return to(dialog::DefaultErrorHandling, DEFAULT);
}

// Something that the driver relies on has failed: whatever the result code, the dialog ends, and as a rule says so.
CSpeechDlgCmd CDLGSTATE_DEFAULT::notDone()
{
    return to(dialog::DefaultErrorHandling, DEFAULT, block::DefaultErrorHandling::NOT_DONE);
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::finishedQuietly()
{
    m_endPromptSuppressed = 1;
    return EType::FINISHED;
}

int CDLGSTATE_DEFAULT::resultCode() { return hmiplugin::get<ISDCDispatcher>()->getResultCode(); }
const char* CDLGSTATE_DEFAULT::failedRequest()
{
    const std::string_view name = hmiplugin::get<ISDCDispatcher>()->getFailedCommandName();
    return name.data() + (name.starts_with("SDC_") ? 4 : 0);
}
SDC_Params& CDLGSTATE_DEFAULT::resultParams() { return hmiplugin::get<ISDCDispatcher>()->getResultParams(); }

void CDLGSTATE_DEFAULT::takeScreen_(int& screen)
{
    int detail, line;
    take_<request::answer::HMI_GraphicalContext_Get>(screen, detail, line);
}

int CDLGSTATE_DEFAULT::takeLineNumber()
{
    const int line = number(SLOT_RECOG_LINE_NUMBER);
    clear(SLOT_RECOG_LINE_NUMBER);
    return line;
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::listen(const Listening& what)
{
    prepareListening(what);
    return to(RECOG);
}

void CDLGSTATE_DEFAULT::prepareListening(const Listening& what)
{
    if (what.onlyThis || !flag(dyn_Sys_PTT_Pressed)) hmiplugin::get<IIntentService>()->getRuleset().clear();
    m_context->getVoiceCommandService().resetVoiceCommands();
    m_context->getVoiceCommandService().resetVoiceCommandLevel();
    closeQuestion();
    if (what.afresh)
    {
        leaveTask();
        forgetEarlier(m_slots, mainScreen());
        beginsAfresh = true;
    }
    expect(what);
}

void CDLGSTATE_DEFAULT::closeQuestion()
{
    for (const intent::Id answer : answers) giveBack(answer);
    answers.clear();
}

void CDLGSTATE_DEFAULT::leaveTask()
{
    begun = nullptr;
    beginsAfresh = false; // what a list gets back now counts
    closeQuestion();
    giveBack(intent::Gen_Correct);
    giveBack(intent::Phone_TriggerCall);
}

// It leads to its own dialog again. "Call" has none: as a command, it means whoever is on the screen.
void CDLGSTATE_DEFAULT::giveBack(intent::Id answer)
{
    CSpeechIntent* intent = hmiplugin::get<IIntentService>()->getIntent(answer);
    if (!intent) return;
    if (answer != intent::Phone_TriggerCall) return intent->clearCurrentTargetState();

    constexpr Target call = to(dialog::Com_Contacts_Call, PRE_ACTION);
    const CSpeechDlgCmd target = hmiplugin::get<IIntentService>()->getTargetState(answer);
    if (target.dialogId() != call.dialog || target.state() != call.state)
        hmiplugin::get<IIntentService>()->setCurrentTargetState(answer, call);
}

void CDLGSTATE_DEFAULT::expect(const Listening& what)
{
    if (unaskedSince != timesListened) unaskedSince = ASKED; // Something else has begun since.
    const auto intents = [] { return hmiplugin::get<IIntentService>(); };
    if (begun && begun != listener) leaveTask(); // Whoever begins the dialog that has asked stays at his task.
    begun = nullptr;
    for (const auto& [said, leadsTo] : what.intents)
    {
        for (const auto intent : {said.intent, said.otherwise})
        {
            if (!intent) continue;
            intents()->setCurrentTargetState(intent, leadsTo);
            if (intent != intent::Gen_Correct) answers.push_back(intent);
        }
    }
    if (what.search != Search::unsaid)
    {
        setFlag(dyn_Com_ContactSearch_UseCase, what.search == Search::contact);
        setFlag(dyn_Ent_MediaSearch_UseCase, 0);
        setFlag(dyn_Ent_MusicSearch_UseCase, what.search == Search::music);
        setFlag(dyn_Nav_DestSearch_UseCase, what.search == Search::destination);
    }
    for (const auto& [group, weight, heard] : what.groups)
        if (heard) intents()->getRuleset().addRule(group, weight);
    for (const auto& [level, text, offered] : what.help)
        if (offered) m_context->getVoiceCommandService().setVoiceCommandForLevelAndAbove(level, text);
}

Listening::Answer CDLGSTATE_DEFAULT::asBefore(intent::Id said)
{
    if (!hmiplugin::get<IIntentService>()->getIntent(said)) return {intent::Id{}, {}};
    const CSpeechDlgCmd target = hmiplugin::get<IIntentService>()->getTargetState(said);
    return {said, to(dialog::Id(target.dialogId()), target.state(), target.block())};
}

void CDLGSTATE_DEFAULT::takeOption()
{
    set(SLOT_CODED_OPTION, hmiplugin::get<IDataPool>()->getCodedOptionValue(SLOT_RECOG_ENTRY_ID));
    clear(SLOT_RECOG_ENTRY_ID);
}

int CDLGSTATE_DEFAULT::draw(int n)
{
    // The product wraps, and so does its negation. The smallest number thus stays negative.
    int product = int(unsigned(std::rand()) * unsigned(std::rand()));
    if (product < 0) product = int(-unsigned(product));
    const bool powerOfTwo = (n & (n - 1)) == 0;
    return (powerOfTwo ? product & (n - 1) : product % n) + 1;
}

DIALOG_STATE(DEFAULT)
} // namespace Speech
