#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// The speech back end is switched off. Shows the driver where to switch it on, or tells him that it cannot be reached.
class CDLGSTATE_VoZ_Settings_Backend_ActivateBeforeUse : public CDLGSTATE_DEFAULT
{
    static constexpr int BACKEND = 7007; // entry of HMI_GC_SPEECH_SETTINGS

public:
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                if (!status(res_Speech_Backend_Available))
                {
                    PROMPT_NO_WAIT(TXT_BACKEND_UNAVAILABLE);
                    if (!status(res_SPEECHMODE_SHORT_ACTIVE)) PROMPT_NO_WAIT(TXT_SHORT_ACK);
                    FINISH();
                }
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_SPEECH_SETTINGS, BACKEND, 0);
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
                PROMPT_NO_WAIT(TXT_BACKEND_SETTINGS);
                FINISH();
            }
        }
    }
};
DIALOG_STATE(VoZ_Settings_Backend_ActivateBeforeUse)
} // namespace Speech
