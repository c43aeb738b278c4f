/*
 * Skips messages by the number that was said. An intent given on a traffic message screen is
 * passed to dialog::Nav_TrafficInfo_Details; from other screens it goes to DEFAULT, which sends
 * the skip request. PRE_ACTION is a separate way in that first insists on a message list being on
 * display. SLOT_SKIP_COUNT carries the number between the steps.
 */
#include "speechdialog/common/messages.h"

namespace Speech
{
// "Next message"; among traffic messages the next of those
class CDLGSTATE_Com_Message_Skip : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                // Moved before the screen is looked at, so the count is in SLOT_SKIP_COUNT
                // whichever dialog goes on.
                move(SLOT_RECOG_COUNT, SLOT_SKIP_COUNT);
                FETCH_SCREEN(screen);
                if (isOneOf(screen, HMI_GC_TRAFFIC_MESSAGES, HMI_GC_TRAFFIC_MESSAGE))
                    return to(dialog::Nav_TrafficInfo_Details, ENTERED_BY_INTENT, FB_SKIP_COUNT);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_SKIP_CONTEXT_CHECK)
            {
                FETCH_SCREEN(screen);
                if (!isOneOf(screen, SMS.list, EMAIL.list, ONLINE_MESSAGE.list)) CLOSE(TXT_NO_MESSAGE_LIST);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_SKIP_EXECUTE)
            {
                REQUEST(Com_Message_Skip, number(SLOT_SKIP_COUNT));
                // A count of 2 has a text of its own; 1 or 3, for example, gets the general one.
                CLOSE(number(SLOT_SKIP_COUNT) == 2 ? TXT_MESSAGE_SKIPPED_2 : TXT_MESSAGE_SKIPPED);
            }
        }
    }
};
DIALOG_STATE(Com_Message_Skip)
} // namespace Speech
