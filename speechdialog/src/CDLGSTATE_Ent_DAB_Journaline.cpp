/*
 * Opens Journaline by pressing its button on the screen of the DAB services, then announces it.
 * The intent leads to onPreAction, which makes sure of the coding and the reception; onDefault
 * relies on that and checks neither again.
 */
#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_DAB_Journaline;

// Journaline: news to read, broadcast with digital radio.
class CDLGSTATE_Ent_DAB_Journaline : public CDLGSTATE_DEFAULT
{
    static constexpr int JOURNALINE_BUTTON = 1649;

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
                // Both have to hold: a car coded for Journaline that cannot receive DAB does not
                // get as far as the button.
                REQUIRE(coded(CODING_DAB_JOURNALINE) && canReceive(BAND_DAB));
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
                PRESS_FUNCTION(HMI_GC_DAB_SERVICES, JOURNALINE_BUTTON);
                PROMPT(TXT_JOURNALINE);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Ent_DAB_Journaline)
} // namespace Speech
