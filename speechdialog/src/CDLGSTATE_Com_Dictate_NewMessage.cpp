/*
 * Settles which kind of message to begin, deals with one that is in the way and presses the button
 * that opens the new one. If a type was said, onProcessSlotInput goes by it; otherwise onPreAction
 * goes by the screen. Both leave the kind in m_kind for onDefault, which presses the button of
 * that kind's list, or they have the driver asked in FB_MESSAGE_TYPE_PAD. The popup that asks
 * about the old message is remembered in m_popup, so that the right button can be pressed on it
 * after the answer.
 */
#include "speechdialog/common/dictation.h"
#include "speechdialog/common/phone.h"

namespace Speech
{
// Begins a new message: of the type that was said, or that the list on display has, or the driver is asked. One that is
// being written is given up for it.
class CDLGSTATE_Com_Dictate_NewMessage : public CDLGSTATE_DEFAULT
{
    // Buttons of HMI_GC_DISCARD_POPUP
    static constexpr int BUTTON_DISCARD = 7523;
    static constexpr int BUTTON_GO_ON = 7524;

    // Has to be set before onDefault is entered at its first block; the block that asks for the
    // type does not use it.
    const MessageKind* m_kind = &SMS;
    int m_popup = 0;

    // One of two popups asks whether to give up a message.
    static bool isPopup(int screen) { return screen == HMI_GC_DISCARD_POPUP || screen == HMI_GC_DELETE_POPUP; }
    // The popups have different buttons for the same answer: a yes is BUTTON_DISCARD on
    // HMI_GC_DISCARD_POPUP and BUTTON_DELETE on the other. Call it only for a popup, as any other
    // screen would be taken for HMI_GC_DELETE_POPUP.
    static int yesOn(int popup) { return popup == HMI_GC_DISCARD_POPUP ? BUTTON_DISCARD : BUTTON_DELETE; }
    static int noOn(int popup) { return popup == HMI_GC_DISCARD_POPUP ? BUTTON_GO_ON : BUTTON_KEEP; }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NEW_MESSAGES));
                REQUIRE_PHONE();
                if (!status(res_OFFICE_DICATION_SUPPORTED_BY_SPEECH)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                // The count tells that a type was said, whatever its value; one that cannot be
                // written is dealt with in onProcessSlotInput.
                return to(count(SLOT_RECOG_MESSAGE_TYPE) ? PROCESS_SLOTINPUT : PRE_ACTION);
            }
        }
    }

    // The type was said.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        static bool beingWritten;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MESSAGE_TYPE_SLOT)
            {
                if (number(SLOT_RECOG_MESSAGE_TYPE) == MESSAGE_ONLINE) // these can only be read
                {
                    m_slots.copySlotValuesToState(dialog::Com_Messages, SLOT_RECOG_MESSAGE_TYPE);
                    clear(SLOT_RECOG_MESSAGE_TYPE);
                    return to(dialog::Com_Messages, PRE_ACTION);
                }
                move(SLOT_RECOG_MESSAGE_TYPE, SLOT_MESSAGE_TYPE);
                if (!status(res_OFFICE_DICATION_SUPPORTED_BY_SPEECH)) CLOSE(TXT_CANNOT_WRITE_MESSAGE);
                // Only these two can be written; for another number the driver is asked which type
                // he means.
                if (!isOneOf(number(SLOT_MESSAGE_TYPE), MESSAGE_SMS, MESSAGE_EMAIL)) return to(DEFAULT, FB_MESSAGE_TYPE_PAD);

                m_kind = &writtenKind(number(SLOT_MESSAGE_TYPE));
                // If a message of this kind is already open, the dialog goes on with its text and
                // begins no new one, so the conditions for a new message below are not reached.
                FETCH((beingWritten), HMI_GraphicalContext_InParentList, m_kind->composing);
                if (beingWritten)
                {
                    clear(SLOT_FREE_TEXT); // what was dictated before is in the message already
                    return to(dialog::Com_Dictate_Text, PRE_ACTION);
                }
                REQUIRE(coded(CODING_SPEECH_BACKEND));
                if (!status(res_Speech_Backend_Active))
                    return to(dialog::VoZ_Settings_Backend_ActivateBeforeUse, PRE_ACTION);
                if (!status(res_Speech_Backend_Available)) CLOSE(TXT_DICTATION_UNAVAILABLE);
                if (!status(m_kind->newPossible)) CLOSE(TXT_CANNOT_WRITE_MESSAGE);
                return to(DEFAULT);
            }
        }
    }

    // The screen tells the type. If a message is being written there, the driver is asked whether to give it up.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static bool visible, enabled, listed;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MESSAGE_MENU_CONTEXT)
            {
                if (count(SLOT_RECOG_MESSAGE_TYPE)) return to(PROCESS_SLOTINPUT);
                FETCH_SCREEN(screen);
                // Inside the text, Com_Dictate_DeleteAll takes over instead of the popup.
                if (isText(screen)) return to(dialog::Com_Dictate_DeleteAll, DEFAULT);
                if (isMessage(screen))
                {
                    FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, screen, BUTTON_NEW_MESSAGE, 2);
                    // If the button cannot be pressed, the message on display is simply carried
                    // on.
                    if (!visible || !enabled) return to(dialog::Com_Dictate_Message, DEFAULT);
                    FETCH((m_popup), HMI_GraphicalContext_Execute, screen, BUTTON_NEW_MESSAGE, 2, HMI_GC_DISCARD_POPUP,
                          HMI_GC_DELETE_POPUP);
                    if (!isPopup(m_popup)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                    return again(FB_POPUP_QUESTION_PAD);
                }
                // Set before the list is looked for, as onDefault presses the button of m_kind.
                // With neither list among the parents it ends at EMAIL, but then the type is asked
                // for.
                m_kind = &SMS;
                FETCH((listed), HMI_GraphicalContext_InParentList, SMS.list);
                if (listed) return to(DEFAULT);
                m_kind = &EMAIL;
                FETCH((listed), HMI_GraphicalContext_InParentList, EMAIL.list);
                return listed ? to(DEFAULT) : to(DEFAULT, FB_MESSAGE_TYPE_PAD);
            }
            BLOCK(FB_POPUP_QUESTION_PAD)
            {
                VOICE_PAD(TXT_PAD_YES, TXT_PAD_NO);
                PROMPT(TXT_DISCARD_QUESTION);
                return listen({
                    .intents = {{intent::Gen_Cancel, again(FB_POPUP_DECLINED)},
                                {intent::Gen_Negate, again(FB_POPUP_DECLINED)},
                                {intent::Gen_Confirm, again(FB_POPUP_CONFIRMED)},
                                {intent::Gen_NewEntry, again(FB_POPUP_QUESTION_PAD)}},
                    .groups = {{group::BASIC_COMMANDS, 50}, {group::QUESTION_FOR_YES_OR_NO, 100}},
                    .help = {{1, TXT_HELP_DISCARD}},
                });
            }
            BLOCK(FB_POPUP_CONFIRMED)
            {
                // The popup was remembered when it came up, since the answer is handled in a block
                // of its own; yesOn picks the button that belongs to it.
                ACCOMPLISH(HMI_GraphicalContext_Execute, m_popup, yesOn(m_popup), 0);
                clear(SLOT_FREE_TEXT); // or it is read out as that of the next message
                PROMPT(TXT_MESSAGE_DISCARDED);
                return to(dialog::Com_Dictate_Message, PRE_ACTION);
            }
            BLOCK(FB_POPUP_DECLINED)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, m_popup, noOn(m_popup), 0);
                PROMPT(TXT_MESSAGE_KEPT);
                return to(dialog::Com_Dictate_Message, DEFAULT);
            }
        }
    }

    // Presses the button of the list. A message that was still being written is given up without a question.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen, button;
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NEW_MESSAGE_ENTRY_EXECUTE)
            {
                forgetMessage();
                ACCOMPLISH(HMI_GraphicalContext_Execute, m_kind->list, m_kind->newButton, 0);
                // The press may lead to a message that was still open. Its button for a new
                // message is tried then; on another screen it is the button that the HMI names.
                FETCH((screen, button), HMI_GraphicalContext_Get);
                if (isMessage(screen)) button = BUTTON_NEW_MESSAGE;
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, screen, button, 2);
                // If the button cannot be pressed, or no popup comes up, dictation starts at once;
                // otherwise the popup is answered with yes.
                if (!visible || !enabled) return to(dialog::Com_Dictate_Message, DEFAULT);
                FETCH_DONE((m_popup), HMI_GraphicalContext_Execute, screen, button, 2, HMI_GC_DISCARD_POPUP,
                           HMI_GC_DELETE_POPUP);
                if (!isPopup(m_popup)) return to(dialog::Com_Dictate_Message, DEFAULT);
                // Read afresh, and whatever is not HMI_GC_DISCARD_POPUP is handled as the delete
                // popup, so yesOn gives BUTTON_DELETE for it.
                FETCH_SCREEN(m_popup);
                if (m_popup != HMI_GC_DISCARD_POPUP) m_popup = HMI_GC_DELETE_POPUP;
                ACCOMPLISH(HMI_GraphicalContext_Execute, m_popup, yesOn(m_popup), 0);
                return to(dialog::Com_Dictate_Message, DEFAULT);
            }
            BLOCK(FB_MESSAGE_TYPE_PAD)
            {
                VOICE_PAD(TXT_PAD_MESSAGE_TYPE_1, TXT_PAD_MESSAGE_TYPE_2);
                PROMPT(TXT_WHICH_MESSAGE_TYPE);
                return listen(messageType(group::MES_SELECTMESSAGETYPE));
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_NewMessage)
} // namespace Speech
