#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Usecase_Check_Settings;

// The settings are those of the navigation, where the driver is in it, or else those of the vehicle.
class CDLGSTATE_Usecase_Check_Settings : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool found;
        static int menu;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_USECASE)
            {
                FETCH((found, menu), HMI_GraphicalContext_InParentList, HMI_GC_NAV_MENU, HMI_GC_CAR_MENU, HMI_GC_MAP);
                if (isOneOf(menu, HMI_GC_NAV_MENU, HMI_GC_MAP)) return to(dialog::Nav_Settings, PRE_ACTION);
                if (menu != HMI_GC_CAR_MENU || inEntertainmentMode()) return to(dialog::VoZ_ShowMenu, DEFAULT);

                REQUEST(HMI_GraphicalContext_Set, HMI_GC_CAR_MENU, 0, 0);
                PROMPT(TXT_CAR_MENU);
                return to(dialog::VoZ_ShowMenu, DEFAULT, FB_CAR_MENU_CONTEXT);
            }
        }
    }
};
DIALOG_STATE(Usecase_Check_Settings)
} // namespace Speech
