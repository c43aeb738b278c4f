/*
 * Listens for free text and passes it to the screen. onDefault prompts and listens, and the heard
 * text leads back to onEnteredByIntent, which updates the HMI and finishes.
 */
#include "speechdialog/common/dictation.h"

namespace Speech
{
// Dictates into a text that belongs neither to an SMS nor to an e-mail.
class CDLGSTATE_Com_Dictate_ExchangeEmail : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DICTATION_UPDATE_HMI)
            {
                REQUEST(Com_Dictation_UpdateHMI);
                FINISH();
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DICTATE_INTO_SPELLER)
            {
                PROMPT(TXT_DICTATE_NOW);
                PROMPT_NO_WAIT(TXT_GENERIC_START);
                // The block named here shares its code with FB_ENTRY, so a finished dictation and
                // an entry by intent end alike.
                return listen(dictatedText(to(ENTERED_BY_INTENT, FB_DICTATION_UPDATE_HMI)));
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_ExchangeEmail)
} // namespace Speech
