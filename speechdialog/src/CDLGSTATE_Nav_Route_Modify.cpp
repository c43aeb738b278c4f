/*
 * Has the active route calculated again by pressing a button of the route details. The state first
 * demands guidance, since there must be a route to recalculate, then presses the button and
 * finally tells the driver about it in post-action.
 */
#include "speechdialog/common/navigation.h"

namespace Speech
{
using namespace block::Nav_Route_Modify;

// Calculates the route anew.
class CDLGSTATE_Nav_Route_Modify : public CDLGSTATE_DEFAULT
{
    static constexpr int RECALCULATE = 6867; // button

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GUIDANCE_REQUIRED)
            {
                REQUIRE_GUIDANCE();
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ROUTE_ACTION)
            {
                // The announcement is left to post-action, so it follows the button press.
                // Prompting before this step would report a new route too early.
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_ROUTE_DETAILS, RECALCULATE, 0);
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CONFIRM)
            {
                PROMPT(TXT_ROUTE_RECALCULATED);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Nav_Route_Modify)
} // namespace Speech
