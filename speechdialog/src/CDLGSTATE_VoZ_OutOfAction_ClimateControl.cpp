/*
 * Opens the climate entry of the vehicle menu and then closes with a spoken hint. No climate value
 * is changed here.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// The climate is set by hand: opens the screen for it.
class CDLGSTATE_VoZ_OutOfAction_ClimateControl : public CDLGSTATE_DEFAULT
{
    static constexpr int ENTRY_CLIMATE = 3778;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                // The entry is required before it is activated. Both lines have to name the same
                // screen and entry, or the check would cover the wrong one.
                REQUIRE_ENTRY(HMI_GC_VEHICLE, ENTRY_CLIMATE);
                ACTIVATE(HMI_GC_VEHICLE, ENTRY_CLIMATE);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY) CLOSE(phrase::Car_OutOfAction_ClimateControl);
    }
};
DIALOG_STATE(VoZ_OutOfAction_ClimateControl)
} // namespace Speech
