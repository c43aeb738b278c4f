// Must not compile: the first block runs into the second.
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"

namespace Speech
{
struct ForgottenReturn : CDLGSTATE_DEFAULT
{
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY) { PROMPT(TXT_SHORT_ACK); }
            BLOCK(FB_ENTRY_ALT_1) return to(RECOG);
        }
    }
};
CSpeechDialog* forgotten() { return new ForgottenReturn; }
} // namespace Speech
