#include "CDLGSTATE_DEFAULT.h"
#include "speechdialog/common/menus.h"

namespace Speech
{
using namespace block::Back;

// "Back": what the back button does, and then the dialog of the screen that it leads to.
class CDLGSTATE_Back : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    // While a Japanese address is being entered, "back" takes back its last part.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                FETCH_SCREEN(screen);
                if (flag(dyn_Nav_AddressInput_OneShot_JP) &&
                    (screen == HMI_GC_DESTINATION_DETAILS || screen == HMI_GC_JP_ADDRESS_LIST))
                    return to(dialog::Nav_Set_DestinationByAddress_JP, POST_ACTION,
                              block::Nav_Set_DestinationByAddress_JP::CORRECT_LAST_LEVEL);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, PRESS_BUTTON)
            {
                ACCOMPLISH(HMI_PressBackButton);
                return again(SAY_BACK);
            }
            BLOCK(SAY_BACK)
            {
                PROMPT(TXT_BACK);
                return again(FB_BACK_CONTEXT_CHECK);
            }
            BLOCK(FB_BACK_CONTEXT_CHECK)
            {
                FETCH_SCREEN(screen);
                leaveTask();
                forgetEarlier(m_slots, screen);
                prepareListening({});
                expect(topLevel()); // unless the dialog of the screen listens for something else
                askNothing();
                return to(dialogOf(screen), PTT);
            }
        }
    }
};
DIALOG_STATE(Back)
} // namespace Speech
