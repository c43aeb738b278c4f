#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Guidance starts from the logbook: chooses the trip, or first asks for its type.
class CDLGSTATE_Tvn_Logbook_Manage_Trip : public CDLGSTATE_DEFAULT
{
    static constexpr int BUTTON_TRIP = 3260;

public:
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_LOGBOOK, BUTTON_TRIP, 0);
                if (!enabled) CLOSE(TXT_NOT_POSSIBLE_NOW);
                if (!visible) return to(dialog::Tvn_Logbook_Manage_Select_TripType, PRE_ACTION, FB_LOGBOOK_TRIPTYPE_OPEN);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_LOGBOOK, BUTTON_TRIP, 0);
                CLOSE(TXT_TRIP_CHOSEN);
            }
        }
    }
};
DIALOG_STATE(Tvn_Logbook_Manage_Trip)
} // namespace Speech
