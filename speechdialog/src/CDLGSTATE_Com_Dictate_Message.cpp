/*
 * Leads the driver through writing an SMS or email: it fetches what the message has so far,
 * proposes the next step on the voice pad and listens for it. A message begun in one sentence
 * passes from onEnteredByIntent to onProcessSlotInput, which creates it and adds the dictated
 * words; a press of the button comes in through onPTT, and other dialogs return to onDefault.
 * These ways share m_hasText, m_hasSubject and m_hasRecipient, which FETCH_CONTENT must have
 * filled before FB_DICTATE_PHASE picks a proposal. The message type stays in its slot and is
 * cleared once the screen shows a message of another kind.
 */
#include "speechdialog/common/contacts.h"
#include "speechdialog/common/dictation.h"
#include "speechdialog/common/phone.h"

// Asks what the message has so far, and on which screen. While the driver edits the text, that counts.
#define FETCH_CONTENT(screen)                                                                                               \
    do                                                                                                                      \
    {                                                                                                                       \
        FETCH((m_hasText, m_hasSubject, m_hasRecipient), Com_Message_Check_Content_Filled);                                 \
        FETCH_SCREEN(screen);                                                                                               \
        if (isText(screen)) FETCH((m_hasText, m_hasSubject), Com_Dictation_Check_Content_Filled);                           \
    } while (false)

namespace Speech
{
namespace
{
// What the voice pad proposes and what the driver hears, by what the message has so far
constexpr struct
{
    // The eight rows hold each combination of the three flags once, so the search in proposal()
    // always finds one; taking a row out could make it dereference the end.
    bool hasText, needsSubject, hasRecipient;
    TextId first, second, hint;
} proposals[] = {
    {true, false, true, phrase::Mes_AddTextToMessage, phrase::Mes_TriggerSendMessage, TXT_HINT_COMPLETE},
    {true, false, false, phrase::Mes_AddTextToMessage, phrase::Mes_SelectRecipient, TXT_HINT_NO_RECIPIENT},
    {true, true, true, phrase::Mes_AddSubjectToMessage, phrase::Mes_TriggerSendMessage, TXT_HINT_NO_SUBJECT},
    {true, true, false, phrase::Mes_AddSubjectToMessage, phrase::Mes_SelectRecipient, TXT_HINT_NO_SUBJECT_NO_RECIPIENT},
    {false, false, true, phrase::Mes_AddTextToMessage, phrase::Mes_TriggerSendMessage, TXT_HINT_NO_TEXT},
    {false, false, false, phrase::Mes_AddTextToMessage, phrase::Mes_SelectRecipient, TXT_HINT_NO_TEXT_NO_RECIPIENT},
    {false, true, true, phrase::Mes_AddSubjectToMessage, phrase::Mes_SelectRecipient, TXT_HINT_NO_TEXT_NO_SUBJECT},
    {false, true, false, phrase::Mes_AddSubjectToMessage, phrase::Mes_SelectRecipient, TXT_HINT_NO_TEXT_NO_RECIPIENT},
};
} // namespace

// Writing a message. Whoever has done his part comes back to this dialog, which finds out what is still missing.
class CDLGSTATE_Com_Dictate_Message : public CDLGSTATE_DEFAULT
{
    bool m_hasText = false, m_hasSubject = false, m_hasRecipient = false;

    // Only of a message that was begun in one sentence, or that the driver has come back to
    int type() const { return number(SLOT_RECOG_MESSAGE_TYPE); }

    // All four must hold for dictation to go on; otherwise onDefault can only look for the
    // recipient, offer to send or close.
    static bool canDictate()
    {
        return status(res_Speech_Backend_Available) && status(res_LastRecognitionResult_OffboardServerStatus) &&
               status(res_OFFICE_DICATION_SUPPORTED_BY_SPEECH) && status(res_Speech_Backend_Active);
    }

    const auto& proposal() const
    {
        // Only an email can lack a subject. An email with text and recipient but no subject gives
        // true, true, true and so TXT_HINT_NO_SUBJECT; an SMS in the same state gives true, false,
        // true and so TXT_HINT_COMPLETE.
        const bool needsSubject = type() == MESSAGE_EMAIL && !m_hasSubject;
        return *std::ranges::find_if(proposals,
                                     [&](const auto& proposal)
                                     {
                                         return proposal.hasText == m_hasText && proposal.needsSubject == needsSubject &&
                                                proposal.hasRecipient == m_hasRecipient;
                                     });
    }

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        // Static, so what one step has fetched is still there if the method is called again for a
        // later one. The screen of onDefault is a variable of its own.
        static int screen;
        static bool sms, email;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT)
            {
                FETCH((sms), HMI_GraphicalContext_InParentList, HMI_GC_SMS);
                FETCH((email), HMI_GraphicalContext_InParentList, HMI_GC_EMAIL);
                if (!sms && !email) return to(dialog::Com_Dictate_ExchangeEmail, DEFAULT);
                set(SLOT_RECOG_MESSAGE_TYPE, email ? MESSAGE_EMAIL : MESSAGE_SMS);
                if (status(res_Speech_Backend_Available))
                {
                    FETCH_CONTENT(screen);
                    // "Back" from an empty text must not open it again.
                    if (sms && !m_hasText && !flag(dyn_Sys_PTT_Pressed)) return to(DEFAULT, FB_DICTATE_LISTEN);
                    // FB_DICTATE_PHASE opens Com_Dictate_Text for a message without text that is
                    // no email, unless dyn_Sys_PTT_Pressed is set; that is the case sent to
                    // FB_DICTATE_LISTEN above.
                    return to(DEFAULT, FB_DICTATE_PHASE);
                }
                PROMPT(TXT_SELECT_RECIPIENT);
                return to(DEFAULT, FB_DICTATE_LISTEN);
            }
        }
    }

    // "Write to Anna that I am late"
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static bool sends, shows, sms, email;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DICTATE_ENTRY)
            {
                // A contact or relation means a message to someone, so the two other readings of
                // the sentence are tried only without one.
                if (!number(SLOT_RECOG_CONTACT) && !number(SLOT_RECOG_RELATION))
                {
                    FETCH((sends), System_WasIntentRecognized, intent::Mes_TriggerSendMessage);
                    if (sends) return to(dialog::Com_Dictate_MessageSend, PRE_ACTION);
                    FETCH((shows), System_WasIntentRecognized, intent::Mes_ShowAllMessages);
                    // A type alone asks for the list of such messages; with a text or subject the
                    // sentence goes on as a new message.
                    if (shows && type() > 0 && text(SLOT_RECOG_FREE_TEXT).empty() && text(SLOT_RECOG_SUBJECT).empty())
                    {
                        m_slots.copySlotValuesToState(dialog::Com_Messages, SLOT_RECOG_MESSAGE_TYPE);
                        clear(SLOT_RECOG_MESSAGE_TYPE);
                        return to(dialog::Com_Messages, ENTERED_BY_INTENT, FB_MESSAGES_BY_TYPE);
                    }
                }
                searchContactFor(ContactPurpose::message);
                // onProcessSlotInput looks for the text in SLOT_FREE_TEXT and adds a body only if
                // it is there.
                move(SLOT_RECOG_FREE_TEXT, SLOT_FREE_TEXT);
                REQUIRE(coded(CODING_NEW_MESSAGES) && status(res_OFFICE_DICATION_SUPPORTED_BY_SPEECH));
                REQUIRE_PHONE();

                // A message that is on display is left.
                FETCH((sms), HMI_GraphicalContext_InParentList, HMI_GC_SMS);
                FETCH((email), HMI_GraphicalContext_InParentList, HMI_GC_EMAIL);
                if (sms || email) REQUEST(HMI_GraphicalContext_Set, HMI_GC_COM_MENU, 0, 0);
                return to(PROCESS_SLOTINPUT);
            }
        }
    }

    // Begins the message with what was said.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        const MessageKind& kind = writtenKind(type());
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MESSAGE_TYPE_CHOSEN)
            {
                // Everything up to Com_Message_New is a condition for writing at all, so a failure
                // here ends or leaves the dialog before a message is begun.
                REQUIRE(coded(CODING_SPEECH_BACKEND) && coded(CODING_PHONE_MESSAGES));
                if (!status(kind.sentByPhone)) CLOSE(TXT_CANNOT_WRITE_MESSAGE);
                if (!status(res_Speech_Backend_Active))
                    return to(dialog::VoZ_Settings_Backend_ActivateBeforeUse, PRE_ACTION);
                if (!status(res_Speech_Backend_Available)) CLOSE(TXT_DICTATION_UNAVAILABLE);
                if (!status(kind.newPossible)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                REQUEST(Com_Message_New, kind.type);
                set(SLOT_LIST_SCREEN, kind.recipients);
                // Tested after the message was requested, so a failure stops only the adding of
                // text and subject and the search for the recipient.
                if (!status(res_LastRecognitionResult_OffboardServerStatus)) CLOSE(TXT_DICTATION_UNAVAILABLE);
                if (!text(SLOT_FREE_TEXT).empty()) REQUEST(Com_Dictation_Body_Add);
                REQUEST(Dictation_OneShot_Subject_Add);

                // A single entry with number 0 names no contact. Once it is cleared, only a
                // relation can still start the search; without one, onDefault finds out what is
                // missing.
                if (count(SLOT_RECOG_CONTACT) == 1 && !number(SLOT_RECOG_CONTACT)) clear(SLOT_RECOG_CONTACT);
                if (number(SLOT_RECOG_CONTACT) || number(SLOT_RECOG_RELATION)) return searchHeardContact();
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_DICTATE_PREACTION_ENTRY) return to(DEFAULT);
    }

    // Finds out what is missing, proposes it and listens.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static bool sms, email, beingWritten, proposesEditing;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DICTATE_CONTENT_CHECK)
            {
                FETCH_CONTENT(screen);
                // If email was said and the screen for writing an SMS is up, the two screens
                // differ and the type goes; off a message screen it is kept.
                if (isMessage(screen) && screen != writtenKind(type()).composing)
                    clear(SLOT_RECOG_MESSAGE_TYPE); // it was said of an earlier message
                // On a text screen the driver can go on dictating without a recipient; anywhere
                // else it is looked for first.
                if (!isText(screen) && !m_hasRecipient) return to(dialog::Com_Dictate_SelectRecipient, ENTERED_BY_INTENT);
                if (screen == HMI_GC_DICTATION_RIGHT) FINISH();
                if (canDictate()) return again(FB_DICTATE_PHASE);

                // The message can still get its recipient. It can be sent too, if no other of its kind can be written now.
                if (!m_hasRecipient)
                {
                    PROMPT(TXT_DICTATION_UNAVAILABLE);
                    return to(dialog::Com_Dictate_SelectRecipient, ENTERED_BY_INTENT);
                }
                FETCH((sms), HMI_GraphicalContext_InParentList, HMI_GC_SMS);
                FETCH((email), HMI_GraphicalContext_InParentList, HMI_GC_EMAIL);
                // Closes unless a kind in the parent list cannot be begun anew. With an email
                // there and EMAIL.newPossible false, the first half fails and the dialog goes on
                // towards the question whether to send; with neither kind there, both halves hold
                // and it closes.
                if ((!email || status(EMAIL.newPossible)) && (!sms || status(SMS.newPossible)))
                    CLOSE(TXT_DICTATION_UNAVAILABLE);
                FETCH((beingWritten), HMI_GraphicalContext_InParentList, HMI_GC_SMS, HMI_GC_EMAIL);
                if (!beingWritten) CLOSE(TXT_NOT_POSSIBLE_NOW);
                PROMPT(TXT_SEND_QUESTION);
                return listen({
                    .intents = {{intent::Gen_Confirm, to(dialog::Com_Dictate_MessageSend, ENTERED_BY_INTENT)},
                                {intent::Gen_Negate, again(FB_SEND_DECLINED)}},
                    .groups = {{group::QUESTION_FOR_YES_OR_NO, 100},
                               {group::COM_OFFICE_DICTATION, 50},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_SEND_QUESTION}},
                });
            }
            BLOCK(FB_SEND_DECLINED) CLOSE(TXT_SHORT_ACK);

            BLOCK(FB_DICTATE_PHASE)
            {
                // Fetched again, because onPTT jumps here without passing the content check of
                // this method. The members were filled there by its own FETCH_CONTENT.
                FETCH_SCREEN(screen);
                // For an email the pad proposes a subject or a text instead.
                if (!m_hasText && type() != MESSAGE_EMAIL && !flag(dyn_Sys_PTT_Pressed))
                    return to(dialog::Com_Dictate_Text, ENTERED_BY_INTENT);

                // In China the ways to edit a text take turns with the next step.
                proposesEditing = m_hasText && flag(dyn_SpeechLanguage_CN) && flag(dyn_Speech_Alternate) && isText(screen);
                // A message with a subject but neither text nor recipient gets a pad of its own;
                // the table would put Mes_AddTextToMessage in place of TXT_PAD_MESSAGE.
                if (proposesEditing)
                    REQUEST(System_VoicePad_Text_Set, 0, 0, phrase::Mes_MessageInsert, phrase::Mes_MessageWordDelete,
                            phrase::Mes_MessageWordSubstitute, 0);
                else if (!m_hasText && m_hasSubject && !m_hasRecipient)
                    REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_MESSAGE, phrase::Mes_SelectRecipient, 0, 0);
                else
                    REQUEST(System_VoicePad_Text_Set, 0, 0, proposal().first, proposal().second, 0, 0);
                // In Chinese on a text screen the flag swings to and fro: at 0 the proposal of the
                // table is shown and 1 is stored, at 1 the editing phrases are shown and 0 is
                // stored. Off the text screen it is set to 1, so editing is proposed when the
                // driver is back in the text.
                if (m_hasText) setFlag(dyn_Speech_Alternate, !proposesEditing);
                if (!flag(dyn_Sys_PTT_Pressed)) PROMPT(proposal().hint);
                return again(FB_DICTATE_LISTEN);
            }
            BLOCK(FB_DICTATE_LISTEN)
            {
                prepareListening({}); // first of all: preparing the text may add to what is heard
                FETCH_SCREEN(screen);
                // Dropped first, so that the correction phrases stay off where no text is open.
                // The expectation below reads the flag and has to be set up after this.
                setFlag(dyn_Speech_Correction, 0);
                if (isText(screen))
                {
                    TRY(Com_Dictation_Correction_Prepare);
                    setFlag(dyn_Speech_Correction, 1);
                }
                expect({
                    .intents = {{intent::Gen_Correct, to(dialog::Com_Dictate_Correction, PRE_ACTION)},
                                {intent::Mes_AddSubjectToMessage, again(FB_ADD_SUBJECT)}},
                    .groups = {{group::COM_OFFICE_DICTATION, 100},
                               {group::BASIC_COMMANDS, 50},
                               {group::COM_OFFICE_DICTATION_CORRECTION, 100, flag(dyn_Speech_Correction)}},
                    .help = {{1, TXT_SELECT_RECIPIENT}},
                });
                return to(RECOG);
            }
            BLOCK(FB_ADD_SUBJECT)
            {
                FETCH((sms), HMI_GraphicalContext_InParentList, HMI_GC_SMS);
                if (sms)
                {
                    PROMPT(TXT_SMS_HAS_NO_SUBJECT);
                    return to(RECOG);
                }
                clear(SLOT_FREE_TEXT); // the text that was dictated is no subject
                return to(dialog::Com_Dictate_Subject, PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_Message)
} // namespace Speech
