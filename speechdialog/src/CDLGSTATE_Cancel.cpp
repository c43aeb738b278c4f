#include "speechdialog/common/messages.h"

namespace Speech
{
using namespace block::Cancel;

// "Cancel": the interaction ends.
class CDLGSTATE_Cancel : public CDLGSTATE_DEFAULT
{
public:
    // The question whether a message is to be deleted is answered with its button.
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_DELETE_POPUP) return again(KEEP_MESSAGE);
                return to(DEFAULT);
            }
            BLOCK(KEEP_MESSAGE)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_DELETE_POPUP, BUTTON_KEEP, 0);
                CLOSE_NO_WAIT(TXT_CANCEL);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, SAY_CANCELLED) CLOSE(TXT_CANCEL);
    }
};
DIALOG_STATE(Cancel)
} // namespace Speech
