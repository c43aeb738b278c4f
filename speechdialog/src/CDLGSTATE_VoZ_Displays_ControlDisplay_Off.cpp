/*
 * Hands the switching to switchControlDisplay with OFF and keeps only the spoken confirmation
 * here.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Switches the control display off.
class CDLGSTATE_VoZ_Displays_ControlDisplay_Off : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(DEFAULT);
    }

    // VoZ_Displays_ZazodOvav_Off also jumps here, so nothing may depend on onEnteredByIntent
    // having run.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        return switchControlDisplay(step, block, OFF);
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            // The coding of the vehicle decides between the two wordings.
            BLOCK(FB_ENTRY, FB_CONTROL_DISPLAY_PROMPT)
            CLOSE(coded(CODING_CONTROL_DISPLAY_2) ? TXT_CONTROL_DISPLAY_OFF_2 : TXT_CONTROL_DISPLAY_OFF);
        }
    }
};
DIALOG_STATE(VoZ_Displays_ControlDisplay_Off)
} // namespace Speech
