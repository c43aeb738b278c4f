#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Every speech interaction starts here: by push-to-talk, by an intent or by text for a speller.
class CDLGSTATE_EVENT_START : public CDLGSTATE_DEFAULT
{
    enum
    {
        RESULT_NO_PROMPTER = 2
    };

    bool m_bySlotInput = false;

public:
    CSpeechDlgCmd onPTT(unsigned short&, EFunctionBlocks) override
    {
        setFlag(dyn_Sys_PTT_Pressed, 1);
        m_bySlotInput = false;
        return to(DEFAULT);
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short&, EFunctionBlocks) override
    {
        setFlag(dyn_Sys_PTT_Pressed, 0);
        m_bySlotInput = false;
        return to(DEFAULT);
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short&, EFunctionBlocks) override
    {
        m_bySlotInput = true;
        return to(DEFAULT);
    }

    // Has the top level prepared, then hands push-to-talk over to the dialog of the screen.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static bool serverPopup;
        FLOW(step)
        {
            ANY_BLOCK
            {
                hmiplugin::get<IIntentService>()->getRuleset().clear();
                m_context->getVoiceCommandService().resetVoiceCommands();
                m_context->getVoiceCommandService().resetVoiceCommandLevel();
                m_context->getVoiceCommandService().resetASRFailureCount();
                TRY(HMI_ControlDisplay_Activation, 1);

                FETCH_SCREEN(screen);
                if (screen == HMI_GC_SPEECH_SERVER_POPUP)
                {
                    TRY(HMI_Close_Popup, HMI_GC_SPEECH_SERVER_POPUP);
                    if (!m_bySlotInput)
                    {
                        REQUEST(System_Trace_Text_Set,
                                "Screen has to be closed via manual button press on HMI. Leaving popup.");
                        FINISH();
                    }
                }
                else
                {
                    ASK_FOR((serverPopup), HMI_Speech_Server_Popup_Show);
                    if (serverPopup) FINISH();
                }

                ASK(System_Prompter_Prepare);
                if (resultCode() == RESULT_NO_PROMPTER) FINISH_QUIETLY();
                CHECK();

                hmiplugin::get<IDialogStateService>()->resetDialogStates();
                DETOUR(dialog::Event_PTT, PTT);
                FETCH_SCREEN(screen);
                askNothing();
                if (flag(dyn_Ignore_GC_After_PTT)) return to(dialog::DEFAULT, PTT);
                return to(dialogOf(screen), PTT);
            }
        }
    }
};
DIALOG_STATE(EVENT_START)
} // namespace Speech
