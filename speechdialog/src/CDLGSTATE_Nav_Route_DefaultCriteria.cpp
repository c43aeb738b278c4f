/*
 * Opens the criteria screen with the button for the default criteria, then asks for a criterion
 * and listens with the shared criteria commands. It does not demand active guidance, because the
 * defaults concern future routes.
 */
#include "speechdialog/common/route.h"

namespace Speech
{
using namespace block::Nav_Route_DefaultCriteria;

// The criteria that every new route begins with.
class CDLGSTATE_Nav_Route_DefaultCriteria : public CDLGSTATE_DEFAULT
{
    static constexpr int DEFAULT_CRITERIA = 1433; // button

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, OPEN)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_ROUTE_CRITERIA, DEFAULT_CRITERIA, 0);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, LISTEN)
            {
                PROMPT(phrase::Nav_Route_DefaultCriterion);
                Listening criteria = routeCriteria();
                // The route type dialog is entered at the block behind its guidance check, so a
                // type can be named here although no route is active. Entering at its FB_ENTRY
                // would demand guidance.
                criteria.intents = {
                    {intent::Nav_Route_Type, to(dialog::Nav_Route_Type, PRE_ACTION, FB_ROUTE_TYPE_FROM_DEFAULT)}};
                return listen(criteria);
            }
        }
    }
};
DIALOG_STATE(Nav_Route_DefaultCriteria)
} // namespace Speech
