/*
 * Opens the videos view. Entry first takes a detour through Ent_Source_Resolve, and default then
 * shows the view.
 */
#include "speechdialog/common/media.h"

namespace Speech
{
// Shows the videos of a device.
class CDLGSTATE_Ent_PlayVideo : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_2)
            {
                // The detour stands before the jump to default, so that the other dialog has had
                // its turn before the view is opened.
                DETOUR(dialog::Ent_Source_Resolve, PRE_ACTION);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY) SHOW_VIEW(VIDEOS, TXT_VIDEOS);
    }
};
DIALOG_STATE(Ent_PlayVideo)
} // namespace Speech
