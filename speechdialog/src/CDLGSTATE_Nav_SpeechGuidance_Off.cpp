/*
 * Switches the navigation's announcements off and confirms it aloud, in a single state after the
 * coding check.
 */
#include "speechdialog/common/guidance.h"

namespace Speech
{
// The navigation does not announce any more where to go.
class CDLGSTATE_Nav_SpeechGuidance_Off : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                // Confirmed without waiting, so the request goes out while the prompt may still be
                // running. The connection is kept, as the navigation has nothing to say
                // afterwards.
                PROMPT_NO_WAIT(TXT_ANNOUNCEMENTS_OFF);
                REQUEST(Nav_SpeechGuidance_Activation, OFF, ANNOUNCEMENTS);
                FINISH();
            }
        }
    }
};
DIALOG_STATE(Nav_SpeechGuidance_Off)
} // namespace Speech
