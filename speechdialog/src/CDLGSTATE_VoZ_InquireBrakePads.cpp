/*
 * Opens a page of the vehicle status and speaks a fixed prompt.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// "How are the brake pads?"
class CDLGSTATE_VoZ_InquireBrakePads : public CDLGSTATE_DEFAULT
{
    static constexpr int CHECK_CONTROL = 1110;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_BRAKE_PADS_PAGE)
            {
                // No condition of the pads is read here, so the prompt is the same whatever their
                // state, and the page has to give the details.
                PRESS_FUNCTION(HMI_GC_VEHICLE_STATUS, CHECK_CONTROL);
                PROMPT(TXT_BRAKE_PADS);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(VoZ_InquireBrakePads)
} // namespace Speech
