#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::NewEntry;

// "New entry": the dialog that listened last asks its question anew.
class CDLGSTATE_NewEntry : public CDLGSTATE_DEFAULT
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
            BLOCK(FB_ENTRY, ASK_ANEW)
            {
                hmiplugin::get<IDialogStateService>()->resetDialogStates();
                return to(dialog::previous, PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(NewEntry)
} // namespace Speech
