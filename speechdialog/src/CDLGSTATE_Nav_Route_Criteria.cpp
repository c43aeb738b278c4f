#include "speechdialog/common/route.h"

namespace Speech
{
// "Route criteria": asks which one is meant.
class CDLGSTATE_Nav_Route_Criteria : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GUIDANCE_REQUIRED)
            {
                REQUIRE_GUIDANCE();
                return again(FB_ROUTE_SCREEN_OPEN);
            }
            BLOCK(FB_ROUTE_SCREEN_OPEN) ASK_FOR_CRITERION();
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ROUTE_CRITERION_LISTEN) return listen(routeCriteria());
    }
};
DIALOG_STATE(Nav_Route_Criteria)
} // namespace Speech
