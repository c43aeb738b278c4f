/*
 * Answers a wish to change the volume with a fixed phrase. Entry goes straight to post-action, as
 * there is nothing to check and no request to send.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Ent_OutOfAction_ChangeVolume;

// The volume is not changed by voice.
class CDLGSTATE_Ent_OutOfAction_ChangeVolume : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(POST_ACTION);
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, SAY_SO) CLOSE(phrase::Ent_OutOfAction_ChangeVolume);
    }
};
DIALOG_STATE(Ent_OutOfAction_ChangeVolume)
} // namespace Speech
