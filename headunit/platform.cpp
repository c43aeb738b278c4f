// The HMI framework and the speech types library, as far as the dialogs need them.

#include "HeadUnit.h"
#include "names.h"
#include <cctype>
#include <cstdarg>
#include <cstdio>
#include <cstdlib>

using headunit::HeadUnit;

template <class Char>
THmiString<Char>::THmiString(const char* text)
{
    // The detour over unsigned char keeps a byte such as 0xe4 at 0x00e4 in 16-bit text instead of
    // extending its sign to 0xffe4. The pointer must not be null.
    for (; *text; ++text) m_text += Char(static_cast<unsigned char>(*text));
}
template <class Char>
bool THmiString<Char>::empty() const
{
    return m_text.empty();
}
template <class Char>
std::size_t THmiString<Char>::size() const
{
    return m_text.size();
}
template <class Char>
const Char* THmiString<Char>::begin() const
{
    return m_text.data();
}
template <class Char>
const Char* THmiString<Char>::end() const
{
    return m_text.data() + m_text.size();
}
template <class Char>
THmiString<Char>& THmiString<Char>::operator+=(const THmiString& tail)
{
    m_text += tail.m_text;
    return *this;
}
template <class Char>
THmiString<Char>& THmiString<Char>::operator+=(Char character)
{
    m_text += character;
    return *this;
}
// The members are defined in this source file, so other files can link with just the character
// types instantiated here.
template class THmiString<char>;
template class THmiString<unsigned short>;

// Gives null while no head unit is running.
void* hmiplugin::find(const char* interfaceName)
{
    return HeadUnit::running ? HeadUnit::running->service(interfaceName) : nullptr;
}

// Reports to the running head unit, or to stderr without one. The formatted comment goes first;
// the condition stands in for it if the format is null or gives an empty text.
void HmiAssertComment(const char* condition, const char* file, int line, const char* function, bool fatal,
                      const char* format, ...)
{
    char comment[256] = "";
    if (format)
    {
        std::va_list values;
        va_start(values, format);
        // Cuts a longer comment at 255 characters and ends it with a zero.
        std::vsnprintf(comment, sizeof comment, format, values);
        va_end(values);
    }
    const std::string what =
        std::string(file) + ":" + std::to_string(line) + ": " + function + ": " + (*comment ? comment : condition);
    if (HeadUnit::running)
        HeadUnit::running->assertionFailed(what);
    else
        std::fprintf(stderr, "%s\n", what.c_str());
    // Comes after the report, which would otherwise be lost. The abort ends the process with a
    // signal.
    if (fatal) std::abort();
}

// Dropped unless the running unit has debugOutput set; otherwise it lands in the same log as
// message().
void hmilog::debug(const Source& source, const std::string& line)
{
    if (HeadUnit::running && HeadUnit::running->debugOutput) message(source, line);
}
void hmilog::message(const Source& source, const std::string& line)
{
    if (HeadUnit::running) HeadUnit::running->log.push_back(source.function + (": " + line));
}

void* HmiDebugAllocate(std::size_t size)
{
    // exchange() clears the flag as it reads it, so one allocation fails and the next succeeds
    // again.
    if (HeadUnit::running && std::exchange(HeadUnit::running->nextAllocationFails, false)) return nullptr;
    // malloc(0) may return null, which would look like a failed allocation, so at least one byte
    // is asked for.
    return std::malloc(size ? size : 1);
}
void HmiDebugDeallocate(void* memory) { std::free(memory); }

// Dialogs vary their prompts by chance. Here it is part of the script.
extern "C" int rand() noexcept { return HeadUnit::running ? HeadUnit::running->chance : 1; }

namespace Speech
{
// Each overload keeps its own type in the variant. describeValues() and canAnswer() later tell an
// unsigned from an int by it.
void SDC_Params::push(unsigned value) { m_values.emplace_back(value); }
void SDC_Params::push(int value) { m_values.emplace_back(value); }
void SDC_Params::push(bool value) { m_values.emplace_back(value); }
// Without this overload a string literal would be stored as a bool, since a pointer converts to
// bool more readily than to a class.
void SDC_Params::push(const char* value) { m_values.emplace_back(std::string(value)); }
void SDC_Params::push(const Text& value) { m_values.emplace_back(value); }

// Moves the position on and removes nothing, so the values can still be looked at after they were
// popped. Past the end it gives null and stays there.
const SDC_Params::Value* SDC_Params::next() { return m_popped < m_values.size() ? &m_values[m_popped++] : nullptr; }

// A missing value or one of another type becomes zero, false or empty instead of an error.
template <class Type>
static Type take(const SDC_Params::Value* next)
{
    const auto* value = next ? std::get_if<Type>(next) : nullptr;
    return value ? *value : Type();
}
// Goes through the int version, so both number types can be read as either. A stored -1 comes out
// as 4294967295.
void SDC_Params::pop(unsigned& value)
{
    int number;
    pop(number);
    value = unsigned(number);
}
void SDC_Params::pop(int& value)
{
    // Called once and kept, because a second call would take the following value. The same value
    // is tried as unsigned first, then as int.
    const Value* next = this->next();
    const auto* number = next ? std::get_if<unsigned>(next) : nullptr;
    value = number ? int(*number) : take<int>(next);
}
// A value of the wrong type is used up all the same, and the next pop goes on behind it.
void SDC_Params::pop(bool& value) { value = take<bool>(next()); }
void SDC_Params::pop(Text& value) { value = take<Text>(next()); }

CSpeechDlgCmd::CSpeechDlgCmd(const THmiString<char>& request) : m_type(EType::REQUEST), m_request(request) {}
CSpeechDlgCmd::CSpeechDlgCmd(unsigned dialogId, DialogState state, EFunctionBlocks block)
    : m_type(EType::TRANSITION), m_dialogId(dialogId), m_state(state), m_block(block)
{
}
// For commands that are nothing but a type. Functions that return EType::FINISHED or
// EType::TERMINATED rely on this constructor for the implicit conversion.
CSpeechDlgCmd::CSpeechDlgCmd(EType type) : m_type(type) {}

// Reads the leading digits of the item. A missing item or one that is no number gives 0, just like
// a real 0.
int SlotContainer::getIntValueFromSlotByIndex(ESlot slot, unsigned index) const
{
    return std::atoi(headunit::narrow(getStringValueFromSlotByIndex(slot, index)).c_str());
}
Text SlotContainer::getStringValueFromSlotByIndex(ESlot slot, unsigned index) const
{
    const auto& items = getSlot(slot).items;
    // Items count from 1. For index 0 the unsigned subtraction wraps to the largest number, so the
    // one comparison covers both ends. With "Ulm" and "Uhl", index 2 gives "Uhl", while 0 and 3
    // give an empty text.
    return index - 1 < items.size() ? items[index - 1] : Text();
}
unsigned SlotContainer::getNumberOfItemsInSlot(ESlot slot) const { return getSlot(slot).getSize(); }
void SlotContainer::setSlotValue(ESlot slot, int value) { setSlotValue(slot, Text(std::to_string(value).c_str())); }
// Replaces the whole slot with this one item, however many it had before.
void SlotContainer::setSlotValue(ESlot slot, const Text& value) { setSlot(slot, {{value}}); }
void SlotContainer::setSlotValueByIndex(ESlot slot, const Text& value, int index)
{
    if (index < 1) return;
    // Works on a copy, since getSlot() gives a constant reference and may return the shared empty
    // slot.
    Slot changed = getSlot(slot);
    // Fills the gap with empty texts: setting item 3 of a slot with one item leaves item 2 empty.
    if (changed.items.size() < std::size_t(index)) changed.items.resize(index);
    changed.items[index - 1] = value;
    setSlot(slot, changed);
}
// Index 0 copies all items, any other just that one. An index behind the last item empties the
// target instead of keeping its old value.
void SlotContainer::setSlotValueFromRecogSlot(ESlot source, ESlot target, unsigned index)
{
    const Slot& heard = getSlot(source);
    if (index == 0)
        setSlot(target, heard);
    else
        setSlot(target, index <= heard.getSize() ? Slot{{heard.items[index - 1]}} : Slot());
}
void SlotContainer::clearSlot(ESlot slot) { setSlot(slot, {}); }
void SlotContainer::copySlotValuesToState(unsigned dialogId, ESlot slot)
{
    // Nothing is copied if the head unit has no such dialog.
    if (CSpeechDialog* dialog = HeadUnit::running->dialogState(dialogId)) dialog->slots().setSlot(slot, getSlot(slot));
}
// Slots below FIRST_RECOGNISER_SLOT are kept by the running head unit, the others in this
// container. So the lower ones need a unit that is running, and containers share them while that
// unit runs.
const Slot& SlotContainer::getSlot(ESlot slot) const
{
    // One lasting object for all misses: the reference stays valid, and reading a slot adds no
    // entry.
    static const Slot empty;
    const SlotValues& slots = slot < FIRST_RECOGNISER_SLOT ? HeadUnit::running->stateSlots() : m_recogniserSlots;
    const auto found = slots.find(slot);
    return found == slots.end() ? empty : found->second;
}
// The setters above end here, so the choice between the two stores is made in one place and has to
// match getSlot().
void SlotContainer::setSlot(ESlot slot, const Slot& value)
{
    if (slot < FIRST_RECOGNISER_SLOT)
        HeadUnit::running->setStateSlot(slot, value);
    else
        m_recogniserSlots[slot] = Slot(value); // a copy first: it may be a slot of this container
}

// Reports the handler by name and ends with FINISHED, so that the caller still gets a valid
// command.
static CSpeechDlgCmd noHandler(const char* handler)
{
    HeadUnit::running->handlerMissing(handler);
    return EType::FINISHED;
}

CSpeechDialog::CSpeechDialog() = default;
CSpeechDialog::~CSpeechDialog() = default;
// Passes the state on to its handler. The step goes by reference, so a handler can change it for
// the caller.
CSpeechDlgCmd CSpeechDialog::gotoState(DialogState state, unsigned short& step, EFunctionBlocks block)
{
    // Has no default, so that compilers can warn when a new state is missing here.
    switch (state)
    {
        case PTT: return onPTT(step, block);
        case ENTERED_BY_INTENT: return onEnteredByIntent(step, block);
        case TIMEOUT: return onTimeout(step, block);
        case NOTHING_UNDERSTOOD: return onNothingUnderstood(step, block);
        case CANCEL: return onCancel(step, block);
        case INTERRUPT: return onInterrupt(step, block);
        case PRE_ACTION: return onPreAction(step, block);
        case DIALOG_END: return onDialogEnd(step, block);
        case GC_CHANGED: return onGCChanged(step, block);
        case DEFAULT: return onDefault(step, block);
        case POST_ACTION: return onPostAction(step, block);
        case RECOG: return onRecog(step, block);
        case PROCESS_SLOTINPUT: return onProcessSlotInput(step, block);
        case RETURN_BY_CONFIRMATION: return onReturnByConfirmation(step, block);
        case GENERAL_ERROR: return onGeneralSDCError(step, block);
        case CONTROLINTERRUPT: return onControlInterrupt(step, block);
        case CONTROL: return onControl(step, block);
        case RETURN_BY_NEGATION: return onReturnByNegation(step, block);
        case RECOGNIZER_PROCESSING: return onRecognizerProcessing(step, block);
        case SET_POPUP: return onPopupSet(step, block);
        case RECOG_DONE: return onRecogDone(step, block);
        case UNDEF:
        case CURRENT:
        case STATUS_CURRENT: break;
    }
    // Reached by the three states without a handler and by values outside the enumeration. The
    // assertion is not fatal, so the caller gets TERMINATED.
    HmiAssertComment("state", __FILE__, __LINE__, __func__, false, "No handler for state %d", int(state));
    return EType::TERMINATED;
}
// These base versions just report themselves as missing. Each has to pass its own __func__, as
// inside noHandler() it would name that function.
CSpeechDlgCmd CSpeechDialog::onPTT(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onTimeout(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onNothingUnderstood(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onCancel(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onControlInterrupt(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onControl(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onInterrupt(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onRecognizerProcessing(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onRecog(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onRecogDone(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onGCChanged(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onGeneralSDCError(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onPopupSet(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onDialogEnd(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onEnteredByIntent(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onPreAction(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onDefault(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onPostAction(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onProcessSlotInput(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onReturnByConfirmation(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }
CSpeechDlgCmd CSpeechDialog::onReturnByNegation(unsigned short&, EFunctionBlocks) { return noHandler(__func__); }

// Keeps just the address, so the context has to live as long as the dialog uses it.
void CSpeechDialog::beginInteraction(IDialogContext& context)
{
    m_context = &context;
    m_endPromptSuppressed = 0;
}

CSpeechIntent::CSpeechIntent() = default;
CSpeechIntent::~CSpeechIntent() = default;
void CSpeechIntent::setDefaultTargetState(CSpeechDlgCmd target) { m_defaultTarget = std::move(target); }
void CSpeechIntent::setRecogDispText(unsigned textId) { m_recogDispText = textId; }
void CSpeechIntent::setCurrentTargetState(const CSpeechDlgCmd& target) { m_currentTarget = target; }
void CSpeechIntent::clearCurrentTargetState() { m_currentTarget.reset(); }
// A target set for the moment goes before the default one. With neither, the intent leads to the
// entry block of dialog::DefaultTarget.
CSpeechDlgCmd CSpeechIntent::currentTargetState() const
{
    if (m_currentTarget) return *m_currentTarget;
    if (m_defaultTarget) return *m_defaultTarget;
    return {dialog::DefaultTarget, ENTERED_BY_INTENT, FB_ENTRY};
}
void CSpeechIntent::writeSlotValuesToTargetState()
{
    // The target is looked up at the time of the call, so another one has to be set before this.
    CSpeechDialog* target = HeadUnit::running->dialogState(currentTargetState().dialogId());
    if (!target) return;
    // Slots of the target that were not recognised keep what they had.
    for (const auto& [slot, items] : m_recognisedValues) target->slots().setSlot(slot, items);
}

void CSpeechRuleset::addRule(unsigned groupId, unsigned weight) { m_rules.push_back({groupId, weight}); }
void CSpeechRuleset::clear() { m_rules.clear(); }

void CSpeechVoiceCommandService::increaseASRFailureCount() { ++m_failureCount; }
void CSpeechVoiceCommandService::resetASRFailureCount() { m_failureCount = 0; }
// Text id 0 stands for no command, as in voiceCommand().
void CSpeechVoiceCommandService::resetVoiceCommands() { std::fill(std::begin(m_textIds), std::end(m_textIds), 0); }
void CSpeechVoiceCommandService::resetVoiceCommandLevel() { m_level = 0; }
// Stops at LEVELS, so that the level remains a valid argument for voiceCommand().
void CSpeechVoiceCommandService::increaseVoiceCommandLevel() { m_level = std::min(m_level + 1, LEVELS); }
// Overwrites the higher levels too, so calls have to go from the lowest level up or the special
// texts get lost. A level outside 1 to LEVELS changes nothing.
void CSpeechVoiceCommandService::setVoiceCommandForLevelAndAbove(unsigned level, unsigned textId)
{
    for (; level >= 1 && level <= LEVELS; ++level) m_textIds[level - 1] = textId;
}
unsigned CSpeechVoiceCommandService::voiceCommand(int level) const
{
    // Levels count from 1, the array from 0. Any other level, negative ones included, gives 0.
    return level >= 1 && level <= LEVELS ? m_textIds[level - 1] : 0;
}

namespace Types::Utilities
{
// Holds the features that the "coding" lines of a conversation have added.
bool checkIVACoding(unsigned codingId) { return HeadUnit::running->codings.contains(codingId); }
Text Convert2String(int number, int) { return std::to_string(number).c_str(); }
// Puts a space between the characters: 89073 becomes 8 9 0 7 3.
Text SpellZIPCode(const Text& zip)
{
    Text spelled;
    for (const unsigned short character : zip)
    {
        if (!spelled.empty()) spelled += ' ';
        spelled += character;
    }
    return spelled;
}
Text StringReplace(const Text& text, const Text& what, const Text& by)
{
    std::string replaced = headunit::narrow(text);
    const std::string from = headunit::narrow(what), to = headunit::narrow(by);
    // Goes on behind the inserted text, so replacing a by aa does not find its own result again
    // and loop for ever. An empty search text would match everywhere and is left out first.
    for (std::size_t at = 0; !from.empty() && (at = replaced.find(from, at)) != std::string::npos; at += to.size())
        replaced.replace(at, from.size(), to);
    return replaced.c_str();
}
Text StringUpper(const Text& text)
{
    Text upper;
    // toupper is defined just for values that fit an unsigned char, and for EOF. Characters from
    // 0x80 on, such as umlauts, stay as they are.
    for (const unsigned short character : text) upper += character < 0x80 ? std::toupper(character) : character;
    return upper;
}
// Wraps "Ulm" with 5 as <5>Ulm</>. An empty text stays empty, so that callers can still test for
// it.
Text AddPromptTags(const Text& text, int spokenAs)
{
    if (text.empty()) return {};
    Text tagged = ("<" + std::to_string(spokenAs) + ">").c_str();
    tagged += text;
    return tagged += "</>";
}
Text AddPhoneticsTags(const Text& text)
{
    // No tags around nothing, as in AddPromptTags().
    if (text.empty()) return {};
    Text tagged = "<phonetic>";
    tagged += text;
    return tagged += "</>";
}
} // namespace Types::Utilities

// The texts themselves lie in the speech database; the stand-in only has their names.
Text Database::getText(unsigned textId) { return headunit::nameOf(headunit::Kind::text, textId).c_str(); }
// Gives the same name as getText(), so a reader sees which text was meant, whichever form was
// asked for.
Text Database::getRecogMasterFromSID(unsigned textId) { return getText(textId); }
// Not empty even for an unknown id, as nameOf() then writes the number.
Text Database::getRecogDispTextOrEmpty(unsigned textId) { return getText(textId); }
} // namespace Speech
