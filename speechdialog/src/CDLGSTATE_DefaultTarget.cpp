#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// An answer such as "yes" was understood, but no dialog has asked for one.
class CDLGSTATE_DefaultTarget : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                REQUEST(System_Trace_Text_Set, "No target state set for the recognized intent.");
                FINISH();
            }
        }
    }
};
DIALOG_STATE(DefaultTarget)
} // namespace Speech
