#include "speechdialog/common/messages.h"

namespace Speech
{
namespace
{
// What is asked and said, by the screen of the button that opens the popup. The popup may have come up elsewhere, too.
struct Deletion
{
    int screen;
    EFunctionBlocks listen, confirmed;
    TextId done;
    TextId question = {};
};
constexpr Deletion deletions[] = {
    {DELETE_MESSAGE.email.screen, FB_DELETE_EMAIL_LISTEN, FB_DELETE_EMAIL_CONFIRM, TXT_EMAIL_DELETED,
     TXT_DELETE_EMAIL_QUESTION},
    {DELETE_MESSAGE.sms.screen, FB_DELETE_SMS_LISTEN, FB_DELETE_SMS_CONFIRM, TXT_MESSAGE_DELETED, TXT_DELETE_SMS_QUESTION},
    {DELETE_MESSAGE.online.screen, FB_DELETE_QOR_LISTEN, FB_DELETE_QOR_CONFIRM, TXT_MESSAGE_DELETED,
     TXT_DELETE_ONLINE_MESSAGE_QUESTION},
    {0, FB_DELETE_POPUP_LISTEN, FB_DELETE_POPUP_CONFIRM, TXT_MESSAGE_DELETED},
};
template <class Value>
const Deletion& deletionBy(Value Deletion::*column, Value value)
{
    return *std::ranges::find(deletions, value, column);
}

// What the popup asks about, by the screen below it
const Deletion& deletionOver(int parent) { return deletionBy(&Deletion::screen, DELETE_MESSAGE.on(parent).screen); }
} // namespace

// Deletes the message on display, once the driver has confirmed it.
class CDLGSTATE_Com_MessageDelete : public CDLGSTATE_DEFAULT
{
public:
    // The popup asks already.
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        static int parent;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PTT_RESTART)
            {
                FETCH((parent), HMI_GraphicalContext_Parent_Get, 1);
                return to(PRE_ACTION, deletionOver(parent).listen);
            }
        }
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen, parent;
        static Button button;
        static TextId done;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DELETE_ENTRY)
            {
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_DELETE_POPUP) // "New entry": it asks already.
                {
                    FETCH((parent), HMI_GraphicalContext_Parent_Get, 1);
                    if (deletionOver(parent).question) PROMPT(deletionOver(parent).question);
                    return again(deletionOver(parent).listen);
                }
                button = DELETE_MESSAGE.on(screen);
                if (!button) button = DELETE_MESSAGE.online;
                REQUIRE_BUTTON(button.screen, button.id);
                if (button.screen != DELETE_MESSAGE.sms.screen && status(res_OFFICE_MESSAGES_DATA_LOADING))
                    CLOSE(TXT_NOT_POSSIBLE_NOW);
                REQUEST(HMI_GraphicalContext_Execute, button.screen, button.id, 0, HMI_GC_DELETE_POPUP);
                PROMPT(deletionBy(&Deletion::screen, button.screen).question);
                return again(deletionBy(&Deletion::screen, button.screen).listen);
            }
            BLOCK(FB_DELETE_EMAIL_LISTEN, FB_DELETE_SMS_LISTEN, FB_DELETE_QOR_LISTEN, FB_DELETE_POPUP_LISTEN)
            {
                return listen({
                    .intents = {{intent::Gen_Confirm, again(deletionBy(&Deletion::listen, block).confirmed)},
                                {intent::Gen_Negate, to(dialog::Cancel, ENTERED_BY_INTENT)}},
                    .groups = {{group::QUESTION_FOR_YES_OR_NO, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_DELETE_MESSAGE}},
                });
            }
            BLOCK(FB_DELETE_EMAIL_CONFIRM, FB_DELETE_SMS_CONFIRM, FB_DELETE_QOR_CONFIRM, FB_DELETE_POPUP_CONFIRM)
            {
                done = deletionBy(&Deletion::confirmed, block).done;
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_DELETE_POPUP, BUTTON_DELETE, 0);
                CLOSE(done);
            }
        }
    }
};
DIALOG_STATE(Com_MessageDelete)
} // namespace Speech
