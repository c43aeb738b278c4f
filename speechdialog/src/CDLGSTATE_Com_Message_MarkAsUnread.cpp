#include "speechdialog/common/messages.h"

namespace Speech
{
// Marks the e-mail on display as unread.
class CDLGSTATE_Com_Message_MarkAsUnread : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_UNREAD_ENTRY) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static Button button;
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_UNREAD_CONTEXT)
            {
                FETCH_SCREEN(screen);
                button = MARK_AS_UNREAD.on(screen);
                if (!button) CLOSE(TXT_NOT_POSSIBLE_NOW);
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, button.screen, button.id, 0);
                if (!enabled) CLOSE(TXT_NOT_POSSIBLE_NOW);
                if (visible) ACCOMPLISH(HMI_GraphicalContext_Execute, button.screen, button.id, 0);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
            BLOCK(FB_ENTRY, FB_UNREAD_RESULT) CLOSE(flag(dyn_messages_unread) ? TXT_MESSAGE_UNREAD : TXT_MESSAGE_READ);
    }
};
DIALOG_STATE(Com_Message_MarkAsUnread)
} // namespace Speech
