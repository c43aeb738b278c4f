/*
 * Builds up a number in the speller of the contact. onPreAction passes heard digits to
 * onProcessSlotInput, which adds them to the speller and returns to onDefault for more, and a
 * "yes" leads to onPostAction, which confirms the speller. The number grows in the speller, while
 * SLOT_DIGITS just carries digits to it, so whether anything has been entered is asked of
 * res_Telephone_DialNumber_Currently_Empty.
 */
#include "speechdialog/common/phone.h"

namespace Speech
{
using namespace block::Com_Contacts_AddNumber_FromSpeller;

// The driver says a new number of a contact, block by block.
class CDLGSTATE_Com_Contacts_AddNumber_FromSpeller : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            // Without digits there is nothing to add, and the speller is left as it is.
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT) return count(SLOT_RECOG_DIGITS) ? to(PROCESS_SLOTINPUT) : to(DEFAULT);
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DIGIT_BLOCK_ADD)
            {
                move(SLOT_RECOG_DIGITS, SLOT_DIGITS);
                REQUEST(Com_DialNumber_AddNumberToSpeller, text(SLOT_DIGITS), HMI_GC_CONTACT_NUMBER_SPELLER);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static bool confirmed;
        FLOW(step)
        {
            BLOCK(FB_DIAL_SHORT_PROMPT)
            {
                PROMPT(TXT_CONTACT_NUMBER_FOLLOW_UP);
                GENERIC_START();
                return again(FB_DIAL_LISTEN);
            }
            BLOCK(FB_DIAL_LISTEN)
            {
                // Read once, so that the answers and the help fit together: while the number is
                // empty, the group for continuing it gets false and the help is the one for saying
                // a number.
                const bool empty = status(res_Telephone_DialNumber_Currently_Empty);
                return listen({
                    .intents = answersOnDialPad(again(CALL_HEARD)),
                    .groups = {{group::PHONE_DIALNUMBER, 100},
                               {group::PHONE_DIALNUMBER_CONTINUE, 100, !empty},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, empty ? TXT_SAY_CONTACT_NUMBER : TXT_HELP_CONTACT_NUMBER}},
                });
            }
            BLOCK(CALL_HEARD) // Nothing is called here, but the recogniser may have heard a "yes" as well.
            {
                FETCH((confirmed), System_WasIntentRecognized, intent::Gen_Confirm);
                if (!confirmed) CLOSE(TXT_NOT_POSSIBLE_NOW);
                return to(POST_ACTION);
            }
            BLOCK(ENTER_DIGITS_BLOCKS) SHARED(enterDigits, HMI_GC_CONTACT_NUMBER_SPELLER);
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DIAL_EMPTY_CHECK)
            {
                // A "yes" can come before the first digit. The speller is therefore confirmed only
                // with a number in it, and otherwise the driver is told and goes back to
                // onDefault.
                if (status(res_Telephone_DialNumber_Currently_Empty))
                {
                    PROMPT(TXT_NO_NUMBER_YET);
                    return to(DEFAULT);
                }
                REQUEST(HMI_CurrentSpeller_OK);
                return again(FB_PROMPT_SHORT_ACK);
            }
            BLOCK(FB_PROMPT_SHORT_ACK) CLOSE_NO_WAIT(TXT_SHORT_ACK);
        }
    }
};
DIALOG_STATE(Com_Contacts_AddNumber_FromSpeller)
} // namespace Speech
