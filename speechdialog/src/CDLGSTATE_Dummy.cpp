#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Dummy;

// Runs the prompter once, without a word.
class CDLGSTATE_Dummy : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, RUN_PROMPTER)
            {
                REQUEST(System_Dummy);
                REQUEST(System_Prompter_Prepare);
                REQUEST(System_Prompt_Execute);
                REQUEST(System_Prompter_Stop);
                REQUEST(HMI_Speech_Server_Popup_Show);
                FINISH();
            }
        }
    }
};
DIALOG_STATE(Dummy)
} // namespace Speech
