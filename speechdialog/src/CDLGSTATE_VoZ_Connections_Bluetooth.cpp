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

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool inComMenu, inEntMenu, visible, enabled;
        static int screen, button;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                screen = HMI_GC_CAR_SETTINGS;
                button = DEVICES_IN_SETTINGS;
                FETCH((inComMenu), HMI_GraphicalContext_InParentList, HMI_GC_COM_MENU);
                if (!inComMenu) FETCH((inEntMenu), HMI_GraphicalContext_InParentList, HMI_GC_ENT_MENU);
                if (inComMenu)
                {
                    screen = HMI_GC_COM_MENU;
                    button = DEVICES_IN_COM_MENU;
                }
                else if (inEntMenu)
                {
                    screen = HMI_GC_ENT_MENU;
                    button = DEVICES_IN_ENT_MENU;
                }

                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, screen, button, 2);
                REQUIRE(enabled);
                REQUEST(HMI_GraphicalContext_Execute, screen, button, 0);
                PROMPT(phrase::Phone_ManageMobileDevices);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(VoZ_Connections_Bluetooth)
} // namespace Speech
