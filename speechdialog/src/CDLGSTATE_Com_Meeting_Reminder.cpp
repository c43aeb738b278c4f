#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Com_Meeting_Reminder;

// Has the HMI remind of the meeting once more.
class CDLGSTATE_Com_Meeting_Reminder : public CDLGSTATE_DEFAULT
{
    static constexpr int BUTTON_REMIND = 3119;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_OFFICE) && coded(CODING_MEETING_REMINDER));
                REQUIRE_BUTTON(HMI_GC_MEETING_REMINDER, BUTTON_REMIND);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, PRESS)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_MEETING_REMINDER, BUTTON_REMIND, 0);
                CLOSE(TXT_MEETING_REMINDER);
            }
        }
    }
};
DIALOG_STATE(Com_Meeting_Reminder)
} // namespace Speech
