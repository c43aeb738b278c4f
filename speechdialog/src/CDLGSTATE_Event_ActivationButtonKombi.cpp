#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// The activation button of the instrument cluster. Nothing there can be spoken to.
class CDLGSTATE_Event_ActivationButtonKombi : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_WAIT_FOR_CONTEXT) FINISH();
    }
};
DIALOG_STATE(Event_ActivationButtonKombi)
} // namespace Speech
