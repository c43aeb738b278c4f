/*
 * Leaves the text screen if need be, presses the send button of the message and says a text chosen
 * by the screen that follows. An intent is passed on to onPreAction, which steps out of the text,
 * and onDefault then makes sure that the button is visible and enabled. If it is not, the driver
 * hears so; the dialog ends if there is a recipient and otherwise returns to Com_Dictate_Message,
 * where one can be chosen.
 */
#include "speechdialog/common/dictation.h"

namespace Speech
{
// Sends the message that is being written.
class CDLGSTATE_Com_Dictate_MessageSend : public CDLGSTATE_DEFAULT
{
    // Takes the screen that came up after the press, not the one that held the button.
    static TextId saidOn(int screen)
    {
        switch (screen)
        {
            case 2020: return TXT_SEND_SCREEN_2020;
            case 1631: return TXT_SEND_SCREEN_1631;
            default: return TXT_MESSAGE_SENT;
        }
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    // The button is not where the driver dictates.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                FETCH_SCREEN(screen);
                if (!isText(screen)) return to(DEFAULT);
                LEAVE_TEXT();
                WAIT_FOR_CHANGE(1);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static bool visible, enabled, hasText, hasSubject, hasRecipient;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_SEND_CONTEXT_CHECK)
            {
                FETCH_SCREEN(screen);
                // Both are static and would keep the values of an earlier call, since off a
                // message screen nothing is fetched.
                visible = enabled = false;
                if (isMessage(screen))
                    FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, screen, BUTTON_SEND, 0);
                if (visible && enabled)
                {
                    FETCH_DONE((screen), HMI_GraphicalContext_Execute, screen, BUTTON_SEND, 0);
                    CLOSE(saidOn(screen));
                }
                PROMPT(TXT_CANNOT_SEND);
                FETCH((hasText, hasSubject, hasRecipient), Com_Message_Check_Content_Filled);
                if (hasRecipient) FINISH();
                PROMPT(TXT_RECIPIENT_MISSING);
                return to(dialog::Com_Dictate_Message, DEFAULT);
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_MessageSend)
} // namespace Speech
