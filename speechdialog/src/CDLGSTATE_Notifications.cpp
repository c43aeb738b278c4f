#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Notifications;

// Shows the notifications: those of the vehicle in its menu, all of them elsewhere.
class CDLGSTATE_Notifications : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool inCarMenu;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SHOW)
            {
                FETCH((inCarMenu), HMI_GraphicalContext_InParentList, HMI_GC_CAR_MENU);
                if (inCarMenu) return again(SHOW_THOSE_OF_CAR);
                return to(DEFAULT);
            }
            BLOCK(SHOW_THOSE_OF_CAR)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_CAR_NOTIFICATIONS, 0, 0);
                PROMPT(TXT_CAR_NOTIFICATIONS);
                ACKNOWLEDGE();
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SHOW)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_NOTIFICATIONS, 0, 0);
                return again(SAY_NOTIFICATIONS);
            }
            BLOCK(SAY_NOTIFICATIONS)
            {
                PROMPT(TXT_NOTIFICATIONS);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Notifications)
} // namespace Speech
