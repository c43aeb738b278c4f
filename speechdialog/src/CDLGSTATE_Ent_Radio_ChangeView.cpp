#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Ent_Radio_ChangeView;

// Satellite radio has two views of its channels.
class CDLGSTATE_Ent_Radio_ChangeView : public CDLGSTATE_DEFAULT
{
    static constexpr int VIEW_BUTTON = 6771;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHANGE)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_SDARS, VIEW_BUTTON, 0);
                CLOSE(TXT_RADIO_VIEW);
            }
        }
    }
};
DIALOG_STATE(Ent_Radio_ChangeView)
} // namespace Speech
