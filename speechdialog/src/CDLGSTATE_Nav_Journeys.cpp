#include "speechdialog/common/destination_menus.h"

namespace Speech
{
// Push-to-talk on the screen for journeys.
class CDLGSTATE_Nav_Journeys : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT) return listen(journeyCommands());
    }
};
DIALOG_STATE(Nav_Journeys)
} // namespace Speech
