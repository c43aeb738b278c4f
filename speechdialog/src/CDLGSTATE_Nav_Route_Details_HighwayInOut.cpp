/*
 * Removes the next interchange from the active route. Pre-action demands guidance and the matching
 * coding, the default state asks navigation to delete the interchange, and post-action confirms
 * it. The confirmation lives in a state of its own, which is reached after the result has been
 * checked.
 */
#include "speechdialog/common/navigation.h"

namespace Speech
{
using namespace block::Nav_Route_Details_HighwayInOut;

// Takes the next interchange of the highway out of the route.
class CDLGSTATE_Nav_Route_Details_HighwayInOut : public CDLGSTATE_DEFAULT
{
    static constexpr int RESULT_CANNOT_REMOVE = 47;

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
                REQUIRE(coded(CODING_NAV_DEST_INPUT));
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
                ASK(Nav_Route_Delete_HighwayInOut);
                // Must stand before CHECK, while the result code of the request above is still to
                // be judged: 47 gets a message of its own, and other results are left to the
                // general check.
                if (resultCode() == RESULT_CANNOT_REMOVE) CLOSE(TXT_INTERCHANGE_NOT_REMOVABLE);
                CHECK();
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, CONFIRM) CLOSE(phrase::Nav_ClearNextInterchange);
    }
};
DIALOG_STATE(Nav_Route_Details_HighwayInOut)
} // namespace Speech
