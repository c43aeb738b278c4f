#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Leaves nothing of a push-to-talk press behind.
class CDLGSTATE_INIT : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            ANY_BLOCK
            {
                setFlag(dyn_Sys_PTT_Pressed, 0);
                TERMINATE();
            }
        }
    }
};
DIALOG_STATE(INIT)
} // namespace Speech
