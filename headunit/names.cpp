/*
 * Translates between numbers and names, and writes requests, results and transitions as text. The
 * vocabulary files are expanded into one table of names, which nameOf() searches by number and
 * idOf() by name, and into a map from each request to sample values of the types it answers with.
 * A second table tells what kind of thing the numbers of a request stand for. describeValues()
 * takes the kind from there and has describeNumber() look up the name, while answerOf() and
 * canAnswer() work on the sample values alone.
 */
#include "names.h"
#include <algorithm>
#include <map>

namespace headunit
{
namespace
{
using namespace Speech;

// One row of the table. The same number may appear under several kinds, so a search has to compare
// the kind as well.
struct Named
{
    Kind kind;
    unsigned id;
    const char* name;
};

// Puts the dialog into the upper half, so that equal block numbers of two dialogs stay apart:
// dialog 3 with block 5 gives 0x30005. The block has to fit into 16 bits.
constexpr unsigned blockOf(unsigned dialogId, unsigned block) { return dialogId << 16 | block; }

// The order counts: of several rows with the same kind and number, or kind and name, the first is
// found. The intents come in a second time at the end, as names for the texts they show, so a name
// from texts.def goes first.
constexpr Named names[] = {
    {Kind::dialog, dialog::current, "current"},
    {Kind::dialog, dialog::previous, "previous"},
#define DIALOG(id, name) {Kind::dialog, id, #name},
#include "vocabulary/dialogs.def"
#define DIALOG_STATE_VALUE(id, name) {Kind::state, id, #name},
#include "vocabulary/dialog-states.def"
#define FUNCTION_BLOCK(id, name) {Kind::block, id, #name},
#define DIALOG_BLOCK(dialogName, id, name) {Kind::block, blockOf(dialog::dialogName, id), #name},
#include "vocabulary/function-blocks.def"
#define INTENT(id, name, target, text) {Kind::intent, id, #name},
#include "vocabulary/intents.def"
#define INTENT_GROUP(id, name) {Kind::group, id, #name},
#include "vocabulary/intent-groups.def"
#define VARIANT(id, name) {Kind::variant, id, #name},
#include "vocabulary/variants.def"
#define VOICE_COMMAND(id, name) {Kind::command, id, #name},
#include "vocabulary/voice-commands.def"
#define CODING(id, name) {Kind::coding, id, #name},
#include "vocabulary/codings.def"
#define SLOT(id, name) {Kind::slot, id, #name},
#include "vocabulary/slots.def"
#define SCREEN(id, name) {Kind::screen, id, #name},
#include "vocabulary/screens.def"
#define AUDIO_CONTEXT(id, name) {Kind::audio, id, #name},
#include "vocabulary/audio-contexts.def"
#define TEXT(id, name) {Kind::text, id, #name},
#include "vocabulary/texts.def"
#define INTENT(id, name, target, shown) {Kind::text, shown, #name},
#include "vocabulary/intents.def"
};

// void(int screen, int button, int line) -> 0, 0, 0
std::vector<SDC_Params::Value> valuesOf(void*) { return {}; }
// The null pointer passed in serves for its type alone. Its parameter types are deduced, and each
// gives one value, zero or empty.
template <class... Values>
std::vector<SDC_Params::Value> valuesOf(void (*)(Values...))
{
    return {Values()...};
}

// The parameter list in an entry makes a function type, which picks the template above. An entry
// without one leaves plain void, whose pointer is a void*, and so gets no values.
const std::map<std::string, std::vector<SDC_Params::Value>> requests = {
#define REQUEST_NAME(name, ...) {#name, valuesOf(std::add_pointer_t<void __VA_ARGS__>())},
#include "vocabulary/requests.def"
};

// Numbers from here up to 0x29ffffff are written as texts, whatever kind the table below gives
// them.
constexpr unsigned FIRST_TEXT = 0x29000000;

// What the numbers of a request or of its result stand for, where they are no texts. "true" and "false" do not count. The
// last kind goes for all that follow.
struct Meaning
{
    const char* request;
    bool result;
    // Must not be empty, since kindOf() takes the last element for an index beyond the list.
    std::initializer_list<Kind> kinds;
};
const Meaning meanings[] = {
    {"System_Slot_Persistence_Set", false, {Kind::slot}},
    {"System_Slot_Persistence_Get", false, {Kind::slot}},
    {"System_WasIntentRecognized", false, {Kind::intent}},
    {"System_ActivateRecogSlotsForIntent", false, {Kind::intent}},
    {"System_Intent_RecogSlotValue_Add", false, {Kind::intent, Kind::slot, Kind::number}},
    {"System_IntentGroup_Active", false, {Kind::group}},
    {"System_Recognizer_Result", true, {Kind::number, Kind::intent}},
    {"System_Recognizer_Result_By_EntryNumber", true, {Kind::intent}},
    {"Com_Contacts_Relation_Get", false, {Kind::number, Kind::slot}},
    {"Gen_Search_Result_Filter", false, {Kind::slot, Kind::number}},
    {"Gen_HelpPopup_Level2_Show", false, {Kind::screen}},
    {"HMI_AudioContext_Get", true, {Kind::audio}},
    {"HMI_GraphicalContext_Get", true, {Kind::screen, Kind::number}},
    {"HMI_GraphicalContext_Set", false, {Kind::screen, Kind::number}},
    {"HMI_GraphicalContext_Set", true, {Kind::screen}},
    {"HMI_GraphicalContext_Execute", false, {Kind::screen, Kind::number, Kind::number, Kind::screen}},
    {"HMI_GraphicalContext_Execute", true, {Kind::screen}},
    {"HMI_GraphicalContext_InParentList", false, {Kind::screen}},
    {"HMI_GraphicalContext_InParentList", true, {Kind::screen}},
    {"HMI_GraphicalContext_Parent_Get", true, {Kind::screen}},
    {"HMI_GraphicalContext_WaitForState", false, {Kind::screen}},
    {"HMI_GraphicalContext_WaitForState", true, {Kind::screen}},
    {"HMI_ShiftLeft", true, {Kind::screen}},
    {"HMI_Check_Button_Visible_And_Enabled", false, {Kind::screen, Kind::number}},
    {"HMI_MenuEntry_CheckAvailable", false, {Kind::screen, Kind::number}},
    {"HMI_MenuEntry_Activate", false, {Kind::screen, Kind::number}},
    {"HMI_Close_Popup", false, {Kind::screen}},
    {"Ent_MusicSearch_PrepareNBestList", false, {Kind::screen, Kind::number}},
    {"Xcap_Apps_RegisteredAppsForIntent", false, {Kind::intent, Kind::slot}},
    {"Xcap_Apps_CreateNBestList", false, {Kind::intent, Kind::number}},
    {"Xcap_Apps_HandoverToApp", false, {Kind::number, Kind::intent}},
};

// The screen that HMI_GraphicalContext_Get answers has index 0; indexes 1 and 2 both end at the
// last kind, number. A request that is not in the table has plain numbers.
Kind kindOf(const std::string& request, bool result, std::size_t index)
{
    for (const auto& meaning : meanings)
        if (meaning.request == request && meaning.result == result)
            return meaning.kinds.begin()[std::min(index, meaning.kinds.size() - 1)];
    return Kind::number;
}

// Typed, an unsigned 7 becomes 7u and an int that holds a text becomes int(NAME). A number of
// another named kind shows no type.
std::string describeNumber(Kind kind, unsigned number, bool isUnsigned, bool typed)
{
    if (number >= FIRST_TEXT && number < FIRST_TEXT + 0x1000000)
    {
        const std::string text = nameOf(Kind::text, number);
        return typed && !isUnsigned ? "int(" + text + ")" : text;
    }
    if (kind != Kind::number) return nameOf(kind, number);
    // The cast brings back the sign that was lost on the way in, so -1 is written as -1 and not as
    // 4294967295.
    return isUnsigned ? std::to_string(number) + (typed ? "u" : "") : std::to_string(int(number));
}
} // namespace

std::string nameOf(Kind kind, unsigned id)
{
    // Built at the first call and kept. insert() does not replace an entry, so the first row of
    // the table wins here as it does in idOf().
    static const auto nameById = []
    {
        std::map<std::pair<Kind, unsigned>, const char*> map;
        for (const auto& named : names) map.insert({{named.kind, named.id}, named.name});
        return map;
    }();
    if (const auto found = nameById.find({kind, id}); found != nameById.end()) return found->second;
    // Without a name, the number itself is written in a form that idOf() reads back: decimal with
    // its sign, or hexadecimal for a text.
    if (kind != Kind::text) return std::to_string(int(id));
    char number[16];
    std::snprintf(number, sizeof number, "0x%08x", id);
    return number;
}

std::optional<unsigned> idOf(Kind kind, const std::string& name)
{
    for (const auto& named : names)
        if (named.kind == kind && named.name == name) return named.id;
    char* end = nullptr;
    // Base 0 takes decimal and 0x numbers alike, but also reads a leading 0 as octal: 010 is 8.
    const long number = std::strtol(name.c_str(), &end, 0);
    // An empty name has to be refused by itself, as strtol stops at its end too and gives 0.
    // Characters left over, as in 7x, mean that it is no number.
    if (name.empty() || *end) return std::nullopt;
    return unsigned(number);
}

bool isRequest(const std::string& name) { return requests.contains(name); }

// An unknown request gives the same empty list as one that answers nothing; isRequest() tells them
// apart. The list is static, so the reference stays valid.
const std::vector<SDC_Params::Value>& answerOf(const std::string& request)
{
    static const std::vector<SDC_Params::Value> none;
    const auto found = requests.find(request);
    return found == requests.end() ? none : found->second;
}

bool canAnswer(const std::string& request, const std::vector<SDC_Params::Value>& values)
{
    const auto& answer = answerOf(request);
    const auto fits = [](const auto& value, const auto& expected)
    {
        // An unsigned may stand where an int is expected, but not the other way round. Otherwise
        // the types have to be the same.
        const bool asInt = std::holds_alternative<unsigned>(value) && std::holds_alternative<int>(expected);
        return asInt || value.index() == expected.index();
    };
    // The size is compared first because equal() reads as many expected values as there are given
    // ones. For three expected ints, one int fits and four do not.
    return values.size() <= answer.size() && std::equal(values.begin(), values.end(), answer.begin(), fits);
}

// Keeps the low byte of each character, so text made from a char string comes back unchanged.
std::string narrow(const Text& text) { return {text.begin(), text.end()}; }

std::string nameOfBlock(unsigned dialogId, unsigned block)
{
    const std::string own = nameOf(Kind::block, blockOf(dialogId, block));
    // A leading digit means that nameOf() found no name and wrote the combined number. Then the
    // block is looked up among those that belong to no dialog.
    return std::isdigit(own[0]) ? nameOf(Kind::block, block) : own;
}

std::string describe(const CSpeechDlgCmd& transition)
{
    std::string line = nameOf(Kind::dialog, transition.dialogId()) + " " + nameOf(Kind::state, transition.state());
    // Block 0 counts as none and is left out.
    if (transition.block()) line += " " + nameOfBlock(transition.dialogId(), transition.block());
    return line;
}

// Starts with a space if there are values, ready to follow the request's name; without values the
// result is empty.
std::string describeValues(const std::string& request, const std::vector<SDC_Params::Value>& values, bool result, bool typed)
{
    struct Describe
    {
        Kind kind;
        bool typed;

        std::string operator()(unsigned value) const { return describeNumber(kind, value, true, typed); }
        std::string operator()(int value) const { return describeNumber(kind, unsigned(value), false, typed); }
        std::string operator()(bool value) const { return value ? "true" : "false"; }
        std::string operator()(const std::string& value) const { return '"' + value + '"'; }
        std::string operator()(const Text& value) const { return (typed ? "u\"" : "\"") + narrow(value) + '"'; }
    };

    // A text to speak is unsigned, but for a few: a number written in its place would go unnoticed.
    const auto tellsType = [&](std::size_t i) { return typed || (request == "System_Prompt_Execute" && i == 0); };
    std::string line;
    std::size_t numbers = 0;
    for (std::size_t i = 0; i < values.size(); ++i)
    {
        line += (i ? ", " : " ") + std::visit(Describe{kindOf(request, result, numbers), tellsType(i)}, values[i]);
        // A bool does not move the index on, while strings do. So the kinds in the table are
        // counted over all values but the bools.
        numbers += !std::holds_alternative<bool>(values[i]);
    }
    return line;
}
} // namespace headunit
