/*
 * Shows the list of route stages. Pre-action demands guidance and goes through the route details
 * unless they are already on display; the default state then sets the list screen that suits the
 * vehicle's coding and announces it.
 */
#include "speechdialog/common/navigation.h"

namespace Speech
{
using namespace block::Nav_Route_RouteList;

// Lists the stages of the route.
class CDLGSTATE_Nav_Route_RouteList : public CDLGSTATE_DEFAULT
{
    static constexpr int BUTTON_LIST = 6868;
    // Screens, chosen by CODING_NAV_DEST_INPUT.
    enum
    {
        LIST = 890,
        LIST_ASIA = 984,
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GUIDANCE_REQUIRED)
            {
                REQUIRE_GUIDANCE();
                FETCH_SCREEN(screen);
                // Already on the route details, the button need not be pressed, and the flow goes
                // directly to setting the list screen.
                if (screen != HMI_GC_ROUTE_DETAILS)
                    REQUEST(HMI_GraphicalContext_Execute, HMI_GC_ROUTE_DETAILS, BUTTON_LIST, 0);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SHOW_LIST)
            {
                // Screen and prompt depend on the same coding and must stay in step: with it 984
                // and TXT_ROUTE_LIST_ASIA, without it 890 and Nav_RouteInfo.
                REQUEST(HMI_GraphicalContext_Set, coded(CODING_NAV_DEST_INPUT) ? LIST_ASIA : LIST, 0, 0);
                PROMPT(coded(CODING_NAV_DEST_INPUT) ? TXT_ROUTE_LIST_ASIA : phrase::Nav_RouteInfo);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Nav_Route_RouteList)
} // namespace Speech
