#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Where every dialog goes when one of its requests has failed. What fails here has no further consequences.
class CDLGSTATE_DefaultErrorHandling : public CDLGSTATE_DEFAULT
{
    Text m_failedCommand;

public:
    // Ends the dialog, or lets it go on as after success.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        enum
        {
            RESULT_FAILED = 2,
            RESULT_34 = 34,
            RESULT_44 = 44,
        };
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ERROR_ENTRY_ALT)
            {
                if (resultCode() == RESULT_FAILED)
                {
                    m_failedCommand = hmiplugin::get<ISDCDispatcher>()->getFailedCommandName();
                    if (m_failedCommand == "SDC_System_Prompt_Execute")
                    {
                        TRY(System_Prompter_Stop);
                        FINISH_QUIETLY();
                    }
                    if (m_failedCommand == "SDC_System_Prompter_Prepare") TERMINATE();
                    if (m_failedCommand == "SDC_System_Prompter_Stop") TERMINATE();
                    TRY(System_Prompt_Execute, TXT_NOT_POSSIBLE_NOW, 0, 0, false);
                    FINISH();
                }
                if (resultCode() == RESULT_NOT_NOW)
                {
                    TRY(System_Prompt_Execute, TXT_NOT_POSSIBLE_NOW, 0, 0, false);
                    FINISH();
                }
                if (resultCode() == RESULT_34)
                {
                    if (coded(CODING_RESULT_34_PROMPT))
                        TRY(System_Prompt_Execute, TXT_ERROR_RESULT_34, 0, 0, false);
                    else
                        TRY(System_Prompt_Execute, TXT_NOT_POSSIBLE_NOW, 0, 0, false);
                    FINISH();
                }
                if (resultCode() == RESULT_44) FINISH_QUIETLY();
                return again(FB_ERROR_NOT_HANDLED);
            }
            BLOCK(FB_ERROR_NOT_HANDLED)
            {
                TRY(System_Trace_Text_Set, "Error not handled in dialog.");
                return EType::NO_TRANSITION;
            }
        }
    }
};
DIALOG_STATE(DefaultErrorHandling)
} // namespace Speech
