#include "speechdialog/common/splitscreen.h"

namespace Speech
{
// Switches the split screen on.
class CDLGSTATE_Splitscreen_Activation : public CDLGSTATE_DEFAULT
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
            BLOCK(FB_ENTRY, FB_SPLITSCREEN_ON)
            {
                SWITCH_SPLITSCREEN_ON();
                CLOSE(TXT_SPLITSCREEN_ON);
            }
        }
    }
};
DIALOG_STATE(Splitscreen_Activation)
} // namespace Speech
