#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::DefaultTarget_NoNativeDialog;

// A request that only an app can serve, and there is no app for it.
class CDLGSTATE_DefaultTarget_NoNativeDialog : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, NO_APP) CLOSE(TXT_NOT_POSSIBLE_NOW);
    }
};
DIALOG_STATE(DefaultTarget_NoNativeDialog)
} // namespace Speech
