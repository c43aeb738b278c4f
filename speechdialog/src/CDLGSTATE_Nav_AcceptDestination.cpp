#include "speechdialog/common/address.h"

namespace Speech
{
using namespace block::Nav_AcceptDestination;

// Accepts the destination that is being entered.
class CDLGSTATE_Nav_AcceptDestination : public CDLGSTATE_DEFAULT
{
    enum // buttons
    {
        ENTER_ADDRESS = 6537,
        ENTER_ADDRESS_CN = 616,
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static Text city, postcode;
        static bool visible, enabled;
        static int screen, button, reached;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                FETCH_SCREEN(screen);
                button = acceptButtonOf(screen);
                if (button) return again(FB_ADDRESS_GET_PART);
                return again(screen == HMI_GC_DEST_ENTRY_CN ? FB_ADDRESS_GET_PART_CN : OPEN_ADDRESS_INPUT);
            }
            BLOCK(OPEN_ADDRESS_INPUT) // No address is on the screen.
            {
                if (coded(CODING_NAV_REGION_ECEUS))
                {
                    REQUEST(HMI_GraphicalContext_Execute, HMI_GC_NAV_MENU, ENTER_ADDRESS, 0);
                    WAIT_FOR_CHANGE(2);
                    FETCH_SCREEN(screen);
                    button = acceptButtonOf(screen);
                    return again(FB_ADDRESS_GET_PART);
                }
                REQUIRE(coded(CODING_NAV_REGION_CN));
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_NEW_DESTINATION, ENTER_ADDRESS_CN, 0);
                return again(FB_ADDRESS_GET_PART_CN);
            }

            BLOCK(FB_ADDRESS_GET_PART_CN)
            {
                REQUIRE_CITY(city, postcode, Nav_AddressInput_GetAddressPart_CN, enterFirst(dyn_Navi_Enterfirst_City));
                return to(dialog::Nav_Finespec_Destination, PRE_ACTION);
            }
            BLOCK(FB_ADDRESS_GET_PART)
            {
                REQUIRE_CITY(city, postcode, Nav_AddressInput_ECEUS_GetAddressPart, enterFirst(dyn_Navi_Enterfirst_City));

                visible = enabled = false;
                if (button) FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, screen, button, 0);
                if (!visible || !enabled) return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION);
                FETCH_DONE((reached), HMI_GraphicalContext_Execute, screen, button, 0);
                WAIT_FOR_CHANGE(2);
                if (reached == HMI_GC_CONTACT_ADDRESSES)
                    return to(dialog::Com_Contacts_Navigate, DEFAULT, FB_CONTACT_NAVIGATE_ADDRESSES);
                if (reached == HMI_GC_NEW_DESTINATION || reached == HMI_GC_NAV_SETTINGS || reached == HMI_GC_NAV_MENU)
                    CLOSE(TXT_DESTINATION_ACCEPTED);
                return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(Nav_AcceptDestination)
} // namespace Speech
