#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::DefaultErrorHandling;

namespace
{
constexpr std::string_view actions[] = {
#define ACTION(name, ...) #name,
#define REQUEST_NAME(name, ...)
#include "vocabulary/requests.def"
};
} // namespace

// Where every dialog goes when one of its requests has failed. What fails here has no further consequences.
class CDLGSTATE_DefaultErrorHandling : public CDLGSTATE_DEFAULT
{
public:
    // Ends the dialog, or lets it go on as after success. Nothing is built on an action that has failed.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        enum
        {
            RESULT_FAILED = 2,
            RESULT_34 = 34,
            RESULT_44 = 44,
        };
        const auto failed = [](std::string_view request) { return request == failedRequest(); };
        const auto actionFailed = [] { return std::ranges::count(actions, std::string_view(failedRequest())) > 0; };
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ERROR_ENTRY_ALT, NOT_DONE)
            {
                if (resultCode() == RESULT_FAILED)
                {
                    if (failed("System_Prompt_Execute"))
                    {
                        TRY(System_Prompter_Stop);
                        FINISH_QUIETLY();
                    }
                    if (failed("System_Prompter_Prepare")) TERMINATE();
                    if (failed("System_Prompter_Stop")) TERMINATE();
                }
                if (resultCode() == RESULT_34 && coded(CODING_RESULT_34_PROMPT))
                {
                    TRY(System_Prompt_Execute, TXT_ERROR_RESULT_34, 0, 0, false);
                    FINISH();
                }
                if (resultCode() == RESULT_44) FINISH_QUIETLY();
                if (isOneOf(resultCode(), RESULT_FAILED, RESULT_34, RESULT_NOT_NOW) || block == NOT_DONE || actionFailed())
                {
                    TRY(System_Prompt_Execute, TXT_NOT_POSSIBLE_NOW, 0, 0, false);
                    FINISH();
                }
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
