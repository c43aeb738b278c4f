/*
 * Removes the latest piece of dictation through the screen's own buttons and popups. onPreAction
 * picks the dialogue that owns what is shown, and stays in this one only for a text screen.
 * onDefault then opens the popup, confirms it and returns to the message.
 */
#include "speechdialog/common/dictation.h"

namespace Speech
{
using namespace block::Com_Dictate_Delete_LastDictation;

// Deletes what was dictated last, or else what the screen shows: digits, or a message.
class CDLGSTATE_Com_Dictate_Delete_LastDictation : public CDLGSTATE_DEFAULT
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
                if (screen == HMI_GC_DIAL_PAD) return to(dialog::Com_DialNumber_Call, DEFAULT, FB_DIGITS_DELETE);
                if (isText(screen)) return to(DEFAULT);
                // Whatever is neither dial pad nor text ends up here, so Com_MessageDelete also
                // gets the screens that are no message.
                return to(isMessage(screen) ? dialog::Com_Dictate_NewMessage : dialog::Com_MessageDelete, PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int popup;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, DELETE)
            {
                // One of two popups may follow this button, so the answer is kept to know which
                // one has to be confirmed.
                FETCH((popup), HMI_GraphicalContext_Execute, HMI_GC_DICTATION_2, BUTTON_DELETE_LAST, 0,
                      HMI_GC_DELETE_LAST_POPUP, HMI_GC_DELETE_POPUP);
                // Any other value is taken as the popup for the last dictation, so the next
                // request names one of the two popups in every case.
                if (popup != HMI_GC_DELETE_POPUP) popup = HMI_GC_DELETE_LAST_POPUP;
                ACCOMPLISH(HMI_GraphicalContext_Execute, popup, BUTTON_DELETE, 0);
                clear(SLOT_FREE_TEXT);
                PROMPT(phrase::Mes_DeleteLastDictation);
                LEAVE_BUTTONS();
                return to(dialog::Com_Dictate_Message, PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_Delete_LastDictation)
} // namespace Speech
