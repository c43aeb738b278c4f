#include "speechdialog/common/splitscreen.h"

namespace Speech
{
// Switches the split screen off.
class CDLGSTATE_Splitscreen_Deactive : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_SPLITSCREEN_NOT_AVAILABLE)
            {
                REQUIRE(coded(CODING_SPLITSCREEN));
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_SPLITSCREEN_OFF)
            {
                REQUIRE_SPLITSCREEN(HMI_Splitscreen_Activation, OFF);
                CLOSE(TXT_SPLITSCREEN_OFF);
            }
        }
    }
};
DIALOG_STATE(Splitscreen_Deactive)
} // namespace Speech
