#include "speechdialog/common/map.h"

namespace Speech
{
// Takes accidents, road works and the like off the map.
class CDLGSTATE_Nav_TrafficEvents_Off : public CDLGSTATE_DEFAULT
{
    static constexpr TrafficDisplay display{OFF, TRAFFIC_EVENTS, phrase::Nav_TrafficEvents_Off};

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
DIALOG_STATE(Nav_TrafficEvents_Off)
} // namespace Speech
