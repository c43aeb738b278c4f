#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// The volume is not changed by voice.
class CDLGSTATE_Ent_OutOfAction_ChangeVolume : public CDLGSTATE_DEFAULT
{
    enum
    {
        SAY_SO = 1221,
    };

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
