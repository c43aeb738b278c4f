#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Usecase_Check_DrivingMode;

// The driving mode is set in the vehicle menu, where that offers it. Otherwise the driver gets a hint.
class CDLGSTATE_Usecase_Check_DrivingMode : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool found;
        static int menu;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_USECASE)
            {
                FETCH((found, menu), HMI_GraphicalContext_InParentList, HMI_GC_CAR_MENU);
                if (menu == HMI_GC_CAR_MENU && coded(CODING_DRIVING_MODE_3) && coded(CODING_DRIVING_MODE_1) &&
                    coded(CODING_DRIVING_MODE_2))
                    return to(dialog::VoZ_ShowCarInfoAndSettings, PROCESS_SLOTINPUT, FB_CAR_SETTING_FROM_DRIVING_MODE);
                return to(dialog::VoZ_OutOfAction_ActionOnOff, PROCESS_SLOTINPUT, FB_ACTION_FROM_DRIVING_MODE);
            }
        }
    }
};
DIALOG_STATE(Usecase_Check_DrivingMode)
} // namespace Speech
