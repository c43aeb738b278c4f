/*
 * Opens the list of mobile devices by pressing one of three buttons and confirms it aloud.
 * onPreAction first asks which menu the current screen lies under, and openBy stores the matching
 * screen and button. The block FB_BUTTON_CHECK then checks and presses that button.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Shows the mobile devices, by way of the menu that the driver is in.
class CDLGSTATE_VoZ_Connections_Bluetooth : public CDLGSTATE_DEFAULT
{
    enum // buttons
    {
        DEVICES_IN_SETTINGS = 3782,
        DEVICES_IN_ENT_MENU = 4463,
        DEVICES_IN_COM_MENU = 4470,
    };

    // Set by openBy together with m_button. FB_BUTTON_CHECK reads both, so a direct entry there
    // would use 0 or the previous choice.
    int m_screen = 0;
    int m_button = 0;

    CSpeechDlgCmd openBy(int screen, int button)
    {
        m_screen = screen;
        m_button = button;
        return again(FB_BUTTON_CHECK);
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool inMenu, visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                // Asked first, so this menu wins if both are parents of the current screen.
                FETCH((inMenu), HMI_GraphicalContext_InParentList, HMI_GC_COM_MENU);
                if (inMenu) return openBy(HMI_GC_COM_MENU, DEVICES_IN_COM_MENU);
                FETCH((inMenu), HMI_GraphicalContext_InParentList, HMI_GC_ENT_MENU);
                if (inMenu) return openBy(HMI_GC_ENT_MENU, DEVICES_IN_ENT_MENU);
                // Under neither menu, the way leads through the car settings.
                return openBy(HMI_GC_CAR_SETTINGS, DEVICES_IN_SETTINGS);
            }
            BLOCK(FB_BUTTON_CHECK)
            {
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, m_screen, m_button, 2);
                REQUIRE(enabled);
                REQUEST(HMI_GraphicalContext_Execute, m_screen, m_button, 0);
                PROMPT(phrase::Phone_ManageMobileDevices);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(VoZ_Connections_Bluetooth)
} // namespace Speech
