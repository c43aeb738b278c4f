/*
 * Leads to further route criteria from wherever the driver is and then listens for one. Pre-action
 * looks at the current screen, presses the matching button and does all the prompting; the default
 * state does nothing but listen.
 */
#include "speechdialog/common/route.h"

namespace Speech
{
using namespace block::Nav_Route_FurtherCriteria;

// More criteria, behind the details of the route or in the settings.
class CDLGSTATE_Nav_Route_FurtherCriteria : public CDLGSTATE_DEFAULT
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
            BLOCK(FB_ENTRY, OPEN)
            {
                FETCH_SCREEN(screen);
                // The criteria have a button on two screens. From the route details the one there
                // is used, which keeps the driver in that context; from other screens the way
                // leads through the navigation settings.
                if (screen == HMI_GC_ROUTE_DETAILS)
                {
                    REQUEST(HMI_GraphicalContext_Execute, HMI_GC_ROUTE_DETAILS, CRITERIA_IN_DETAILS, 0);
                    PROMPT(TXT_ROUTE_CRITERIA_IN_DETAILS);
                }
                else
                {
                    REQUEST(HMI_GraphicalContext_Execute, HMI_GC_NAV_SETTINGS, CRITERIA_IN_SETTINGS, 0);
                    PROMPT(TXT_ROUTE_CRITERIA_IN_SETTINGS);
                }
                PROMPT(TXT_ROUTE_CRITERION_QUESTION);
                // The question has been asked by now, and LISTEN does not ask it again.
                return to(DEFAULT, LISTEN);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, LISTEN)
            {
                return listen({
                    .groups = {{group::NAVIGATION_ROUTECRITERIA, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_ROUTE_CRITERION_QUESTION}},
                });
            }
        }
    }
};
DIALOG_STATE(Nav_Route_FurtherCriteria)
} // namespace Speech
