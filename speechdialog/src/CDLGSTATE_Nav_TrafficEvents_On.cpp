#include "speechdialog/common/map.h"

namespace Speech
{
namespace
{
// More regions have a layer to switch on than to switch off.
bool eventsAreLayer()
{
    return trafficIsLayer() || coded(CODING_NAV_REGION_JPKR_2) || coded(CODING_NAV_REGION_ECEUS) ||
           coded(CODING_NAV_ADDRESS_NBEST);
}
} // namespace

// Shows accidents, road works and the like on the map.
class CDLGSTATE_Nav_TrafficEvents_On : public CDLGSTATE_DEFAULT
{
    static constexpr TrafficDisplay display{ON, TRAFFIC_EVENTS, phrase::Nav_TrafficEvents_On, eventsAreLayer};

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        return switchTraffic(step, block, display);
    }
};
DIALOG_STATE(Nav_TrafficEvents_On)
} // namespace Speech
