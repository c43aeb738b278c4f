#pragma once
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"

// Choosing a line of a list that the screen shows, by its number. If there is only one, the driver is asked whether it is
// meant.
//
// A dialog gives these blocks of its handler to CDLGSTATE_DEFAULT::chooseLine:
//
//     BLOCK(LINE_BLOCKS) SHARED(chooseLine, m_destinations);
//
// It keeps for itself how the list begins (FB_LIST_START reads the length and refuses an empty list, then goes on with
// firstQuestionOf), the block that asks for a line and listens with answersToShownList, and what it does with the line in
// SLOT_LIST_LINE (FB_ANNOUNCE_SELECTED_ENTRY).
#define LINE_BLOCKS                                                                                                         \
    FB_LIST_HELP_TEXTS, FB_SELECT_BY_LINE_NUMBER, FB_LIST_VOICEPAD_TEXTS, FB_LIST_QUESTION, FB_LIST_CONFIRM_LISTEN,         \
        FB_LIST_TAKE_FIRST

namespace Speech
{
struct ShownList
{
    request::Name lengthRequest;
    EFunctionBlocks lineQuestion; // the block that asks for a line
    // What is heard when the only line is asked about; its number may confirm it, too.
    std::vector<Listening::Group> confirmedBy = {
        {group::NAV_POPUP_OVERWRITETRIP, 100}, {group::QUESTION_FOR_YES_OR_NO, 100}, {group::BASIC_COMMANDS, 50}};
    bool confirmedByLine = false;
    int length = 0;
};

constexpr EFunctionBlocks firstQuestionOf(const ShownList& list)
{
    return list.length == 1 ? FB_LIST_VOICEPAD_TEXTS : FB_LIST_HELP_TEXTS;
}
} // namespace Speech

// Keeps the line that was said in SLOT_LIST_LINE: the first one, if it has no number. One that is not in the list is
// refused, and the dialog asks again.
#define TAKE_LINE(length, askAgain)                                                                                         \
    do                                                                                                                      \
    {                                                                                                                       \
        if (number(SLOT_RECOG_LINE_NUMBER) > 0 && number(SLOT_RECOG_LINE_NUMBER) > (length))                                \
        {                                                                                                                   \
            clear(SLOT_RECOG_LINE_NUMBER);                                                                                  \
            PROMPT(TXT_LINE_NOT_IN_LIST, "sds_entry_number", length);                                                       \
            return askAgain;                                                                                                \
        }                                                                                                                   \
        set(SLOT_LIST_LINE, std::max(1, number(SLOT_RECOG_LINE_NUMBER)));                                                   \
        clear(SLOT_RECOG_LINE_NUMBER);                                                                                      \
    } while (false)
