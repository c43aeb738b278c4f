/*
 * Answers a wish for the details of a message by changing to dialog::Com_Messages. The intent
 * leads to PRE_ACTION, which requests the graphical context before it hands over.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// The details of messages are in their list.
class CDLGSTATE_Com_Message_ShowDetails : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                REQUEST(HMI_GraphicalContext_Get);
                // Enters at PRE_ACTION, so the check for traffic messages in onEnteredByIntent of
                // that dialog is not run.
                return to(dialog::Com_Messages, PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(Com_Message_ShowDetails)
} // namespace Speech
