#include "speechdialog/common/contacts.h"
#include "speechdialog/common/dictation.h"

namespace Speech
{
// Looks for the recipient of the message among the contacts.
class CDLGSTATE_Com_Dictate_SelectRecipient : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_2)
            {
                searchContactFor(ContactPurpose::message);
                forgetHeardBy(dialog::Com_Contacts_Show);
                return to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static bool email, other;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_RECIPIENT_SCREEN_CHECK)
            {
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_DICTATION_RIGHT) FETCH((screen), HMI_ShiftLeft);
                if (isText(screen)) LEAVE_TEXT();

                // The contacts are shown in the list of the kind of message that is being written.
                FETCH((email), HMI_GraphicalContext_InParentList, EMAIL.composing);
                if (!email) FETCH((other), HMI_GraphicalContext_InParentList, 1536);
                set(SLOT_LIST_SCREEN, email ? EMAIL.recipients : other ? 1625 : SMS.recipients);
                return to(dialog::Com_Contacts_Show, PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_SelectRecipient)
} // namespace Speech
