/*
 * Fetches the current time as text and speaks it, or says that this is not possible now if the
 * text is empty.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Gen_InquireTime;

// "What time is it?"
class CDLGSTATE_Gen_InquireTime : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        // Static because ASK_FOR_TIME fills it and SAY_TIME speaks it in a later call of the
        // method.
        static Text time;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, ASK_FOR_TIME)
            {
                FETCH((time), Gen_Get_CurrentTime);
                if (time.empty()) CLOSE(TXT_NOT_POSSIBLE_NOW);
                return again(SAY_TIME);
            }
            BLOCK(SAY_TIME) CLOSE(TXT_TIME_OF_DAY, "sds_time_of_day", time);
        }
    }
};
DIALOG_STATE(Gen_InquireTime)
} // namespace Speech
