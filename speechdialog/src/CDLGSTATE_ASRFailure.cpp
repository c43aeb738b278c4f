#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::ASRFailure;

// The recogniser heard nothing or understood nothing: a re-prompt first, then help, then the end.
class CDLGSTATE_ASRFailure : public CDLGSTATE_DEFAULT
{
    // One of the eight, whose ids lie eight apart.
    static TextId rePrompt() { return TextId(TXT_RE_PROMPT_1 + 8 * (draw(8) - 1)); }

    static group::Id topLevelGroup()
    {
        if (status(res_Speech_Dialog_Reduced)) return group::TOPLEVEL_REDUCED;
        return status(res_Speech_Dialog_Without_Media) ? group::TOPLEVEL_WITHOUT_MEDIA : group::TOPLEVEL;
    }

public:
    // The voice pad stays: it belongs to the dialog that listens again.
    CSpeechDlgCmd onPopupSet(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_POPUP_CLOSED) return EType::NO_TRANSITION;
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int failures;
        static bool atTopLevel;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, ESCALATE)
            {
                FETCH((failures), System_Recognition_Levels_Get);
                FETCH((atTopLevel), System_IntentGroup_Active, topLevelGroup());
                if (failures == 1 && atTopLevel)
                {
                    PROMPT(rePrompt());
                    return to(dialog::previous, RECOG);
                }
                if (failures == 3) CLOSE(TXT_NOT_UNDERSTOOD);
                return to(dialog::VoiceCommands, DEFAULT);
            }
        }
    }
};
DIALOG_STATE(ASRFailure)
} // namespace Speech
