/*
 * Each flow sends its one request and then ends: the control display goes to the post-action
 * without a word, the light ring closes with a phrase.
 */
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"

// The displays that the driver switches on and off.
namespace Speech
{
CSpeechDlgCmd CDLGSTATE_DEFAULT::switchControlDisplay(unsigned short& step, EFunctionBlocks block, OnOff onOff)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_CONTROL_DISPLAY_SET)
        {
            REQUEST(HMI_ControlDisplay_Activation, onOff);
            return to(POST_ACTION);
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::switchLightRing(unsigned short& step, EFunctionBlocks block, OnOff onOff)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_ICON_RING_SET)
        {
            REQUEST(HMI_Zazodovav_Activation, onOff);
            // Spoken behind the request, so a failure that ends the dialog announces no new state.
            CLOSE(onOff == ON ? phrase::Car_Zazodovav_On : phrase::Car_Zazodovav_Off);
        }
    }
}
} // namespace Speech
