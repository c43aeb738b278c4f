/*
 * Tells the time of arrival during guidance. The pre-action requires navigation and active
 * guidance, the default handler fetches the time into m_arrival, and the post action speaks it, so
 * the three run in this order.
 */
#include "speechdialog/common/navigation.h"

namespace Speech
{
using namespace block::Nav_InquireTimeOfArrival;

// "When do we arrive?"
class CDLGSTATE_Nav_InquireTimeOfArrival : public CDLGSTATE_DEFAULT
{
    Text m_arrival;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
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
            BLOCK(FB_ENTRY, READ_TIME)
            {
                FETCH((m_arrival), Nav_InquireTime);
                // An unknown time passes the question to the dialog for the remaining time.
                // Entering that at PRE_ACTION skips its intent entry, which could lead to the
                // distance first. It does not lead back here, so the two cannot go in circles.
                return isKnownTime(m_arrival) ? to(POST_ACTION) : to(dialog::Nav_InquireTimeRemaining, PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, TELL) CLOSE(phrase::Nav_InquireTimeOfArrival, "sds_time_of_day", m_arrival);
    }
};
DIALOG_STATE(Nav_InquireTimeOfArrival)
} // namespace Speech
