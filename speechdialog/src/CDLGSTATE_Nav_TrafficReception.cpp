#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Nav_TrafficReception;

// Opens the setting for the reception of traffic information.
class CDLGSTATE_Nav_TrafficReception : public CDLGSTATE_DEFAULT
{
    static constexpr int RECEPTION = 2245; // button

public:
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, OPEN)
            {
                REQUIRE(coded(CODING_TRAFFIC) &&
                        (coded(CODING_NAV_REGION_ECEUS) || coded(CODING_NAV_REGION_CN) || coded(CODING_NAV_REGION_JPKR)));
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_NAV_SETTINGS, RECEPTION, 0);
                CLOSE(TXT_TRAFFIC_RECEPTION);
            }
        }
    }
};
DIALOG_STATE(Nav_TrafficReception)
} // namespace Speech
