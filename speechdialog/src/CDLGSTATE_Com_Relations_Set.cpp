/*
 * Gives a contact a relation, in turns with the contact search. The intent stores the relation in
 * SLOT_RELATION, asking for it if it is missing, and sends the driver to
 * dialog::Com_Contacts_Show. DEFAULT expects the contact in SLOT_CONTACT and sets the relation;
 * POST_ACTION confirms it. A contact opened by hand joins at DEFAULT through onControl. On success
 * and on failure of the request handBack() cleans up, so that the search can go on.
 */
#include "speechdialog/common/relations.h"

namespace Speech
{
// "Anna is my sister": the contact search finds Anna and comes back, and she gets the relation.
class CDLGSTATE_Com_Relations_Set : public CDLGSTATE_DEFAULT
{
    // The contact search goes on with the contact, and asks for the relation no more.
    CSpeechDlgCmd handBack()
    {
        // SLOT_CONTACT is left alone, since the search still works with it. The name, prefix and
        // suffix belong to this one relation and must not colour the next confirmation.
        clear(SLOT_CONTACT_LAST_NAME, SLOT_RELATION_PREFIX, SLOT_RELATION_SUFFIX);
        setFlag(dyn_Com_Contactbook_AskSetRelation, 0);
        return EType::NO_TRANSITION;
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                REQUIRE(coded(CODING_PHONE));
                searchContactFor(ContactPurpose::relation);
                // Kept in a slot of its own, so the relation is still there when the contact has
                // been found.
                move(SLOT_RECOG_RELATION, SLOT_RELATION);
                if (!count(SLOT_RELATION)) return to(PRE_ACTION);
                return to(dialog::Com_Contacts_Show, DEFAULT, FB_CONTACT_RELATION_SHOW);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_RELATION_QUESTION)
            ASK_FOR_RELATION(TXT_WHICH_RELATION, TXT_HELP_WHICH_RELATION, {group::PHONE_RELATION_SET, 100},
                             {group::BASIC_COMMANDS, 50});
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int ownCard;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                FETCH((ownCard), Com_Contacts_Home_GetContactID);
                // Checked before the request, so the driver's own card is never given a relation
                // here.
                if (ownCard == number(SLOT_CONTACT)) CLOSE(TXT_NO_RELATION_FOR_OWN_CARD);
                ASK(Com_Contacts_Relation_Set, number(SLOT_CONTACT), number(SLOT_RELATION), number(SLOT_RELATION_PREFIX),
                    number(SLOT_RELATION_SUFFIX));
                // A refused request does not end the dialog with an error; the driver is told, and
                // the contact goes back to the search.
                if (resultCode() == RESULT_OK) return to(POST_ACTION);
                PROMPT(TXT_NOT_POSSIBLE_NOW); // the contact can be called all the same
                return handBack();
            }
        }
    }

    // The driver has opened a contact by hand.
    CSpeechDlgCmd onControl(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_CONTROL_CONTEXT_CHECK)
            FOLLOW_BY_HAND_ON(again(FB_SELECTED_CONTACT_GET), HMI_GC_CONTACT_DETAILS);
            BLOCK(FB_SELECTED_CONTACT_GET)
            {
                TAKE_SELECTED_CONTACT();
                // Without a relation there is nothing to set for the opened contact, so the dialog
                // just finishes.
                if (number(SLOT_RELATION) > 0) return to(DEFAULT);
                FINISH();
            }
        }
    }

    // Confirms the relation, and lets the contact search go on.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static Text name;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                FETCH_CONTACT((name), Com_Contacts_GetContactName, number(SLOT_CONTACT));
                // The prefix and suffix sentences need the last name as well. If both are given,
                // the prefix wins; if the name is empty or neither is given, the plain relation is
                // named.
                if (!text(SLOT_CONTACT_LAST_NAME).empty() && number(SLOT_RELATION_PREFIX) > 0)
                    PROMPT(TXT_RELATION_PREFIX_SET, "sds_prefix",
                           withoutStops(textOf(prefixForms, number(SLOT_RELATION_PREFIX))), "sds_lastname",
                           text(SLOT_CONTACT_LAST_NAME), "sds_contactname", spoken(name));
                else if (!text(SLOT_CONTACT_LAST_NAME).empty() && number(SLOT_RELATION_SUFFIX) > 0)
                    PROMPT(TXT_RELATION_SUFFIX_SET, "sds_suffix",
                           withoutStops(textOf(suffixForms, number(SLOT_RELATION_SUFFIX))), "sds_lastname",
                           text(SLOT_CONTACT_LAST_NAME), "sds_contactname", spoken(name));
                else
                    PROMPT(TXT_RELATION_SET, "sds_contactname", spoken(name), "sds_relation",
                           withoutStops(textOf(relations, number(SLOT_RELATION))));
                // Must come after the prompts, because it clears the slots from which they are
                // built.
                return handBack();
            }
        }
    }
};
DIALOG_STATE(Com_Relations_Set)
} // namespace Speech
