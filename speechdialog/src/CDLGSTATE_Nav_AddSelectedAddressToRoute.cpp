#include "speechdialog/common/address.h"
#include "speechdialog/common/contacts.h"
#include "speechdialog/common/guidance.h"

namespace Speech
{
using namespace block::Nav_AddSelectedAddressToRoute;

namespace
{
// The button that adds the destination of a screen to the route; 0 where there is none.
int buttonThatAdds(int screen)
{
    switch (screen)
    {
        case HMI_GC_DEST_ENTRY_SCREEN:
        case HMI_GC_DEST_ENTRY_SCREEN_2: return acceptButtonOf(screen);
        case HMI_GC_GUIDANCE_MAP: return 3063;
        case HMI_GC_DESTINATION_DETAILS: return 621;
        case HMI_GC_GUIDANCE_QUESTION_POPUP: return BUTTON_ADD_TO_ROUTE;
        case HMI_GC_POI_DETAILS: return 7637;
        case HMI_GC_OVERWRITE_TRIP_POPUP: return BUTTON_KEEP_TRIP;
        case HMI_GC_POI_RESULT_LIST: return BUTTON_TAKE_PLACE;
        default: return 0;
    }
}
constexpr int MENU_ENTRY = 3031; // of the navigation menu, for a further destination
} // namespace

// Adds the destination that the screen shows to the route.
class CDLGSTATE_Nav_AddSelectedAddressToRoute : public CDLGSTATE_DEFAULT
{
    int m_screen = 0, m_button = 0, m_line = 0; // what is to be pressed
    Presses m_presses;

    static bool routeEmpty() { return status(res_NAVI_DEST_NODESTINATION); }
    static bool guidable() { return status(res_NAVI_DESTINATION_IS_GUIDABLE); }

    static CSpeechDlgCmd openMenu()
    {
        return to(coded(CODING_NAV_REGION_ECEUS) ? dialog::Nav_DestInput_AddDest : dialog::Nav_DestInput_NewDest,
                  PRE_ACTION);
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    // Chooses the button of this screen. Where there is none, the driver has to enter a destination.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int detail, line, contact;
        static Text city, postcode;
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE_NAVIGATION();
                if (m_presses.tooMany(timesListened)) CLOSE(TXT_NOT_POSSIBLE_NOW);

                FETCH((m_screen, detail, line), HMI_GraphicalContext_Get);
                m_button = buttonThatAdds(m_screen);
                m_line = 0;
                if (m_screen == HMI_GC_POI_RESULT_LIST)
                {
                    m_line = std::max(1, line);
                    return to(POST_ACTION);
                }
                if (m_screen == HMI_GC_DEST_ENTRY_SCREEN || m_screen == HMI_GC_DEST_ENTRY_SCREEN_2)
                {
                    REQUIRE_CITY(city, postcode, Nav_AddressInput_ECEUS_GetAddressPart,
                                 enterFirst(dyn_Navi_Enterfirst_City));
                    return again(FB_ADD_TO_ROUTE_BUTTON);
                }
                if (m_screen == HMI_GC_CONTACT_DETAILS)
                {
                    ASK_FOR((contact), Com_Contacts_GetCurrentlySelectedContact);
                    CHECK_SHOWN_CONTACT();
                    set(SLOT_CONTACT, contact);
                    clear(SLOT_ADDRESS_TYPE);
                    setFlag(dyn_Com_Contactbook_AskNavigateContact, 1);
                    setFlag(dyn_Nav_Address_SetIntermediateDestination, 1);
                    return to(dialog::Com_Contacts_Navigate, DEFAULT);
                }

                if (m_screen == HMI_GC_POI_DETAILS && !guidable()) CLOSE(TXT_GUIDANCE_NOT_ACTIVE);
                if ((m_screen == HMI_GC_POI_DETAILS && routeEmpty()) ||
                    (m_screen == HMI_GC_DESTINATION_DETAILS && !guidable()))
                {
                    PROMPT(TXT_NO_DESTINATION);
                    return toAsk(dialog::Nav_SetDestinationByAddress);
                }
                if (m_screen == HMI_GC_DESTINATION_DETAILS && routeEmpty())
                    return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION);
                if (m_screen == HMI_GC_GUIDANCE_MAP && routeEmpty()) return toAsk(dialog::Nav_SetDestinationByAddress);
                return again(m_button ? FB_ADD_TO_ROUTE_BUTTON : FB_GUIDANCE_REQUIRED);
            }
            BLOCK(FB_ADD_TO_ROUTE_BUTTON)
            {
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, m_screen, m_button, 0);
                if (visible && enabled) return to(POST_ACTION);
                if (enabled) CLOSE(TXT_NOT_POSSIBLE_NOW);
                if (m_screen != HMI_GC_GUIDANCE_QUESTION_POPUP) return openMenu();
                setFlag(dyn_Nav_OnlinePOI_SetasViaDestination, 0);
                return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION);
            }

            BLOCK(FB_GUIDANCE_REQUIRED)
            {
                REQUIRE_GUIDANCE();
                if (routeEmpty())
                {
                    PROMPT(TXT_NO_DESTINATION);
                    return toAsk(dialog::Nav_SetDestinationByAddress);
                }
                if (m_screen == HMI_GC_NAV_MENU)
                {
                    FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_NAV_MENU, MENU_ENTRY, 0);
                    if (visible && enabled) return to(dialog::Nav_DestInput_AddDest, PRE_ACTION);
                }
                return openMenu();
            }
        }
    }

    // Presses the button and goes on by the screen that comes up.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, PRESS_BUTTON)
            {
                FETCH_DONE((screen), HMI_GraphicalContext_Execute, m_screen, m_button, m_line, HMI_GC_NOTHING_TO_START,
                           HMI_GC_DEST_AMBIGUOUS, HMI_GC_ADD_DESTINATION, HMI_GC_ADDED_TO_ROUTE, HMI_GC_GUIDANCE_MAP,
                           HMI_GC_MAP, HMI_GC_OVERWRITE_TRIP_POPUP, HMI_GC_DESTINATION_DETAILS,
                           HMI_GC_GUIDANCE_QUESTION_POPUP);
                if (screen == HMI_GC_NOTHING_TO_START) CLOSE(TXT_SHORT_ACK);
                if (screen == HMI_GC_MAP) CLOSE(TXT_GUIDANCE_STARTED);
                if (screen == HMI_GC_ADDED_TO_ROUTE) CLOSE(TXT_ADDED_TO_ROUTE);
                if (screen == HMI_GC_GUIDANCE_MAP)
                {
                    PROMPT(TXT_PAD_ADD_TO_ROUTE);
                    return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION);
                }
                if (screen == HMI_GC_DEST_AMBIGUOUS) return to(dialog::Nav_Address_DestAmbiguous, DEFAULT);
                if (screen == HMI_GC_ADD_DESTINATION) return to(dialog::Nav_DestInput_AddDest, PRE_ACTION);
                return to(PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(Nav_AddSelectedAddressToRoute)
} // namespace Speech
