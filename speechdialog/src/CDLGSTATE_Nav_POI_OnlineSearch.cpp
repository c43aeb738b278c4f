#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// "Search online" leads to the search for places.
class CDLGSTATE_Nav_POI_OnlineSearch : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(dialog::Nav_POI_Online, PRE_ACTION);
    }
};
DIALOG_STATE(Nav_POI_OnlineSearch)
} // namespace Speech
