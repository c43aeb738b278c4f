/*
 * Presses the button of the HMI that reads out the last dictated block, after making sure that
 * mute is off, a text is on display and the button is enabled. Each test that fails closes the
 * dialog with a text of its own. Then onDefault has the system connection removed, presses the
 * button and ends quietly.
 */
#include "speechdialog/common/dictation.h"

namespace Speech
{
using namespace block::Com_Dictate_ReadOut_LastBlock_Button;

// Lets the HMI read out what was dictated last.
class CDLGSTATE_Com_Dictate_ReadOut_LastBlock_Button : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MUTE_CHECK)
            {
                if (status(res_Mute_Is_Active)) CLOSE(TXT_MUTED);
                FETCH_SCREEN(screen);
                if (!isText(screen)) CLOSE(TXT_NOT_ON_THIS_SCREEN);
                // Asked of HMI_GC_DICTATION_2 whichever text screen is up, as that is where
                // onDefault presses the button.
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_DICTATION_2, BUTTON_READ_LAST, 0);
                if (!enabled) CLOSE(TXT_NOT_POSSIBLE_NOW);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, PRESS)
            {
                REQUEST(System_Connection_Remove);
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_DICTATION_2, BUTTON_READ_LAST, 0);
                FINISH_QUIETLY();
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_ReadOut_LastBlock_Button)
} // namespace Speech
