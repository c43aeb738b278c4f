#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Ent_AUX;

// Plays what is connected to the AUX input.
class CDLGSTATE_Ent_AUX : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SHOW)
            {
                REQUIRE(coded(CODING_AUX));
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_AUX, 0, 0);
                PROMPT(phrase::Ent_ShowAux);
                CLOSE(TXT_SHORT_ACK);
            }
        }
    }
};
DIALOG_STATE(Ent_AUX)
} // namespace Speech
