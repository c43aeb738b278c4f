#include "speechdialog/common/map.h"

namespace Speech
{
// The map does not show any more how the traffic flows.
class CDLGSTATE_Nav_TrafficFlow_Off : public CDLGSTATE_DEFAULT
{
    static constexpr TrafficDisplay display{OFF, TRAFFIC_FLOW, phrase::Nav_TrafficFlow_Off};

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
DIALOG_STATE(Nav_TrafficFlow_Off)
} // namespace Speech
