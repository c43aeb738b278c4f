#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Prohibited_GC_Check;

// Push-to-talk on a screen where nothing can be said.
class CDLGSTATE_Prohibited_GC_Check : public CDLGSTATE_DEFAULT
{
public:
    // Shows that, and ends without a word.
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, RESTART)
            {
                REQUEST(System_VoicePad_Text_Info, TXT_PAD_SCREEN_PROHIBITED);
                REQUEST(System_VoicePad_Show);
                FINISH_QUIETLY();
            }
        }
    }
};
DIALOG_STATE(Prohibited_GC_Check)
} // namespace Speech
