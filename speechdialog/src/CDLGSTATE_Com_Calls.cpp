/*
 * Lists the recent calls, lets the driver choose a line and calls it. onPreAction opens and
 * filters the list, onDefault counts it and listens, and a spoken line number returns to
 * onPreAction to be checked before onProcessSlotInput accepts it and onPostAction calls. The heard
 * number waits in SLOT_RECOG_LINE_NUMBER until it has passed the check; the accepted one is in
 * SLOT_LIST_LINE, counted from 1, and must be there before onPostAction runs. A list of one call
 * turns the choice into a yes-or-no question.
 */
#include "speechdialog/common/contacts.h"
#include "speechdialog/common/phone.h"

namespace Speech
{
using namespace block::Com_Calls;

// The list of calls on display: the driver calls a line of it, or anybody else by name.
class CDLGSTATE_Com_Calls : public CDLGSTATE_DEFAULT
{
    static constexpr int LINE = 542; // of HMI_GC_CALL_LIST

    // Builds the answers to both questions about a call. The targets come from the caller, because
    // a "no" leaves for the main selection if there is just one call, but goes back to the list if
    // there are more. A wish for a new entry counts as a "no".
    static Listening mayBeCalled(Target yes, Target no)
    {
        return {
            .intents = {{intent::Gen_Confirm, yes},
                        {intent::Gen_Ready, yes},
                        {intent::Phone_TriggerCall, yes},
                        {intent::Gen_NewEntry, no},
                        {intent::Gen_Negate, no}},
            .groups = {{group::PHONE_QUESTION_FOR_CALL, 100}, {group::BASIC_COMMANDS, 50}, {group::PHONE, 50}},
            .help = {{1, TXT_HELP_CALL_ENTRY}},
        };
    }

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        // Resumes at the listening itself, past the count and the question, since the list is
        // already open.
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_LIST) return to(DEFAULT, FB_LIST_LINE_LISTEN);
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                // A line chosen in an earlier round must not be taken for a choice from the list
                // that is now opened.
                clear(SLOT_LIST_LINE);
                return to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int calls;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_CALL_LIST, 0, 0);
                PROMPT(phrase::Phone_RecentCalls);
                REQUEST(Com_Call_SetFilter, RECENT_CALLS);
                return to(DEFAULT);
            }
            BLOCK(FB_TAKE_RECOG_SLOT)
            {
                // With 3 calls, a heard 3 goes on to onProcessSlotInput, while a 4 is answered
                // with a prompt that is given the 3. Zero or less skips that prompt. Whatever is
                // refused is cleared before the driver is asked again.
                if (number(SLOT_RECOG_LINE_NUMBER) >= 1)
                {
                    FETCH((calls), Com_Calls_ListCount);
                    if (number(SLOT_RECOG_LINE_NUMBER) <= calls) return to(PROCESS_SLOTINPUT);
                    PROMPT(TXT_LINE_NOT_IN_LIST, "sds_entry_number", calls);
                }
                clear(SLOT_RECOG_LINE_NUMBER);
                return to(DEFAULT, FB_LIST_HELP_TEXTS);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int calls;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                searchContactFor(ContactPurpose::calling);
                return again(FB_LIST_COUNT);
            }
            BLOCK(FB_LIST_COUNT)
            {
                FETCH((calls), Com_Calls_ListCount);
                if (!calls) CLOSE(TXT_LIST_EMPTY);
                if (calls != 1) return again(FB_LIST_HELP_TEXTS);
                return again(ONLY_CALL);
            }
            BLOCK(ONLY_CALL)
            {
                VOICE_PAD(TXT_PAD_YES, TXT_PAD_NO);
                PROMPT(TXT_LIST_HAS_ONE_ENTRY);
                PROMPT(TXT_CALL_ENTRY_QUESTION);
                return listen(
                    mayBeCalled(again(FB_LIST_TAKE_FIRST), to(dialog::Start_Main_Selection, PRE_ACTION, FB_BACK_TO_MAIN)));
            }
            BLOCK(FB_LIST_TAKE_FIRST)
            {
                set(SLOT_LIST_LINE, 1);
                return to(POST_ACTION);
            }
            BLOCK(FB_LIST_HELP_TEXTS)
            {
                REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_SELECT_LINE, TXT_PAD_NEXT_PAGE, 0, 0);
                PROMPT(TXT_WHICH_CALL);
                return again(FB_LIST_LINE_LISTEN);
            }
            BLOCK(FB_LIST_LINE_LISTEN)
            {
                // A line number takes the way through onPreAction because the range is checked
                // there; onProcessSlotInput accepts the number as it is.
                return listen({
                    .intents = {{LINE_NUMBER_MEDIUM, to(PRE_ACTION, FB_TAKE_RECOG_SLOT)},
                                {intent::Phone_ShowContactSlot, to(dialog::Com_Contacts_Call, ENTERED_BY_INTENT)},
                                {intent::Gen_NewEntry, again(FB_LIST_HELP_TEXTS)}},
                    .groups = {{group::BASIC_COMMANDS, 50}, {group::PHONE_CALLS, 100}},
                    .help = {{1, TXT_WHICH_CALL}},
                });
            }
        }
    }

    // Calls the line. If the recogniser has heard a name as well, the driver is asked first.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        static bool nameHeard;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                // From here on the line is in SLOT_LIST_LINE, which the question, the button check
                // and the call read.
                move(SLOT_RECOG_LINE_NUMBER, SLOT_LIST_LINE);
                FETCH((nameHeard), System_WasIntentRecognized, intent::Phone_ShowContactSlot);
                if (!nameHeard) return to(POST_ACTION);
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_CALL_LIST, LINE, number(SLOT_LIST_LINE));
                // Whichever of the two texts is drawn, the driver may say it: mayBeCalled accepts
                // both and sends both to BACK_TO_LIST.
                VOICE_PAD(TXT_PAD_YES, draw(2) == 1 ? TXT_PAD_NO : TXT_PAD_NEW_ENTRY);
                PROMPT(TXT_CALL_LINE_QUESTION, "sds_entry_number",
                       Types::Utilities::Convert2String(number(SLOT_LIST_LINE), interactionLanguage()));
                return listen(mayBeCalled(to(POST_ACTION), again(BACK_TO_LIST)));
            }
            BLOCK(BACK_TO_LIST)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_CALL_LIST, LINE, 1);
                return to(DEFAULT, FB_LIST_HELP_TEXTS);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                // The button of the line is checked before the announcement, so that a hidden or
                // disabled line ends the dialog without a call being announced.
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_CALL_LIST, LINE,
                      number(SLOT_LIST_LINE));
                if (!visible || !enabled) CLOSE(TXT_NOT_POSSIBLE_NOW);
                VOICE_PAD();
                PROMPT_NO_WAIT(TXT_CALLING_ENTRY);
                START_CALL(HMI_GraphicalContext_Execute, HMI_GC_CALL_LIST, LINE, number(SLOT_LIST_LINE), "");
                LEAVE_TO_CALL(TRY(HMI_GraphicalContext_WaitForChange_Timeout, 3));
            }
        }
    }
};
DIALOG_STATE(Com_Calls)
} // namespace Speech
