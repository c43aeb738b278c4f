#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// The driving mode is changed by hand. On the screens for the route, the economic mode means the type of the route.
class CDLGSTATE_VoZ_OutOfAction_ChangeDrivingMode : public CDLGSTATE_DEFAULT
{
    static constexpr int ECO = 2;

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
            BLOCK(FB_ENTRY)
            {
                FETCH_SCREEN(screen);
                if (number(SLOT_RECOG_DRIVING_MODE) == ECO &&
                    isOneOf(screen, HMI_GC_ROUTE_CRITERIA, HMI_GC_ROUTE_DETAILS, HMI_GC_MAP))
                    return to(dialog::Nav_Route_Type, PROCESS_SLOTINPUT, FB_ROUTE_TYPE_FROM_DRIVING_MODE);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY) CLOSE(TXT_DRIVING_MODE_BY_HAND);
    }
};
DIALOG_STATE(VoZ_OutOfAction_ChangeDrivingMode)
} // namespace Speech
