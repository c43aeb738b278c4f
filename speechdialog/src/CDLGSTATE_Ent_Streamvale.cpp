/*
 * Asks for the service to be shown and confirms it, or closes with a text when that is not
 * possible now.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Ent_Streamvale;

// Opens the online music service.
class CDLGSTATE_Ent_Streamvale : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SHOW)
            {
                ASK(Ent_Streamvale_Show);
                // Tested before CHECK() so that this result gets its own text.
                if (resultCode() == RESULT_NOT_NOW) CLOSE(TXT_FUNCTION_NOT_AVAILABLE);
                CHECK();
                PROMPT(TXT_STREAMVALE);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Ent_Streamvale)
} // namespace Speech
