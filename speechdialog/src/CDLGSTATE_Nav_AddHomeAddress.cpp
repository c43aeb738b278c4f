#include "speechdialog/common/address.h"
#include "speechdialog/common/contacts.h"

namespace Speech
{
using namespace block::Nav_AddHomeAddress;

// The driver's home. It is an address of his own contact card, or one of the memo points.
class CDLGSTATE_Nav_AddHomeAddress : public CDLGSTATE_DEFAULT
{
    enum
    {
        HOME = 9662 // button of the memo points
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, ENTRY_BY_INTENT) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int ownCard, addresses;
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE_NAVIGATION();
                return again(coded(CODING_NAV_REGION_ECEUS) ? FB_HOME_ADDRESS_OWN_CARD : FB_HOME_ADDRESS_SCREEN);
            }
            BLOCK(FB_HOME_ADDRESS_OWN_CARD)
            {
                FETCH((ownCard), Com_Contacts_Home_GetContactID);
                set(SLOT_CONTACT, ownCard);
                clear(SLOT_ADDRESS_TYPE);
                FETCH_CONTACT((addresses), Com_Contacts_GetAddressNumberCount, ownCard, ALL_ADDRESS_TYPES);
                if (addresses == MOST_ADDRESSES)
                {
                    PROMPT(TXT_TWO_ADDRESSES_ALREADY);
                    TRY(Com_Contacts_ShowDetails, number(SLOT_CONTACT));
                    FINISH();
                }
                SWITCH_INPUT(Nav_AddressInput_ECEUS_SwitchToDestinationInput, WHOLE_ADDRESS, STREET);
                setFlag(dyn_Com_Contactbook_AddHomeAddress, 1);
                clearFlags(dyn_Com_Contactbook_AskNavigateContact, dyn_Nav_OnlinePOI_SetasViaDestination);
                return toAsk(dialog::Nav_SetDestinationByAddress);
            }
            BLOCK(FB_HOME_ADDRESS_SCREEN)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_MEMO_POINTS, 0, 0);
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_MEMO_POINTS, HOME, 0);
                if (visible && enabled) REQUEST(HMI_GraphicalContext_Execute, HMI_GC_MEMO_POINTS, HOME, 0);
                CLOSE(TXT_SHORT_ACK);
            }
        }
    }
};
DIALOG_STATE(Nav_AddHomeAddress)
} // namespace Speech
