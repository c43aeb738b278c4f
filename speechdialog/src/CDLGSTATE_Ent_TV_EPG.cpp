/*
 * Shows the programme guide and announces it. Pre-action checks the coding and sets the screen, so
 * default has only to speak.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Ent_TV_EPG;

// The programme guide of TV.
class CDLGSTATE_Ent_TV_EPG : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SHOW)
            {
                // Must pass before a screen is chosen: the second coding only selects between two
                // screens and does not stand for the guide itself.
                REQUIRE(coded(CODING_TV_EPG));
                // With CODING_TV_EPG_SCREEN_2 the guide opens on HMI_GC_TV_EPG_2, otherwise on
                // HMI_GC_TV_EPG.
                REQUEST(HMI_GraphicalContext_Set, coded(CODING_TV_EPG_SCREEN_2) ? HMI_GC_TV_EPG_2 : HMI_GC_TV_EPG, 0, 0);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SAY_GUIDE)
            {
                PROMPT(TXT_TV_PROGRAMME_GUIDE);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Ent_TV_EPG)
} // namespace Speech
