#include "speechdialog/common/route.h"

namespace Speech
{
// Lets the navigation learn the routes that the driver often takes.
class CDLGSTATE_Nav_RouteLearning_On : public CDLGSTATE_DEFAULT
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
            BLOCK(FB_ENTRY, FB_GUIDANCE_REQUIRED)
            {
                REQUIRE_GUIDANCE();
                REQUIRE(coded(CODING_ROUTE_LEARNING));
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        return switchRouteLearning(step, block, ON);
    }
};
DIALOG_STATE(Nav_RouteLearning_On)
} // namespace Speech
