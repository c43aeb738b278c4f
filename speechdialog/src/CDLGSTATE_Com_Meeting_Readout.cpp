#include "speechdialog/common/messages.h"

namespace Speech
{
// Lets the HMI read out the meeting that it reminds of.
class CDLGSTATE_Com_Meeting_Readout : public CDLGSTATE_DEFAULT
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
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_READ_OUT) && coded(CODING_READ_OUT_2));
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_BUTTON_CHECK)
            {
                REQUIRE_BUTTON(READ_MEETING.screen, READ_MEETING.id);
                ACCOMPLISH(HMI_GraphicalContext_Execute, READ_MEETING.screen, READ_MEETING.id, 0);
                FINISH();
            }
        }
    }
};
DIALOG_STATE(Com_Meeting_Readout)
} // namespace Speech
