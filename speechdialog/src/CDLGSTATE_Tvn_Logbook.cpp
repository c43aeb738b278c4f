#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// The logbook of the driver.
class CDLGSTATE_Tvn_Logbook : public CDLGSTATE_DEFAULT
{
    static constexpr int ENTRY_LOGBOOK = 3231;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                REQUIRE_ENTRY(HMI_GC_ONLINE_MENU, ENTRY_LOGBOOK);
                REQUEST(HMI_MenuEntry_Activate, HMI_GC_ONLINE_MENU, ENTRY_LOGBOOK);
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
                PROMPT(phrase::Apps_Logbook_ShowLogbook);
                return listen({
                    .groups = {{group::APPS_LOGBOOK, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_LOGBOOK}},
                });
            }
        }
    }
};
DIALOG_STATE(Tvn_Logbook)
} // namespace Speech
