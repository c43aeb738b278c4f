/*
 * Opens the phone's projection and confirms it by voice. CHOOSE_BY_MENU picks maps, phone or music
 * from the menu the driver is in, or else the plain screen. The first three store a menu entry
 * through press(), and FB_CARPLAY_BUTTON executes it, while the plain screen is set directly.
 */
#include "speechdialog/common/media.h"
#include "speechdialog/common/options.h"

namespace Speech
{
using namespace block::Gen_CarPlay;

// Leads into the projection of the driver's phone: to its maps, its music, its phone, or just to its screen.
class CDLGSTATE_Gen_CarPlay : public CDLGSTATE_DEFAULT
{
    // Written by press() and read in FB_CARPLAY_BUTTON, so that block must not be entered before
    // press() has run.
    MenuEntry m_entry; // that leads there

    CSpeechDlgCmd press(const MenuEntry& entry)
    {
        m_entry = entry;
        return again(FB_CARPLAY_BUTTON);
    }

public:
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static bool found;
        static int menu, screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHOOSE_BY_MENU)
            {
                if (!status(res_CARPLAY_ACTIVE)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                FETCH((found, menu), HMI_GraphicalContext_InParentList, HMI_GC_NAV_MENU, HMI_GC_MAP, HMI_GC_COM_MENU,
                      HMI_GC_ENT_MENU);
                switch (menu)
                {
                    case HMI_GC_NAV_MENU:
                    case HMI_GC_MAP: return again(FB_CARPLAY_MAPS);
                    case HMI_GC_COM_MENU: return again(FB_CARPLAY_PHONE);
                    case HMI_GC_ENT_MENU: return again(FB_CARPLAY_MUSIC);
                    default: return again(FB_CARPLAY_SCREEN);
                }
            }
            BLOCK(FB_CARPLAY_MAPS)
            {
                // Tested here again, as in the music and phone blocks, so none of them relies on
                // CHOOSE_BY_MENU having run.
                REQUIRE(status(res_CARPLAY_ACTIVE));
                if (!status(res_CarPlayMapsLinkEnabled)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                return press({HMI_GC_NAV_MENU, 9710, TXT_CARPLAY_MAPS});
            }
            BLOCK(FB_CARPLAY_MUSIC)
            {
                REQUIRE(status(res_CARPLAY_ACTIVE));
                return press({HMI_GC_ENT_MENU, 8195, TXT_CARPLAY_MUSIC});
            }
            BLOCK(FB_CARPLAY_PHONE)
            {
                REQUIRE(status(res_CARPLAY_ACTIVE));
                FETCH_SCREEN(screen);
                // The entry depends on the screen: 9820 in the call list, 9708 in the contacts,
                // 9442 from the communication menu for everything else.
                if (screen == HMI_GC_CALL_LIST) return press({HMI_GC_CALL_LIST, 9820, TXT_CARPLAY_PHONE});
                if (screen == HMI_GC_CONTACTS) return press({HMI_GC_CONTACTS, 9708, TXT_CARPLAY_PHONE});
                return press({HMI_GC_COM_MENU, 9442, TXT_CARPLAY_PHONE});
            }
            BLOCK(FB_CARPLAY_SCREEN)
            {
                if (!status(res_CARPLAY_ACTIVE)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_CARPLAY, 0, 0);
                PROMPT(TXT_CARPLAY);
                ACKNOWLEDGE();
            }
            BLOCK(FB_CARPLAY_BUTTON)
            {
                ASK_FOR((screen), HMI_GraphicalContext_Execute, m_entry.screen, m_entry.button, 0, HMI_GC_CARPLAY);
                // Stands before CHECK() so that this result gets its own message.
                if (resultCode() == RESULT_NOT_NOW) CLOSE(TXT_FUNCTION_NOT_AVAILABLE);
                CHECK();
                // The screen is now the answer to the call above, no longer the one read in
                // FB_CARPLAY_PHONE.
                if (screen == HMI_GC_ENT_MENU) REQUEST(Ent_Source_Play, SOURCE_CARPLAY);
                PROMPT(m_entry.confirmation);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Gen_CarPlay)
} // namespace Speech
