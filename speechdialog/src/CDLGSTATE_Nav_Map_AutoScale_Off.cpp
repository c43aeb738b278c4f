/*
 * Hands the command to switch automatic scale off to Nav_MapControlBar, which is entered in its
 * slot processing at FB_MAP_CONTROL_BAR_FROM_AUTOSCALE; the state itself sends no request and
 * speaks no prompt.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Without automatic scale, the map is zoomed by hand.
class CDLGSTATE_Nav_Map_AutoScale_Off : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MAP_CONTROL_BAR_FROM_AUTOSCALE)
            {
                return to(dialog::Nav_MapControlBar, PROCESS_SLOTINPUT, FB_MAP_CONTROL_BAR_FROM_AUTOSCALE);
            }
        }
    }
};
DIALOG_STATE(Nav_Map_AutoScale_Off)
} // namespace Speech
