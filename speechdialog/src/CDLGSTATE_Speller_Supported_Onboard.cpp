#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Push-to-talk on a speller whose text is recognised in the car.
class CDLGSTATE_Speller_Supported_Onboard : public CDLGSTATE_DEFAULT
{
public:
    // Listens at once, but digits are dialled.
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT)
            {
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_DIAL_PAD) return to(dialog::Com_DialNumber_Call, PTT);
                return again(FB_PTT_RESTART_SPELLER);
            }
            BLOCK(FB_PTT_RESTART_SPELLER) return to(RECOG);
        }
    }
};
DIALOG_STATE(Speller_Supported_Onboard)
} // namespace Speech
