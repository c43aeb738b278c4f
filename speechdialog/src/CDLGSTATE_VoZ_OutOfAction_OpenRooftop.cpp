/*
 * Tells the driver in a spoken hint that he has to open the roof himself, and sends no command to
 * it.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// The roof is opened by hand.
class CDLGSTATE_VoZ_OutOfAction_OpenRooftop : public CDLGSTATE_DEFAULT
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
                // Comes before the hint, which makes sense only in a vehicle coded for such a
                // roof.
                REQUIRE(coded(CODING_ROOFTOP));
                CLOSE(phrase::Car_OutOfAction_OpenRooftop);
            }
        }
    }
};
DIALOG_STATE(VoZ_OutOfAction_OpenRooftop)
} // namespace Speech
