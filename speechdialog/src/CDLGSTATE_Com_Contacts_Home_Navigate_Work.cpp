/*
 * Chooses between the driver's own card and the contact with the office relation.
 * onEnteredByIntent first gives way to another contact or a place that was heard. onPreAction then
 * compares the addresses and asks a question only if the own card has no work address but the
 * office contact has some address. Its blocks TO_CONTACT and TO_OWN_CARD carry out the decision,
 * whether it came from the counts or from the answer.
 */
#include "speechdialog/common/contacts.h"
#include "speechdialog/common/navigation.h"

namespace Speech
{
using namespace block::Com_Contacts_Home_Navigate_Work;

// "Take me to work": to the work address of the driver's own card. If it has none, the contact may be meant that has the
// relation.
class CDLGSTATE_Com_Contacts_Home_Navigate_Work : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static bool contactHeard, placeHeard;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK, FB_ENTRY_ALT_1)
            {
                REQUIRE_NAVIGATION();
                searchContactFor(ContactPurpose::navigating);
                // With this coding neither a contact nor a place is considered.
                if (coded(CODING_NAV_REGION_CN)) return to(PRE_ACTION);

                if (!coded(CODING_NAV_DEST_INPUT)) // In Asia, contacts are no destinations.
                {
                    PREFER_CONTACT(contactHeard, intent::Nav_SetDestinationByContact, dialog::Com_Contacts_Navigate);
                    if (contactHeard) return to(PRE_ACTION);
                }
                FETCH((placeHeard), System_WasIntentRecognized, intent::Nav_SetDestinationByPOI);
                if (!placeHeard) return to(PRE_ACTION);
                HEAR(intent::Nav_SetDestinationByPOI);
                // A place intent whose slot holds no place does not count, and work is kept.
                if (!number(SLOT_RECOG_POI)) return to(PRE_ACTION);
                return to(dialog::Nav_POI_Navigate, ENTERED_BY_INTENT, FB_ACTIVATE_RECOG_SLOTS);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        // Static, because the method returns between its blocks: TO_OWN_CARD still needs the
        // ownCard that was fetched in the first block, even after the question.
        static int ownCard, addresses;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                // Com_Contacts_Navigate comes straight here when the office relation was heard, so
                // the check in onEnteredByIntent may not have run.
                REQUIRE_NAVIGATION();
                FETCH_OWN_CARD(ownCard);
                FETCH_CONTACT((addresses), Com_Contacts_GetAddressNumberCount, ownCard, WORK_ADDRESS);
                if (addresses > 0) return again(TO_OWN_CARD);

                clear(SLOT_RECOG_CONTACT);
                REQUEST(Com_Contacts_Relation_Get, RELATION_OFFICE, SLOT_RECOG_CONTACT);
                // Without a usable office contact the own card is taken although it has no work
                // address. Com_Contacts_Navigate then finds the address missing and deals with
                // that.
                if (number(SLOT_RECOG_CONTACT) < 1) return again(TO_OWN_CARD);
                // Counts every type, unlike the count for the own card: the address of an office
                // need not be stored as a work address.
                FETCH_CONTACT((addresses), Com_Contacts_GetAddressNumberCount, number(SLOT_RECOG_CONTACT),
                              ALL_ADDRESS_TYPES);
                if (addresses < 1) return again(TO_OWN_CARD);
                PROMPT(TXT_OFFICE_CONTACT_QUESTION);
                return listen({
                    .intents = {{intent::Gen_Confirm, again(TO_CONTACT)}, {intent::Gen_Negate, again(TO_OWN_CARD)}},
                    .groups = {{group::QUESTION_FOR_YES_OR_NO, 100}, {group::BASIC_COMMANDS, 50}, {group::TOPLEVEL, 1}},
                    .help = {{1, TXT_OFFICE_CONTACT_QUESTION}, {2, TXT_HELP_YES_NO}},
                });
            }
            BLOCK(TO_CONTACT)
            {
                // The slot still holds the contact that was looked up for the count. It is emptied
                // so that the search goes by the relation.
                clear(SLOT_RECOG_CONTACT);
                set(SLOT_RECOG_RELATION, RELATION_OFFICE);
                return searchHeardContact();
            }
            BLOCK(TO_OWN_CARD)
            {
                set(SLOT_CONTACT, ownCard);
                set(SLOT_ADDRESS_TYPE, WORK_ADDRESS);
                return to(dialog::Com_Contacts_Navigate, DEFAULT);
            }
        }
    }
};
DIALOG_STATE(Com_Contacts_Home_Navigate_Work)
} // namespace Speech
