/*
 * Opens the settings by executing their button on the navigation menu, names them aloud and
 * acknowledges; listening is a separate state. Restarting speech goes directly to that state, so
 * the screen is not opened and announced a second time.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Nav_Settings;

// The settings of the navigation: opens them, and listens there.
class CDLGSTATE_Nav_Settings : public CDLGSTATE_DEFAULT
{
    static constexpr int SETTINGS = 528; // button

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT) return to(DEFAULT);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, OPEN)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_NAV_MENU, SETTINGS, 0);
                PROMPT(TXT_NAV_MENU_SETTINGS);
                ACKNOWLEDGE();
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, LISTEN)
            {
                // The settings weigh most with 100 and the basic commands least with 1, while
                // general navigation commands stay possible at 50. The Asian group is heard only
                // with the coding for destination input.
                return listen({
                    .groups = {{group::NAVIGATION, 50},
                               {group::NAVIGATION_ASIA, 50, coded(CODING_NAV_DEST_INPUT)},
                               {group::BASIC_COMMANDS, 1},
                               {group::NAVIGATION_SETTINGS, 100}},
                    .help = {{1, TXT_HELP_NAV_MENU_1}},
                });
            }
        }
    }
};
DIALOG_STATE(Nav_Settings)
} // namespace Speech
