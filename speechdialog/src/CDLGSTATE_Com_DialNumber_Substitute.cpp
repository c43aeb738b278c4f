/*
 * Exchanges digits within the number on the screen and reads the result back. onProcessSlotInput
 * takes over the old and the new digits, onDefault has them exchanged, and onPostAction speaks the
 * new number. Found or not, the way ends in FB_EDIT_CONTEXT_CHECK, which resumes the dialogue that
 * suits the screen.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// "Replace 0 8 by 0 9": some digits of the number on the dial pad give way to others.
class CDLGSTATE_Com_DialNumber_Substitute : public CDLGSTATE_DEFAULT
{
    static constexpr int RESULT_NOT_FOUND = 11;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY) return to(PROCESS_SLOTINPUT);
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                // Both parts are needed. If either is missing, the dialogue closes before the
                // number is touched.
                if (!count(SLOT_RECOG_OLD_DIGITS) || !count(SLOT_RECOG_NEW_DIGITS)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                move(SLOT_RECOG_OLD_DIGITS, SLOT_OLD_DIGITS);
                move(SLOT_RECOG_NEW_DIGITS, SLOT_NEW_DIGITS);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                ASK(Com_DialNumber_Substitute, text(SLOT_OLD_DIGITS), text(SLOT_NEW_DIGITS));
                // Digits that do not occur in the number are an ordinary answer, so this case
                // comes before CHECK(). It skips onPostAction, since there is no new number to
                // read back.
                if (resultCode() == RESULT_NOT_FOUND)
                {
                    PROMPT(TXT_DIGITS_NOT_FOUND);
                    return again(FB_EDIT_CONTEXT_CHECK);
                }
                CHECK();
                return to(POST_ACTION);
            }
            BLOCK(FB_EDIT_CONTEXT_CHECK)
            {
                FETCH_SCREEN(screen);
                // Any screen but the contact's number speller leads to Com_DialNumber_Call. Both
                // dialogues are entered at their short prompt, so the driver can go on with
                // digits.
                return to(screen == HMI_GC_CONTACT_NUMBER_SPELLER ? dialog::Com_Contacts_AddNumber_FromSpeller
                                                                  : dialog::Com_DialNumber_Call,
                          DEFAULT, FB_DIAL_SHORT_PROMPT);
            }
        }
    }

    // Reads the whole number back.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static Text entered;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                // Fetched after the exchange: 0 8 1 with 0 8 replaced by 0 9 is read as 0 9 1.
                FETCH((entered), Com_DialNumber_GetNumberFromSpeller);
                PROMPT_AS(SPOKEN_DIGITS, TXT_WHOLE_NUMBER, "sds_prompttext", entered);
                // Names the second block of onDefault, because its entry block would ask for the
                // exchange again.
                return to(DEFAULT, FB_EDIT_CONTEXT_CHECK);
            }
        }
    }
};
DIALOG_STATE(Com_DialNumber_Substitute)
} // namespace Speech
