/*
 * Opens the guidance map and confirms that all destinations are shown. Control runs in one line
 * from onEnteredByIntent through onPreAction, which checks the coding and opens the map, to
 * onDefault, which speaks and acknowledges; nothing is asked on the way.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Nav_Map_Guidance_All_Destinations;

// Shows all destinations of the route on the guidance map.
class CDLGSTATE_Nav_Map_Guidance_All_Destinations : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                // Checked in a block before OPEN_MAP, so the screen is not changed ahead of the
                // check.
                REQUIRE(coded(CODING_NAVIGATION));
                return again(OPEN_MAP);
            }
            BLOCK(OPEN_MAP)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_GUIDANCE_MAP, 0, 0);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CONFIRM)
            {
                // Spoken only after onPreAction has requested the map that the text refers to.
                PROMPT(TXT_ALL_DESTINATIONS);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Nav_Map_Guidance_All_Destinations)
} // namespace Speech
