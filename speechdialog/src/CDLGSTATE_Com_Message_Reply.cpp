#include "speechdialog/common/messages.h"
#include "speechdialog/common/phone.h"

namespace Speech
{
using namespace block::Com_Message_Reply;

// Answers the message on display. Elsewhere the driver says what to answer with, and a new message begins.
class CDLGSTATE_Com_Message_Reply : public CDLGSTATE_DEFAULT
{
    // Buttons of HMI_GC_EMAIL_ACTIONS
    enum : int
    {
        BUTTON_REPLY = 3992,
        BUTTON_REPLY_2 = 3991,
    };

    Button m_button;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_OFFICE) && coded(CODING_NEW_MESSAGES));
                REQUIRE_PHONE();
                if (!status(res_OFFICE_DICATION_SUPPORTED_BY_SPEECH)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                FETCH_SCREEN(screen);
                m_button = screen == HMI_GC_EMAIL_ACTIONS ? Button{screen, BUTTON_REPLY} : REPLY.on(screen);
                if (!m_button) return to(PROCESS_SLOTINPUT);
                REQUIRE(coded(m_button.screen == REPLY.sms.screen ? CODING_SMS : CODING_EMAIL));
                REQUIRE_BUTTON(m_button.screen, m_button.id);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, PRESS)
            {
                forgetMessage();
                FETCH_DONE((screen), HMI_GraphicalContext_Execute, m_button.screen, m_button.id, 0, HMI_GC_EMAIL, HMI_GC_SMS,
                           HMI_GC_EMAIL_ACTIONS);
                if (screen != HMI_GC_EMAIL_ACTIONS) return to(POST_ACTION);
                m_button = {screen, BUTTON_REPLY};
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, m_button.screen, m_button.id, 0);
                if (!visible || !enabled)
                {
                    m_button.id = BUTTON_REPLY_2;
                    REQUIRE_BUTTON(m_button.screen, m_button.id);
                }
                ACCOMPLISH(HMI_GraphicalContext_Execute, m_button.screen, m_button.id, 0, HMI_GC_EMAIL);
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MESSAGE_DICTATION_CHECK)
            {
                if (status(res_OFFICE_DICATION_SUPPORTED_BY_SPEECH)) return to(dialog::Com_Dictate_Message, DEFAULT);
                CLOSE(TXT_SHORT_ACK);
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MESSAGE_TYPE_CHOSEN)
            {
                if (!count(SLOT_RECOG_MESSAGE_TYPE)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                m_slots.copySlotValuesToState(dialog::Com_Dictate_NewMessage, SLOT_RECOG_MESSAGE_TYPE);
                clear(SLOT_RECOG_MESSAGE_TYPE);
                return to(dialog::Com_Dictate_NewMessage, PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(Com_Message_Reply)
} // namespace Speech
