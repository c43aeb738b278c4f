/*
 * Decides on which display a computer is to appear and shows it there. The choice picks the block
 * of DEFAULT to enter: the one named in `onSplitscreen`, or the normal entry for the main display.
 */
#include "computers.h"

namespace Speech
{
CSpeechDlgCmd CDLGSTATE_DEFAULT::chooseDisplayOf(unsigned short& step, EFunctionBlocks block, const Computer& computer)
{
    static int area, screen;
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
        {
            area = number(SLOT_RECOG_SCREEN_AREA);
            // Cleared once read, so that an area named now does not decide a later request.
            clear(SLOT_RECOG_SCREEN_AREA);
            // Only if the driver has named no area does the screen he is on decide.
            if (!area)
            {
                FETCH_SCREEN(screen);
                if (isOneOf(screen, HMI_GC_SPLITSCREEN_CONTENT, HMI_GC_SPLITSCREEN)) area = AREA_SPLITSCREEN;
            }
            return area == AREA_SPLITSCREEN ? to(DEFAULT, computer.onSplitscreen) : to(DEFAULT);
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::showComputer(unsigned short& step, EFunctionBlocks block, const Computer& computer)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_COMPUTER_MAIN_OPEN, FB_COMPUTER_MAIN_OPEN_2)
        {
            REQUEST(HMI_GraphicalContext_Set, computer.screen, 0, 0);
            PROMPT(computer.confirmation);
            ACKNOWLEDGE();
        }
        BLOCK(FB_COMPUTER_SPLITSCREEN, FB_COMPUTER_SPLITSCREEN_2)
        {
            // A computer without `possibleThere` is not held back here.
            REQUIRE(!computer.possibleThere || computer.possibleThere());
            REQUIRE_SPLITSCREEN(HMI_Splitscreen_Content, computer.content);
            PROMPT(TXT_SPLITSCREEN_SHOWS);
            CLOSE(computer.nameThere);
        }
    }
}
} // namespace Speech
