/*
 * Lets the driver choose a line from the part of the history on the screen and opens its details.
 * onDefault fetches the length and the part, asks and leaves the choice to chooseLine;
 * onPostAction then presses the button that fits the part and goes on to Nav_Finespec_Destination.
 * onPTT fetches the same values again and listens without a question.
 */
#include "speechdialog/common/lines.h"

namespace Speech
{
using namespace block::Nav_History;

// A part of the history: last destinations, starting points or charging stations. Other dialogs open it.
class CDLGSTATE_Nav_History : public CDLGSTATE_DEFAULT
{
    // The request for the length and the block with the question are handed over here, so that the
    // shared line blocks can use them for this list.
    ShownList m_entries{.lengthRequest = request::Nav_LastDestination_ListCount, .lineQuestion = WHICH_LINE};
    int m_part = 0; // the one that the screen shows

    // Each part has a button of its own that takes a line.
    int lineButton() const
    {
        // Part 1 gives button 676 and part 3 gives 675; every other value, even the initial 0,
        // gives 674.
        switch (m_part)
        {
            case 1: return 676;
            case 3: return 675;
            default: return 674;
        }
    }

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            // The screen may show another part or length by now, so both are fetched before the
            // driver is heard.
            BLOCK(FB_ENTRY, FB_PTT_RESTART_GUIDANCE)
            {
                FETCH((m_entries.length, m_part), Nav_LastDestination_ListCount);
                return to(DEFAULT, WHICH_LINE_LISTEN);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            // An empty list ends the dialog before a question is asked. Otherwise the list itself
            // determines the first question.
            BLOCK(FB_ENTRY, FB_LIST_START)
            {
                FETCH((m_entries.length, m_part), Nav_LastDestination_ListCount);
                if (m_entries.length == 0) CLOSE(TXT_LIST_EMPTY);
                return again(firstQuestionOf(m_entries));
            }
            BLOCK(WHICH_LINE)
            {
                PROMPT(TXT_SELECT_ENTRY_REQUEST);
                return again(WHICH_LINE_LISTEN);
            }
            BLOCK(WHICH_LINE_LISTEN) return listen(answersToShownList());
            // Says the content of SLOT_LIST_LINE, the same slot that onPostAction reads as a
            // number, so it must be filled before.
            BLOCK(FB_ANNOUNCE_SELECTED_ENTRY)
            {
                PROMPT(TXT_ENTRY_CHOSEN, "sds_entry", text(SLOT_LIST_LINE));
                return to(POST_ACTION);
            }
            BLOCK(LINE_BLOCKS) SHARED(chooseLine, m_entries);
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            // The details have to be on the screen before the next dialog starts, so they are
            // named as the expected result of the button press.
            BLOCK(FB_ENTRY, SELECT_LINE)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_HISTORY, lineButton(), number(SLOT_LIST_LINE),
                           HMI_GC_DESTINATION_DETAILS);
                return to(dialog::Nav_Finespec_Destination, PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(Nav_History)
} // namespace Speech
