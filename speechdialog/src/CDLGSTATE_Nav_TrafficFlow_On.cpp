#include "speechdialog/common/map.h"

namespace Speech
{
// Shows on the map how the traffic flows.
class CDLGSTATE_Nav_TrafficFlow_On : public CDLGSTATE_DEFAULT
{
    static constexpr TrafficDisplay display{ON, TRAFFIC_FLOW, phrase::Nav_TrafficFlow_On};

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
DIALOG_STATE(Nav_TrafficFlow_On)
} // namespace Speech
