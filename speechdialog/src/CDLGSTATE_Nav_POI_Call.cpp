/*
 * Calls the place on the details screen in three stages that hand over to each other: PRE_ACTION
 * looks at the phone coding, DEFAULT at the phone connection, and POST_ACTION starts the call. The
 * call comes last, so neither check can be overtaken by it.
 */
#include "speechdialog/common/phone.h"

namespace Speech
{
// Calls the place whose details are on the screen.
class CDLGSTATE_Nav_POI_Call : public CDLGSTATE_DEFAULT
{
    static constexpr int CALL = 6579; // button of the details

public:
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_POI_CALL_CHECK)
            {
                REQUIRE(coded(CODING_PHONE));
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PHONE_CONNECTION_CHECK)
            {
                REQUIRE_PHONE();
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_CALL_START)
            {
                // The button belongs to HMI_GC_POI_DETAILS, so the details must be on the screen
                // by now: no stage here opens them.
                START_CALL(HMI_GraphicalContext_Execute, HMI_GC_POI_DETAILS, CALL, 0);
                TRY(Gen_Timer_Wait, 10);
                FINISH_QUIETLY();
            }
        }
    }
};
DIALOG_STATE(Nav_POI_Call)
} // namespace Speech
