/*
 * Requires the phone coding on entry by intent and leaves the list to the shared openCallList,
 * told apart by INCOMING_CALLS. A dialog that jumps to PRE_ACTION, as Com_CallsType does, starts
 * behind that check.
 */
#include "speechdialog/common/phone.h"

namespace Speech
{
// The calls that came in.
class CDLGSTATE_Com_Calls_IncomingCalls : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                REQUIRE(coded(CODING_PHONE));
                return to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY) SHARED(openCallList, INCOMING_CALLS);
    }
};
DIALOG_STATE(Com_Calls_IncomingCalls)
} // namespace Speech
