#include "speechdialog/common/dictation.h"

namespace Speech
{
using namespace block::Com_Dictate_VoiceInputLanguage;

// Opens the choice of the language in which the driver dictates.
class CDLGSTATE_Com_Dictate_VoiceInputLanguage : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                FETCH_SCREEN(screen);
                if (!isText(screen)) CLOSE(TXT_NOT_ON_THIS_SCREEN);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, OPEN)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_DICTATION_2, BUTTON_LANGUAGE, 0);
                CLOSE(phrase::Mes_SelectVoiceInputLanguage);
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_VoiceInputLanguage)
} // namespace Speech
