/*
 * Offers the voice commands for an online message. DEFAULT has two steps: the first fills the
 * voice pad and speaks the possible commands, the second listens.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Push-to-talk on an online message
class CDLGSTATE_Com_QORMessages_DetailedView : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        // Push-to-talk enters at the second step, so the driver can speak without hearing the
        // commands again. They remain available as the help text.
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_QOR_DETAIL) return to(DEFAULT, FB_QOR_DETAIL_LISTEN);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NBEST_VOICEPAD_TEXTS)
            {
                VOICE_PAD(TXT_PAD_MESSAGE, phrase::Mes_Delete);
                PROMPT(TXT_ONLINE_MESSAGE_COMMANDS);
                return again(FB_QOR_DETAIL_LISTEN);
            }
            BLOCK(FB_QOR_DETAIL_LISTEN)
            {
                return listen({
                    .groups = {{group::BASIC_COMMANDS, 50}, {group::COM_OFFICE_MESSAGE_DETAILEDVIEW, 100}},
                    .help = {{1, TXT_ONLINE_MESSAGE_COMMANDS}},
                });
            }
        }
    }
};
DIALOG_STATE(Com_QORMessages_DetailedView)
} // namespace Speech
