/*
 * Opens the list of memo points and, unless it is empty, presses its edit button and tells the
 * driver so.
 */
#include "speechdialog/common/destination_menus.h"

namespace Speech
{
using namespace block::Nav_EditMemopoints;

// Opens the memo points for editing.
class CDLGSTATE_Nav_EditMemopoints : public CDLGSTATE_DEFAULT
{
    static constexpr int EDIT_POINTS = 2411; // button of the list

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int points;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                // The list is opened before its length is read. An empty one ends here with two
                // texts in a row, its name and that it is empty, so onDefault is not entered from
                // here without a point to edit.
                OPEN_MEMO_POINTS();
                FETCH((points), Nav_MemoPoints_ListLength);
                if (points != 0) return to(DEFAULT);
                PROMPT(TXT_MEMO_POINTS);
                CLOSE(TXT_LIST_EMPTY);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, EDIT)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_MEMO_POINTS, EDIT_POINTS, 0);
                PROMPT(TXT_EDIT_MEMO_POINTS);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Nav_EditMemopoints)
} // namespace Speech
