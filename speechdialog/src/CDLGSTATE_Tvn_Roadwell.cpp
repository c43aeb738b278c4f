#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Calls roadside assistance.
class CDLGSTATE_Tvn_Roadwell : public CDLGSTATE_DEFAULT
{
    enum // buttons of HMI_GC_SERVICES
    {
        ASSISTANCE_AT_BREAKDOWN = 1817,
        ASSISTANCE = 5803,
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int button;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                button = status(res_SERVICES_BDA_BREAKDOWN_ISAVAILABLE) ? ASSISTANCE_AT_BREAKDOWN : ASSISTANCE;
                REQUIRE(button == ASSISTANCE_AT_BREAKDOWN || coded(CODING_ROADWELL));
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_SERVICES, button, 0);
                PROMPT(phrase::Apps_Roadwell);
                CLOSE(TXT_SHORT_ACK);
            }
        }
    }
};
DIALOG_STATE(Tvn_Roadwell)
} // namespace Speech
