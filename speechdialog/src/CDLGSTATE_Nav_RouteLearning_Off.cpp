#include "speechdialog/common/route.h"

namespace Speech
{
// The navigation learns no routes any more.
class CDLGSTATE_Nav_RouteLearning_Off : public CDLGSTATE_DEFAULT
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
        return switchRouteLearning(step, block, OFF);
    }
};
DIALOG_STATE(Nav_RouteLearning_Off)
} // namespace Speech
