/*
 * Moves a displayed list one page on or back, with ListPaging supplying the direction, blocks and
 * texts. takePageCommand sends traffic messages to their own dialog and other screens to DEFAULT.
 * turnPage asks the HMI for the page, then goes to a second block that speaks the result and
 * returns to the previous dialog.
 */
#include "list_paging.h"

namespace Speech
{
// Traffic messages are turned by their own dialog.
CSpeechDlgCmd CDLGSTATE_DEFAULT::takePageCommand(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps,
                                                 const ListPaging& paging)
{
    static int screen;
    FLOW(step, hostSteps)
    {
        BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
        {
            FETCH_SCREEN(screen);
            if (screen == HMI_GC_TRAFFIC_MESSAGE)
                return to(dialog::Nav_TrafficInfo_Details, ENTERED_BY_INTENT, paging.trafficMessage);
            return to(DEFAULT);
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::turnPage(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps,
                                          const ListPaging& paging)
{
    enum
    {
        RESULT_LAST_PAGE = 38
    };
    // Static, so the HMI's answer from the first block is still there when the second picks
    // flagSet or flagClear.
    static bool flagged;
    FLOW(step, hostSteps)
    {
        BLOCK(FB_ENTRY, FB_PAGE_TURN_NEXT, FB_PAGE_TURN_PREVIOUS)
        {
            if (paging.forward)
                ASK_FOR((flagged), HMI_List_NextPage);
            else
                ASK_FOR((flagged), HMI_List_PreviousPage);
            // Tested before CHECK(), so that result 38 gets its own prompt and does not go on to
            // paging.turned.
            if (resultCode() == RESULT_LAST_PAGE)
            {
                PROMPT(TXT_PAGE_LIMIT);
                return to(dialog::previous, RECOG);
            }
            CHECK();
            return again(paging.turned);
        }
        BLOCK(FB_PAGE_TURNED_NEXT, FB_PAGE_TURNED_PREVIOUS)
        {
            PROMPT(flagged ? paging.flagSet : paging.flagClear);
            return to(dialog::previous, RECOG);
        }
    }
}
} // namespace Speech
