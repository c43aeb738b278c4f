#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// An entry of a list was chosen where there is none.
class CDLGSTATE_NBestListEntry : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) FINISH();
    }
};
DIALOG_STATE(NBestListEntry)
} // namespace Speech
