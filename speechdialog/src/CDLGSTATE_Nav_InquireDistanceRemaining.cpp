/*
 * Tells the driver how far it is to the destination. onPreAction tests for navigation and running
 * guidance, onDefault fetches the distance into m_distance, and onPostAction speaks it.
 * Nav_InquireDistanceToLocation also comes here, at PRE_ACTION, when no place was named.
 */
#include "speechdialog/common/navigation.h"

namespace Speech
{
using namespace block::Nav_InquireDistanceRemaining;

// "How far is it?"
class CDLGSTATE_Nav_InquireDistanceRemaining : public CDLGSTATE_DEFAULT
{
    // A member, because it is fetched in one step and spoken in the next.
    Text m_distance;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            // Both ways into the dialog pass these tests, so onDefault can ask for the distance
            // without testing again.
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK, FB_GUIDANCE_REQUIRED)
            {
                REQUIRE(coded(CODING_NAVIGATION));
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
                FETCH((m_distance), Nav_InquireDistanceRemaining);
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            // Variant 63 goes on to the remaining time after the distance; in other vehicles the
            // dialog ends here.
            BLOCK(FB_ENTRY, CONFIRM)
            {
                PROMPT(phrase::Nav_InquireDistanceRemaining, "sds_distance", m_distance);
                if (coded(CODING_SPEECH_VARIANT_63)) return to(dialog::Nav_InquireTimeRemaining, PRE_ACTION);
                FINISH();
            }
        }
    }
};
DIALOG_STATE(Nav_InquireDistanceRemaining)
} // namespace Speech
