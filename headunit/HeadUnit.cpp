/*
 * Plays the dialog manager and the platform services for the speech dialogs, so that they run
 * without a vehicle. run() calls the handler at m_at and hands its command to follow(), which
 * executes a request, moves m_at, goes back to a stored position or ends the interaction. When a
 * recognition handler asks for the result before anything was heard, execute() keeps the question
 * and the loop stops; say(), staySilent() or mumble() then fill m_heard, answer that question and
 * let run() go on from the same m_at. Requests are answered from the script first, then by
 * improvise, then from the plain state. tell() writes the record, indented by the depth of
 * m_positions, while broken rules also end up in faults.
 */
#include "HeadUnit.h"
#include "names.h"
#include "speechdialogmanager/src/CommandListService.h"
#include "speechdialogmanager/src/CSpeechDialogStateFactory.h"
#include "speechdialogmanager/src/CSpeechIntentFactory.h"
#include <algorithm>
#include <cstdlib>

namespace headunit
{
namespace
{
// What the recogniser reports first
enum Outcome
{
    // Zero stays free for "nothing heard yet": execute() waits for the driver as long as
    // m_heard.outcome is 0.
    UNDERSTOOD = 1,
    SILENCE = 2,
    NOT_UNDERSTOOD = 3
};

bool leadToTheSame(const CSpeechDlgCmd& one, const CSpeechDlgCmd& other)
{
    return one.dialogId() == other.dialogId() && one.state() == other.state() && one.block() == other.block();
}

bool isClosing(const CSpeechDlgCmd& transition)
{
    // Follow() lets a dialog that runs alone make this transition, and run() then plays it like
    // its own handlers.
    return transition.dialogId() == dialog::DEFAULT && transition.state() == POST_ACTION;
}

// These entries of the entertainment menu start their source, which shows its screen.
struct MusicSource
{
    int entry, audioSource;
    Screen screen;
};
// Each row holds the menu entry, the audio source and the screen. Activating entry 889 in
// HMI_GC_ENT_MENU, for example, sets audioSource to AUDIO_USB and screen to HMI_GC_USB.
constexpr MusicSource musicSources[] = {{511, AUDIO_MUSIC_COLLECTION, HMI_GC_MUSIC_COLLECTION},
                                        {889, AUDIO_USB, HMI_GC_USB},
                                        {1502, AUDIO_SNAP_IN, HMI_GC_SNAP_IN},
                                        {4228, AUDIO_USB_2, HMI_GC_USB_2}};

bool searchesMusic(const CSpeechIntent& intent)
{
    constexpr unsigned searches[] = {dialog::Ent_MusicSearch, dialog::Ent_MusicSearch_Album, dialog::Ent_MusicSearch_Artist,
                                     dialog::Ent_MusicSearch_Genre, dialog::Ent_MusicSearch_Title};
    // An intent may have no default target, so this is tested before the target is read.
    return intent.defaultTargetState() && std::ranges::count(searches, intent.defaultTargetState()->dialogId());
}

// So many commands without listening or ending, and a flow goes on for ever.
constexpr int COMMAND_LIMIT = 5000;
} // namespace

HeadUnit* HeadUnit::running = nullptr;

HeadUnit::HeadUnit()
{
    // The library reaches the head unit through this one pointer, so a second object would
    // silently take over the services of the first.
    if (running) std::abort();
    running = this;
}

HeadUnit::~HeadUnit()
{
    // Dialogs and intents go while running still points here, so whatever their destructors look
    // up finds the head unit. Left to the members' own destruction, they would go after the
    // pointer is null.
    m_dialogs.clear();
    m_intents.clear();
    running = nullptr;
}

// The caller gets a void pointer and has to cast it back to the interface it asked for. Each base
// has its own address within the object, so the static_cast must come before the conversion to
// void*; a plain this would point to the wrong part. Names in missingServices give null even if
// the interface exists here.
void* HeadUnit::service(const std::string& interfaceName)
{
    if (missingServices.contains(interfaceName)) return nullptr;
    if (interfaceName == ISDCDispatcher::INTERFACE_NAME) return static_cast<ISDCDispatcher*>(this);
    if (interfaceName == IDataPool::INTERFACE_NAME) return static_cast<IDataPool*>(this);
    if (interfaceName == IIntentService::INTERFACE_NAME) return static_cast<IIntentService*>(this);
    if (interfaceName == IDialogStateService::INTERFACE_NAME) return static_cast<IDialogStateService*>(this);
    if (interfaceName == INameService::INTERFACE_NAME) return static_cast<INameService*>(this);
    return nullptr;
}

// The fault is kept even when recording is off, since tell() writes nothing then.
void HeadUnit::assertionFailed(const std::string& what)
{
    faults.push_back(what);
    tell("FAULT " + what);
}

void HeadUnit::handlerMissing(const std::string& handler)
{
    assertionFailed(nameOf(Kind::dialog, m_at.dialogId) + " has no " + handler);
}

// ---------------------------------------------------------------------------------------------------------------------
// What happens

void HeadUnit::start(dialog::Id dialog, DialogState state, unsigned block)
{
    // Only start() forgets the rules, the voice commands, the noted bindings and the recogniser
    // slots. runAlone() goes straight to begin(), so what was set up beforehand is still there for
    // the dialog.
    m_aloneDialog = dialog::none;
    m_ruleset.clear();
    m_voiceCommands = {};
    m_newBindings.clear();
    // The objects stay and only their slots are emptied. An entry can be null, because
    // getDialogState() leaves one behind for an identifier that the factory has no dialog for.
    for (auto& [id, object] : m_dialogs)
        if (object) object->slots().recogniserSlots().clear();
    begin(dialog, state, block);
}

void HeadUnit::runAlone(dialog::Id dialog, DialogState state, unsigned block)
{
    m_aloneDialog = dialog;
    begin(dialog, state, block);
}

void HeadUnit::begin(dialog::Id dialog, DialogState state, unsigned block)
{
    m_listening = false;
    m_positions.clear();
    m_ending = m_leftOpen = false;
    // This reaches only the dialogs that exist by now. Those created later get the same call in
    // getDialogState().
    for (auto& [id, object] : m_dialogs)
        if (object) object->beginInteraction(*this);
    m_at = {dialog, state, 0, EFunctionBlocks(block)};
    run();
}

void HeadUnit::raise(DialogState event)
{
    m_listening = false;
    // Assigned rather than added, so an event after an earlier end opens the interaction again:
    // the next FINISHED leads through DIALOG_END once more. An event that is DIALOG_END itself
    // counts as that closing run.
    m_ending = event == DIALOG_END;
    // Stored positions are kept, so an event in the middle of a detour can still lead back. The
    // step starts at 0 in the event's handler.
    follow({dialog::current, event, FB_ENTRY});
    run();
}

void HeadUnit::say(intent::Id intent, SlotValues heard) { say({{intent, std::move(heard)}}); }
void HeadUnit::say(const std::vector<Meaning>& meanings)
{
    // The order of meanings becomes the order of entries, and System_Recognizer_Result reports the
    // first of them. An identifier without an intent object still counts as heard; it just has no
    // values to store.
    Utterance utterance{UNDERSTOOD};
    for (const auto& [intent, heard] : meanings)
    {
        utterance.intents.push_back(intent);
        CSpeechIntent* understood = getIntent(intent);
        if (!understood) continue;
        // Replaces the values of earlier utterances. The insert below does not overwrite, so a
        // SLOT_RECOG_MUSIC_READY given by the caller wins over "1".
        understood->recognisedValues() = heard;
        // With each search the recogniser tells whether it knows the music yet.
        if (searchesMusic(*understood)) understood->recognisedValues().insert({SLOT_RECOG_MUSIC_READY, Slot{{"1"}}});
    }
    // Has to come last: it runs the dialogs, which read the values stored above.
    hear(std::move(utterance));
}
void HeadUnit::staySilent() { hear({SILENCE}); }
void HeadUnit::mumble() { hear({NOT_UNDERSTOOD}); }

void HeadUnit::hear(Utterance utterance)
{
    if (!m_listening) return assertionFailed("The driver speaks, but nobody listens");
    m_heard = std::move(utterance);
    m_listening = false;
    // With an outcome in m_heard the same request no longer waits but gets its answer. m_at has
    // not moved since, so run() calls the recognition handler again and it finds that answer.
    execute(*m_question);
    run();
}

void HeadUnit::pretendAnswer(const Answer& answer, request::Name request)
{
    // A success leaves the older name in place, so an error handler can still ask for it after
    // requests of its own have succeeded.
    if (answer.code != 1) m_failedCommand = request.text;
    m_resultCode = answer.code;
    m_results = SDC_Params(answer.results);
}

CSpeechDlgCmd HeadUnit::call(dialog::Id dialog, DialogState state, unsigned short& step, unsigned block)
{
    // Without old positions, storedPosition() afterwards shows what this very call has stored. The
    // returned command is neither executed nor followed.
    m_positions.clear();
    m_at = {dialog, state, step, EFunctionBlocks(block)};
    return getDialogState(dialog)->gotoState(state, step, EFunctionBlocks(block));
}

// ---------------------------------------------------------------------------------------------------------------------
// The dialog manager

void HeadUnit::run()
{
    // Each round is one handler call and its command. The loop is left when follow() says that the
    // driver has to speak or the interaction is over.
    for (int commands = 0; commands < COMMAND_LIMIT; ++commands)
    {
        CSpeechDialog* dialog = getDialogState(m_at.dialogId);
        if (!dialog) return; // reported
        // Recognition runs in a handler of its own, so the one that asked is remembered here;
        // describeFromHere() needs it to shorten names.
        if (m_at.state != RECOG)
            m_asked = m_at.state;
        else if (m_at.step == 0)
        {
            // Step 0 means that a new recognition begins. The last utterance must go, or its
            // outcome would answer the new question at once and nobody would listen.
            m_previousDialog = m_at.dialogId;
            m_heard = {};
        }
        // A step by hand is a change, also one that leads back.
        if (m_at.state == CONTROL && m_at.step == 0) m_knownScreen = 0;
        // Cleared before the call, because the handler sets it by storing a position while it
        // runs.
        m_detour = false;
        if (!follow(dialog->gotoState(m_at.state, m_at.step, m_at.block))) return;
    }
    assertionFailed("The dialogs go on for ever");
}

bool HeadUnit::follow(const CSpeechDlgCmd& command)
{
    // Coming back from the closing post-action counts for the very next command alone, so the flag
    // is read and reset in one go.
    const bool closed = std::exchange(m_closed, false);
    switch (command.type())
    {
        case EType::REQUEST: return execute(command);
        case EType::TRANSITION:
        {
            const CSpeechDlgCmd target = resolved(command);
            // "Current" and "previous" have been resolved by now, so a dialog that names itself in
            // this way does not count as leaving. The closing and the default error handling are
            // played even when a dialog runs alone.
            const bool leaves = m_aloneDialog && target.dialogId() != m_aloneDialog && !isClosing(target) &&
                                target.dialogId() != dialog::DefaultErrorHandling;
            if (recording && (routine || leaves || !isRoutine(target))) tell("-> " + describeFromHere(target));
            // If this handler call has stored a position, the other dialog is taken as done and
            // control goes straight back there. Otherwise the run stops here, with the transition
            // as its last line.
            if (leaves) return m_detour && follow(EType::NO_TRANSITION);
            m_at = {target.dialogId(), target.state(), 0, target.block()};
            m_ending |= target.state() == DIALOG_END;
            return true;
        }
        case EType::NO_TRANSITION:
            if (m_positions.empty())
            {
                end("NO_TRANSITION");
                return false;
            }
            // Has to be worked out before m_at is overwritten by the position to return to.
            m_closed = m_at.dialogId == dialog::DEFAULT && m_at.state == POST_ACTION;
            m_at = m_positions.back();
            m_positions.pop_back();
            return true;
        case EType::FINISHED:
            // The first FINISHED of a whole interaction does not end it but sends the same dialog
            // through DIALOG_END. The FINISHED that follows finds m_ending set and gets to the end
            // below. A dialog that runs alone ends at once.
            if (!m_ending && !m_aloneDialog)
            {
                m_ending = true;
                // Remembered because closed describes this command only, and the verdict is given
                // after DIALOG_END has run.
                m_leftOpen = !closed;
                m_positions.clear();
                return follow({m_at.dialogId, DIALOG_END, FB_ENTRY});
            }
            break;
        case EType::TERMINATED: break;
    }
    std::string how = command.type() == EType::FINISHED ? "FINISHED" : "TERMINATED";
    if (!closed) how += " without closing";
    if (getDialogState(m_at.dialogId)->endPromptSuppressed()) how += " quietly";
    // A whole interaction is told in one of two ways instead. "The end" takes a closing right
    // before both FINISHED commands, the one that led to DIALOG_END and the last one.
    if (!m_aloneDialog) how = closed && !m_leftOpen ? "the end" : "the end, but nothing was closed";
    end(how);
    return false;
}

void HeadUnit::end(const std::string& how)
{
    // Emptied before the line is written, so that it is not indented like a detour.
    m_positions.clear();
    tell(how);
}

CSpeechDlgCmd HeadUnit::resolved(CSpeechDlgCmd command) const
{
    if (command.type() != EType::TRANSITION) return command;
    unsigned dialogId = command.dialogId();
    if (dialogId == dialog::current) dialogId = m_at.dialogId;
    if (dialogId == dialog::previous) dialogId = m_previousDialog;
    // The result depends on m_at, so a target that is to be used later must be resolved before
    // control moves on.
    return {dialogId, command.state() == STATUS_CURRENT ? m_at.state : command.state(), command.block()};
}

void HeadUnit::setReturnPositionByConfirmation(const CDialogPosition& position)
{
    m_detour = true;
    // The handler gives only step and block; dialog and state are those of the handler that runs.
    // The innermost detour is the last element and returns first.
    m_positions.push_back({m_at.dialogId, m_at.state, position.step, position.block});
}

// The second half of a detour; both halves store one position.
void HeadUnit::setReturnPositionByNegation(const CDialogPosition& position)
{
    // Stores nothing. It expects the confirming half to have come first and compares the steps.
    if (m_positions.empty() || m_positions.back().step != position.step)
        assertionFailed("A detour stores two different positions");
}

std::optional<CDialogPosition> HeadUnit::storedPosition() const
{
    if (m_positions.empty()) return std::nullopt;
    return m_positions.back();
}

// ---------------------------------------------------------------------------------------------------------------------
// Requests

void HeadUnit::answer(request::Name request, Answer answer) { this->answer(request.text + 4, std::move(answer)); }
void HeadUnit::answer(const std::string& request, Answer answer)
{
    if (!isRequest(request)) assertionFailed("There is no request " + request);
    // Answers to the same request queue up and are used in the order they were given. An unknown
    // request is reported but queued all the same.
    m_script[request].push_back(std::move(answer));
}
const Answer* HeadUnit::unaskedAnswer() const
{
    // Goes by the name of the request, not by the time of scripting. Empty queues are skipped,
    // since used-up scripts and plain look-ups leave them in the map.
    for (const auto& [request, answers] : m_script)
        if (!answers.empty()) return &answers.front();
    return nullptr;
}

bool HeadUnit::execute(const CSpeechDlgCmd& command)
{
    const std::string fullName(command.request().begin(), command.request().end());
    // Drops a prefix of four characters: SDC_System_Prompt_Execute becomes System_Prompt_Execute.
    // The minimum keeps substr() from throwing on a shorter name.
    const std::string name = fullName.substr(std::min<std::size_t>(4, fullName.size()));
    if (!isRequest(name)) assertionFailed("There is no request " + fullName);

    if (name == "System_Recognizer_Result" && m_at.state == RECOG && !m_heard.outcome)
    {
        m_question = command;
        // Comes before tellListening(), which lists what is collected here.
        noteExpectedAnswers();
        if (recording) tellListening();
        m_listening = true;
        return false;
    }
    Answer answer = answerFor(name, command.params());
    if (!canAnswer(name, answer.results))
        assertionFailed(name + " cannot answer" + describeValues(name, answer.results, true, true));
    // Must follow answerFor(), which compares the old value with the screen. With 5 known and 7 on
    // display, HMI_GraphicalContext_WaitForChange_Timeout answers 1; then 7 is known, and asking
    // again without a change answers 2.
    if (name.starts_with("HMI_")) m_knownScreen = screen;
    pretendAnswer(answer, {fullName.c_str()});
    if (recording && (routine || !isRoutine(name) || answer.code != 1 || !answer.slots.empty()))
    {
        std::string line = name + describeValues(name, command.params().values(), false, typed);
        if (!answer.results.empty()) line += " =" + describeValues(name, answer.results, true, typed);
        if (answer.code != 1) line += " ! " + std::to_string(answer.code);
        tell(line);
    }
    // The values go to the dialog that asked, before its handler runs again and may read them.
    if (auto* dialog = getDialogState(m_at.dialogId))
        for (const auto& [slot, value] : answer.slots) dialog->slots().setSlot(slot, value);
    return true;
}

// The pointer leads into m_failedCommand or to a literal, so it holds only until the next failure
// is stored. In GENERAL_ERROR the name comes without its prefix.
const char* HeadUnit::getFailedCommandName()
{
    if (m_at.state != GENERAL_ERROR) return m_failedCommand.c_str();
    if (m_failedCommand == "SDC_System_Prompt_Execute") return "System_Prompt";
    return m_failedCommand.c_str() + std::min<std::size_t>(4, m_failedCommand.size());
}

// As the script says, or from the plain state of the head unit.
Answer HeadUnit::answerFor(const std::string& request, const SDC_Params& params)
{
    // Takes signed and unsigned parameters alike. A missing one, or one of another type, counts as
    // 0.
    const auto number = [&](std::size_t i)
    {
        if (i >= params.values().size()) return 0;
        if (const auto* value = std::get_if<unsigned>(&params.values()[i])) return int(*value);
        const auto* value = std::get_if<int>(&params.values()[i]);
        return value ? *value : 0;
    };
    const auto text = [&](std::size_t i)
    {
        if (i >= params.values().size()) return Text();
        if (const auto* value = std::get_if<Text>(&params.values()[i])) return *value;
        if (const auto* value = std::get_if<std::string>(&params.values()[i])) return Text(value->c_str());
        return Text(std::to_string(number(i)).c_str());
    };
    const auto opensScreen = request == "HMI_GraphicalContext_Set" || request == "HMI_GraphicalContext_Execute" ||
                             request == "HMI_GraphicalContext_WaitForState" || request == "HMI_ShiftLeft";

    std::optional<Answer> scripted;
    if (auto& answers = m_script[request]; !answers.empty())
    {
        scripted = std::move(answers.front());
        answers.pop_front();
    }
    else if (improvise)
        scripted = improvise(request);
    // A scripted or improvised answer replaces everything below, side effects included: a scripted
    // HMI_GraphicalContext_Set does not empty parentScreens. Only the screen it reports is taken
    // over, so that later plain answers agree with it.
    if (scripted)
    {
        if (opensScreen && !scripted->results.empty())
            if (const auto* shown = std::get_if<int>(&scripted->results[0])) screen = *shown;
        return *scripted;
    }

    const auto slot = ESlot(number(0));
    CSpeechIntent* intent = request.starts_with("System_") ? getIntent(number(0)) : nullptr;
    CSpeechDialog* dialog = getDialogState(m_at.dialogId);
    if (request == "HMI_GraphicalContext_Get") return {.results = {screen, 0, 0}};
    if (request == "HMI_GraphicalContext_Set")
    {
        parentScreens.clear();
        return {.results = {screen = number(0)}};
    }
    if (opensScreen) return {.results = {screen}};
    if (request == "HMI_GraphicalContext_InParentList")
    {
        for (std::size_t i = 0; i < params.values().size(); ++i)
            if (number(i) == screen || std::ranges::count(parentScreens, number(i))) return {.results = {true, number(i)}};
        return {.results = {false, 0}};
    }
    if (request == "HMI_GraphicalContext_WaitForChange_Timeout") return {.code = screen == m_knownScreen ? 2 : 1};
    if (request == "HMI_GraphicalContext_Parent_Get") return {.results = {parentScreens.empty() ? 0 : parentScreens[0]}};
    if (request == "HMI_AudioContext_Get") return {.results = {audioSource}};
    if (request == "HMI_MenuEntry_Activate" && number(0) == HMI_GC_ENT_MENU)
        for (const MusicSource& source : musicSources)
            if (source.entry == number(1))
            {
                audioSource = source.audioSource;
                screen = source.screen;
                parentScreens = {HMI_GC_ENT_MENU};
            }
    if (request == "HMI_Language_Get") return {.results = {language}};
    if (request == "System_IntentGroup_Active")
        return {.results = {std::ranges::count(m_ruleset.rules(), unsigned(number(0)), &CSpeechRuleset::Rule::groupId) > 0}};
    if (request == "System_Recognizer_Result") return {.results = {m_heard.outcome, m_heard.intent()}};
    // Entries count from 1. Entry 0 wraps round to a huge index and gives 0, like any entry past
    // the end.
    if (request == "System_Recognizer_Result_By_EntryNumber") return {.results = {m_heard.intent(number(0))}};
    // Later meanings move up: without 7, the list 7, 9 has 9 as its first entry.
    if (request == "System_RemoveIntentFromResult") std::erase(m_heard.intents, number(0));
    if (request == "System_WasIntentRecognized") return {.results = {std::ranges::count(m_heard.intents, number(0)) > 0}};
    if (request == "System_ActivateRecogSlotsForIntent" && intent) return {.slots = intent->recognisedValues()};
    if (request == "System_Intent_ClearAllSlots" && intent) intent->recognisedValues().clear();
    if (request == "System_Intent_RecogSlotValue_Add" && intent)
    {
        // Adds to what was heard and skips a value that is already there. The intent then counts
        // as recognised too, behind the others.
        auto& items = intent->recognisedValues()[ESlot(number(1))].items;
        if (const Text added = text(2); std::ranges::find(items, added) == items.end()) items.push_back(added);
        if (!std::ranges::count(m_heard.intents, number(0))) m_heard.intents.push_back(number(0));
    }
    if (request == "System_ClearAllSlots")
        for (auto& [id, object] : m_dialogs)
            if (object) object->slots().recogniserSlots().clear();
    if (request == "System_Recognition_Levels_Get")
        return {.results = {m_voiceCommands.failureCount(), m_voiceCommands.level()}};
    // Level 0 stands for the current level.
    if (request == "System_VoiceCommand_Get")
        return {.results = {int(m_voiceCommands.voiceCommand(number(0) ? number(0) : m_voiceCommands.level()))}};
    if (request == "System_Slot_Persistence_Set") m_keptSlots[slot] = dialog->slots().getSlot(slot);
    if (request == "System_Slot_Persistence_Get") return {.slots = {{slot, m_keptSlots[slot]}}};
    if (request == "Gen_Search_Result_Filter")
    {
        // true, SLOT, value: drops the candidates that have this value, and so does SLOT, value, true.
        const bool first = std::holds_alternative<bool>(params.values()[0]);
        const bool drop = first || params.values().size() > 2;
        // With SLOT, value the parameter drop is false, so a candidate goes when it differs: "b"
        // leaves only b of a, b, c. With drop true it goes when it is equal, which leaves a and c.
        dropCandidates(ESlot(number(first)), [&](const Text& value) { return (value == text(first + 1)) == drop; });
    }
    return {};
}

// A candidate is one place in all recogniser slots of the dialog that have as many items as this one. What is kept of them
// beyond the recognition loses it too.
void HeadUnit::dropCandidates(ESlot slot, const std::function<bool(const Text&)>& dropped)
{
    SlotValues& slots = getDialogState(m_at.dialogId)->slots().recogniserSlots();
    // A copy, because the loop also shortens the slot that is filtered by. Dropping b from a, b, c
    // turns 1, 2, 3 in another slot into 1, 3, while a slot with two items stays as it is.
    const std::vector<Text> filtered = slots[slot].items;
    for (auto& [id, candidates] : slots)
    {
        if (candidates.items.size() != filtered.size()) continue;
        const std::vector<Text> all = std::exchange(candidates.items, {});
        for (std::size_t i = 0; i < all.size(); ++i)
            if (!dropped(filtered[i])) candidates.items.push_back(all[i]);
        // Compared with the items before the filtering, so a kept slot that holds something else
        // is left alone.
        if (m_keptSlots[id].items == all) m_keptSlots[id] = candidates;
    }
}

// ---------------------------------------------------------------------------------------------------------------------
// What came out

void HeadUnit::tell(const std::string& line)
{
    if (!recording) return;
    const auto told = [this](const CDialogPosition& position) { return routine || !isStarting(position.dialogId); };
    // A position stored by the running handler is not a level yet: the line still belongs to that
    // handler. It is the last element, so the count stops one short of the end.
    const auto justStored = m_detour && !m_positions.empty();
    const auto depth = std::count_if(m_positions.begin(), m_positions.end() - justStored, told);
    // Two blanks and two more for each level, up to five: depth 3 gives 8, and depth 5 or more
    // gives 12.
    m_record.append(2 + 2 * std::min<std::size_t>(depth, 5), ' ');
    m_record += line + "\n";
}

bool HeadUnit::isStarting(unsigned dialogId) const
{
    // For a dialog that runs alone nothing counts as the start, so its lines are told even if it
    // is one of these two.
    return !m_aloneDialog && (dialogId == dialog::EVENT_START || dialogId == dialog::Event_PTT);
}

bool HeadUnit::isRoutine(const std::string& request) const
{
    const bool forDriver =
        request == "System_Prompt_Execute" || request == "System_VoicePad_Text_Set" || request == "HMI_ShowSIDOnDisplay";
    // What the driver hears or sees is told even during the start and the recognition.
    const bool preparing = (isStarting(m_at.dialogId) || m_at.state == RECOG) && !forDriver;
    const bool dispatching = m_at.dialogId == dialog::Intent_Listener_Disambiguation && m_at.state == ENTERED_BY_INTENT;
    const bool clearing = m_at.state == SET_POPUP;
    const bool ending = m_at.state == DIALOG_END && request == "System_Prompter_Stop";
    return preparing || dispatching || clearing || ending;
}

bool HeadUnit::isRoutine(const CSpeechDlgCmd& transition) const
{
    const bool dispatch = transition.dialogId() == dialog::Intent_Listener_Disambiguation &&
                          (transition.state() == ENTERED_BY_INTENT || transition.state() == POST_ACTION);
    return isStarting(transition.dialogId()) || dispatch || isClosing(transition) || transition.state() == SET_POPUP ||
           transition.state() == RECOG || transition.state() == RECOG_DONE || transition.state() == DIALOG_END;
}

// A block of the handler that runs needs no more than its own name.
std::string HeadUnit::describeFromHere(const CSpeechDlgCmd& transition) const
{
    // While recognition runs, m_at.state is RECOG, but the bound answers lead back to the handler
    // that asked.
    const DialogState handler = m_at.state == RECOG ? m_asked : m_at.state;
    if (transition.dialogId() == m_at.dialogId && transition.state() == handler && transition.block())
        return nameOfBlock(transition.dialogId(), transition.block());
    return describe(transition);
}

void HeadUnit::noteExpectedAnswers()
{
    m_expectedAnswers.clear();
    for (const unsigned id : m_newBindings)
    {
        // An identifier gets into m_newBindings only after setCurrentTargetState() has found its
        // intent, so there is an object to ask. A binding that equals the usual target says
        // nothing new and is left out.
        const auto& usual = getIntent(id)->defaultTargetState();
        if (!usual || !leadToTheSame(*usual, getTargetState(id))) m_expectedAnswers.push_back(id);
    }
    // The next listening then lists only what is bound after this one.
    m_newBindings.clear();
}

void HeadUnit::tellListening()
{
    std::string groups, help;
    for (const auto& [id, weight] : m_ruleset.rules())
        groups += (groups.empty() ? " " : ", ") + nameOf(Kind::group, id) + " " + std::to_string(weight);
    // A level that repeats the help text of the level before is skipped, as is one without a text.
    for (int level = 1; level <= 3; ++level)
        if (const unsigned text = m_voiceCommands.voiceCommand(level);
            text && text != m_voiceCommands.voiceCommand(level - 1))
            help += (help.empty() ? " " : ", ") + nameOf(Kind::text, text);
    tell(groups.empty() ? "listens" : "listens for" + groups);
    for (const unsigned id : m_expectedAnswers)
        tell("  " + nameOf(Kind::intent, id) + " -> " + describeFromHere(getTargetState(id)));
    if (!help.empty()) tell("  help" + help);
}

void HeadUnit::setStateSlot(ESlot slot, const Slot& value)
{
    Slot& kept = m_stateSlots[slot];
    if (kept.items == value.items) return;
    // Stored before the check below, so a change during the start takes effect even though it is
    // not told.
    kept = Slot(value);
    if (!routine && isStarting(m_at.dialogId)) return;
    std::string items;
    for (const Text& item : kept.items) items += (items.empty() ? " \"" : ", \"") + narrow(item) + '"';
    tell(nameOf(Kind::slot, slot) + " :=" + (items.empty() ? " nothing" : items));
}

// ---------------------------------------------------------------------------------------------------------------------
// Services

void HeadUnit::setDynamicValue(unsigned variantId, int value)
{
    // A variant that was never set starts at 0 here, so setting it to 0 counts as no change and
    // leaves no line.
    int& kept = variants[variantId];
    if (kept == value) return;
    kept = value;
    const bool forgotten = value == 0 && isStarting(m_at.dialogId);
    if (routine || m_aloneDialog || (variantId != dyn_Sys_PTT_Pressed && !forgotten))
        tell(nameOf(Kind::variant, variantId) + " := " + std::to_string(value));
}
int HeadUnit::getDynamicValue(unsigned variantId)
{
    // A wrong kind of variant is reported, yet its value is still returned and the dialog goes on.
    if (nameOf(Kind::variant, variantId).find("dyn") == std::string::npos)
        assertionFailed(nameOf(Kind::variant, variantId) + " is no flag of the dialogs");
    return valueOf(variantId);
}
int HeadUnit::getResourceValue(unsigned variantId)
{
    if (!nameOf(Kind::variant, variantId).starts_with("res_"))
        assertionFailed(nameOf(Kind::variant, variantId) + " is no status of the system");
    return valueOf(variantId);
}
int HeadUnit::valueOf(unsigned variantId) const
{
    const auto found = variants.find(variantId);
    return found == variants.end() ? 0 : found->second;
}
int HeadUnit::getCodedOptionValue(ESlot slot)
{
    return CommandListService().getFirstCodedCommandInSlot(slot, getDialogState(m_at.dialogId)->slots());
}

CSpeechIntent* HeadUnit::getIntent(unsigned intentId)
{
    // An identifier whose name is merely its own number counts as unknown and gets no object.
    if (nameOf(Kind::intent, intentId) == std::to_string(int(intentId))) return nullptr;
    // Made on first use and then kept, so bindings and recognised values last from one request to
    // the next.
    auto& intent = m_intents[intentId];
    if (!intent) intent.reset(CSpeechIntentFactory().createIntent(intentId));
    return intent.get();
}
void HeadUnit::setCurrentTargetState(unsigned intentId, const CSpeechDlgCmd& target)
{
    CSpeechIntent* intent = getIntent(intentId);
    if (!intent) return assertionFailed("There is no intent " + std::to_string(intentId));
    // "Current" must be resolved now: by the time the driver answers, m_at is in another handler.
    intent->setCurrentTargetState(resolved(target));
    // What the start binds is taken as routine. It also takes back an earlier note for the same
    // intent, whose target it has just replaced.
    if (isStarting(m_at.dialogId) && !routine)
        m_newBindings.erase(intentId);
    else
        m_newBindings.insert(intentId);
}
CSpeechDlgCmd HeadUnit::getTargetState(unsigned intentId)
{
    const CSpeechIntent* intent = getIntent(intentId);
    // An unknown intent leads to the end of the default dialog instead of nowhere.
    return intent ? intent->currentTargetState() : CSpeechDlgCmd(dialog::DEFAULT, DIALOG_END, FB_ENTRY);
}
// All that is known of the words: the first value heard.
Text HeadUnit::getRecognizedText(unsigned)
{
    CSpeechIntent* intent = getIntent(m_heard.intent());
    if (!intent || intent->recognisedValues().empty()) return {};
    const std::vector<Text>& items = intent->recognisedValues().begin()->second.items;
    return items.empty() ? Text() : items[0];
}

CSpeechDialog* HeadUnit::getDialogState(unsigned dialogId)
{
    auto& dialog = m_dialogs[dialogId];
    if (!dialog)
    {
        // If the factory has none, the entry stays null and the next call tries again. Callers
        // that cannot rule this out have to check the result.
        dialog.reset(CSpeechDialogStateFactory().createDialog(dialogId));
        if (dialog) dialog->beginInteraction(*this);
    }
    return dialog.get();
}
void HeadUnit::install(dialog::Id dialog, std::unique_ptr<CSpeechDialog> object)
{
    // The object gets its context here, since getDialogState() does so only for those it creates
    // itself. An object already stored under this identifier is destroyed by the assignment, so
    // references to its slots end here.
    object->beginInteraction(*this);
    m_dialogs[dialog] = std::move(object);
}
unsigned HeadUnit::getDialogIDAccordingToGC(int graphicalContext)
{
    return CSpeechDialogStateFactory().getDialogIDAccordingToGC(graphicalContext);
}
// Objects, slots, bindings, positions and the previous dialog stay: push-to-talk on a list goes on with all of them.
void HeadUnit::resetDialogStates() {}

// Registrations are only collected, in the order they come and with duplicates, for
// registeredNames(). nameOf() serves the look-ups above.
void HeadUnit::registerIntentName(unsigned id, const std::string& name) { m_names.push_back({"intent", id, name}); }
void HeadUnit::registerDialogName(unsigned id, const std::string& name) { m_names.push_back({"dialog", id, name}); }
void HeadUnit::registerSDStateName(unsigned id, const std::string& name) { m_names.push_back({"dialog state", id, name}); }
void HeadUnit::registerIntentGroupName(unsigned id, const std::string& name)
{
    m_names.push_back({"intent group", id, name});
}
void HeadUnit::registerVariantName(unsigned id, const std::string& name) { m_names.push_back({"variant", id, name}); }
std::string HeadUnit::getCommandName(unsigned id) { return nameOf(Kind::command, id); }
void HeadUnit::registerCommandName(unsigned id, const std::string& name) { m_names.push_back({"voice command", id, name}); }
void HeadUnit::registerDMEventName(unsigned id, const std::string& name)
{
    m_names.push_back({"dialog manager event", id, name});
}
} // namespace headunit
