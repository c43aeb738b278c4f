/*
 * Describes the on-board computer in one constant table and leaves the work to chooseDisplayOf and
 * showComputer, which the trip computer uses as well.
 */
#include "speechdialog/common/computers.h"

namespace Speech
{
// The on-board computer.
class CDLGSTATE_VoZ_DriveInfo_OnBoardComputer : public CDLGSTATE_DEFAULT
{
    // Both steps get this same table, so the choice of display and the showing work from the same
    // screen, content and texts. A change here affects both.
    static constexpr Computer computer{
        .screen = HMI_GC_ON_BOARD_COMPUTER,
        .confirmation = phrase::Nav_BoardInfo,
        .onSplitscreen = FB_COMPUTER_SPLITSCREEN,
        .possibleThere = has<CODING_SPLITSCREEN>,
        .content = 1423,
        .nameThere = TXT_PAD_SPLITSCREEN,
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        return chooseDisplayOf(step, block, computer);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        return showComputer(step, block, computer);
    }
};
DIALOG_STATE(VoZ_DriveInfo_OnBoardComputer)
} // namespace Speech
