/*
 * Asks the navigation to skip the next destination and tells the driver how it went. Guidance has
 * to be running, which onPreAction tests before onDefault sends the request.
 */
#include "speechdialog/common/navigation.h"

namespace Speech
{
using namespace block::Nav_Guidance_SkipDest;

// Leaves out the next destination of the route.
class CDLGSTATE_Nav_Guidance_SkipDest : public CDLGSTATE_DEFAULT
{
    enum
    {
        // The navigation's answer when the destination can't be left out.
        RESULT_CANNOT_SKIP = 48
    };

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
            // This result is looked at before the general CHECK(), so that it gets a sentence of
            // its own. SKIPPED is reached only after both tests.
            BLOCK(FB_ENTRY, SKIP)
            {
                ASK(Nav_SkipDestination);
                if (resultCode() == RESULT_CANNOT_SKIP) CLOSE(TXT_CANNOT_SKIP);
                CHECK();
                return again(SKIPPED);
            }
            BLOCK(SKIPPED) CLOSE(TXT_DESTINATION_SKIPPED);
        }
    }
};
DIALOG_STATE(Nav_Guidance_SkipDest)
} // namespace Speech
