#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// The map comes on the split screen, where the driver is choosing what that shows, or else on the whole one.
class CDLGSTATE_Usecase_Check_Map : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool inSplitscreen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                return again(FB_MAP_SPLITSCREEN_CHECK);
            }
            BLOCK(FB_MAP_SPLITSCREEN_CHECK)
            {
                FETCH((inSplitscreen), HMI_GraphicalContext_InParentList, HMI_GC_SPLITSCREEN);
                if (inSplitscreen) return to(dialog::Splitscreen_Content, PROCESS_SLOTINPUT, FB_SPLITSCREEN_FROM_MAP_CHECK);
                return to(dialog::Nav_Map, PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(Usecase_Check_Map)
} // namespace Speech
