#include "speechdialog/common/logbook.h"

namespace Speech
{
// Begins a new trip in the logbook.
class CDLGSTATE_Tvn_Logbook_NewTrip : public CDLGSTATE_DEFAULT
{
    static constexpr int BUTTON_NEW_TRIP = 3248;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                REQUIRE_LOGBOOK();
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_LOGBOOK_MENU, BUTTON_NEW_TRIP, 0);
                return to(dialog::Tvn_Logbook_Manage, DEFAULT);
            }
        }
    }
};
DIALOG_STATE(Tvn_Logbook_NewTrip)
} // namespace Speech
