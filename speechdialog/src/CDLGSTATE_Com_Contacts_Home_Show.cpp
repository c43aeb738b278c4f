/*
 * Puts the driver's own card into SLOT_CONTACT and passes it on in one of two ways.
 * onEnteredByIntent first gives way to another contact that was heard. onPreAction then looks at
 * two flags: if neither is set, onDefault shows the card; otherwise the card goes to
 * Com_Contacts_Show as if it had been heard.
 */
#include "speechdialog/common/contacts.h"

namespace Speech
{
// Shows the driver's own card, or hands it to the contact search as the one that is meant.
class CDLGSTATE_Com_Contacts_Home_Show : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static bool contactHeard;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                searchContactFor(ContactPurpose::showing);
                return again(FB_OWN_CARD_SHOW);
            }
            BLOCK(FB_OWN_CARD_SHOW)
            {
                FETCH((contactHeard), System_WasIntentRecognized, intent::Phone_ShowContactSlot);
                if (contactHeard) return to(dialog::Com_Contacts_Show, ENTERED_BY_INTENT, FB_ACTIVATE_RECOG_SLOTS);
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
                FETCH_OWN_CARD(ownCard);
                set(SLOT_CONTACT, ownCard);
                // A name left by another contact would not belong to the own card.
                clear(SLOT_CONTACT_NAME);
                if (!flag(dyn_Com_Contactbook_AskSetRelation) && !flag(dyn_Com_Contactbook_AskSendMessage))
                    return to(DEFAULT);
                copy(SLOT_CONTACT, SLOT_RECOG_CONTACT);
                // Slots are kept per dialog, so filling the slot here is not enough. The value is
                // copied over before the other dialog starts at the block that takes it.
                m_slots.copySlotValuesToState(dialog::Com_Contacts_Show, SLOT_RECOG_CONTACT);
                return to(dialog::Com_Contacts_Show, PRE_ACTION, FB_TAKE_RECOG_SLOT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                SHOW_CONTACT(1);
                PROMPT(phrase::Nav_ShowHomeaddress);
                // The card is already on the screen, so the other dialog is entered at a later
                // block than its start.
                return to(dialog::Com_Contacts_Show, DEFAULT, FB_CONTACT_COUNTS);
            }
        }
    }
};
DIALOG_STATE(Com_Contacts_Home_Show)
} // namespace Speech
