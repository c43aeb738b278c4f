/*
 * Opens the map or its settings, and listens for commands while the map is shown. The intent entry
 * leads to the pre-action, which sets the screen and closes; push-to-talk leads to the default
 * handler, which opens nothing and only listens.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Nav_Map;

// The map: opens it, and listens there.
class CDLGSTATE_Nav_Map : public CDLGSTATE_DEFAULT
{
    static constexpr int MAP_SETTINGS = 1387; // button

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK, OPEN)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_MAP, 0, 0);
                CLOSE(phrase::Nav_ShowMap);
            }
            // The block above closes the dialog and does not run on into this one, so the settings
            // open only when a caller names this block.
            BLOCK(OPEN_SETTINGS)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_NAV_SETTINGS, MAP_SETTINGS, 0);
                CLOSE(TXT_MAP_SETTINGS);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, LISTEN)
            {
                // The Asian group joins in only with its coding. The help text is chosen by the
                // status at the moment of listening, so it can differ from one press to the next.
                return listen({
                    .groups = {{group::NAVIGATION, 50},
                               {group::NAVIGATION_ASIA, 50, coded(CODING_NAV_DEST_INPUT)},
                               {group::NAVIGATION_MAP, 100},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, status(res_INTERACTIVEMAP_ACTIVE) ? TXT_HELP_INTERACTIVE_MAP : TXT_HELP_MAP}},
                });
            }
        }
    }
};
DIALOG_STATE(Nav_Map)
} // namespace Speech
