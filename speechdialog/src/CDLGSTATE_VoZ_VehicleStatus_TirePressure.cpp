/*
 * Shows the tyre pressure page of the vehicle status, says a sentence that fits the car's coding,
 * and ends.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// "How is the tyre pressure?"
class CDLGSTATE_VoZ_VehicleStatus_TirePressure : public CDLGSTATE_DEFAULT
{
    static constexpr int TYRE_PRESSURE = 2640;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TYRE_PRESSURE_PAGE)
            {
                // Either coding is enough to go on, and the first decides the text: a car with
                // both hears TXT_TYRE_PRESSURE, a car with only the second TXT_TYRE_PRESSURE_2.
                REQUIRE(coded(CODING_TYRE_PRESSURE) || coded(CODING_TYRE_PRESSURE_2));
                PRESS_FUNCTION(HMI_GC_VEHICLE_STATUS, TYRE_PRESSURE);
                PROMPT(coded(CODING_TYRE_PRESSURE) ? TXT_TYRE_PRESSURE : TXT_TYRE_PRESSURE_2);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(VoZ_VehicleStatus_TirePressure)
} // namespace Speech
