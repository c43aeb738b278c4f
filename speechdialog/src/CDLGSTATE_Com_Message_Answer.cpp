#include "speechdialog/common/messages.h"

namespace Speech
{
using namespace block::Com_Message_Answer;

// Begins a message of the type that was said, and answers the one on display with it.
class CDLGSTATE_Com_Message_Answer : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        const MessageType type = writtenKind(number(SLOT_RECOG_MESSAGE_TYPE)).type;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MESSAGE_TYPE_CHOSEN)
            {
                forgetMessage();
                REQUEST(Com_Message_New, type);
                return to(DEFAULT, type == MESSAGE_EMAIL ? ANSWER_EMAIL : ANSWER_SMS);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, ANSWER_EMAIL)
            {
                REQUIRE_BUTTON(REPLY.email.screen, REPLY.email.id);
                REQUIRE(coded(CODING_EMAIL));
                if (!coded(CODING_NEW_MESSAGES) || !status(res_OFFICE_TEXT_RECOGNITION_PROVISIONING_SERVICE_AVAILABLE))
                    return to(dialog::Com_Message_Forward, PRE_ACTION);
                ACCOMPLISH(HMI_GraphicalContext_Execute, REPLY.email.screen, REPLY.email.id, 0, HMI_GC_EMAIL,
                           HMI_GC_EMAIL_ACTIONS);
                PROMPT(TXT_EMAIL_ANSWERED);
                CLOSE(TXT_SHORT_ACK);
            }
            BLOCK(ANSWER_SMS)
            {
                REQUIRE_BUTTON(REPLY.sms.screen, REPLY.sms.id);
                REQUIRE(coded(CODING_OFFICE) && coded(CODING_SMS) && coded(CODING_NEW_MESSAGES));
                ACCOMPLISH(HMI_GraphicalContext_Execute, REPLY.sms.screen, REPLY.sms.id, 0, HMI_GC_SMS);
                PROMPT(TXT_SMS_ANSWERED);
                return to(dialog::Com_Dictate_Message, DEFAULT);
            }
        }
    }
};
DIALOG_STATE(Com_Message_Answer)
} // namespace Speech
