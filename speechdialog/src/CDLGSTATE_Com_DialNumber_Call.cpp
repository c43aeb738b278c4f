/*
 * Takes the driver from a spoken number, or from a number already on the dial pad, to a started
 * call. onEnteredByIntent passes on to onPreAction, or straight to onPostAction when a lone call
 * command finds digits on the pad. onPreAction gets the pad ready, onProcessSlotInput adds the
 * heard digits to it, onDefault prompts and listens for more, and onPostAction dials. The number
 * itself stays on the pad between these steps; the slots hold only what was heard, so onPostAction
 * asks the pad's status before it dials.
 */
#include "speechdialog/common/contacts.h"
#include "speechdialog/common/phone.h"

namespace Speech
{
using namespace block::Com_DialNumber_Call;

// "Dial 0 8 9": the driver says a number block by block, and calls it.
class CDLGSTATE_Com_DialNumber_Call : public CDLGSTATE_DEFAULT
{
    static constexpr int BUTTON_DIAL_PAD = 515; // of HMI_GC_COM_MENU
    static constexpr int RESULT_TOO_LONG = 52;

    bool m_followUpVaries = false; // in Chinese, every other time

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PTT_RESTART)
            {
                // Goes straight to listening with no prompt. With the flag set, the next follow-up
                // prompt in Chinese is the varied one.
                m_followUpVaries = true;
                return to(DEFAULT, FB_DIAL_LISTEN);
            }
        }
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        // Static, so that the values outlive a single call of this method; plain locals would lose
        // them between two steps.
        static bool contactHeard, callHeard;
        static int screen;
        static Text entered;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                REQUIRE(coded(CODING_PHONE));
                if (count(SLOT_RECOG_CONTACT_NAME))
                    PREFER_CONTACT(contactHeard, intent::Phone_DialByContact, dialog::Com_Contacts_Call);

                // "Call" alone means the number that is on the dial pad already.
                FETCH((callHeard), System_WasIntentRecognized, intent::Phone_TriggerCall);
                // Digits said with the command rule out this shortcut, because they must get onto
                // the pad before anything is dialled.
                if (callHeard && !count(SLOT_RECOG_DIGITS))
                {
                    FETCH_SCREEN(screen);
                    if (screen == HMI_GC_DIAL_PAD)
                    {
                        FETCH((entered), Com_DialNumber_GetNumberFromSpeller);
                        // With 0 8 9 on the pad, a lone call command dials at once. An empty pad,
                        // or another screen, falls through to PRE_ACTION instead, and the driver
                        // is asked for digits.
                        if (!entered.empty()) return to(POST_ACTION);
                    }
                }
                m_followUpVaries = false;
                return to(PRE_ACTION);
            }
        }
    }

    // Opens the dial pad. A number that was said with the command replaces what is on it; without one, the driver goes on
    // with the digits that he sees.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PHONE_CONNECTION_CHECK)
            {
                REQUIRE_PHONE();
                FETCH_SCREEN(screen);
                if (screen != HMI_GC_DIAL_PAD)
                    REQUEST(HMI_GraphicalContext_Execute, HMI_GC_COM_MENU, BUTTON_DIAL_PAD, 0, HMI_GC_DIAL_PAD);
                // screen still tells what was shown before the request above. So a pad that had to
                // be opened is cleared in either case, while one that was already showing keeps
                // its digits unless new ones were said.
                if (screen != HMI_GC_DIAL_PAD || count(SLOT_RECOG_DIGITS))
                    REQUEST(Com_DialNumber_DeleteNumber, HMI_GC_DIAL_PAD);
                if (count(SLOT_RECOG_DIGITS)) return to(PROCESS_SLOTINPUT);
                clear(SLOT_RECOG_CONTACT_NAME); // The digits that follow are nobody's.
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DIGIT_BLOCK_ADD)
            {
                move(SLOT_RECOG_DIGITS, SLOT_DIGITS);
                // Digits that came with a contact name are a number of their own, so the pad is
                // emptied first. Digits without a name are added to what is there: 0 8 followed by
                // 9 gives 0 8 9.
                if (!text(SLOT_RECOG_CONTACT_NAME).empty()) REQUEST(Com_DialNumber_DeleteNumber, HMI_GC_DIAL_PAD);
                ASK(Com_DialNumber_AddNumberToSpeller, text(SLOT_DIGITS), HMI_GC_DIAL_PAD);
                // This result has a prompt of its own, so it is looked at before the general
                // CHECK().
                if (resultCode() == RESULT_TOO_LONG) CLOSE(TXT_NUMBER_TOO_LONG);
                CHECK();
                if (text(SLOT_RECOG_CONTACT_NAME).empty()) return to(DEFAULT);
                return again(ADDED_FOR_CONTACT);
            }
            BLOCK(ADDED_FOR_CONTACT)
            {
                // The name must be spoken before the next line clears its slot.
                PROMPT(TXT_CALL_HEARD_CONTACT_QUESTION, "sds_contact", text(SLOT_RECOG_CONTACT_NAME));
                clear(SLOT_RECOG_CONTACT_NAME); // or the next digits would replace these
                auto answers = answersOnDialPad(to(POST_ACTION));
                // The pad's usual answers hold here too, so the driver may call or go on with
                // digits. A no is added only for this question, and leaves for the main selection.
                answers.push_back({intent::Gen_Negate, to(dialog::Start_Main_Selection, PRE_ACTION, FB_BACK_TO_MAIN)});
                return listen({
                    .intents = answers,
                    .groups = {{group::QUESTION_FOR_YES_OR_NO, 100},
                               {group::BASIC_COMMANDS, 50},
                               {group::PHONE_DIALNUMBER, 100}},
                    .help = {{1, TXT_HELP_CALL_HEARD_CONTACT}},
                });
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_DIAL_SHORT_PROMPT)
            {
                // Each pass flips the flag, so in Chinese the two prompts take turns: after an
                // entry by intent the plain one comes first, then the varied one, then the plain
                // one again. In other languages, or in short speech mode, the plain prompt is used
                // each time.
                if (flag(dyn_SpeechLanguage_CN) && m_followUpVaries && !status(res_SPEECHMODE_SHORT_ACTIVE))
                {
                    PROMPT(TXT_DIAL_FOLLOW_UP_CN);
                    m_followUpVaries = false;
                }
                else
                {
                    PROMPT(TXT_DIAL_FOLLOW_UP);
                    m_followUpVaries = true;
                }
                GENERIC_START();
                return again(FB_DIAL_LISTEN);
            }
            BLOCK(FB_DIAL_LISTEN)
            {
                // Read anew on each turn, as the pad may have filled or emptied since. An empty
                // pad switches off the group for continuing a number and offers only the help on
                // saying one.
                const bool empty = status(res_Telephone_DialNumber_Currently_Empty);
                return listen({
                    .intents = answersOnDialPad(to(POST_ACTION)),
                    .groups = {{group::PHONE_DIALNUMBER_CONTINUE, 100, !empty},
                               {group::PHONE_DIALNUMBER, 100},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_SAY_NUMBER, empty}, {1, TXT_HELP_DIAL, !empty}, {2, TXT_DIAL_FOLLOW_UP, !empty}},
                });
            }
            BLOCK(ENTER_DIGITS_BLOCKS) SHARED(enterDigits, HMI_GC_DIAL_PAD);
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DIAL_EMPTY_CHECK)
            {
                // This block is reached by several ways, and the driver may ask for a call before
                // he has said a digit. He is then told so and taken back to listening, before the
                // phone is even checked.
                if (status(res_Telephone_DialNumber_Currently_Empty))
                {
                    PROMPT(TXT_NO_NUMBER_YET);
                    return to(DEFAULT);
                }
                REQUIRE_PHONE();
                PROMPT(TXT_DIALLING);
                START_CALL(Com_DialNumber_StartCall);
                // Cleared only once the call is started, so that these digits do not linger for
                // the next number.
                clear(SLOT_DIGITS);
                LEAVE_TO_CALL(TRY(Gen_Timer_Wait, 5));
            }
        }
    }
};
DIALOG_STATE(Com_DialNumber_Call)
} // namespace Speech
