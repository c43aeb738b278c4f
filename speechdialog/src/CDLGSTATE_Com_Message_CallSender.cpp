#include "speechdialog/common/messages.h"
#include "speechdialog/common/phone.h"

namespace Speech
{
using namespace block::Com_Message_CallSender;

// Calls whoever has sent the SMS on display.
class CDLGSTATE_Com_Message_CallSender : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_2)
            {
                FETCH_SCREEN(screen);
                if (!CALL_SENDER.on(screen)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                return to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_BUTTON)
            {
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, CALL_SENDER.sms.screen, CALL_SENDER.sms.id,
                      0);
                if (!visible || !enabled) CLOSE(TXT_CALL_FAILED);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CALL)
            {
                PROMPT_NO_WAIT(TXT_CALLING_ENTRY);
                START_CALL(HMI_GraphicalContext_Execute, CALL_SENDER.sms.screen, CALL_SENDER.sms.id, 0);
                TRY(Gen_Timer_Wait, 10);
                FINISH_QUIETLY();
            }
        }
    }
};
DIALOG_STATE(Com_Message_CallSender)
} // namespace Speech
