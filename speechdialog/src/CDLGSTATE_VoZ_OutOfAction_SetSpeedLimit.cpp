/*
 * Speaks a fixed hint and sets no limit.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// A speed limit is set by hand.
class CDLGSTATE_VoZ_OutOfAction_SetSpeedLimit : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        // Goes straight to POST_ACTION, as there is nothing to check, to ask or to switch before
        // the hint.
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(POST_ACTION);
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY) CLOSE(phrase::Car_OutOfAction_SetSpeedLimit);
    }
};
DIALOG_STATE(VoZ_OutOfAction_SetSpeedLimit)
} // namespace Speech
