/*
 * Opens a new SMS or email for dictation by pressing the button in the list of its kind. The kind
 * comes from the list on display, from which kinds are possible now, or from the driver's answer,
 * and is handed on in m_kind. The ways through onPreAction, onDefault and onProcessSlotInput meet
 * in onPostAction, which presses the button and goes to Com_Dictate_Message.
 */
#include "speechdialog/common/messages.h"
#include "speechdialog/common/phone.h"

namespace Speech
{
using namespace block::Com_Dictate_ShowMenu;

// Opens the dictation of a new message, from the menus of messages or from anywhere else.
class CDLGSTATE_Com_Dictate_ShowMenu : public CDLGSTATE_DEFAULT
{
    const MessageKind* m_kind = &SMS;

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
                REQUIRE(coded(CODING_NEW_MESSAGES));
                REQUIRE_PHONE();
                if (!status(res_OFFICE_DICATION_SUPPORTED_BY_SPEECH)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_DICTATION) return to(dialog::Com_Dictate_Message, DEFAULT); // the text stays
                // Off both lists the kind is still open, and onDefault settles it.
                if (screen != EMAIL.list && screen != SMS.list) return to(DEFAULT);
                m_kind = screen == EMAIL.list ? &EMAIL : &SMS;
                return to(POST_ACTION);
            }
        }
    }

    // Only if both kinds are possible, the driver is asked.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHOOSE_KIND)
            {
                if (!status(EMAIL.newPossible) || !status(SMS.newPossible))
                {
                    // EMAIL is taken if it is possible, SMS otherwise. The jump to PRESS passes
                    // over the test in CHECK_KIND.
                    m_kind = status(EMAIL.newPossible) ? &EMAIL : &SMS;
                    return to(POST_ACTION, PRESS);
                }
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_COM_MENU, EMAIL.menuEntry, 0);
                PROMPT(TXT_WHICH_TYPE_TO_DICTATE);
                // The answer is meant for FB_MESSAGE_TYPE_SLOT, not for the first block of
                // onProcessSlotInput, which looks for a line number.
                return listen(messageType(group::MES_SELECTMESSAGETYPE, FB_MESSAGE_TYPE_SLOT));
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, LINE_HEARD)
            {
                // With a line number m_kind stays as it was; without one the dialog starts over at
                // onPreAction.
                if (!count(SLOT_RECOG_LINE_NUMBER)) return to(PRE_ACTION);
                move(SLOT_RECOG_LINE_NUMBER, SLOT_LIST_LINE);
                return to(POST_ACTION);
            }
            BLOCK(FB_MESSAGE_TYPE_SLOT)
            {
                move(SLOT_RECOG_MESSAGE_TYPE, SLOT_MESSAGE_TYPE);
                return again(FB_DICTATION_MENU_FROM_TEXT);
            }
            BLOCK(FB_DICTATION_MENU_FROM_TEXT)
            {
                m_kind = &writtenKind(number(SLOT_MESSAGE_TYPE));
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_KIND)
            {
                // Needed for the ways that have not looked at the status yet: the list on display
                // and the driver's answer.
                if (!status(m_kind->newPossible)) CLOSE(TXT_CANNOT_WRITE_MESSAGE);
                return again(PRESS);
            }
            BLOCK(PRESS)
            {
                forgetMessage();
                ACCOMPLISH(HMI_GraphicalContext_Execute, m_kind->list, m_kind->newButton, 0, HMI_GC_SMS, HMI_GC_EMAIL);
                return to(dialog::Com_Dictate_Message, DEFAULT);
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_ShowMenu)
} // namespace Speech
