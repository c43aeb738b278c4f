#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Usecase_Check_Traffic_Information;

// Traffic information comes on the split screen, from the radio, or from the navigation.
class CDLGSTATE_Usecase_Check_Traffic_Information : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static bool inEntertainment;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_USECASE)
            {
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_SPLITSCREEN_CONTENT && coded(CODING_ROADBOOK) && coded(CODING_NAVIGATION))
                    return to(dialog::Splitscreen_Content, PROCESS_SLOTINPUT, FB_SPLITSCREEN_FROM_TRAFFIC_CHECK);

                FETCH((inEntertainment), HMI_GraphicalContext_InParentList, HMI_GC_ENT_MENU);
                if (inEntertainment && coded(CODING_RADIO_TRAFFIC) && fullDialog()) return to(dialog::Ent_TRF, PRE_ACTION);

                REQUIRE(coded(CODING_NAVIGATION));
                clear(SLOT_LIST_LINE); // of an earlier list: no message has been chosen yet
                return to(dialog::Nav_TrafficInfo_Details, PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(Usecase_Check_Traffic_Information)
} // namespace Speech
