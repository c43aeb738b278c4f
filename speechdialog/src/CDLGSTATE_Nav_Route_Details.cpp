#include "speechdialog/common/route.h"

namespace Speech
{
// Shows the route in detail and asks what to change about it.
class CDLGSTATE_Nav_Route_Details : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_LIST) return to(DEFAULT, FB_ROUTE_DETAILS_LISTEN);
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
            BLOCK(FB_ENTRY, FB_ROUTE_SCREEN_OPEN)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_MAP_CONTROL_BAR, OPEN_ROUTE_DETAILS, 0);
                PROMPT(phrase::Nav_RoutePreview);
                PROMPT(TXT_ROUTE_OPTIONS_HINT);
                return again(FB_ROUTE_DETAILS_LISTEN);
            }
            BLOCK(FB_ROUTE_DETAILS_LISTEN)
            {
                // "Default criteria", "route type", "short": the type is still that of the default criteria, for which no
                // guidance is needed.
                Listening criteria = routeCriteria();
                criteria.intents = {asBefore(intent::Nav_Route_Type)};
                return listen(criteria);
            }
        }
    }
};
DIALOG_STATE(Nav_Route_Details)
} // namespace Speech
