#include "speechdialog/common/messages.h"

namespace Speech
{
// Shows the SMS, and offers to write a new one.
class CDLGSTATE_Com_Messages_SMS : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK) SHARED(requireMessages, SMS);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_SMS_LIST_ENTRY, FB_NEW_ITEM_START, FB_NEW_ITEM_PROMPT)
        SHARED(showMessages, SMS);
    }
};
DIALOG_STATE(Com_Messages_SMS)
} // namespace Speech
