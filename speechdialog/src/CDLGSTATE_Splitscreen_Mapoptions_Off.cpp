#include "speechdialog/common/settings.h"
#include "speechdialog/common/splitscreen.h"

namespace Speech
{
// Switches an option of the map on the split screen off, or asks which one.
class CDLGSTATE_Splitscreen_Mapoptions_Off : public CDLGSTATE_DEFAULT
{
    Setting m_option;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override { return askForMapOption(step, block); }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        return chooseMapOption(step, block, OFF, m_option);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        return switchMapOption(step, block, OFF, m_option);
    }
};
DIALOG_STATE(Splitscreen_Mapoptions_Off)
} // namespace Speech
