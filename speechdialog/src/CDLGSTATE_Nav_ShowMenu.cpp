/*
 * Brings up the navigation menu, announces it and then listens with the command set that
 * navigationMenu() supplies. A restart of speech goes straight to listening, without opening or
 * announcing the menu again.
 */
#include "speechdialog/common/menus.h"

namespace Speech
{
// The menu of the navigation: opens it, and listens there.
class CDLGSTATE_Nav_ShowMenu : public CDLGSTATE_DEFAULT
{
    enum
    {
        MAIN_MENU = 1,    // screen
        NAVIGATION = 508, // its button
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT) return to(DEFAULT);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                PREFER_HELP_PAGE(FB_HELP_PAGE_NAVIGATION);
                // Outside ECEUS no menu is opened: the request becomes the input of a new
                // destination. This must come before the screen requests below.
                if (!coded(CODING_NAV_REGION_ECEUS)) return to(dialog::Nav_DestInput_NewDest, PRE_ACTION);
                // Either menu coding lets the screen be set directly. Without both, it is reached
                // by executing the navigation button on the main menu.
                if (coded(CODING_MENU_SCREEN_1) || coded(CODING_MENU_SCREEN_2))
                    REQUEST(HMI_GraphicalContext_Set, HMI_GC_NAV_MENU, 0, 0);
                else
                    REQUEST(HMI_GraphicalContext_Execute, MAIN_MENU, NAVIGATION, 0);
                VOICE_PAD(phrase::Nav_SetDestination, phrase::Nav_ShowMap);
                PROMPT(TXT_NAV_MENU);
                // The spoken examples are left out in short mode; the name of the menu is said in
                // either case.
                if (!status(res_SPEECHMODE_SHORT_ACTIVE)) PROMPT(TXT_HELP_NAV_MENU_1);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_NAV_MENU_LISTEN) return listen(navigationMenu());
    }
};
DIALOG_STATE(Nav_ShowMenu)
} // namespace Speech
