/*
 * Checks whether a new contact can be created at the moment, has the entry opened and prompts for
 * it. Control runs in one line from onEnteredByIntent through onPreAction and onDefault to
 * onPostAction. So nothing is requested before the check has passed, and the prompt is not given
 * before the request.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Opens the entry of a new contact.
class CDLGSTATE_Com_Contacts_Contactbook_NewContact_Compose : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                // If no contact can be created now, the dialog ends here with a prompt, before
                // onDefault has changed anything on the head unit.
                if (!status(res_ADDRESSBOOK_NEW_CONTACT_POSSIBLE)) CLOSE(TXT_NEW_CONTACT_NOT_POSSIBLE);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                REQUEST(Com_Contacts_NewContact);
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                PROMPT(TXT_ENTER_NEW_CONTACT);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Com_Contacts_Contactbook_NewContact_Compose)
} // namespace Speech
