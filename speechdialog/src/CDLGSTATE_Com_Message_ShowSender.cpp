/*
 * Presses the button that leads from a message to its sender and, if the contact details come up,
 * hands the contact to dialog::Com_Contacts_Show. The intent goes straight to PRE_ACTION, which
 * finds the button, checks it, presses it and judges the outcome by the screen that results.
 */
#include "speechdialog/common/contacts.h"
#include "speechdialog/common/messages.h"

namespace Speech
{
// Shows the contact who has sent the message on display.
class CDLGSTATE_Com_Message_ShowSender : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static Button button;
        static bool visible;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MESSAGE_CONTEXT_GET)
            {
                FETCH((button.screen, button.id), HMI_GraphicalContext_Get);
                // A button that SHOW_SENDER knows for this screen takes precedence; otherwise the
                // one reported by the HMI stays in use.
                if (SHOW_SENDER.on(button.screen)) button = SHOW_SENDER.on(button.screen);
                FETCH((visible), HMI_Check_Button_Visible_And_Enabled, button.screen, button.id, 0);
                if (!visible) CLOSE(TXT_NOT_POSSIBLE_NOW);
                FETCH((screen), HMI_GraphicalContext_Execute, button.screen, button.id, 0, HMI_GC_CONTACT_DETAILS, 2005,
                      2003);
                PROMPT(phrase::Mes_ShowSender);
                // Without the contact details on display there is no contact to take over, so the
                // dialog ends here.
                if (screen != HMI_GC_CONTACT_DETAILS) CLOSE(TXT_SHORT_ACK);

                searchContactFor(ContactPurpose::showing);
                TAKE_SELECTED_CONTACT();
                return to(dialog::Com_Contacts_Show, DEFAULT, FB_CONTACT_COUNTS);
            }
        }
    }
};
DIALOG_STATE(Com_Message_ShowSender)
} // namespace Speech
