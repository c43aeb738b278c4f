/*
 * Prepares a contact search and hands it over to Com_Contacts_Show. The purpose is set first, as
 * flags and a list screen, and then the heard slots are passed on. Setting the purpose leaves the
 * SLOT_RECOG_ slots alone, so what the driver has said survives until the second step.
 */
#include "contacts.h"

namespace Speech
{
// Begins a new search: nothing that an earlier one was for, or has asked, counts any more.
void CDLGSTATE_DEFAULT::searchContactFor(ContactPurpose purpose)
{
    // With dyn_Contact_already_prompted off, ANNOUNCE_CONTACT says the name again for the new
    // contact.
    clearFlags(dyn_Com_Contactbook_AskSetRelation, dyn_Com_AddContactToRoute, dyn_Com_ContactSearch_AskContactName,
               dyn_Contact_already_prompted, dyn_Com_ContactNavigate_Ask_AddressType,
               dyn_Com_ContactNavigate_Ask_AddressNumber, dyn_Nav_Address_SetIntermediateDestination);
    clear(SLOT_CONTACT, SLOT_CONTACT_NAME, SLOT_NUMBER_TYPE, SLOT_NUMBER_PREFIX, SLOT_NUMBER_SUFFIX, SLOT_TYPE_QUERY,
          SLOT_ADDRESS_TYPE, SLOT_RELATION, SLOT_RELATION_PREFIX, SLOT_RELATION_SUFFIX, SLOT_CONTACT_LAST_NAME);
    // Each of the four flags is written either way, so at most one is on; for `showing` all stay
    // off.
    setFlag(dyn_Com_Contactbook_AskCallContact, purpose == ContactPurpose::calling);
    setFlag(dyn_Com_Contactbook_AskNavigateContact, purpose == ContactPurpose::navigating);
    setFlag(dyn_Com_Contactbook_AskSendMessage, purpose == ContactPurpose::message);
    setFlag(dyn_Com_Contactbook_SetNewRelation, purpose == ContactPurpose::relation);
    if (purpose != ContactPurpose::message)
        set(SLOT_LIST_SCREEN, purpose == ContactPurpose::calling ? HMI_GC_CALL_CONTACT_LIST : HMI_GC_CONTACT_LIST);
}

// Hands what the driver has said about the contact to the search, and enters it.
CSpeechDlgCmd CDLGSTATE_DEFAULT::searchHeardContact()
{
    for (const ESlot heard :
         {SLOT_RECOG_RELATION, SLOT_RECOG_CONTACT, SLOT_RECOG_NUMBER_TYPE, SLOT_RECOG_CONTACT_TEXT, SLOT_RECOG_CONTACT_WORDS,
          SLOT_RECOG_TYPE_QUERY, SLOT_RECOG_ENTRY_ID, SLOT_RECOG_CONTACT_DETAIL, SLOT_RECOG_NUMBER_PREFIX,
          SLOT_RECOG_NUMBER_SUFFIX, SLOT_RECOG_RELATION_PREFIX, SLOT_RECOG_RELATION_SUFFIX})
    {
        // Copied before it is cleared, or the search would get nothing.
        m_slots.copySlotValuesToState(dialog::Com_Contacts_Show, heard);
        clear(heard);
    }
    clear(SLOT_RELATION_PREFIX, SLOT_RELATION_SUFFIX, SLOT_NUMBER_TYPE, SLOT_TYPE_QUERY);
    return to(dialog::Com_Contacts_Show, PRE_ACTION);
}
} // namespace Speech
