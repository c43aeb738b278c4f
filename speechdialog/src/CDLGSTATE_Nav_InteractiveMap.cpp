/*
 * Opens the movable map, or hands over to the destination options when the details of a
 * destination are on the screen. The pre-action reads the screen and decides; only if it finds
 * neither another dialog to go to nor an obstacle does the default handler open the map and
 * confirm it.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Nav_InteractiveMap;

// Opens the map that the driver can move, or shows the destination on it whose details are on the screen.
class CDLGSTATE_Nav_InteractiveMap : public CDLGSTATE_DEFAULT
{
    static constexpr int INTERACTIVE_MAP = 1485; // button

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_SCREEN)
            {
                FETCH_SCREEN(screen);
                // Comes before the coding and speed lock tests, so neither of them keeps the
                // driver from this way.
                if (screen == HMI_GC_DESTINATION_DETAILS)
                    return to(dialog::Nav_Finespec_DestinationOptions, PROCESS_SLOTINPUT, FB_DEST_GUIDABLE_CHECK);
                REQUIRE(coded(CODING_INTERACTIVE_MAP));
                // Both must hold: a car without the speed lock coding opens the map whatever the
                // status says.
                if (coded(CODING_INTERACTIVE_MAP_SPEEDLOCK) && status(res_SPEEDLOCK_CONDITION)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                return to(DEFAULT, OPEN);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, OPEN)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_MAP_CONTROL_BAR, INTERACTIVE_MAP, 0);
                CLOSE(phrase::Nav_InteractiveMap_On);
            }
        }
    }
};
DIALOG_STATE(Nav_InteractiveMap)
} // namespace Speech
