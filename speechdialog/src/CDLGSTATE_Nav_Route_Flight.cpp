/*
 * Shows the flight over the route on its own screen. Pre-action goes through the conditions in
 * turn, namely coding, speed lock and active guidance, and the default state then sets the screen
 * and announces it.
 */
#include "speechdialog/common/navigation.h"

namespace Speech
{
using namespace block::Nav_Route_Flight;

// Flies over the route, but not while driving.
class CDLGSTATE_Nav_Route_Flight : public CDLGSTATE_DEFAULT
{
    static constexpr int FLIGHT = 1714; // screen

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool locked;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_ROUTE_FLIGHT));
                FETCH((locked), HMI_Speedlock_Active, CODING_ROUTE_FLIGHT);
                // Comes before the guidance check, so a driver on the move is told about the lock
                // even when no route is active.
                if (locked) CLOSE(TXT_NOT_WHILE_DRIVING);
                REQUIRE_GUIDANCE();
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SHOW)
            {
                REQUEST(HMI_GraphicalContext_Set, FLIGHT, 0, 0);
                PROMPT(TXT_ROUTE_FLIGHT);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Nav_Route_Flight)
} // namespace Speech
