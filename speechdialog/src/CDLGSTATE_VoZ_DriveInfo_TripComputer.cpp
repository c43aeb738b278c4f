/*
 * Describes the trip computer in one constant table and leaves the work to chooseDisplayOf and
 * showComputer, as the on-board computer does.
 */
#include "speechdialog/common/computers.h"

namespace Speech
{
// The trip computer.
class CDLGSTATE_VoZ_DriveInfo_TripComputer : public CDLGSTATE_DEFAULT
{
    // Block, content and name differ from those of the on-board computer. possibleThere is null
    // here, so code that uses the table has to test it before a call.
    static constexpr Computer computer{
        .screen = HMI_GC_TRIP_COMPUTER,
        .confirmation = TXT_TRIP_COMPUTER,
        .onSplitscreen = FB_COMPUTER_SPLITSCREEN_2,
        .possibleThere = nullptr,
        .content = 1424,
        .nameThere = TXT_PAD_SPLITSCREEN_2,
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
DIALOG_STATE(VoZ_DriveInfo_TripComputer)
} // namespace Speech
