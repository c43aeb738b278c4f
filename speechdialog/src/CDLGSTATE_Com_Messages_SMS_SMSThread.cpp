/*
 * Listens for commands on an SMS that is on display. Push-to-talk leads to DEFAULT, which fetches
 * the screen, fills the voice pad where needed and listens for message commands and basic
 * commands.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Push-to-talk on an SMS
class CDLGSTATE_Com_Messages_SMS_SMSThread : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_SMS_THREAD) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NBEST_VOICEPAD_TEXTS)
            {
                FETCH_SCREEN(screen);
                // The thread screen gets no voice pad texts from here; listening is the same on
                // all screens.
                if (screen != HMI_GC_SMS_THREAD) VOICE_PAD(TXT_PAD_MESSAGE, phrase::Mes_Delete);
                return listen({
                    .groups = {{group::COM_OFFICE_MESSAGE_DETAILEDVIEW, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_SMS}},
                });
            }
        }
    }
};
DIALOG_STATE(Com_Messages_SMS_SMSThread)
} // namespace Speech
