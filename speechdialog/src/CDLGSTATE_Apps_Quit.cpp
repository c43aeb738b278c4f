#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Leaves the running app for the main screen.
class CDLGSTATE_Apps_Quit : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                if (!status(res_Gen_App_Active)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                REQUEST(HMI_GraphicalContext_Set, mainScreen(), 0, 0, 0);
                CLOSE(phrase::Gen_Quit);
            }
        }
    }
};
DIALOG_STATE(Apps_Quit)
} // namespace Speech
