#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Usecase_Check_Voltis;

// The efficiency of an electric vehicle is announced differently where that has Voltis.
class CDLGSTATE_Usecase_Check_Voltis : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_USECASE)
            {
                if (coded(CODING_VOLTIS))
                    return to(dialog::VoZ_ShowCarInfoAndSettings, PROCESS_SLOTINPUT, FB_CAR_SETTING_FROM_VOLTIS_1);
                return to(dialog::VoZ_ShowCarInfoAndSettings, PROCESS_SLOTINPUT, FB_CAR_SETTING_FROM_VOLTIS_2);
            }
        }
    }
};
DIALOG_STATE(Usecase_Check_Voltis)
} // namespace Speech
