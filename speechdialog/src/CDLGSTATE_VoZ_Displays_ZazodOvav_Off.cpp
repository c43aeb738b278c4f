#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Switches the light ring of the controller off, or the control display in a vehicle without one.
class CDLGSTATE_VoZ_Displays_ZazodOvav_Off : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                if (!coded(CODING_ZAZODOVAV)) return to(dialog::VoZ_Displays_ControlDisplay_Off, DEFAULT);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        return switchLightRing(step, block, OFF);
    }
};
DIALOG_STATE(VoZ_Displays_ZazodOvav_Off)
} // namespace Speech
