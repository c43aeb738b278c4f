#include "speechdialog/common/logbook.h"

namespace Speech
{
// Sends the logbook to the driver's account.
class CDLGSTATE_Tvn_Logbook_Transfer : public CDLGSTATE_DEFAULT
{
    static constexpr int BUTTON_TRANSFER = 3251;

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
                REQUIRE_READY_LOGBOOK();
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
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_LOGBOOK_MENU, BUTTON_TRANSFER, 0);
                PROMPT(phrase::Apps_Logbook_TransferLogbook);
                ACKNOWLEDGE_NO_WAIT();
            }
        }
    }
};
DIALOG_STATE(Tvn_Logbook_Transfer)
} // namespace Speech
