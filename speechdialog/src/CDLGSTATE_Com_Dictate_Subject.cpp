#include "speechdialog/common/dictation.h"

namespace Speech
{
// Dictates the subject of an e-mail.
class CDLGSTATE_Com_Dictate_Subject : public CDLGSTATE_DEFAULT
{
    static constexpr DictatedPart part{request::Com_Dictation_Focus_Subject, TXT_DICTATE_SUBJECT};

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) SHARED(takeDictation);
    }

    // Opens the text, and adds what was dictated. An SMS has no subject; only its text is opened then.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MESSAGE_CONTEXT_GET)
            {
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_SMS)
                {
                    FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_SMS, BUTTON_SUBJECT, 0);
                    if (visible && enabled)
                        REQUEST(HMI_GraphicalContext_Execute, HMI_GC_SMS, BUTTON_SUBJECT, 0, HMI_GC_BEFORE_DICTATION,
                                HMI_GC_DICTATION);
                    CLOSE(TXT_SMS_HAS_NO_SUBJECT);
                }
                OPEN_TEXT(screen, BUTTON_SUBJECT);
                if (!isText(screen)) return to(dialog::Com_Dictate_ShowMenu, PRE_ACTION);
                if (text(SLOT_FREE_TEXT).empty()) return to(DEFAULT);
                REQUEST(Com_Dictation_Subject_Add);
                clear(SLOT_RECOG_FREE_TEXT);
                return again(FB_DICTATION_LANGUAGE_CHECK);
            }
            BLOCK(FB_DICTATION_LANGUAGE_CHECK) SHARED(readBack);
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_VOICEPAD_CLEAR, FB_DICTATION_FROM_ACTIVATION_BUTTON)
        SHARED(askForDictation, part);
    }
};
DIALOG_STATE(Com_Dictate_Subject)
} // namespace Speech
