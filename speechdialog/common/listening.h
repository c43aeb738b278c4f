#pragma once
#include "platform/SpeechTypes.h"
#include <vector>

namespace Speech
{
// Which search the answer to a question belongs to. "unsaid" leaves the recogniser with what it was told last.
enum class Search
{
    unsaid,
    none,
    contact,
    music,
    destination,
};

// Where a handler goes next, and where an answer leads
struct [[nodiscard("return it")]] Target
{
    dialog::Id dialog;
    DialogState state;
    EFunctionBlocks block = FB_ENTRY;

    operator CSpeechDlgCmd() const { return {dialog, state, block}; }
};

// What the driver says as an answer: an intent, or either of two that mean the same.
struct Said
{
    intent::Id intent;
    intent::Id otherwise;

    constexpr Said(intent::Id intent, intent::Id otherwise = {}) : intent(intent), otherwise(otherwise) {}
};

// "Line", alone or with its number: {LINE_NUMBER_MEDIUM, again(LINE_HEARD)}
inline constexpr Said LINE_NUMBER_SHORT{intent::Gen_SelectEntryByLineNumberShort,
                                        intent::Gen_SelectEntryByLineNumberShortSlot};
inline constexpr Said LINE_NUMBER_MEDIUM{intent::Gen_SelectEntryByLineNumberMedium,
                                         intent::Gen_SelectEntryByLineNumberMediumSlot};
inline constexpr Said LINE_NUMBER_LONG{intent::Gen_SelectEntryByLineNumberLong, intent::Gen_SelectEntryByLineNumberLongSlot};

// What a dialog listens for. Everything happens in the order of the members.
struct Listening
{
    struct Answer
    {
        Said said;
        Target leadsTo;
    };
    struct Group
    {
        group::Id group;
        unsigned weight;
        bool heard = true;
    };
    struct Help
    {
        unsigned level; // and above
        unsigned text;
        bool offered = true;
    };

    // As a rule the groups of a push-to-talk press stay active beside those of the dialog.
    bool onlyThis = false;
    // The driver can say anything again: nothing counts any more that was said, offered or asked before.
    bool afresh = false;
    std::vector<Answer> intents = {};
    Search search = Search::unsaid;
    std::vector<Group> groups = {};
    std::vector<Help> help = {};
};
} // namespace Speech
