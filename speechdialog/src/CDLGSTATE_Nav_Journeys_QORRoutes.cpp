/*
 * Opens the suggested routes through their button on the journeys screen. The pre-action requires
 * the region coding, then the default handler looks at the state of the button, executes it and
 * acknowledges.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Opens the routes that the maker of the car suggests.
class CDLGSTATE_Nav_Journeys_QORRoutes : public CDLGSTATE_DEFAULT
{
    static constexpr int ROUTES = 689; // button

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
                REQUIRE(coded(CODING_NAV_REGION_ECEUS));
                return to(DEFAULT, FB_BUTTON_CHECK);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_BUTTON_CHECK)
            {
                // The state is asked for the same context, button and index that are executed
                // below; change them together, or the test speaks for another button.
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_JOURNEYS, ROUTES, 0);
                // Has to stand between the query and the execution, so that a disabled button is
                // not executed.
                REQUIRE(enabled);
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_JOURNEYS, ROUTES, 0);
                PROMPT(phrase::Nav_QORRoutes);
                CLOSE(TXT_SHORT_ACK);
            }
        }
    }
};
DIALOG_STATE(Nav_Journeys_QORRoutes)
} // namespace Speech
