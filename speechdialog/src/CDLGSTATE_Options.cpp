#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Options;

// Opens the options menu of the screen on display.
class CDLGSTATE_Options : public CDLGSTATE_DEFAULT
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
            BLOCK(FB_ENTRY, OPEN_MENU)
            {
                REQUEST(HMI_ShowOptionsMenu);
                return again(SAY_OPTIONS);
            }
            BLOCK(SAY_OPTIONS)
            {
                PROMPT(TXT_OPTIONS);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Options)
} // namespace Speech
