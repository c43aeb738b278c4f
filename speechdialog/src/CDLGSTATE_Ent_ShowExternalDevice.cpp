#include "speechdialog/common/media.h"

namespace Speech
{
// Opens the entertainment menu and asks for a device.
class CDLGSTATE_Ent_ShowExternalDevice : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENT_MENU_OPEN) ASK_IN_ENTERTAINMENT_MENU(TXT_WHICH_DEVICE);
    }
};
DIALOG_STATE(Ent_ShowExternalDevice)
} // namespace Speech
