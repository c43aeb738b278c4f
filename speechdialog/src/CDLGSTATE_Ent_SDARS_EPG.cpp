#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// The programme guide of satellite radio.
class CDLGSTATE_Ent_SDARS_EPG : public CDLGSTATE_DEFAULT
{
    static constexpr int GUIDE_BUTTON = 2561;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_SDARS_EPG));
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_SDARS, GUIDE_BUTTON, 0);
                CLOSE(phrase::Radio_ProgramGuide);
            }
        }
    }
};
DIALOG_STATE(Ent_SDARS_EPG)
} // namespace Speech
