#pragma once
// A stand-in for the real head unit: enough of it to run the library on a PC. It has a dialog manager, keeps the plain
// state that the dialogs see, and answers their requests from it, or as a script says.

#include "platform/SpeechServices.h"
#include <deque>
#include <functional>
#include <memory>
#include <set>
#include <utility>

namespace headunit
{
using namespace Speech;

// What a request answers.
struct Answer
{
    int code = 1;
    std::vector<SDC_Params::Value> results = {};
    SlotValues slots = {}; // slots of the asking dialog that the request fills
    int line = 0;          // of the conversation that says so
};

// What an utterance can mean.
struct Meaning
{
    intent::Id intent;
    SlotValues heard = {};
};

// A name that the library has registered for an identifier.
struct RegisteredName
{
    std::string kind;
    unsigned id;
    std::string name;
};

// One head unit runs at a time; the library's services find it.
class HeadUnit : private ISDCDispatcher,
                 private IDataPool,
                 private IIntentService,
                 private IDialogStateService,
                 private INameService,
                 private IDialogContext
{
public:
    HeadUnit();
    ~HeadUnit();

    // The vehicle and its state
    std::set<unsigned> codings;
    std::map<unsigned, int> variants;    // res_... and dyn_...
    int screen = 0;                      // the graphical context on display
    std::vector<int> parentScreens = {}; // those it was opened from
    int audioSource = 0;                 // that plays
    int language = 1;
    int chance = 1; // what the platform's rand() answers
    std::set<std::string> missingServices;
    bool debugOutput = false; // of the log
    bool nextAllocationFails = false;

    // The next time this is asked, it answers so. Without a script, requests succeed and answer from the state above.
    void answer(request::Name request, Answer answer);
    void answer(const std::string& request, Answer answer);
    const Answer* unaskedAnswer() const;                                        // one that nobody has wanted yet, or null
    std::function<std::optional<Answer>(const std::string& request)> improvise; // asked where there is no script

    // What happens. Each runs the dialogs until they listen or the interaction ends.
    void start(dialog::Id dialog, DialogState state, unsigned block = FB_ENTRY); // a new interaction
    void raise(DialogState event);                                               // on the current dialog
    void say(intent::Id intent, SlotValues heard = {});
    void say(const std::vector<Meaning>& meanings); // one utterance that can mean several things, the likeliest first
    void staySilent();
    void mumble();

    // One dialog alone: ends where it hands over to another one. A detour through another one counts as done.
    void runAlone(dialog::Id dialog, DialogState state, unsigned block = FB_ENTRY);
    // One handler call, as the dialog manager makes it, and what the request before it is to have answered.
    void pretendAnswer(const Answer& answer, request::Name request = request::System_Dummy);
    CSpeechDlgCmd call(dialog::Id dialog, DialogState state, unsigned short& step, unsigned block = FB_ENTRY);

    // Lets a test's own dialog take the place of the library's.
    void install(dialog::Id dialog, std::unique_ptr<CSpeechDialog> object);

    // What came out
    bool listening() const { return m_listening; }
    const std::string& record() const { return m_record; } // requests, where control went, what was bound and written
    std::string takeRecord() { return std::exchange(m_record, {}); }
    bool recording = true;
    bool routine = false; // tells what goes as always, too: the start, the recognition cycle, the dispatch, the closing
    bool typed = false;   // tells unsigned from int, and narrow from 16-bit strings
    std::vector<std::string> faults; // of the library's code; tests fail on any
    std::optional<CDialogPosition> storedPosition() const;
    CSpeechDlgCmd targetOf(intent::Id intent) { return getTargetState(intent); }
    const std::vector<unsigned>& expectedAnswers() const { return m_expectedAnswers; } // intents bound for this listening
    const std::vector<CSpeechRuleset::Rule>& rules() const { return m_ruleset.rules(); }
    CSpeechVoiceCommandService& voiceCommands() { return m_voiceCommands; }
    SlotContainer& slotsOf(dialog::Id dialog) { return getDialogState(dialog)->slots(); }
    const std::vector<RegisteredName>& registeredNames() const { return m_names; }
    std::vector<std::string> log;

    // The platform's side
    static HeadUnit* running;
    void* service(const std::string& interfaceName);
    void assertionFailed(const std::string& what);
    void handlerMissing(const std::string& handler);
    const SlotValues& stateSlots() const { return m_stateSlots; }
    void setStateSlot(ESlot slot, const Slot& value);
    CSpeechDialog* dialogState(unsigned dialogId) { return getDialogState(dialogId); }

private:
    struct Utterance
    {
        int outcome = 0; // 1 understood, 2 silence, 3 not understood
        std::vector<int> intents = {};

        int intent(std::size_t entry = 1) const { return entry - 1 < intents.size() ? intents[entry - 1] : 0; }
    };

    // The dialog manager
    void begin(dialog::Id dialog, DialogState state, unsigned block);
    void run();
    bool follow(const CSpeechDlgCmd& command); // false: the dialogs wait for the driver, or the interaction has ended
    CSpeechDlgCmd resolved(CSpeechDlgCmd command) const; // without "current dialog" and "current handler"
    void hear(Utterance utterance);
    void end(const std::string& how);

    // Requests
    bool execute(const CSpeechDlgCmd& command); // false: it waits for the driver to speak
    Answer answerFor(const std::string& request, const SDC_Params& params);
    void dropCandidates(ESlot slot, const std::function<bool(const Text&)>& dropped);

    void tell(const std::string& line);
    void noteExpectedAnswers();
    void tellListening();
    std::string describeFromHere(const CSpeechDlgCmd& transition) const;
    bool isStarting(unsigned dialogId) const;
    bool isRoutine(const std::string& request) const;
    bool isRoutine(const CSpeechDlgCmd& transition) const;

    int valueOf(unsigned variantId) const;

    // ISDCDispatcher
    SDC_Params& getResultParams() override { return m_results; }
    int getResultCode() override { return m_resultCode; }
    const char* getFailedCommandName() override;
    // IDataPool
    void setDynamicValue(unsigned variantId, int value) override;
    int getDynamicValue(unsigned variantId) override;
    int getResourceValue(unsigned variantId) override;
    int getCodedOptionValue(ESlot slot) override;
    // IIntentService
    CSpeechIntent* getIntent(unsigned intentId) override;
    void setCurrentTargetState(unsigned intentId, const CSpeechDlgCmd& target) override;
    CSpeechDlgCmd getTargetState(unsigned intentId) override;
    CSpeechRuleset& getRuleset() override { return m_ruleset; }
    Text getRecognizedText(unsigned index) override;
    // IDialogStateService
    CSpeechDialog* getDialogState(unsigned dialogId) override;
    unsigned getDialogIDAccordingToGC(int graphicalContext) override;
    void resetDialogStates() override;
    // INameService
    void registerIntentName(unsigned id, const std::string& name) override;
    void registerDialogName(unsigned id, const std::string& name) override;
    void registerSDStateName(unsigned id, const std::string& name) override;
    void registerIntentGroupName(unsigned id, const std::string& name) override;
    void registerVariantName(unsigned id, const std::string& name) override;
    std::string getCommandName(unsigned id) override;
    void registerCommandName(unsigned id, const std::string& name) override;
    void registerDMEventName(unsigned id, const std::string& name) override;
    // IDialogContext
    CSpeechVoiceCommandService& getVoiceCommandService() override { return m_voiceCommands; }
    void setReturnPositionByConfirmation(const CDialogPosition& position) override;
    void setReturnPositionByNegation(const CDialogPosition& position) override;

    std::map<unsigned, std::unique_ptr<CSpeechDialog>> m_dialogs;
    std::map<unsigned, std::unique_ptr<CSpeechIntent>> m_intents;
    CSpeechRuleset m_ruleset;
    CSpeechVoiceCommandService m_voiceCommands;
    std::vector<RegisteredName> m_names;

    CDialogPosition m_at{};                   // the handler that runs
    DialogState m_asked = UNDEF;              // the handler that ran before the recognition cycle
    std::vector<CDialogPosition> m_positions; // where handlers want to go on, the innermost last
    unsigned m_previousDialog = dialog::DEFAULT;
    unsigned m_aloneDialog = dialog::none;
    bool m_ending = false; // DIALOG_END runs
    bool m_listening = false;
    bool m_detour = false;   // the last handler call stored a position
    bool m_closed = false;   // the last handler call came back from the closing post-action
    bool m_leftOpen = false; // the dialog has finished without it

    int m_knownScreen = 0; // when the HMI last answered; the driver may have opened another one since
    std::map<std::string, std::deque<Answer>> m_script;
    SDC_Params m_results;
    int m_resultCode = 1;
    std::string m_failedCommand;
    Utterance m_heard;
    std::optional<CSpeechDlgCmd> m_question; // asks the recogniser what the driver has said
    SlotValues m_stateSlots;
    SlotValues m_keptSlots;

    std::string m_record;
    std::set<unsigned> m_newBindings; // intents bound since the system last listened
    std::vector<unsigned> m_expectedAnswers;
};
} // namespace headunit
