#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Push-to-talk on an e-mail
class CDLGSTATE_Com_Email_BTemails_DetailedView : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NBEST_VOICEPAD_TEXTS)
            {
                VOICE_PAD(TXT_PAD_MESSAGE, phrase::Mes_Delete);
                return listen({
                    .groups = {{group::BASIC_COMMANDS, 50}, {group::COM_OFFICE_MESSAGE_DETAILEDVIEW, 100}},
                    .help = {{1, TXT_HELP_EMAIL}},
                });
            }
        }
    }
};
DIALOG_STATE(Com_Email_BTemails_DetailedView)
} // namespace Speech
