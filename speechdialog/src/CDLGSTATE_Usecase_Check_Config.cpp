#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Usecase_Check_Config;

// Opens the menu in which the driver can personalise what he is looking at.
class CDLGSTATE_Usecase_Check_Config : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_2)
            {
                REQUIRE(!coded(CODING_CONFIG_CHECK));
                return to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool inside;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_USECASE)
            {
                FETCH((inside), HMI_GraphicalContext_InParentList, HMI_GC_ENT_MENU);
                if (inside) return to(dialog::Ent_ShowMenu, PROCESS_SLOTINPUT, FB_ENT_MENU_FROM_CONFIG);

                FETCH((inside), HMI_GraphicalContext_InParentList, HMI_GC_ONLINE_MENU);
                if (inside) return to(dialog::Tvn_Selection, PROCESS_SLOTINPUT, FB_ONLINE_SELECTION_FROM_CONFIG);

                FETCH((inside), HMI_GraphicalContext_InParentList, HMI_GC_SPLITSCREEN);
                if (inside) return to(dialog::Splitscreen_Content, PROCESS_SLOTINPUT, FB_SPLITSCREEN_FROM_CONFIG);

                FETCH((inside), HMI_GraphicalContext_InParentList, HMI_GC_COM_MENU);
                if (inside) return to(dialog::Com_Selection, PROCESS_SLOTINPUT, FB_SELECTION_FROM_CONFIG);

                CLOSE(TXT_NOT_ON_THIS_SCREEN);
            }
        }
    }
};
DIALOG_STATE(Usecase_Check_Config)
} // namespace Speech
