#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// "How is the oil level?"
class CDLGSTATE_VoZ_Car_InquireMotorOilLevel : public CDLGSTATE_DEFAULT
{
    static constexpr int OIL_LEVEL = 694;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_OIL_LEVEL_PAGE)
            {
                REQUIRE(coded(CODING_OIL_LEVEL));
                PRESS_FUNCTION(HMI_GC_VEHICLE_STATUS, OIL_LEVEL);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_OIL_LEVEL_PROMPT)
            {
                PROMPT(TXT_OIL_LEVEL);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(VoZ_Car_InquireMotorOilLevel)
} // namespace Speech
