#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// "No" where nothing was asked.
class CDLGSTATE_Negate : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) FINISH();
    }
};
DIALOG_STATE(Negate)
} // namespace Speech
