/*
 * Empties the dictated text by working the buttons on the screen, then returns to the message.
 * onPreAction sorts by screen, and only a text screen reaches the deletion in onDefault.
 */
#include "speechdialog/common/dictation.h"

namespace Speech
{
using namespace block::Com_Dictate_DeleteAll;

// Deletes the whole text that was dictated.
class CDLGSTATE_Com_Dictate_DeleteAll : public CDLGSTATE_DEFAULT
{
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
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                FETCH_SCREEN(screen);
                if (isText(screen)) return to(DEFAULT);
                // A message that is shown without its text open is left to Com_Dictate_NewMessage;
                // nothing is deleted here.
                if (isMessage(screen)) return to(dialog::Com_Dictate_NewMessage, PRE_ACTION);
                CLOSE(TXT_NOT_ON_THIS_SCREEN);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, DELETE)
            {
                // The button only brings up a popup. The text is deleted by the button on that
                // popup, so the two requests must stay in this order.
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_DICTATION_2, BUTTON_DELETE_ALL, 0, HMI_GC_DELETE_ALL_POPUP);
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_DELETE_ALL_POPUP, BUTTON_DELETE, 0);
                // The slot is emptied along with the screen, or the dialogue would still hold text
                // that is gone.
                clear(SLOT_FREE_TEXT);
                PROMPT(phrase::Mes_DeleteAll);
                LEAVE_BUTTONS();
                return to(dialog::Com_Dictate_Message, PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_DeleteAll)
} // namespace Speech
