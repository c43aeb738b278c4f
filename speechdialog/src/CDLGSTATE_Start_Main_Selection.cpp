#include "CDLGSTATE_DEFAULT.h"
#include "speechdialog/common/menus.h"

namespace Speech
{
using namespace block::Start_Main_Selection;

// The main selection: shows the main screen and listens for any command of the top level.
class CDLGSTATE_Start_Main_Selection : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, OPEN_MAIN_SCREEN)
            {
                REQUEST(HMI_GraphicalContext_Set, mainScreen(), 0, 0, 0);
                return again(FB_MAIN_SELECTION_PROMPT);
            }
            BLOCK(FB_MAIN_SELECTION_PROMPT)
            {
                PROMPT(status(res_SPEECHMODE_SHORT_ACTIVE) ? TXT_MAIN_SELECTION_SHORT : TXT_MAIN_SELECTION);
                return to(DEFAULT);
            }
            // The driver has rejected a list. The top level is prepared anew, and comes back here to listen.
            BLOCK(FB_BACK_TO_MAIN)
            {
                REQUEST(HMI_PressBackButton);
                PROMPT(TXT_FOLLOW_UP_QUESTION);
                askNothing();
                setFlag(dyn_Main_Return_To_Toplevel, 1);
                return to(dialog::Event_PTT, DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, LISTEN) return listen(topLevel());
    }
};
DIALOG_STATE(Start_Main_Selection)
} // namespace Speech
