#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Opens the tasks.
class CDLGSTATE_Com_Tasks : public CDLGSTATE_DEFAULT
{
    static constexpr int ENTRY_TASKS = 519;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_OFFICE));
                if (!status(res_OFFICE_TASKS)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_COM_MENU, ENTRY_TASKS, 0);
                PROMPT(phrase::Cal_InquireTasks);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Com_Tasks)
} // namespace Speech
