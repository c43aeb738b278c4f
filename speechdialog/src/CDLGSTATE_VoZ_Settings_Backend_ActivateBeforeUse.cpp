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
                    ACKNOWLEDGE_NO_WAIT();
                }
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_SPEECH_SETTINGS, BACKEND, 0);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY) CLOSE_NO_WAIT(TXT_BACKEND_SETTINGS);
    }
};
DIALOG_STATE(VoZ_Settings_Backend_ActivateBeforeUse)
} // namespace Speech
