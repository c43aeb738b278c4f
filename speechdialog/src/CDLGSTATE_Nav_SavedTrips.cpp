/*
 * Opens the journeys, or goes one step further to the saved ones. Pre-action checks the
 * availability of navigation and picks the block by the current screen; the default state then
 * either opens the journeys and listens for commands, or presses the button for saved journeys and
 * is done.
 */
#include "speechdialog/common/destination_menus.h"

namespace Speech
{
using namespace block::Nav_SavedTrips;

// Opens the screen for journeys, or the saved ones among them where the driver is there already.
class CDLGSTATE_Nav_SavedTrips : public CDLGSTATE_DEFAULT
{
    static constexpr int SAVED = 690; // button

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION) && !status(res_HU_TALVIRON));
                FETCH_SCREEN(screen);
                // Both conditions must hold for the shortcut. On the journeys screen without
                // CODING_NAV_REGION_ECEUS, the journeys are opened again and the driver is asked
                // what to do.
                return screen == HMI_GC_JOURNEYS && coded(CODING_NAV_REGION_ECEUS) ? to(DEFAULT, OPEN_SAVED) : to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, OPEN_JOURNEYS)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_JOURNEYS, 0, 0);
                PROMPT(phrase::Nav_SavedTrips);
                PROMPT(TXT_WHAT_TO_DO);
                Listening commands = journeyCommands();
                // A new entry starts the block over, with screen, prompts and listening.
                commands.intents = {{intent::Gen_NewEntry, again(OPEN_JOURNEYS)}};
                return listen(commands);
            }
            BLOCK(OPEN_SAVED)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_JOURNEYS, SAVED, 0);
                PROMPT(TXT_SAVED_JOURNEYS);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Nav_SavedTrips)
} // namespace Speech
