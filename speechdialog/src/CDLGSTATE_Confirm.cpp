#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// "Yes" where nothing was asked.
class CDLGSTATE_Confirm : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) FINISH();
    }
};
DIALOG_STATE(Confirm)
} // namespace Speech
