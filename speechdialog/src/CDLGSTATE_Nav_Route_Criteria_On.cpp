/*
 * Turns a single route criterion on by voice. When the recogniser has already delivered an entry,
 * the flow runs from the guidance check to slot processing, where chooseCriterion works on
 * m_criterion, and on to post-action, which sets that criterion. Without an entry, pre-action
 * opens the criteria screen and asks, and the default state listens for the answer.
 */
#include "speechdialog/common/route.h"

namespace Speech
{
// Switches a criterion of the route on, or asks which one.
class CDLGSTATE_Nav_Route_Criteria_On : public CDLGSTATE_DEFAULT
{
    enum
    {
        OPEN_TOLL_ROAD_HANDLING = 7147
    };

    // Handed to chooseCriterion in slot processing and read in onPostAction, so it has to outlive
    // a single handler call.
    Setting m_criterion;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        // Goes straight back to listening. The screen and its question belong to pre-action and
        // are not repeated.
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GUIDANCE_REQUIRED)
            {
                REQUIRE_GUIDANCE();
                // A criterion that was already named skips both screen and question; with a count
                // of 0 the next block of this handler follows.
                return count(SLOT_RECOG_ENTRY_ID) ? to(PROCESS_SLOTINPUT) : again(FB_ROUTE_SCREEN_OPEN);
            }
            BLOCK(FB_ROUTE_SCREEN_OPEN) ASK_FOR_CRITERION();
            BLOCK(FB_ROUTE_CRITERIA_SCREEN)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_ROUTE_CRITERIA, OPEN_TOLL_ROAD_HANDLING, 0);
                PROMPT(TXT_TOLL_ROAD_HANDLING);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ROUTE_CRITERION_LISTEN) return listen(routeCriteria());
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ROUTE_CRITERION_SLOT) SHARED(chooseCriterion, ON, m_criterion);
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ROUTE_CRITERION_SET)
            {
                REQUEST(Nav_Route_Criteria_Set, true, m_criterion.value);
                CLOSE_NO_WAIT(m_criterion.confirmation);
            }
        }
    }
};
DIALOG_STATE(Nav_Route_Criteria_On)
} // namespace Speech
