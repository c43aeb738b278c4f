#include "speechdialog/common/messages.h"

namespace Speech
{
using namespace block::Com_Message_StoreAsContact;

// Makes a contact of whoever has sent the message on display.
class CDLGSTATE_Com_Message_StoreAsContact : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static Button button;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, PRESS)
            {
                FETCH_SCREEN(screen);
                button = SHOW_SENDER.on(screen); // one button shows a contact and stores a stranger
                if (!button) CLOSE(TXT_NOT_POSSIBLE_NOW);
                ACCOMPLISH(HMI_GraphicalContext_Execute, button.screen, button.id, 0);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, DONE) CLOSE(TXT_SHORT_ACK);
    }
};
DIALOG_STATE(Com_Message_StoreAsContact)
} // namespace Speech
