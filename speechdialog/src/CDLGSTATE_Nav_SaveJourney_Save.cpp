/*
 * Saves the journey under guidance by pressing the save button on the guidance map. Pre-action
 * refuses when there is no such journey, and the default state presses the button if it is enabled
 * and acknowledges briefly.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Nav_SaveJourney_Save;

// Saves the journey that guidance leads on.
class CDLGSTATE_Nav_SaveJourney_Save : public CDLGSTATE_DEFAULT
{
    static constexpr int SAVE = 3064; // button

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_JOURNEY)
            {
                REQUIRE(!status(res_HU_TALVIRON));
                if (!status(res_NAVI_DEST_TRIP)) CLOSE(TXT_NOT_POSSIBLE_NOW);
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
                // The button's state is queried first, so that a disabled button gives the driver
                // an answer instead of a press without effect. The query delivers both values, but
                // the decision rests on enabled alone.
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_GUIDANCE_MAP, SAVE, 0);
                if (!enabled) CLOSE(TXT_NOT_POSSIBLE_NOW);
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_GUIDANCE_MAP, SAVE, 0);
                CLOSE(TXT_SHORT_ACK);
            }
        }
    }
};
DIALOG_STATE(Nav_SaveJourney_Save)
} // namespace Speech
