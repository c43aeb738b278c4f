/*
 * Asks for a line of the list of e-mail accounts, selects the line that is heard and goes on to
 * the message. onDefault prompts and listens, and a heard number leads to onProcessSlotInput. That
 * either goes back to the question or moves the number to SLOT_LIST_LINE, from which onPostAction
 * reads it, so the slot has to be filled before onPostAction runs.
 */
#include "speechdialog/common/contacts.h"

namespace Speech
{
// Finds out to which of the contact's e-mail accounts a message goes.
class CDLGSTATE_Com_Contacts_SelectEmailAccount : public CDLGSTATE_DEFAULT
{
    static constexpr int ACCOUNT = 6548; // a line of HMI_GC_EMAIL_ACCOUNTS

public:
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NUMBER_LIST_TEXTS)
            {
                REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_SELECT_LINE, 0, 0, 0);
                PROMPT(TXT_WHICH_EMAIL_ACCOUNT);
                return again(FB_NBEST_LISTEN);
            }
            BLOCK(FB_NBEST_LISTEN)
            {
                return listen({
                    .intents = {{LINE_NUMBER_SHORT, to(PROCESS_SLOTINPUT)}},
                    .groups = {{group::BASIC_COMMANDS, 50}, {group::COM_MESSAGE_EMAILACCOUNT_ENTRYNUMBER, 100}},
                    .help = {{1, TXT_WHICH_EMAIL_ACCOUNT}},
                });
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NBEST_LINE_NUMBER)
            {
                // Lines count from 1. A 0 leads back to the question and leaves SLOT_LIST_LINE as
                // it was.
                if (number(SLOT_RECOG_LINE_NUMBER) < 1) return to(DEFAULT);
                move(SLOT_RECOG_LINE_NUMBER, SLOT_LIST_LINE);
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                // Where contacts are coded, office has to be coded too. Without contacts the
                // condition holds by itself.
                REQUIRE(!coded(CODING_CONTACTS) || coded(CODING_OFFICE));
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_EMAIL_ACCOUNTS, ACCOUNT, number(SLOT_LIST_LINE));
                return onToMessage();
            }
        }
    }
};
DIALOG_STATE(Com_Contacts_SelectEmailAccount)
} // namespace Speech
