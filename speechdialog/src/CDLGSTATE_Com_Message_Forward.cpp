#include "speechdialog/common/messages.h"
#include "speechdialog/common/phone.h"

namespace Speech
{
using namespace block::Com_Message_Forward;

// Forwards the message on display.
class CDLGSTATE_Com_Message_Forward : public CDLGSTATE_DEFAULT
{
    static constexpr Button onActions{HMI_GC_EMAIL_ACTIONS, 3993};

    Button m_button;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_OFFICE) && coded(CODING_NEW_MESSAGES));
                REQUIRE_PHONE();
                FETCH_SCREEN(screen);
                m_button = screen == HMI_GC_EMAIL_ACTIONS ? onActions : FORWARD.on(screen);
                if (m_button && m_button.screen != FORWARD.sms.screen)
                {
                    REQUIRE(coded(CODING_EMAIL));
                    REQUIRE_BUTTON(m_button.screen, m_button.id);
                    return to(DEFAULT, FORWARD_EMAIL);
                }
                REQUIRE(coded(CODING_SMS));
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, FORWARD.sms.screen, FORWARD.sms.id, 0);
                if (!visible) CLOSE(TXT_CANNOT_FORWARD_SMS);
                if (!enabled) CLOSE(TXT_NOT_POSSIBLE_NOW);
                return to(DEFAULT, FORWARD_SMS);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FORWARD_SMS)
            {
                forgetMessage();
                ACCOMPLISH(HMI_GraphicalContext_Execute, FORWARD.sms.screen, FORWARD.sms.id, 0, 0, HMI_GC_SMS);
                return to(dialog::Com_Dictate_Message, DEFAULT);
            }
            BLOCK(FORWARD_EMAIL)
            {
                forgetMessage();
                FETCH_DONE((screen), HMI_GraphicalContext_Execute, m_button.screen, m_button.id, 0, HMI_GC_EMAIL,
                           HMI_GC_EMAIL_ACTIONS);
                if (screen != HMI_GC_EMAIL)
                {
                    REQUIRE_BUTTON(onActions.screen, onActions.id);
                    ACCOMPLISH(HMI_GraphicalContext_Execute, onActions.screen, onActions.id, 0, HMI_GC_EMAIL);
                }
                return to(dialog::Com_Dictate_Message, DEFAULT);
            }
            BLOCK(FB_MESSAGE_DICTATION_CHECK) return to(dialog::Com_Dictate_Message, DEFAULT);
        }
    }
};
DIALOG_STATE(Com_Message_Forward)
} // namespace Speech
