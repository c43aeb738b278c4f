/*
 * Opens the podcasts view. The intent first takes a detour through Ent_Source_Resolve, and default
 * then shows the view.
 */
#include "speechdialog/common/media.h"

namespace Speech
{
// Shows the podcasts of a source.
class CDLGSTATE_Ent_PodCast : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_2)
            {
                // As for the videos, the other dialog has its turn before default opens the view,
                // so the order of these two lines matters.
                DETOUR(dialog::Ent_Source_Resolve, PRE_ACTION);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY) SHOW_VIEW(PODCASTS, TXT_PODCASTS);
    }
};
DIALOG_STATE(Ent_PodCast)
} // namespace Speech
