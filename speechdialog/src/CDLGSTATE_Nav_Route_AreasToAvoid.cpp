#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Nav_Route_AreasToAvoid;

// Opens the areas that no route leads through.
class CDLGSTATE_Nav_Route_AreasToAvoid : public CDLGSTATE_DEFAULT
{
    static constexpr int AREAS = 3623; // button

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
                REQUIRE(coded(CODING_AREAS_TO_AVOID));
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, OPEN)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_ROUTE_CRITERIA, AREAS, 0);
                PROMPT(phrase::Nav_Route_AreasToAvoid);
                CLOSE(TXT_SHORT_ACK);
            }
        }
    }
};
DIALOG_STATE(Nav_Route_AreasToAvoid)
} // namespace Speech
