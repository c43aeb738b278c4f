/*
 * Opens one of two sound screens and closes with a spoken hint. onPreAction chooses the screen by
 * the menu that the driver is in, and onDefault opens it.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// The sound is set by hand: opens the screen for it.
class CDLGSTATE_VoZ_OutOfAction_ChangeSoundSettings : public CDLGSTATE_DEFAULT
{
    // Has to be set by onPreAction first. A jump straight to DEFAULT would use 0 or the screen of
    // an earlier request.
    int m_screen = 0;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool inVehicleMenu;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                FETCH((inVehicleMenu), HMI_GraphicalContext_InParentList, HMI_GC_CAR_MENU);
                // Under the car menu, the sound screen of the car is taken, otherwise the general
                // one.
                m_screen = inVehicleMenu ? HMI_GC_CAR_SOUND_SETTINGS : HMI_GC_SOUND_SETTINGS;
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                REQUEST(HMI_GraphicalContext_Set, m_screen, 0, 0);
                CLOSE(phrase::Car_OutOfAction_ChangeSoundSettings);
            }
        }
    }
};
DIALOG_STATE(VoZ_OutOfAction_ChangeSoundSettings)
} // namespace Speech
