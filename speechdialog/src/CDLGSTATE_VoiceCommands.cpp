#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::VoiceCommands;

// Tells what can be said, a little more each time, and lets the dialog that was listening listen again.
class CDLGSTATE_VoiceCommands : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(DEFAULT);
    }

    // The voice pad stays: it belongs to the dialog that listens again.
    CSpeechDlgCmd onPopupSet(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_POPUP_CLOSED) return EType::NO_TRANSITION;
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int help;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, NEXT_LEVEL)
            {
                m_context->getVoiceCommandService().increaseVoiceCommandLevel();
                FETCH((help), System_VoiceCommand_Get, 0);
                if (help > 0) return again(FB_HELP_PROMPT);
                return again(FIRST_LEVEL);
            }
            BLOCK(FB_HELP_PROMPT)
            {
                PROMPT(help);
                return to(dialog::previous, RECOG);
            }
            BLOCK(FIRST_LEVEL)
            {
                FETCH((help), System_VoiceCommand_Get, 1);
                if (help > 0) PROMPT(help);
                PROMPT(TXT_HELP_END);
                return to(dialog::previous, RECOG);
            }
        }
    }
};
DIALOG_STATE(VoiceCommands)
} // namespace Speech
