/*
 * Saves a memo point from one of two screens. On the destination details the flow passes through
 * the default state, which presses the save button in the way the speed lock requires; on the
 * position screen pre-action presses the button itself and skips that state. Both ways meet in
 * post-action, which words the answer according to the screen then on display.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Nav_SaveMemopoint;

// Saves the destination or position on the screen as a memo point.
class CDLGSTATE_Nav_SaveMemopoint : public CDLGSTATE_DEFAULT
{
    enum // screens
    {
        POSITION = 1086,
        WHILE_DRIVING = 1080,
        WHILE_DRIVING_2 = 1703,
    };
    enum // buttons
    {
        SAVE_POSITION = 2482,
        SAVE_DESTINATION = 4172,
    };
    static constexpr int SAVING_MEMO_POINTS = 21392; // the function that can be locked while driving

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_DESTINATION_DETAILS)
                {
                    // A destination that guidance cannot lead to is refused before saving begins.
                    if (!status(res_NAVI_DESTINATION_IS_GUIDABLE)) CLOSE(TXT_NOT_GUIDABLE);
                    return to(DEFAULT);
                }
                // From here on the position screen is the one left, and saving from it needs the
                // coding as well.
                if (screen != POSITION) CLOSE(TXT_NOT_ON_THIS_SCREEN);
                REQUIRE(coded(CODING_NAV_DEST_INPUT));
                ACCOMPLISH(HMI_GraphicalContext_Execute, POSITION, SAVE_POSITION, 0);
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static bool locked;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SAVE)
            {
                FETCH((locked), HMI_Speedlock_Active, SAVING_MEMO_POINTS);
                // Under the lock, the two screens for saving while driving are passed along with
                // the button. They are the same ones that onPostAction compares with afterwards.
                if (locked)
                    ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_DESTINATION_DETAILS, SAVE_DESTINATION, 0, WHILE_DRIVING,
                               WHILE_DRIVING_2);
                else
                {
                    ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_DESTINATION_DETAILS, SAVE_DESTINATION, 0);
                    TRY(Gen_Timer_Wait, 2);
                }
                // The outcome is read from the screen, so the screen gets time to change before
                // onPostAction fetches it.
                WAIT_FOR_CHANGE(3);
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TELL_OUTCOME)
            {
                FETCH_SCREEN(screen);
                // Screen 1080 gets a short acknowledgement, 1703 its own text, and another screen
                // the regular phrase.
                if (screen == WHILE_DRIVING) CLOSE(TXT_SHORT_ACK);
                CLOSE(screen == WHILE_DRIVING_2 ? TXT_MEMO_POINT_WHILE_DRIVING : phrase::Nav_SaveMemopoint);
            }
        }
    }
};
DIALOG_STATE(Nav_SaveMemopoint)
} // namespace Speech
