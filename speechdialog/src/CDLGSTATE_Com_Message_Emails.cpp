#include "speechdialog/common/messages.h"

namespace Speech
{
// Shows the e-mails, and offers to write a new one.
class CDLGSTATE_Com_Message_Emails : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK) SHARED(requireMessages, EMAIL);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_EMAIL_MENU_ENTRY_CHECK, FB_NEW_ITEM_START, FB_NEW_ITEM_PROMPT)
        SHARED(showMessages, EMAIL);
    }
};
DIALOG_STATE(Com_Message_Emails)
} // namespace Speech
