/*
 * Speaks a hint on how to place an emergency call and places none itself.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// An emergency call is placed by hand.
class CDLGSTATE_VoZ_OutOfAction_PlaceEmergencyCall : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                // The hint depends on the service being available at this moment, which is a
                // status and not a coding of the vehicle.
                REQUIRE(status(res_SERVICES_MSC_KALVANECALL_ISAVAILABLE));
                CLOSE(TXT_EMERGENCY_CALL_BY_HAND);
            }
        }
    }
};
DIALOG_STATE(VoZ_OutOfAction_PlaceEmergencyCall)
} // namespace Speech
