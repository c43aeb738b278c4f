/*
 * Turns a spoken line number, or a yes to the only entry, into a line in SLOT_LIST_LINE. Each
 * block names its successor, and an accepted line leads to FB_ANNOUNCE_SELECTED_ENTRY, which the
 * host dialog supplies, as it does the block in list.lineQuestion.
 */
#include "lines.h"

namespace Speech
{
Listening CDLGSTATE_DEFAULT::answersToShownList()
{
    // The number is handled in FB_SELECT_BY_LINE_NUMBER, so a dialog that listens with this needs
    // LINE_BLOCKS in its handler.
    return {
        .intents = {{LINE_NUMBER_MEDIUM, again(FB_SELECT_BY_LINE_NUMBER)}},
        .search = Search::none,
        .groups = {{group::SELECT_ENTRY_BY_NUMBER, 100}, {group::BASIC_COMMANDS, 50}},
        .help = {{1, TXT_SELECT_ENTRY_REQUEST}},
    };
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::chooseLine(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps,
                                            ShownList& list)
{
    // One variable serves all callers, so the result is copied into list.length before it is
    // compared.
    static int length;
    FLOW(step, hostSteps)
    {
        BLOCK(FB_LIST_HELP_TEXTS)
        {
            REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_SELECT_LINE, TXT_PAD_NEXT_PAGE, 0, 0);
            return again(list.lineQuestion);
        }
        BLOCK(FB_SELECT_BY_LINE_NUMBER)
        {
            // Without a number of at least 1 the first line is taken, and the length is not
            // requested.
            if (number(SLOT_RECOG_LINE_NUMBER) < 1) return again(FB_LIST_TAKE_FIRST);
            move(SLOT_RECOG_LINE_NUMBER, SLOT_LIST_LINE);
            FETCH_FROM((length), makeRequest(list.lengthRequest));
            list.length = length;
            // With four lines, 4 is accepted, while 5 is refused and the line question returns.
            if (number(SLOT_LIST_LINE) <= list.length) return again(FB_ANNOUNCE_SELECTED_ENTRY);
            // A wrong number for the only entry repeats the yes-or-no question instead.
            if (list.confirmedByLine && list.length == 1) return again(FB_LIST_VOICEPAD_TEXTS);
            PROMPT(TXT_LINE_NOT_IN_LIST, "sds_entry_number", list.length);
            return again(list.lineQuestion);
        }
        BLOCK(FB_LIST_VOICEPAD_TEXTS)
        {
            VOICE_PAD(TXT_PAD_YES, TXT_PAD_NO);
            return again(FB_LIST_QUESTION);
        }
        BLOCK(FB_LIST_QUESTION)
        {
            PROMPT(TXT_LIST_SINGLE_ENTRY_QUESTION);
            return again(FB_LIST_CONFIRM_LISTEN);
        }
        BLOCK(FB_LIST_CONFIRM_LISTEN)
        {
            Listening answers{
                .intents = {{intent::Gen_Confirm, again(FB_LIST_TAKE_FIRST)},
                            {intent::Gen_Negate, to(dialog::Start_Main_Selection, PRE_ACTION, FB_BACK_TO_MAIN)}},
                .groups = list.confirmedBy,
                .help = {{1, TXT_HELP_YES_NO}},
            };
            // The number takes the usual length check, so 1 confirms the only entry.
            if (list.confirmedByLine) answers.intents.push_back({LINE_NUMBER_LONG, again(FB_SELECT_BY_LINE_NUMBER)});
            return listen(answers);
        }
        BLOCK(FB_LIST_TAKE_FIRST)
        {
            set(SLOT_LIST_LINE, 1);
            return again(FB_ANNOUNCE_SELECTED_ENTRY);
        }
    }
}
} // namespace Speech
