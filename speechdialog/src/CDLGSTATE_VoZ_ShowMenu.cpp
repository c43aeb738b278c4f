/*
 * Puts the vehicle menu on display, announces it and then listens for what can be said there. The
 * blocks of onDefault() lead from one to the next, and the last one notes the screen before it
 * asks vehicleMenu() for the matching commands and help.
 */
#include "CDLGSTATE_DEFAULT.h"
#include "speechdialog/common/menus.h"

namespace Speech
{
// The vehicle menu.
class CDLGSTATE_VoZ_ShowMenu : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                PREFER_HELP_PAGE(FB_HELP_PAGE_VEHICLE);
                return again(FB_CAR_MENU_OPEN);
            }
            BLOCK(FB_CAR_MENU_OPEN)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_CAR_MENU, 0, 0);
                PROMPT(phrase::Car_ShowVoZMenu);
                // In short mode the driver hears only the announcement above, without the help on
                // what to say.
                if (!status(res_SPEECHMODE_SHORT_ACTIVE)) PROMPT(TXT_HELP_CAR_MENU_2);
                return again(FB_CAR_MENU_CONTEXT);
            }
            BLOCK(FB_CAR_MENU_CONTEXT)
            {
                FETCH_SCREEN(screen);
                noteVehicleMenu(screen);
                return listen(vehicleMenu());
            }
        }
    }
};
DIALOG_STATE(VoZ_ShowMenu)
} // namespace Speech
