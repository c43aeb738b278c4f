/*
 * Turns the request into a contact search by the office relation. onEnteredByIntent first lets a
 * contact that was heard take precedence. Otherwise onPreAction fills in the relation as if it had
 * been spoken and starts the common search.
 */
#include "speechdialog/common/contacts.h"

namespace Speech
{
// "Call my office": whoever has this relation.
class CDLGSTATE_Com_Contacts_Home_Call_Work : public CDLGSTATE_DEFAULT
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
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_CONTACT_FROM_RECOG)
            {
                set(SLOT_RECOG_RELATION, RELATION_OFFICE);
                // The relation has to be in its slot before this call, because the search works on
                // what counts as heard.
                return searchHeardContact();
            }
        }
    }
};
DIALOG_STATE(Com_Contacts_Home_Call_Work)
} // namespace Speech
