#include "speechdialog/common/route.h"

namespace Speech
{
// Switches a criterion of the route off, or asks which one.
class CDLGSTATE_Nav_Route_Criteria_Off : public CDLGSTATE_DEFAULT
{
    Setting m_criterion;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GUIDANCE_REQUIRED)
            {
                REQUIRE_GUIDANCE();
                return count(SLOT_RECOG_ENTRY_ID) ? to(PROCESS_SLOTINPUT) : again(FB_ROUTE_SCREEN_OPEN);
            }
            BLOCK(FB_ROUTE_SCREEN_OPEN) ASK_FOR_CRITERION();
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ROUTE_CRITERION_LISTEN) return listen(routeCriteria());
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_CRITERIA_OFF_FROM_ROUTE_TYPE)
            {
                // A route by highways is one that does not avoid them.
                m_criterion = {AVOID_HIGHWAYS, TXT_AVOID_HIGHWAYS_OFF};
                return to(POST_ACTION);
            }
            BLOCK(FB_ENTRY, FB_ROUTE_CRITERION_SLOT) SHARED(chooseCriterion, OFF, m_criterion);
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ROUTE_CRITERION_SET)
            {
                REQUEST(Nav_Route_Criteria_Set, OFF, m_criterion.value);
                CLOSE_NO_WAIT(m_criterion.confirmation);
            }
        }
    }
};
DIALOG_STATE(Nav_Route_Criteria_Off)
} // namespace Speech
