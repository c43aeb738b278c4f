#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::NewEntry;

// "New entry": the dialog that listened last asks its question anew. If it has asked none, as after push-to-talk, it only
// listens again: it might open something, or end.
class CDLGSTATE_NewEntry : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(DEFAULT);
    }

    // The voice pad stays: it belongs to the dialog that listens again.
    CSpeechDlgCmd onPopupSet(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_POPUP_CLOSED) return EType::NO_TRANSITION;
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, ASK_ANEW)
            {
                if (!isAsked())
                {
                    PROMPT(TXT_GENERIC_START);
                    return to(dialog::previous, RECOG);
                }
                hmiplugin::get<IDialogStateService>()->resetDialogStates();
                return to(dialog::previous, PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(NewEntry)
} // namespace Speech
