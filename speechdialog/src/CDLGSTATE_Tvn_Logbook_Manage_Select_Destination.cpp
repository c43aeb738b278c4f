#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// The destination of a trip cannot be entered by voice.
class CDLGSTATE_Tvn_Logbook_Manage_Select_Destination : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY) CLOSE(TXT_FUNCTION_NOT_AVAILABLE);
    }
};
DIALOG_STATE(Tvn_Logbook_Manage_Select_Destination)
} // namespace Speech
