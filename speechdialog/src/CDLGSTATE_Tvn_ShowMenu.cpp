#include "CDLGSTATE_DEFAULT.h"
#include "speechdialog/common/menus.h"

namespace Speech
{
// The menu of the online services.
class CDLGSTATE_Tvn_ShowMenu : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ONLINE_MENU_OPEN)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_ONLINE_MENU, 0, 0);
                PROMPT(phrase::Apps_ShowTravonetMenu);
                if (status(res_Speech_Dialog_Reduced)) ACKNOWLEDGE();
                if (!status(res_SPEECHMODE_SHORT_ACTIVE)) PROMPT(TXT_HELP_HINT);
                return again(FB_ONLINE_MENU_LISTEN);
            }
            BLOCK(FB_ONLINE_MENU_LISTEN) return listen(onlineMenu());
        }
    }
};
DIALOG_STATE(Tvn_ShowMenu)
} // namespace Speech
