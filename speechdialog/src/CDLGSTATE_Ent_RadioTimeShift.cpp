#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_RadioTimeShift;

// Satellite radio keeps what it has played: the driver can go back in it.
class CDLGSTATE_Ent_RadioTimeShift : public CDLGSTATE_DEFAULT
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
            BLOCK(FB_ENTRY, FB_SDARS_NOT_AVAILABLE)
            {
                REQUIRE(canReceive(BAND_SATELLITE));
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
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_TIME_SHIFT, 0, 0);
                PROMPT(phrase::Radio_RadioTimeshift);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Ent_RadioTimeShift)
} // namespace Speech
