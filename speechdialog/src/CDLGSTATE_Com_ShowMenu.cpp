#include "speechdialog/common/menus.h"

namespace Speech
{
// The menu of phone and messages.
class CDLGSTATE_Com_ShowMenu : public CDLGSTATE_DEFAULT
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
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                PREFER_HELP_PAGE(FB_HELP_PAGE_COMMUNICATION);
                return again(FB_MENU_OPEN);
            }
            BLOCK(FB_MENU_OPEN)
            {
                REQUIRE(coded(CODING_PHONE) || coded(CODING_OFFICE));
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_COM_MENU, 0, 0);
                PROMPT(phrase::Mes_ShowOfficeMenu);
                if (!status(res_SPEECHMODE_SHORT_ACTIVE)) PROMPT(TXT_HELP_COM_MENU_2);
                return again(FB_MENU_LISTEN);
            }
            BLOCK(FB_MENU_LISTEN) return listen(communicationMenu());
        }
    }
};
DIALOG_STATE(Com_ShowMenu)
} // namespace Speech
