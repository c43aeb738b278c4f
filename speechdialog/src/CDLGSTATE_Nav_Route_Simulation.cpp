/*
 * Plays a simulation of the active route on its own screen, or passes the request on to the flight
 * dialog in vehicles without the coding. Pre-action takes that decision, and the default state
 * shows the screen and announces it.
 */
#include "speechdialog/common/navigation.h"

namespace Speech
{
using namespace block::Nav_Route_Simulation;

// Plays the route on the map. Some vehicles fly over it instead.
class CDLGSTATE_Nav_Route_Simulation : public CDLGSTATE_DEFAULT
{
    static constexpr int SIMULATION = 1582; // screen

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_CODING)
            {
                // Decided before the guidance check, because the flight dialog is entered at its
                // pre-action and makes its own checks of coding, speed lock and guidance.
                if (!coded(CODING_NAV_DEST_INPUT)) return to(dialog::Nav_Route_Flight, PRE_ACTION);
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
                REQUEST(HMI_GraphicalContext_Set, SIMULATION, 0, 0);
                PROMPT(TXT_ROUTE_SIMULATION);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Nav_Route_Simulation)
} // namespace Speech
