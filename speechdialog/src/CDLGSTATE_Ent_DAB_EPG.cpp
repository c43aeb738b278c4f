/*
 * Opens the programme guide by executing its button on the screen of the DAB services. The intent
 * leads to onPreAction, which checks that the guide is coded and DAB can be received, and then to
 * onDefault, which executes the button before it announces the guide.
 */
#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_DAB_EPG;

// The programme guide of digital radio.
class CDLGSTATE_Ent_DAB_EPG : public CDLGSTATE_DEFAULT
{
    static constexpr int GUIDE_BUTTON = 1648;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                // The conditions belong before the change to DEFAULT, because onDefault tests
                // nothing itself.
                REQUIRE(coded(CODING_DAB_EPG) && canReceive(BAND_DAB));
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SHOW)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_DAB_SERVICES, GUIDE_BUTTON, 0);
                PROMPT(phrase::Radio_ShowDMB2Program);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Ent_DAB_EPG)
} // namespace Speech
