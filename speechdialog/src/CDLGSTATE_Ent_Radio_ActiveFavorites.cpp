#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Ent_Radio_ActiveFavorites;

// The favourites of satellite radio that play on some channel right now.
class CDLGSTATE_Ent_Radio_ActiveFavorites : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SHOW)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_ACTIVE_FAVOURITES, 0, 0);
                CLOSE(phrase::Radio_ActiveFavorites);
            }
        }
    }
};
DIALOG_STATE(Ent_Radio_ActiveFavorites)
} // namespace Speech
