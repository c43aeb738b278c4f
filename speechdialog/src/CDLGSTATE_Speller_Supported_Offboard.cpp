#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Push-to-talk on a speller whose text is recognised by the back end.
class CDLGSTATE_Speller_Supported_Offboard : public CDLGSTATE_DEFAULT
{
public:
    // Listens at once, but points of interest are searched online while that is possible.
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT)
            {
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_ONLINE_POI_SPELLER && status(res_Speech_Backend_Available) &&
                    status(res_POI_Online_OffboardServerStatus))
                {
                    setFlag(dyn_Sys_Play_GenericStart_Prompt, 1);
                    return to(dialog::Nav_POI_Online, PRE_ACTION, FB_VOICEPAD_CLEAR);
                }
                return again(FB_PTT_RESTART_SPELLER);
            }
            BLOCK(FB_PTT_RESTART_SPELLER) return to(RECOG);
        }
    }
};
DIALOG_STATE(Speller_Supported_Offboard)
} // namespace Speech
