#include "speechdialog/common/logbook.h"

namespace Speech
{
// Opens the data of the current trip for changes.
class CDLGSTATE_Tvn_Logbook_Manage_ModifyData : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_LOGBOOK_2) return to(DEFAULT);
                REQUIRE_RECORDED_TRIP();
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_LOGBOOK_MENU, BUTTON_MANAGE_TRIP, 0);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_LOGBOOK_2, BUTTON_MODIFY_TRIP, 0);
                return to(dialog::Tvn_Logbook_Manage, DEFAULT);
            }
        }
    }
};
DIALOG_STATE(Tvn_Logbook_Manage_ModifyData)
} // namespace Speech
