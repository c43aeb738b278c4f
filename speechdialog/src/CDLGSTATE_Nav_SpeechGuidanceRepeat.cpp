/*
 * Has the last announcement spoken again, provided that guidance is running. The conditions are
 * checked before the state that makes the request, so a refusal never touches the connection.
 */
#include "speechdialog/common/guidance.h"

namespace Speech
{
using namespace block::Nav_SpeechGuidanceRepeat;

// Lets the navigation repeat its last announcement.
class CDLGSTATE_Nav_SpeechGuidanceRepeat : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK, FB_GUIDANCE_REQUIRED)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                // Without active guidance the dialog closes with an explanation and does not reach
                // the request.
                if (!status(res_NAVI_GUIDANCE_IS_ACTIVE)) CLOSE(TXT_NOTHING_TO_REPEAT);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, REPEAT)
            {
                // The connection is given up before the request because the navigation needs it to
                // speak. For the same reason the dialog ends without a word of its own.
                REQUEST(System_Connection_Remove);
                REQUEST(Nav_SpeechGuidance_Activation, ON, LAST_ANNOUNCEMENT);
                FINISH_QUIETLY();
            }
        }
    }
};
DIALOG_STATE(Nav_SpeechGuidanceRepeat)
} // namespace Speech
