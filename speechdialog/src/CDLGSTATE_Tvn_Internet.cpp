#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Opens the internet.
class CDLGSTATE_Tvn_Internet : public CDLGSTATE_DEFAULT
{
    static constexpr int ENTRY_INTERNET = 1697;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                REQUIRE_ENTRY(HMI_GC_ONLINE_MENU, ENTRY_INTERNET);
                REQUEST(HMI_MenuEntry_Activate, HMI_GC_ONLINE_MENU, ENTRY_INTERNET);
                PROMPT(phrase::Apps_Internet);
                CLOSE(TXT_SHORT_ACK);
            }
        }
    }
};
DIALOG_STATE(Tvn_Internet)
} // namespace Speech
