// Writing a message: what the driver is offered, dictating, reading back, editing, and giving a message up.

#include "dialogs.h"

using namespace Speech;
using headunit::Answer;

namespace
{
// Two results answer the button check, first whether the button is visible, then whether it is
// enabled. So `disabled` is a button that can be seen but not pressed.
const Answer available{.results = {true, true}}, disabled{.results = {true, false}};

// Starts every test with writing, dictating and sending possible, for SMS and e-mail alike. A test
// then takes away the one thing it is about, so a refusal can be put down to that thing.
class Dictation : public Dialogs
{
protected:
    Dictation()
    {
        // The assignment replaces the whole set of codings, so a coding that a dialog asks for has
        // to be named here.
        unit.codings = {CODING_OFFICE, CODING_NEW_MESSAGES, CODING_PHONE_MESSAGES, CODING_SPEECH_BACKEND};
        for (const Status possible :
             {res_OFFICE_DICATION_SUPPORTED_BY_SPEECH, res_LastRecognitionResult_OffboardServerStatus,
              res_Speech_Backend_Available, res_Speech_Backend_Active, res_OFFICE_DICATION_NEW_SMS_POSSIBLE,
              res_OFFICE_SEND_SMS_SUPPORTED_BY_DEVICE, res_OFFICE_DICATION_NEW_EMAIL_POSSIBLE,
              res_OFFICE_SEND_EMAIL_SUPPORTED_BY_DEVICE})
            unit.variants[possible] = 1;
    }
};
} // namespace

// Sets what the message already contains and expects two things from the same run: the commands
// shown on the voice pad and the hint that is spoken.
TEST_F(Dictation, proposesWhatIsMissing)
{
    const struct
    {
        // 3 is an SMS and 2 an e-mail. The type decides whether a subject is missed: with text and
        // recipient but no subject, type 3 is complete, while type 2 gets TXT_HINT_NO_SUBJECT.
        int type; // as it was said
        // Text and subject go into the answers of both content checks below, which must agree. The
        // recipient is known to the message check alone.
        bool text, subject, recipient;
        // Both are compared up to their end: a line break is added to the pad and a comma to the
        // hint. Without the comma, TXT_HINT_NO_SUBJECT would also be found in
        // TXT_HINT_NO_SUBJECT_NO_RECIPIENT.
        const char *pad, *hint;
    } cases[] = {
        {3, true, false, true, "Mes_AddTextToMessage, TXT_MESSAGE_SENT, 0, 0", "TXT_HINT_COMPLETE"},
        {3, true, false, false, "Mes_AddTextToMessage, TXT_SELECT_RECIPIENT, 0, 0", "TXT_HINT_NO_RECIPIENT"},
        {2, true, false, true, "Mes_AddSubjectToMessage, TXT_MESSAGE_SENT, 0, 0", "TXT_HINT_NO_SUBJECT"},
        {2, true, false, false, "Mes_AddSubjectToMessage, TXT_SELECT_RECIPIENT, 0, 0", "TXT_HINT_NO_SUBJECT_NO_RECIPIENT"},
        {2, true, true, true, "Mes_AddTextToMessage, TXT_MESSAGE_SENT, 0, 0", "TXT_HINT_COMPLETE"},
        {2, false, true, true, "Mes_AddTextToMessage, TXT_MESSAGE_SENT, 0, 0", "TXT_HINT_NO_TEXT"},
        {2, false, false, true, "Mes_AddSubjectToMessage, TXT_SELECT_RECIPIENT, 0, 0", "TXT_HINT_NO_TEXT_NO_SUBJECT"},
        {2, false, false, false, "Mes_AddSubjectToMessage, TXT_SELECT_RECIPIENT, 0, 0", "TXT_HINT_NO_TEXT_NO_RECIPIENT"},
        {2, false, true, false, "TXT_PAD_MESSAGE, TXT_SELECT_RECIPIENT, 0, 0", "TXT_HINT_NO_TEXT_NO_RECIPIENT"},
    };
    for (const auto& [type, text, subject, recipient, pad, hint] : cases)
    {
        unit.slotsOf(dialog::Com_Dictate_Message).setSlotValue(SLOT_RECOG_MESSAGE_TYPE, type);
        // The answers have to be in place before the dialog runs, because it asks for them during
        // the run.
        unit.answer(request::Com_Message_Check_Content_Filled, {.results = {text, subject, recipient}});
        unit.answer(request::Com_Dictation_Check_Content_Filled, {.results = {text, subject}});
        const std::string offered = runOn(HMI_GC_DICTATION, dialog::Com_Dictate_Message, DEFAULT);
        EXPECT_TRUE(has(std::string("System_VoicePad_Text_Set 0, 0, ") + pad + "\n", offered)) << offered;
        EXPECT_TRUE(has(std::string("System_Prompt_Execute ") + hint + ",", offered)) << offered;
    }
}

// An SMS was begun in one sentence, but then the driver writes an e-mail.
TEST_F(Dictation, anEmailHasASubjectAlsoAfterAnSms)
{
    // Set once, before both passes, and not renewed. In the second pass the slot was last set here
    // to SMS, so the screen has to decide that a subject is allowed.
    unit.slotsOf(dialog::Com_Dictate_Message).setSlotValue(SLOT_RECOG_MESSAGE_TYPE, 3);
    for (const auto& [screen, end] : {std::pair{HMI_GC_SMS, "TXT_SMS_HAS_NO_SUBJECT, 0, 0, true\n"},
                                      std::pair{HMI_GC_EMAIL, "-> Com_Dictate_Subject PRE_ACTION\n"}})
    {
        // Text and recipient are there, so the subject is the one thing that an e-mail still
        // lacks.
        unit.answer(request::Com_Message_Check_Content_Filled, {.results = {true, false, true}});
        // This run is needed although its record is dropped: it makes the dialog listen, and
        // hear() looks up where the intent leads from there.
        runOn(screen, dialog::Com_Dictate_Message, DEFAULT);
        const std::string heard = hear(intent::Mes_AddSubjectToMessage);
        EXPECT_TRUE(has(end, heard)) << heard;
    }
}

TEST_F(Dictation, proposesEditingEveryOtherTimeInChina)
{
    // The alternation is expected with this language variant, so it is set before the first run.
    unit.variants[dyn_SpeechLanguage_CN] = 1;
    // Answers by the name of the request, however often it comes, so all four runs see the same
    // message: text and recipient, no subject. The difference between the runs can then come only
    // from what the unit keeps from one run to the next.
    unit.improvise = [](const std::string& request) -> std::optional<Answer>
    {
        if (request == "Com_Message_Check_Content_Filled") return Answer{.results = {true, false, true}};
        if (request == "Com_Dictation_Check_Content_Filled") return Answer{.results = {true, false}};
        return std::nullopt;
    };
    // The first and third run leave editing out, the second and fourth offer it. All four must use
    // the same unit, and a further run in between would swap the expectations.
    for (const bool editing : {false, true, false, true})
        EXPECT_EQ(has("0, 0, Mes_MessageInsert, Mes_MessageWordDelete, Mes_MessageWordSubstitute, 0",
                      runOn(HMI_GC_DICTATION, dialog::Com_Dictate_Message, DEFAULT)),
                  editing);
}

// Takes away one condition at a time and expects the matching refusal before a new message is
// requested. At the end it lets the request itself fail.
TEST_F(Dictation, refusesAMessageThatCannotBeWritten)
{
    const struct
    {
        int type;
        // One number serves both kinds. When a case is over, a number above 20000 is put back as a
        // coding and any other as a status.
        unsigned missing; // a coding or a status
        // The end shows what follows the refusal, too. A backend that is available but not active
        // leads to the dialog that activates it, while the other cases finish.
        const char* end;
    } cases[] = {
        {3, CODING_SPEECH_BACKEND, "TXT_FUNCTION_NOT_AVAILABLE, 0, 0, true\n  FINISHED\n"},
        {2, res_OFFICE_SEND_EMAIL_SUPPORTED_BY_DEVICE, "TXT_CANNOT_WRITE_MESSAGE, 0, 0, true\n  FINISHED\n"},
        {3, res_Speech_Backend_Active, "-> VoZ_Settings_Backend_ActivateBeforeUse PRE_ACTION\n"},
        {3, res_Speech_Backend_Available, "TXT_DICTATION_UNAVAILABLE, 0, 0, true\n  FINISHED\n"},
        {3, res_OFFICE_DICATION_NEW_SMS_POSSIBLE, "TXT_NOT_POSSIBLE_NOW, 0, 0, true\n  FINISHED\n"},
        {2, res_OFFICE_DICATION_NEW_EMAIL_POSSIBLE, "TXT_NOT_POSSIBLE_NOW, 0, 0, true\n  FINISHED\n"},
    };
    for (const auto& [type, missing, end] : cases)
    {
        // The number is taken out of both places, since the table does not say where it belongs.
        // It is restored at the end of each pass; otherwise the next case would lack two
        // conditions and might be refused for the wrong one.
        unit.codings.erase(missing);
        unit.variants[missing] = 0;
        unit.slotsOf(dialog::Com_Dictate_Message).setSlotValue(SLOT_RECOG_MESSAGE_TYPE, type);
        const std::string refused = run(dialog::Com_Dictate_Message, PROCESS_SLOTINPUT);
        EXPECT_TRUE(refused.ends_with(end)) << refused;
        // The refusal must come before the request, or an empty message would be opened and left
        // behind.
        EXPECT_FALSE(has("Com_Message_New", refused));
        (missing > 20000 ? void(unit.codings.insert(missing)) : void(unit.variants[missing] = 1));
    }

    // What was dictated does not go into another message that may be open.
    unit.setStateSlot(SLOT_FREE_TEXT, {{"I am late"}});
    // All conditions are met again here, so the dialog gets as far as this request, and the code
    // makes it fail. The text in the slot must then not reach Com_Dictation_Body_Add.
    unit.answer(request::Com_Message_New, {.code = 40});
    const std::string failed = run(dialog::Com_Dictate_Message, PROCESS_SLOTINPUT);
    EXPECT_TRUE(toldFailure(failed)) << failed;
    EXPECT_FALSE(has("Com_Dictation_Body_Add", failed));
}

// Goes through pairs of dictation and system language and checks two results: whether the dialog
// leads to reading out, and what it leaves in the text slot to be read.
TEST_F(Dictation, readsBackWhereTheSystemSpeaksTheLanguage)
{
    const struct
    {
        // The two numbers need not be equal for reading out: 2 with 3 is read just as 4 with 4.
        // The order matters, too: 5 with 6 is read, 6 with 5 is not.
        int dictated, system;
        bool read;
        // Put before the text in some pairs and chosen by the dictated language: 1 with 6 gives
        // TXT_READOUT_PREFIX_1, 5 with 6 gives TXT_READOUT_PREFIX_5. Rows without one expect the
        // text unchanged.
        const char* announcement = "";
    } cases[] = {
        {4, 4, true},  {1, 6, true, "TXT_READOUT_PREFIX_1"}, {1, 2, false},
        {2, 3, true},  {2, 8, true, "TXT_READOUT_PREFIX_2"}, {2, 9, false},
        {3, 2, true},  {5, 6, true, "TXT_READOUT_PREFIX_5"}, {6, 5, false},
        {7, 1, false},
    };
    unit.variants[res_IsAutoReadoutEnabled] = 1;
    for (const auto dialog : {dialog::Com_Dictate_Text, dialog::Com_Dictate_Subject})
        for (const auto& [dictated, system, read, announcement] : cases)
        {
            // Set anew for each pair, because the dialog may have put an announcement before the
            // text: after 1 with 6 the slot holds "TXT_READOUT_PREFIX_1 hello". The leading blank
            // keeps the two apart.
            unit.slotsOf(dialog).setSlotValue(SLOT_FREE_TEXT, Text(" hello"));
            unit.answer(request::Com_Dictation_Language_Get, {.results = {dictated}});
            unit.language = system;
            // Enters at the block that compares the languages, so nothing has to be dictated
            // first.
            const std::string done = run(dialog, PRE_ACTION, FB_DICTATION_LANGUAGE_CHECK);
            EXPECT_TRUE(done.ends_with(read ? "-> Com_Dictate_ReadOut_LastDictation PRE_ACTION\n"
                                            : "-> Com_Dictate_Message DEFAULT\n"))
                << done;
            // Also checked where nothing is read out: the slot must then still hold " hello"
            // without an announcement.
            const Text left = unit.slotsOf(dialog).getStringValueFromSlotByIndex(SLOT_FREE_TEXT, 1);
            EXPECT_EQ(headunit::narrow(left), std::string(announcement) + " hello");
        }
}

// The activation button has put the driver into the text itself. What he dictates is there already.
TEST_F(Dictation, isNotAddedTwiceAfterTheActivationButton)
{
    unit.variants[dyn_Com_Dictation_ActivationButton] = 1;
    // Brings the dialog to the point where it listens, so that hear() finds the target of the
    // intent.
    run(dialog::Com_Dictate_Text, DEFAULT, FB_DICTATION_FROM_ACTIVATION_BUTTON);
    // The whole record is compared, so an added Com_Dictation_Body_Add would fail the test. The
    // screen is updated instead, and the flag is cleared in the same step, so it does not stay set
    // for the next dictation.
    EXPECT_EQ(hear(intent::Mes_DictateMessageTextSlot, {{SLOT_RECOG_FREE_TEXT, {{"late"}}}}), R"(
  SLOT_FREE_TEXT := "late"
  Com_Dictation_UpdateHMI
  dyn_Com_Dictation_ActivationButton := 0
  -> Com_Dictate_Text PRE_ACTION FB_DICTATION_LANGUAGE_CHECK
  -> Com_Dictate_Message DEFAULT
)");
}

// The message, its text and the menu of dictation lead to each other.
TEST_F(Dictation, endsWhenNoButtonHasAnyEffect)
{
    // Each button counts as visible and enabled every time, but no press is told to lead to
    // another screen. The dialogs therefore find something to press again and again without
    // getting further.
    unit.improvise = [](const std::string& request) -> std::optional<Answer>
    {
        if (request == "Com_Message_Check_Content_Filled") return Answer{.results = {false, false, true}};
        if (request == "HMI_Check_Button_Visible_And_Enabled") return available;
        return std::nullopt;
    };
    unit.screen = HMI_GC_SMS;
    unit.variants[res_OFFICE_DICATION_NEW_EMAIL_POSSIBLE] = 0;
    // Unlike run(), which runs one handler alone, this follows the dialogs as they hand over to
    // each other. That is needed here, because the circle runs through several of them.
    unit.start(dialog::Com_Dictate_Message, DEFAULT);
    EXPECT_TRUE(unit.record().ends_with("System_Prompt_Execute TXT_NOT_POSSIBLE_NOW, 0, 0, true\n  the end\n"))
        << unit.record();
}

TEST_F(Dictation, opensTheTextWithTheButtonOfTheScreen)
{
    const struct
    {
        dialog::Id dialog;
        int screen;
        // Screen, button and a last number as they stand in the record. The button depends on both
        // dialog and screen: on the SMS screen substituting a word presses 863, but inserting at
        // the beginning or end presses 864.
        const char* pressed;
    } cases[] = {
        {dialog::Com_Dictate_WordDelete, HMI_GC_EMAIL, "HMI_GC_EMAIL, 863, 0"},
        {dialog::Com_Dictate_WordSubstitute, HMI_GC_SMS, "HMI_GC_SMS, 863, 0"},
        {dialog::Com_Dictate_Insert, HMI_GC_BEFORE_DICTATION, "HMI_GC_BEFORE_DICTATION, 5915, 0"},
        {dialog::Com_Dictate_InsertAtBeginningOrEnd, HMI_GC_SMS, "HMI_GC_SMS, 864, 0"},
        {dialog::Com_Dictate_InsertAtBeginningOrEnd, HMI_GC_EMAIL, "HMI_GC_EMAIL, 863, 0"},
        {dialog::Com_Dictate_PunctuationInsert, HMI_GC_SMS, "HMI_GC_SMS, 863, 0"},
    };
    for (const auto& [dialog, screen, pressed] : cases)
    {
        // Prepared before the run, so that the press really reaches the text. The second run, on
        // the map, is refused and needs no such answer.
        leadTo(HMI_GC_DICTATION);
        const std::string opened = runOn(screen, dialog, ENTERED_BY_INTENT);
        EXPECT_TRUE(has(std::string("HMI_GraphicalContext_Execute ") + pressed, opened)) << opened;
        // Once the text is open, the dialog must go on with what was said instead of stopping at
        // the screen change.
        EXPECT_TRUE(has("PROCESS_SLOTINPUT", opened)) << opened;
        EXPECT_TRUE(
            runOn(HMI_GC_MAP, dialog, ENTERED_BY_INTENT).ends_with("TXT_NOT_ON_THIS_SCREEN, 0, 0, true\n  FINISHED\n"));
    }
}

TEST_F(Dictation, editsOnlyWordsThatWereSaidAndFound)
{
    unit.screen = HMI_GC_DICTATION;
    // The word to look for is known, but nothing was set that could be inserted. The exact record
    // shows that no request is sent before the dialog gives up.
    for (const auto dialog : {dialog::Com_Dictate_Insert, dialog::Com_Dictate_InsertAtBeginningOrEnd})
    {
        unit.slotsOf(dialog).setSlotValue(SLOT_RECOG_EDIT_WORD, Text("Monday"));
        EXPECT_EQ(run(dialog, PROCESS_SLOTINPUT), "\n  -> ASRFailure DEFAULT\n");
    }
    // Code 2 is told to the driver as a word that was not found. It differs from code 40, which
    // stands for a failed request in other tests.
    unit.answer(request::Com_Dictation_WordDelete, {.code = 2});
    EXPECT_TRUE(run(dialog::Com_Dictate_WordDelete, DEFAULT).ends_with("TXT_WORD_NOT_FOUND, 0, 0, true\n  FINISHED\n"));
    unit.answer(request::Com_Dictation_WordReplace, {.code = 2});
    EXPECT_TRUE(run(dialog::Com_Dictate_WordSubstitute, DEFAULT).ends_with("TXT_WORD_NOT_FOUND, 0, 0, true\n  FINISHED\n"));

    // A blank is a mark, too.
    unit.slotsOf(dialog::Com_Dictate_PunctuationInsert).setSlotValue(SLOT_RECOG_PUNCTUATION, 19);
    EXPECT_TRUE(has("Com_Dictation_PunctuationInsert u\" \", ",
                    run(dialog::Com_Dictate_PunctuationInsert, PROCESS_SLOTINPUT, FB_PUNCTUATION_MARK_CHECK)));

    // A mark that cannot be looked up is not replaced by another.
    unit.slotsOf(dialog::Com_Dictate_PunctuationInsert).setSlotValue(SLOT_RECOG_PUNCTUATION, 3);
    // The search text below stops after the opening u, so it would find any mark that was
    // inserted, not just the wrong one.
    unit.answer(request::Com_Punctuation_GetSIDFromEnumValue, {.code = 40});
    EXPECT_FALSE(has("Com_Dictation_PunctuationInsert u",
                     run(dialog::Com_Dictate_PunctuationInsert, PROCESS_SLOTINPUT, FB_PUNCTUATION_MARK_CHECK)));
}

// Each popup has its own pair of buttons. Confirming must press the first, while negating and
// cancelling both press the second.
TEST_F(Dictation, answersThePopupWithItsOwnButtons)
{
    const struct
    {
        int popup;
        const char *yes, *no;
    } cases[] = {{HMI_GC_DISCARD_POPUP, "HMI_GC_DISCARD_POPUP, 7523, 0", "HMI_GC_DISCARD_POPUP, 7524, 0"},
                 {HMI_GC_DELETE_POPUP, "HMI_GC_DELETE_POPUP, 7023, 0", "HMI_GC_DELETE_POPUP, 7024, 0"}};
    // Valid for all passes, so no button check has to be prepared in the loops.
    unit.improvise = [](const std::string& request) -> std::optional<Answer>
    {
        if (request == "HMI_Check_Button_Visible_And_Enabled") return available;
        return std::nullopt;
    };
    for (const auto& [popup, yes, no] : cases)
    {
        for (const auto& [said, button] :
             {std::pair{intent::Gen_Confirm, yes}, {intent::Gen_Negate, no}, {intent::Gen_Cancel, no}})
        {
            // The press that leaves the e-mail ends in the popup. The dialog then asks and
            // listens, which hear() relies on.
            leadTo(popup);
            runOn(HMI_GC_EMAIL, dialog::Com_Dictate_NewMessage, PRE_ACTION);
            EXPECT_TRUE(has(button, hear(said)));
        }
        // From a list, nobody asks.
        unit.parentScreens = {};
        // Two presses are prepared: the first leads from the list to the SMS, the second to the
        // popup.
        leadTo(HMI_GC_SMS);
        leadTo(popup);
        // The confirming button is looked for in the first run itself, before any answer is heard.
        // That shows the dialog pressed it without asking.
        EXPECT_TRUE(has(yes, runOn(HMI_GC_SMS_LIST, dialog::Com_Dictate_NewMessage, PRE_ACTION)));
    }
}

TEST_F(Dictation, newMessageGoesWhereItsTypeIsServed)
{
    // Begins a new message of the given type while the SMS screen is shown, and returns the
    // record. Each type thus starts from the same place.
    const auto begin = [this](int type)
    {
        unit.slotsOf(dialog::Com_Dictate_NewMessage).setSlotValue(SLOT_RECOG_MESSAGE_TYPE, type);
        return runOn(HMI_GC_SMS, dialog::Com_Dictate_NewMessage, ENTERED_BY_INTENT);
    };
    // Online messages have only a list.
    EXPECT_TRUE(begin(4).ends_with("-> Com_Messages PRE_ACTION\n"));
    // The type has to travel along to the other dialog, which would otherwise not know which list
    // is meant.
    EXPECT_EQ(unit.slotsOf(dialog::Com_Messages).getIntValueFromSlotByIndex(SLOT_RECOG_MESSAGE_TYPE, 1), 4);

    // An e-mail after an SMS can have a subject.
    unit.slotsOf(dialog::Com_Dictate_Message).setSlotValue(SLOT_RECOG_MESSAGE_TYPE, 3);
    // Called for its effect on the slots: the type 3 set above must be replaced by 2. If it
    // stayed, the next run would refuse the subject as it does for an SMS.
    begin(2);
    EXPECT_EQ(outcome(runOn(HMI_GC_EMAIL, dialog::Com_Dictate_Message, DEFAULT, FB_ADD_SUBJECT)),
              "-> Com_Dictate_Subject PRE_ACTION");

    // An SMS is being written. What was dictated last is in it already.
    unit.slotsOf(dialog::Com_Dictate_NewMessage).setSlotValue(SLOT_FREE_TEXT, Text("late"));
    // The slot is emptied before the hand-over, so "late" is not taken for newly dictated text and
    // added a second time.
    EXPECT_TRUE(begin(3).ends_with("SLOT_FREE_TEXT := nothing\n  -> Com_Dictate_Text PRE_ACTION\n"));
}

// While driving, the text in the slot is read out once the recipient is found.
TEST_F(Dictation, newMessageBeginsWithoutTheTextOfAnother)
{
    // The places at which a message begins or its text is dropped. Each must clear the text slot
    // by itself, since the driver can come in through any one of them.
    const struct
    {
        dialog::Id dialog;
        DialogState state;
        unsigned block = 0;
    } cases[] = {
        {dialog::Com_Dictate_NewMessage, DEFAULT},
        {dialog::Com_Dictate_NewMessage, PRE_ACTION, FB_POPUP_CONFIRMED},
        {dialog::Com_Dictate_ShowMenu, POST_ACTION, block::Com_Dictate_ShowMenu::PRESS},
        {dialog::Com_Message_Forward, DEFAULT},
        {dialog::Com_Message_Forward, DEFAULT, block::Com_Message_Forward::FORWARD_EMAIL},
        {dialog::Com_Message_Reply, DEFAULT},
        {dialog::Com_Message_Answer, PRE_ACTION},
        {dialog::Com_Dictate_DeleteAll, DEFAULT},
        {dialog::Com_Dictate_Delete_LastDictation, DEFAULT},
    };
    for (const auto& [dialog, state, block] : cases)
    {
        // Filled again for each case, because a slot emptied by the previous case would let the
        // next one pass without doing anything.
        unit.setStateSlot(SLOT_FREE_TEXT, {{"I am late"}});
        const std::string begun = run(dialog, state, block);
        EXPECT_EQ(unit.slotsOf(dialog).getNumberOfItemsInSlot(SLOT_FREE_TEXT), 0u) << begun;
    }
}

TEST_F(Dictation, withoutItTheMessageStillGetsItsRecipient)
{
    // Only dictation is lost here. The message is already open, so the dialog goes on to the
    // recipient after the prompt, whereas starting a new message in this state finishes.
    unit.variants[res_Speech_Backend_Available] = 0;
    const std::string asked = runOn(HMI_GC_DICTATION, dialog::Com_Dictate_Message, DEFAULT);
    EXPECT_TRUE(
        asked.ends_with("TXT_DICTATION_UNAVAILABLE, 0, 0, true\n  -> Com_Dictate_SelectRecipient ENTERED_BY_INTENT\n"))
        << asked;
}

TEST_F(Dictation, sendingSaysHowItWent)
{
    const auto send = [this] { return runOn(HMI_GC_SMS, dialog::Com_Dictate_MessageSend, DEFAULT); };
    // The screen reached after the press decides what is said: 2020 gives TXT_SEND_SCREEN_2020.
    for (const auto& [reached, said] : {std::pair{2020, "TXT_SEND_SCREEN_2020"}, {1631, "TXT_SEND_SCREEN_1631"}})
    {
        unit.answer(request::HMI_Check_Button_Visible_And_Enabled, available);
        leadTo(reached);
        EXPECT_EQ(outcome(send()), std::string("System_Prompt_Execute ") + said + ", 0, 0, true");
    }
    // The send button is visible but disabled in both passes. With a recipient, the dialog says
    // that it cannot send; without one, it also names the missing recipient and returns to the
    // message.
    for (const bool recipient : {true, false})
    {
        unit.answer(request::HMI_Check_Button_Visible_And_Enabled, disabled);
        unit.answer(request::Com_Message_Check_Content_Filled, {.results = {true, false, recipient}});
        const std::string refused = send();
        EXPECT_TRUE(has("TXT_CANNOT_SEND", refused));
        // Compares two truth values, so it also fails if the recipient is called missing although
        // there is one.
        EXPECT_EQ(has("TXT_RECIPIENT_MISSING, 0, 0, true\n  -> Com_Dictate_Message DEFAULT\n", refused), !recipient);
    }
}

TEST_F(Dictation, deletesReadsOutAndChoosesTheLanguageWithTheButtonsOfTheText)
{
    const struct
    {
        dialog::Id dialog;
        int reached;
        // The screen in this text is the one reached, not the one where the dialog starts. So it
        // is the press after the screen change that counts, such as 7023 on the popup that the
        // first press has opened.
        const char* pressed;
    } cases[] = {
        {dialog::Com_Dictate_DeleteAll, HMI_GC_DELETE_ALL_POPUP, "HMI_GC_DELETE_ALL_POPUP, 7023, 0"},
        {dialog::Com_Dictate_Delete_LastDictation, HMI_GC_DELETE_LAST_POPUP, "HMI_GC_DELETE_LAST_POPUP, 7023, 0"},
        {dialog::Com_Dictate_Delete_LastDictation, HMI_GC_DELETE_POPUP, "HMI_GC_DELETE_POPUP, 7023, 0"},
        {dialog::Com_Dictate_ReadOut_LastBlock_Button, HMI_GC_DICTATION_2, "HMI_GC_DICTATION_2, 5927, 0"},
        {dialog::Com_Dictate_VoiceInputLanguage, HMI_GC_DICTATION_2, "HMI_GC_DICTATION_2, 5929, 0"},
    };
    for (const auto& [dialog, reached, pressed] : cases)
    {
        // Hidden but enabled: a dialog that insisted on visibility would not press here, and the
        // expected press would be missing from the record.
        unit.answer(request::HMI_Check_Button_Visible_And_Enabled, {.results = {false, true}}); // it need not be seen
        leadTo(reached);
        const std::string done = runOn(HMI_GC_DICTATION, dialog, ENTERED_BY_INTENT);
        EXPECT_TRUE(has(std::string("HMI_GraphicalContext_Execute ") + pressed, done)) << done;
    }
}

TEST_F(Dictation, commandsOnTheTextMeanSomethingElseElsewhere)
{
    const struct
    {
        dialog::Id dialog;
        int screen;
        // In the form that outcome() returns: the last line without its indent, and without
        // FINISHED. A prompt and a hand-over can so stand in one table.
        const char* outcome;
    } cases[] = {
        {dialog::Com_Dictate_DeleteAll, HMI_GC_EMAIL, "-> Com_Dictate_NewMessage PRE_ACTION"},
        {dialog::Com_Dictate_DeleteAll, HMI_GC_MAP, "System_Prompt_Execute TXT_NOT_ON_THIS_SCREEN, 0, 0, true"},
        {dialog::Com_Dictate_Delete_LastDictation, HMI_GC_DIAL_PAD, "-> Com_DialNumber_Call DEFAULT FB_DIGITS_DELETE"},
        {dialog::Com_Dictate_Delete_LastDictation, HMI_GC_SMS, "-> Com_Dictate_NewMessage PRE_ACTION"},
        {dialog::Com_Dictate_Delete_LastDictation, HMI_GC_SMS_THREAD, "-> Com_MessageDelete PRE_ACTION"},
        {dialog::Com_Dictate_ConfirmText, HMI_GC_SMS, "System_Prompt_Execute TXT_NOT_ON_THIS_SCREEN, 0, 0, true"},
    };
    // The same command is sorted by screen: deleting the last dictation removes digits on the dial
    // pad, starts over in an SMS and deletes a message in a thread.
    for (const auto& [dialog, screen, end] : cases) EXPECT_EQ(outcome(runOn(screen, dialog, ENTERED_BY_INTENT)), end);
}
