/*
 * Leaves the text that is being edited and resumes Com_Dictate_Message. onPreAction lets only a
 * text screen through to onDefault, which does the leaving.
 */
#include "speechdialog/common/dictation.h"

namespace Speech
{
// The driver is content with the text: back to the message.
class CDLGSTATE_Com_Dictate_ConfirmText : public CDLGSTATE_DEFAULT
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
            BLOCK(FB_ENTRY, FB_EDIT_CONTEXT_CHECK)
            {
                FETCH_SCREEN(screen);
                // Stops here on any other screen, so that LEAVE_TEXT() below is not run where no
                // text is open.
                if (!isText(screen)) CLOSE(TXT_NOT_ON_THIS_SCREEN);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_CONFIRM_TEXT_ENTRY)
            {
                LEAVE_TEXT();
                // The wait comes after the text is left and before the message dialogue takes
                // over.
                REQUEST(Gen_Timer_Wait, 1);
                return to(dialog::Com_Dictate_Message, DEFAULT);
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_ConfirmText)
} // namespace Speech
