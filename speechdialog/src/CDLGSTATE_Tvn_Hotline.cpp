#include "speechdialog/common/phone.h"

namespace Speech
{
// Calls the service hotline.
class CDLGSTATE_Tvn_Hotline : public CDLGSTATE_DEFAULT
{
    enum // buttons of HMI_GC_SERVICES
    {
        HOTLINE_AT_BREAKDOWN = 1627,
        HOTLINE = 5802,
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(DEFAULT);
    }

    // Speaks before the call begins.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int button;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                button = status(res_SERVICES_BDA_BREAKDOWN_ISAVAILABLE) ? HOTLINE_AT_BREAKDOWN : HOTLINE;
                REQUIRE(button == HOTLINE_AT_BREAKDOWN || coded(CODING_HOTLINE));
                REQUIRE_FUNCTION(HMI_GC_SERVICES, button);
                PROMPT_NO_WAIT(phrase::Apps_Hotline);
                START_CALL(HMI_GraphicalContext_Execute, HMI_GC_SERVICES, button, 0);
                FINISH();
            }
        }
    }
};
DIALOG_STATE(Tvn_Hotline)
} // namespace Speech
