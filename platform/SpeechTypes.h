#pragma once
// The speech types library: what dialogs and dialog manager hand each other. The head unit implements it.

#include "platform/Hmi.h"
#include "vocabulary/vocabulary.h"
#include <map>
#include <optional>
#include <variant>
#include <vector>

namespace Speech
{
using Text = THmiString<unsigned short>;

// The typed values of a request or of its result, in order.
class SDC_Params
{
public:
    using Value = std::variant<unsigned, int, bool, std::string, Text>;

    SDC_Params() = default;
    explicit SDC_Params(std::vector<Value> values) : m_values(std::move(values)) {}

    void push(unsigned value);
    void push(int value);
    void push(bool value);
    void push(const char* value);
    void push(const Text& value);

    // Takes the next value. One of another type is taken too and reads as 0, false or an empty text, as does one that is
    // not there; int and unsigned read each other.
    void pop(unsigned& value);
    void pop(int& value);
    void pop(bool& value);
    void pop(Text& value);

    const std::vector<Value>& values() const { return m_values; }

private:
    const Value* next();

    std::vector<Value> m_values;
    std::size_t m_popped = 0;
};

enum class EType
{
    TRANSITION,
    REQUEST,
    TERMINATED = 2,    // the interaction ends
    FINISHED = 3,      // the dialog's work is done: DIALOG_END follows on the same object, or the end if it runs already
    NO_TRANSITION = 7, // go on where a return position was stored
};

// A handler's answer: a request, the handler to run next, or the end.
//
// A transition can lead to dialog::current, or to dialog::previous, which is the one that listened last. STATUS_CURRENT is
// the event that runs, there or in another dialog.
class [[nodiscard("return it")]] CSpeechDlgCmd
{
public:
    explicit CSpeechDlgCmd(const THmiString<char>& request);
    CSpeechDlgCmd(unsigned dialogId, DialogState state, EFunctionBlocks block);
    CSpeechDlgCmd(EType type);

    SDC_Params& params() { return m_params; }
    const SDC_Params& params() const { return m_params; }
    EType type() const { return m_type; }
    const THmiString<char>& request() const { return m_request; }
    unsigned dialogId() const { return m_dialogId; }
    DialogState state() const { return m_state; }
    EFunctionBlocks block() const { return m_block; }

private:
    EType m_type;
    THmiString<char> m_request;
    SDC_Params m_params;
    unsigned m_dialogId = 0;
    DialogState m_state = UNDEF;
    EFunctionBlocks m_block = FB_ENTRY;
};

// Where a handler wants to go on once another one has handed back. The dialogs name it (dialog::current, CURRENT): the
// dialog manager puts the handler that runs in their place when it stores the position.
struct CDialogPosition
{
    unsigned dialogId;
    DialogState state;
    unsigned short step;
    EFunctionBlocks block;
};

// The items of one slot.
struct Slot
{
    std::vector<Text> items;

    unsigned getSize() const { return unsigned(items.size()); }
};
using SlotValues = std::map<ESlot, Slot>;

// The slots of a dialog state. Items are counted from 1; one that is not there reads as 0 or as an empty text. A number can
// be read as text and a text as number.
//
// Those of the recogniser (from FIRST_RECOGNISER_SLOT on) are its own. An utterance fills the ones that it has values for,
// in the dialog that it enters; the others keep what they hold. All are empty when an interaction begins, by push-to-talk
// too.
//
// The others are one store for all dialog states, which outlasts everything.
class SlotContainer
{
public:
    int getIntValueFromSlotByIndex(ESlot slot, unsigned index) const;
    Text getStringValueFromSlotByIndex(ESlot slot, unsigned index) const;
    unsigned getNumberOfItemsInSlot(ESlot slot) const;
    void setSlotValue(ESlot slot, int value);
    void setSlotValue(ESlot slot, const Text& value);
    void setSlotValueByIndex(ESlot slot, const Text& value, int index);
    void setSlotValueFromRecogSlot(ESlot source, ESlot target, unsigned index); // index 0: all items
    void clearSlot(ESlot slot);
    void copySlotValuesToState(unsigned dialogId, ESlot slot); // an empty slot empties that of the other dialog
    const Slot& getSlot(ESlot slot) const;

    // The dialog manager's side
    void setSlot(ESlot slot, const Slot& value);
    SlotValues& recogniserSlots() { return m_recogniserSlots; }

private:
    SlotValues m_recogniserSlots;
};

class IDialogContext;

// The base of every dialog state. A handler that nobody overrides answers FINISHED.
class CSpeechDialog
{
public:
    CSpeechDialog();
    CSpeechDialog(const CSpeechDialog&) = delete;
    CSpeechDialog& operator=(const CSpeechDialog&) = delete;
    virtual ~CSpeechDialog();

    // Calls the handler of an event for its next answer. beginInteraction must have been called before.
    //
    // A handler is entered with step 0 and leaves in `step` where it goes on. It is called again with that step when its
    // request is done, or when another handler hands back to a position that it has stored. The block no longer counts then.
    virtual CSpeechDlgCmd gotoState(DialogState state, unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onTimeout(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onNothingUnderstood(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onCancel(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onControlInterrupt(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onControl(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onInterrupt(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onRecognizerProcessing(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onRecog(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onRecogDone(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onGCChanged(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onGeneralSDCError(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onPopupSet(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onDialogEnd(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onReturnByConfirmation(unsigned short& step, EFunctionBlocks block);
    virtual CSpeechDlgCmd onReturnByNegation(unsigned short& step, EFunctionBlocks block);

    // The dialog manager's side
    // For every dialog state, also one that is made later on. The closing prompt is heard again.
    void beginInteraction(IDialogContext& context);
    bool endPromptSuppressed() const { return m_endPromptSuppressed != 0; }
    SlotContainer& slots() { return m_slots; }

protected:
    unsigned m_endPromptSuppressed = 0; // 1: the dialog ends without a closing prompt
    IDialogContext* m_context = nullptr;
    unsigned m_recogniserValue1 = 0;
    unsigned m_recogniserValue2 = 0;
    int m_recogniserValue3 = 0;
    SlotContainer m_slots;
};

// The base of every intent: where it leads, and what is shown when it was understood.
class CSpeechIntent
{
public:
    CSpeechIntent();
    CSpeechIntent(const CSpeechIntent&) = delete;
    CSpeechIntent& operator=(const CSpeechIntent&) = delete;
    virtual ~CSpeechIntent();

    void setDefaultTargetState(CSpeechDlgCmd target);
    void setRecogDispText(unsigned textId);

    void writeSlotValuesToTargetState(); // hands what was heard with the intent to the dialog it leads to
    void clearCurrentTargetState();      // from now on it leads to its default target again

    // The dialog manager's side
    const std::optional<CSpeechDlgCmd>& defaultTargetState() const { return m_defaultTarget; }
    unsigned recogDispText() const { return m_recogDispText; } // 0: none
    void setCurrentTargetState(const CSpeechDlgCmd& target);
    CSpeechDlgCmd currentTargetState() const; // the default target, or DefaultTarget, while no dialog has bound the intent
    SlotValues& recognisedValues() { return m_recognisedValues; } // until it is heard again

private:
    std::optional<CSpeechDlgCmd> m_defaultTarget;
    std::optional<CSpeechDlgCmd> m_currentTarget;
    unsigned m_recogDispText = 0;
    SlotValues m_recognisedValues;
};

// The groups of intents that the recogniser listens for, each with its weight.
class CSpeechRuleset
{
public:
    struct Rule
    {
        unsigned groupId;
        unsigned weight;
    };

    void addRule(unsigned groupId, unsigned weight);
    void clear();
    const std::vector<Rule>& rules() const { return m_rules; }

private:
    std::vector<Rule> m_rules;
};

// What help offers at each level, and how often the driver was not understood.
class CSpeechVoiceCommandService
{
public:
    void increaseASRFailureCount();
    void resetASRFailureCount();
    void resetVoiceCommands();
    void resetVoiceCommandLevel();
    void increaseVoiceCommandLevel();
    void setVoiceCommandForLevelAndAbove(unsigned level, unsigned textId);

    int failureCount() const { return m_failureCount; }
    int level() const { return m_level; }
    unsigned voiceCommand(int level) const; // 0: none

private:
    static constexpr int LEVELS = 3;
    unsigned m_textIds[LEVELS] = {};
    int m_failureCount = 0;
    int m_level = 0;
};

namespace Types::Utilities
{
bool checkIVACoding(unsigned codingId); // whether the vehicle has the feature
Text Convert2String(int number, int language);
Text SpellZIPCode(const Text& zip);
Text StringReplace(const Text& text, const Text& what, const Text& by); // every occurrence
Text StringUpper(const Text& text);
// Marks up a text for the prompter: a contact, a place, a station ... An empty text stays empty.
Text AddPromptTags(const Text& text, int spokenAs);
Text AddPhoneticsTags(const Text& text); // the same for a text that is written as it sounds
} // namespace Types::Utilities

namespace Database
{
Text getText(unsigned textId);
Text getRecogMasterFromSID(unsigned textId);   // the text as the recogniser knows it
Text getRecogDispTextOrEmpty(unsigned textId); // as it is written when it was dictated; empty if it has no such form
} // namespace Database
} // namespace Speech
