/*
 * Answers how far the fuel reaches and adds the distance to the destination when there is one. The
 * intent entry leads to the default handler, which asks for the range, a flag and the presence of
 * a destination in one request, and the post action speaks the result. The members carry the
 * answer from one handler to the other, so the default handler has to run first.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Nav_InquireFuelRange;

// "How far does the fuel reach?" During guidance, the distance to the destination is told with it.
class CDLGSTATE_Nav_InquireFuelRange : public CDLGSTATE_DEFAULT
{
    static constexpr int RESULT_NO_RANGE = 2;

    Text m_range, m_distance;
    bool m_flagged = false;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static bool hasDestination;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_ON_BOARD_COMPUTER, 0, 0);
                ASK_FOR((m_range, m_flagged, hasDestination), Nav_InquireFuelRange);
                // Tested ahead of CHECK(), so that result 2 gets its own sentence.
                if (resultCode() == RESULT_NO_RANGE) CLOSE(TXT_NO_FUEL_RANGE);
                CHECK();
                // Emptied first: without a destination nothing is fetched, and an old distance
                // would reach the post action.
                m_distance = {};
                if (hasDestination) FETCH((m_distance), Nav_InquireDistanceRemaining);
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TELL)
            {
                REQUEST(HMI_Language_Get);
                // A distance of "0" counts as none, so only the range is told. Here the range
                // fills sds_distance; in the next sentence that name takes the distance.
                if (m_distance.empty() || m_distance == "0") CLOSE(phrase::Nav_InquireFuelRange, "sds_distance", m_range);
                CLOSE(m_flagged ? TXT_DISTANCE_AND_RANGE_2 : TXT_DISTANCE_AND_RANGE, "sds_distance", m_distance, "sds_range",
                      m_range);
            }
        }
    }
};
DIALOG_STATE(Nav_InquireFuelRange)
} // namespace Speech
