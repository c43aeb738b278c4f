#include "speechdialog/common/contacts.h"

namespace Speech
{
// Searches the contact that is to join the route. Contacts cannot be added yet, so that he is shown.
class CDLGSTATE_Com_Contacts_AddToRoute : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                searchContactFor(ContactPurpose::showing);
                return again(FB_CONTACT_FROM_RECOG);
            }
            BLOCK(FB_CONTACT_FROM_RECOG) return searchHeardContact();
        }
    }
};
DIALOG_STATE(Com_Contacts_AddToRoute)
} // namespace Speech
