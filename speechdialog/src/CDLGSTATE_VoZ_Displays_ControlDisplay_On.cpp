/*
 * Hands the switching to switchControlDisplay with ON, the counterpart of the Off state, and keeps
 * only the spoken confirmation here.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Switches the control display on.
class CDLGSTATE_VoZ_Displays_ControlDisplay_On : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        return switchControlDisplay(step, block, ON);
    }

    // Speaks the result in one of two wordings, chosen by the coding of the vehicle. onDefault
    // speaks nothing itself.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_CONTROL_DISPLAY_PROMPT)
            CLOSE(coded(CODING_CONTROL_DISPLAY_2) ? TXT_CONTROL_DISPLAY_ON_2 : TXT_CONTROL_DISPLAY_ON);
        }
    }
};
DIALOG_STATE(VoZ_Displays_ControlDisplay_On)
} // namespace Speech
