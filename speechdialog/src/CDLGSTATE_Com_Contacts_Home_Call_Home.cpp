/*
 * Prepares a call to the driver's own card and leaves the calling to Com_Contacts_Call.
 * onEnteredByIntent first lets a contact that was heard take precedence. Otherwise onPreAction
 * puts the own card into SLOT_CONTACT, so the other dialog can start with a known contact.
 */
#include "speechdialog/common/contacts.h"

namespace Speech
{
// "Call home": a number of the driver's own card.
class CDLGSTATE_Com_Contacts_Home_Call_Home : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static bool contactHeard;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                REQUIRE(coded(CODING_PHONE));
                searchContactFor(ContactPurpose::calling);
                PREFER_CONTACT(contactHeard, intent::Phone_DialByContact, dialog::Com_Contacts_Call);
                return to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int ownCard;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_OWN_CARD_GET)
            {
                if (count(SLOT_RECOG_NUMBER_TYPE)) takeHeardNumber();
                FETCH_OWN_CARD(ownCard);
                set(SLOT_CONTACT, ownCard);
                // SLOT_CONTACT has just changed to the own card, so a name left over from another
                // contact would no longer match it.
                clear(SLOT_CONTACT_NAME);
                return to(dialog::Com_Contacts_Call, PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(Com_Contacts_Home_Call_Home)
} // namespace Speech
