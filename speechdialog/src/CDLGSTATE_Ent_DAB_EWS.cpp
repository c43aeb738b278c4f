/*
 * Shows the emergency warnings by executing a button on the services screen of either TV or
 * digital radio. onPreAction decides between the two and hands its choice on as the block in which
 * onDefault starts, so no member or slot carries it.
 */
#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_DAB_EWS;

// Emergency warnings, which come with digital radio or with TV.
class CDLGSTATE_Ent_DAB_EWS : public CDLGSTATE_DEFAULT
{
    enum
    {
        RADIO_BUTTON = 1651,
        TV_BUTTON = 2282,
    };
    static constexpr int SPEEDLOCK = 20895;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool locked;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                FETCH((locked), HMI_Speedlock_Active, SPEEDLOCK);
                // Stands before REQUIRE, so the way to TV depends neither on DAB reception nor on
                // the DAB coding.
                if (coded(CODING_EMERGENCY_WARNINGS_TV) && locked) return to(DEFAULT, FB_EWS_TV_BUTTON);
                REQUIRE(canReceive(BAND_DAB) && coded(CODING_EMERGENCY_WARNINGS_DAB));
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SHOW_ON_RADIO, FB_EWS_TV_BUTTON)
            {
                // Only the button differs; the prompt and the acknowledgement are shared. A block
                // other than FB_EWS_TV_BUTTON takes the radio button.
                if (block == FB_EWS_TV_BUTTON)
                    REQUEST(HMI_GraphicalContext_Execute, HMI_GC_TV_SERVICES, TV_BUTTON, 0);
                else
                    REQUEST(HMI_GraphicalContext_Execute, HMI_GC_DAB_SERVICES, RADIO_BUTTON, 0);
                PROMPT(TXT_EMERGENCY_WARNINGS);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Ent_DAB_EWS)
} // namespace Speech
