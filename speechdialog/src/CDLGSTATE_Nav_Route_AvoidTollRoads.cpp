#include "speechdialog/common/route.h"

namespace Speech
{
using namespace block::Nav_Route_AvoidTollRoads;

// Avoids toll roads: as a criterion, as a type of the route, or by the way in which tolls are paid.
class CDLGSTATE_Nav_Route_AvoidTollRoads : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen, selected, criterion;
        static bool choosesHandling;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, AVOID)
            {
                FETCH((screen, selected), HMI_GraphicalContext_Get);
                choosesHandling = isOneOf(selected, TOLL_ROAD_HANDLING, TOLL_ROADS_WITHOUT_ETC, TOLL_ROADS_WITH_ETC);
                if (!choosesHandling && coded(CODING_NAV_DEST_INPUT))
                    return to(dialog::Nav_Route_Type, PROCESS_SLOTINPUT, FB_ROUTE_TYPE_FROM_CRITERIA);
                criterion = !choosesHandling && coded(CODING_NAV_REGION_ECEUS) ? AVOID_TOLL_ROADS : TOLL_ROAD_HANDLING;
                REQUIRE(criterion == AVOID_TOLL_ROADS || coded(CODING_TOLL_ROAD_HANDLING));
                REQUEST(Nav_Route_Criteria_Set, true, criterion);
                CLOSE_NO_WAIT(TXT_AVOID_TOLL_ROADS_ON);
            }
        }
    }
};
DIALOG_STATE(Nav_Route_AvoidTollRoads)
} // namespace Speech
