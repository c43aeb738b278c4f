#include "speechdialog/common/guidance.h"

namespace Speech
{
// Lets the navigation announce where to go. It speaks as soon as this dialog leaves it the connection.
class CDLGSTATE_Nav_SpeechGuidance_On : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                PROMPT_NO_WAIT(TXT_ANNOUNCEMENTS_ON);
                REQUEST(System_Connection_Remove);
                REQUEST(Nav_SpeechGuidance_Activation, ON, ANNOUNCEMENTS);
                FINISH_QUIETLY();
            }
        }
    }
};
DIALOG_STATE(Nav_SpeechGuidance_On)
} // namespace Speech
