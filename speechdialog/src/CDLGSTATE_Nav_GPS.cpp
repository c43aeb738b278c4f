/*
 * Opens the input of a position by pressing a button on the screen, then says so. onPreAction
 * picks the block of onDefault by the screen that is showing: a new destination has its own
 * button, and from any other screen the position is added to the route. Both blocks meet in
 * CONFIRM.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Nav_GPS;

// Enters a destination by its position.
class CDLGSTATE_Nav_GPS : public CDLGSTATE_DEFAULT
{
    // Each button belongs to one screen: 619 to HMI_GC_NEW_DESTINATION and 6060 to
    // HMI_GC_ADD_DESTINATION. They must not be exchanged in the requests below.
    enum
    {
        ENTER_POSITION = 619,
        ENTER_POSITION_TO_ADD = 6060,
    };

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
            // The coding is tested first, so a vehicle without this input gets a message before
            // the screen is even asked for.
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                if (!coded(CODING_GPS_POSITION)) CLOSE(TXT_NO_GPS_POSITION);
                FETCH_SCREEN(screen);
                return screen == HMI_GC_NEW_DESTINATION ? to(DEFAULT, POSITION) : to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            // Also the entry of the step, so a caller that names no block adds the position.
            BLOCK(FB_ENTRY, POSITION_TO_ADD)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_ADD_DESTINATION, ENTER_POSITION_TO_ADD, 0);
                return again(CONFIRM);
            }
            BLOCK(POSITION)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_NEW_DESTINATION, ENTER_POSITION, 0);
                return again(CONFIRM);
            }
            BLOCK(CONFIRM)
            {
                PROMPT(TXT_GPS_POSITION);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Nav_GPS)
} // namespace Speech
