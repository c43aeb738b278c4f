#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Help;

// "Help": what can be said now. The dialog that was listening listens again afterwards.
class CDLGSTATE_Help : public CDLGSTATE_DEFAULT
{
public:
    // The voice pad of the dialog that was listening stays.
    CSpeechDlgCmd onPopupSet(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_POPUP_CLOSED) return EType::NO_TRANSITION;
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                if (status(res_Speech_Help_Popup)) return to(dialog::Speech_Help, PRE_ACTION);
                return to(DEFAULT);
            }
        }
    }

    // Each time the driver asks, help goes one level further: what the listening dialog offers there, or else what suits
    // the screen, and in the end the general help.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        constexpr int LAST_LEVEL_OF_DIALOG = 2;
        static int failures, level, offered;
        static bool isBelow;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, NEXT_HELP_LEVEL)
            {
                m_context->getVoiceCommandService().increaseVoiceCommandLevel();
                FETCH((failures, level), System_Recognition_Levels_Get);
                if (level > LAST_LEVEL_OF_DIALOG) return again(GENERAL_HELP);
                FETCH((offered), System_VoiceCommand_Get, level);
                return again(offered > 0 ? FB_HELP_PROMPT : HELP_BY_SCREEN);
            }
            BLOCK(FB_HELP_PROMPT)
            {
                PROMPT(offered);
                return to(dialog::previous, RECOG);
            }
            BLOCK(HINT)
            {
                PROMPT(TXT_HELP_HINT);
                return to(dialog::previous, RECOG);
            }
            BLOCK(HELP_BY_SCREEN)
            {
                FETCH((isBelow), HMI_GraphicalContext_InParentList, HMI_GC_COM_MENU);
                if (isBelow) return again(COMMUNICATION_HELP);
                FETCH((isBelow), HMI_GraphicalContext_InParentList, HMI_GC_ENT_MENU);
                return again(isBelow ? ENTERTAINMENT_HELP : GENERAL_HELP);
            }
            BLOCK(GENERAL_HELP)
            {
                PROMPT(coded(CODING_SPEECH_VARIANT_66) ? TXT_GENERAL_HELP_VARIANT_66 : TXT_GENERAL_HELP);
                return to(dialog::previous, RECOG);
            }
            BLOCK(COMMUNICATION_HELP)
            {
                PROMPT(TXT_HELP_TOPLEVEL_3);
                return to(dialog::previous, RECOG);
            }
            BLOCK(ENTERTAINMENT_HELP)
            {
                PROMPT(TXT_HELP_TOPLEVEL_2);
                return to(dialog::previous, RECOG);
            }
        }
    }
};
DIALOG_STATE(Help)
} // namespace Speech
