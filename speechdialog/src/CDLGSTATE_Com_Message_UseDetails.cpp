/*
 * Presses the button with which the message on display offers its details for use, then confirms
 * it and closes. The whole action runs in one block of PRE_ACTION: find the button, check it,
 * press it, speak.
 */
#include "speechdialog/common/messages.h"

namespace Speech
{
// Uses a number, an address or a date that the message on display contains.
class CDLGSTATE_Com_Message_UseDetails : public CDLGSTATE_DEFAULT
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
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MESSAGE_CONTEXT_GET)
            {
                FETCH_SCREEN(screen);
                button = USE_DETAILS.on(screen);
                // The table may name a button of another screen than the one asked for; such a
                // button is refused, since just the message on display is meant.
                if (!button || button.screen != screen) CLOSE(TXT_NOT_ON_THIS_SCREEN);
                REQUIRE_BUTTON(button.screen, button.id);
                ACCOMPLISH(HMI_GraphicalContext_Execute, button.screen, button.id, 0, 1473);
                PROMPT(phrase::Mes_UseDetails);
                CLOSE(TXT_SHORT_ACK);
            }
        }
    }
};
DIALOG_STATE(Com_Message_UseDetails)
} // namespace Speech
