#include "speechdialog/common/contacts.h"

namespace Speech
{
using namespace block::Usecase_Check_Contacts;

// The contacts are shown, or searched for a destination or a call, as the screen suggests.
class CDLGSTATE_Usecase_Check_Contacts : public CDLGSTATE_DEFAULT
{
    enum
    {
        CONTACTS_BUTTON = 8227,
        SUBLIST_ENTRY = 8231,
    };

public:
    // Begins a new search, unless the only phone keeps its contacts to itself.
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static int connected;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                REQUIRE(coded(CODING_CONTACTS));
                FETCH((connected), VoZ_Bluetooth_NumberOfDevices_Get);
                if (status(res_CARPLAY_ACTIVE) && connected == 1) CLOSE(TXT_CONTACTS_IN_CARPLAY);

                searchContactFor(ContactPurpose::showing);
                forgetHeardBy(dialog::Com_Contacts_Show);
                if (coded(CODING_NAV_DEST_INPUT)) return to(dialog::Com_Contacts_Show, PRE_ACTION, FB_CONTACTS_FROM_CHECK);
                return to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static bool visible, enabled, inNewDestination;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_USECASE)
            {
                FETCH_SCREEN(screen);
                if (screen != HMI_GC_MIXED_LIST)
                {
                    FETCH((inNewDestination), HMI_GraphicalContext_InParentList, HMI_GC_NEW_DESTINATION);
                    if (inNewDestination) return toAsk(dialog::Com_Contacts_Navigate, ENTERED_BY_INTENT);
                    return toAsk(dialog::Com_Contacts_Call, ENTERED_BY_INTENT, FB_CONTACT_FROM_RECOG);
                }

                // Among the possible destinations: opens the contacts there.
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_MIXED_LIST, CONTACTS_BUTTON, 0);
                if (visible && enabled)
                    REQUEST(HMI_GraphicalContext_Execute, HMI_GC_MIXED_LIST, CONTACTS_BUTTON, 0);
                else
                {
                    set(SLOT_LIST_LINE, 1);
                    REQUEST(HMI_GraphicalContext_Set, HMI_GC_MIXED_CONTACT_SUBLIST, SUBLIST_ENTRY, number(SLOT_LIST_LINE));
                }
                setFlag(dyn_Com_Contactbook_AskNavigateContact, 1);
                return to(dialog::Nav_DestInput_MixedNBest, DEFAULT, FB_NBEST_TEXTS);
            }
        }
    }
};
DIALOG_STATE(Usecase_Check_Contacts)
} // namespace Speech
