/*
 * Opens the list of memo points, lets the driver choose a line and takes that point as
 * destination. onPreAction opens the list, onDefault fetches its length and asks for a line, and
 * onPostAction presses the button for the line before Nav_Finespec_Destination takes over. The
 * blocks for choosing a line come from the shared chooseLine, which works on m_points; the line
 * chosen travels in SLOT_LIST_LINE.
 */
#include "speechdialog/common/destination_menus.h"
#include "speechdialog/common/lines.h"

namespace Speech
{
using namespace block::Nav_MemoPoints;

// The memo points, from which the driver chooses a destination by line.
class CDLGSTATE_Nav_MemoPoints : public CDLGSTATE_DEFAULT
{
    static constexpr int TAKE_POINT = 2410; // button of the list

    // Tells chooseLine how this list is handled. WHICH_LINE is the block of onDefault that puts
    // the question, so the two must stay in step if the block is renamed. The length is filled in
    // by onDefault.
    ShownList m_points{.lengthRequest = request::Nav_MemoPoints_ListLength,
                       .lineQuestion = WHICH_LINE,
                       .confirmedBy = {{group::BASIC_COMMANDS, 50},
                                       {group::NAVIGATION_ASIA, 50},
                                       {group::NAVIGATION_MEMORIZED_POINTS, 100},
                                       {group::QUESTION_FOR_YES_OR_NO, 100}},
                       .confirmedByLine = true};

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        // Listens again without fetching the length or repeating the question, so m_points still
        // holds the length from before.
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_MEDIA) return to(DEFAULT, FB_LIST_LINE_LISTEN);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                OPEN_MEMO_POINTS();
                PROMPT(TXT_MEMO_POINTS);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MEMOPOINT_LIST_LENGTH)
            {
                FETCH((m_points.length), Nav_MemoPoints_ListLength);
                // An empty list ends the dialog here. With one entry there is nothing to choose,
                // so the question is skipped; with two or more, WHICH_LINE asks.
                if (m_points.length == 0) CLOSE(TXT_LIST_EMPTY);
                return m_points.length == 1 ? again(FB_LIST_VOICEPAD_TEXTS) : again(WHICH_LINE);
            }
            BLOCK(WHICH_LINE)
            {
                REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_SELECT_LINE, phrase::Nav_EditMemopoints, 0, 0);
                PROMPT(TXT_SELECT_ENTRY_REQUEST);
                return again(FB_LIST_LINE_LISTEN);
            }
            BLOCK(FB_LIST_LINE_LISTEN)
            {
                // Medium and long line numbers lead to the same block, FB_SELECT_BY_LINE_NUMBER,
                // which is among those run by chooseLine.
                return listen({
                    .intents = {{LINE_NUMBER_MEDIUM, again(FB_SELECT_BY_LINE_NUMBER)},
                                {LINE_NUMBER_LONG, again(FB_SELECT_BY_LINE_NUMBER)}},
                    .groups = {{group::NAVIGATION_ASIA, 50},
                               {group::NAVIGATION_MEMORIZED_POINTS, 100},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_SELECT_ENTRY_REQUEST}},
                });
            }
            // Handled here and not by chooseLine: the announcement belongs to onPostAction, which
            // has a block of the same name.
            BLOCK(FB_ANNOUNCE_SELECTED_ENTRY) return to(POST_ACTION);
            BLOCK(LINE_BLOCKS) SHARED(chooseLine, m_points);
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ANNOUNCE_SELECTED_ENTRY)
            {
                PROMPT(TXT_ENTRY_CHOSEN, "sds_entry", text(SLOT_LIST_LINE));
                // The button needs the line's number, while the prompt before it speaks the line's
                // text. Nav_Finespec_Destination is entered after this step, as it goes on with
                // the destination taken here.
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_MEMO_POINTS, TAKE_POINT, number(SLOT_LIST_LINE),
                           HMI_GC_DESTINATION_DETAILS);
                return to(dialog::Nav_Finespec_Destination, PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(Nav_MemoPoints)
} // namespace Speech
