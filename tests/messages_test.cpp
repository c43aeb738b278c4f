// Messages: their lists, what can be done with one that is shown, and the calendar, tasks and notes beside them.

#include "dialogs.h"

using namespace Speech;
using headunit::Answer;

namespace
{
// The first result stands for visible or available, the second for enabled. hidden and disabled
// each differ from available in one of them only.
const Answer available{.results = {true, true}}, hidden{.results = {false, true}}, disabled{.results = {true, false}};

class Messages : public Dialogs
{
protected:
    // The common ground of a car with SMS, e-mail and read-out. The tests take single items away
    // or add the statuses for dictation, calendar and tasks.
    Messages()
    {
        unit.codings = {
            CODING_OFFICE,     CODING_NEW_MESSAGES, CODING_PHONE_MESSAGES, CODING_SPEECH_BACKEND,  CODING_READ_OUT,
            CODING_READ_OUT_2, CODING_SMS,          CODING_EMAIL,          CODING_MEETING_REMINDER};
        unit.variants[res_OFFICE_DICATION_SUPPORTED_BY_SPEECH] = 1;
        unit.variants[res_OFFICE_SEND_SMS_SUPPORTED_BY_DEVICE] = 1;
    }

    // Each call supplies one answer, and the answers are used in the order of the calls. A dialog
    // that checks three times needs three calls.
    void button(const Answer& state) { unit.answer(request::HMI_Check_Button_Visible_And_Enabled, state); }
    void entry(const Answer& state) { unit.answer(request::HMI_MenuEntry_CheckAvailable, state); }
};

// FINISHED is part of the text, so a match at the end of a record also shows that the dialog hands
// over to no other.
std::string closing(const std::string& text) { return "\n  System_Prompt_Execute " + text + ", 0, 0, true\n  FINISHED\n"; }
} // namespace

TEST_F(Messages, listOpensWhereTheVehicleHasIt)
{
    // Types 1 and 3 both open the SMS list, but need different things: without
    // CODING_PHONE_MESSAGES type 1 still opens it and type 3 is refused. Without the status for
    // sending SMS, type 1 is told that no message can be written, while types 2 and 7 are not
    // affected. Type 2 depends on CODING_OFFICE, type 4 does not.
    const struct
    {
        int type;
        unsigned missing; // a coding or a status
        bool entry;       // of the menu
        const char* end;
    } cases[] = {
        {3, 0, true, "SMS_LIST"},
        {1, CODING_PHONE_MESSAGES, true, "SMS_LIST"},
        {3, CODING_PHONE_MESSAGES, true, "FUNCTION_NOT_AVAILABLE"},
        {1, res_OFFICE_SEND_SMS_SUPPORTED_BY_DEVICE, true, "CANNOT_WRITE_MESSAGE"},
        {2, res_OFFICE_SEND_SMS_SUPPORTED_BY_DEVICE, true, "EMAIL_LIST"},
        {2, CODING_OFFICE, true, "FUNCTION_NOT_AVAILABLE"},
        {4, CODING_OFFICE, true, "ONLINE_MESSAGE_LIST"},
        {4, res_SERVICES_QORMessages_Supported, true, "FUNCTION_NOT_AVAILABLE"},
        {7, res_OFFICE_SEND_SMS_SUPPORTED_BY_DEVICE, true, "SMS_LIST"},
        {2, 0, false, "FUNCTION_NOT_AVAILABLE"},
    };
    unit.variants[res_SPEECHMODE_SHORT_ACTIVE] = 1;
    for (const auto& [type, missing, offered, end] : cases)
    {
        // Everything a row can take away is put back first, so that the rows do not add up.
        unit.variants[res_SERVICES_QORMessages_Supported] = 1;
        unit.variants[res_OFFICE_SEND_SMS_SUPPORTED_BY_DEVICE] = 1;
        unit.codings.insert({CODING_OFFICE, CODING_PHONE_MESSAGES});
        // The row does not say whether missing is a coding or a status, so the number is taken out
        // of both. Erasing what the set does not hold changes nothing, which also covers the rows
        // with 0.
        unit.codings.erase(missing);
        unit.variants[missing] = 0;
        // A function answers however many entries the dialog checks, where entry supplies a single
        // answer. offered is copied into it, because unit keeps the function beyond this
        // statement.
        unit.improvise = [&, shown = offered](const std::string& request) -> std::optional<Answer>
        {
            if (request == "HMI_MenuEntry_CheckAvailable") return shown ? available : disabled;
            return std::nullopt;
        };
        unit.slotsOf(dialog::Com_Messages).setSlotValue(SLOT_RECOG_MESSAGE_TYPE, type);
        const std::string shown = run(dialog::Com_Messages, PROCESS_SLOTINPUT);
        EXPECT_TRUE(has(std::string("TXT_") + end, shown)) << type << ' ' << missing << shown;
    }
}

TEST_F(Messages, onlyListOpensUnasked)
{
    // Three lists are looked at in turn. The first is disabled and the second hidden, so the third
    // opens without a question.
    entry(disabled);
    entry(hidden);
    entry(available);
    EXPECT_TRUE(has("HMI_GraphicalContext_Set HMI_GC_QOR_MESSAGES_LIST, 0, 0", run(dialog::Com_Messages, PRE_ACTION)));
    // With all three hidden, there is no list left to open.
    for (int i = 0; i < 3; ++i) entry(hidden);
    EXPECT_TRUE(runOn(HMI_GC_MAP, dialog::Com_Messages, PRE_ACTION).ends_with(closing("TXT_NOT_POSSIBLE_NOW")));
}

// "Show messages" and "next message" mean those on display, also if they are about the traffic.
TEST_F(Messages, trafficMessagesHaveTheirOwnDialog)
{
    EXPECT_TRUE(runOn(HMI_GC_TRAFFIC_MESSAGE, dialog::Com_Messages, ENTERED_BY_INTENT)
                    .ends_with("-> Nav_TrafficInfo_Details ENTERED_BY_INTENT\n"));
    // The line number passes from one dialog's slot to another: the 3 heard here arrives as
    // SLOT_LIST_LINE, together with a feedback that the plain command above does not carry.
    unit.slotsOf(dialog::Com_Messages).setSlotValue(SLOT_RECOG_LINE_NUMBER, 3);
    EXPECT_TRUE(
        runOn(HMI_GC_TRAFFIC_MESSAGES, dialog::Com_Messages, ENTERED_BY_INTENT)
            .ends_with("SLOT_LIST_LINE := \"3\"\n  -> Nav_TrafficInfo_Details PRE_ACTION FB_TRAFFIC_MESSAGE_COUNT\n"));
    EXPECT_TRUE(runOn(HMI_GC_TRAFFIC_MESSAGES, dialog::Com_Message_Skip, ENTERED_BY_INTENT)
                    .ends_with("-> Nav_TrafficInfo_Details ENTERED_BY_INTENT FB_SKIP_COUNT\n"));
}

TEST_F(Messages, listOffersToWriteOneWhereTheDriverCanDictate)
{
    unit.improvise = [](const std::string& request) -> std::optional<Answer>
    {
        if (request == "HMI_MenuEntry_CheckAvailable") return available;
        return std::nullopt;
    };
    // Together with the status for sending e-mail below, these make it possible to dictate an
    // e-mail. The status for a new SMS stays unset.
    for (const Status possible : {res_LastRecognitionResult_OffboardServerStatus, res_Speech_Backend_Available,
                                  res_Speech_Backend_Active, res_OFFICE_DICATION_NEW_EMAIL_POSSIBLE})
        unit.variants[possible] = 1;
    unit.variants[res_OFFICE_SEND_EMAIL_SUPPORTED_BY_DEVICE] = 1;
    EXPECT_TRUE(has("Set HMI_GC_EMAIL_LIST, 560, 0", run(dialog::Com_Message_Emails, PRE_ACTION)));
    // "Yes" passes type 2, e-mail, straight on to dictation; the driver is not asked for the type
    // again.
    EXPECT_EQ(hear(intent::Gen_Confirm), "\n  Com_Message_New 2\n  -> Com_Dictate_Message DEFAULT\n");

    // "No" belongs to this question alone.
    runOn(HMI_GC_SMS_THREAD, dialog::Com_Messages_SMS_SMSThread, DEFAULT);
    // Another dialog has run in between, so "no" must be back at the default target. One left over
    // would let a later "no" answer a question that is closed.
    EXPECT_EQ(unit.targetOf(intent::Gen_Negate).dialogId(), dialog::DefaultTarget);

    const std::string shown = run(dialog::Com_Messages_SMS, PRE_ACTION);
    EXPECT_TRUE(has("Set HMI_GC_SMS_LIST, 0, 0", shown)) << shown;
    EXPECT_TRUE(has("TXT_SMS_LIST", shown)) << shown;
}

TEST_F(Messages, categoryIsAnnounced)
{
    const auto announce = [this](int category)
    {
        // The whole record is compared below, so nothing but the prompt and the hand-over may
        // happen. Category 9 is announced with TXT_MESSAGE_FILTER_3, like 3 itself.
        unit.slotsOf(dialog::Com_Messages_QORMessages_Filter).setSlotValue(SLOT_MESSAGE_TYPE, category);
        return run(dialog::Com_Messages_QORMessages_Filter, DEFAULT, FB_MESSAGE_FILTER_PROMPT);
    };
    for (const int category : {3, 9}) // an unknown one sounds like the last
        EXPECT_EQ(announce(category), "\n  System_Prompt_Execute int(TXT_MESSAGE_FILTER_3), 0, 0, true\n"
                                      "  -> Com_Messages PRE_ACTION\n");
}

TEST_F(Messages, actionsPressTheButtonOfTheView)
{
    // The screen that is shown and the one whose button is pressed are often two: on
    // HMI_GC_EMAIL_DETAILS, deleting presses a button of HMI_GC_EMAIL_DETAILS_2. Reply and forward
    // share button 3927 there; among the actions of an e-mail, forward has its own, 3993. The rows
    // with HMI_GC_MAP show what is tried where no message is on display: deleting takes the online
    // message, forwarding the SMS thread.
    const struct
    {
        dialog::Id dialog;
        int screen;
        const char* pressed;
    } cases[] = {
        {dialog::Com_Message_Start_Readout, HMI_GC_MEETING_REMINDER_2, "HMI_GC_MEETING_REMINDER, 3118, 0"},
        {dialog::Com_Message_Start_Readout, HMI_GC_EMAIL_DETAILS, "HMI_GC_EMAIL_DETAILS_2, 3136, 0"},
        {dialog::Com_Message_Start_Readout, HMI_GC_SMS_THREAD_2, "HMI_GC_SMS_THREAD, 6516, 0"},
        {dialog::Com_Message_Start_Readout, HMI_GC_DICTATION, "HMI_GC_DICTATION_2, 5928, 0"},
        {dialog::Com_MessageDelete, HMI_GC_EMAIL_DETAILS, "HMI_GC_EMAIL_DETAILS_2, 3137, 0"},
        {dialog::Com_MessageDelete, HMI_GC_SMS_THREAD, "HMI_GC_SMS_THREAD_2, 3399, 0"},
        {dialog::Com_MessageDelete, HMI_GC_MAP, "HMI_GC_ONLINE_MESSAGE, 2816, 0"},
        {dialog::Com_Message_MarkAsUnread, HMI_GC_EMAIL_DETAILS, "HMI_GC_EMAIL_DETAILS_2, 3378, 0"},
        {dialog::Com_Message_Reply, HMI_GC_SMS_THREAD_2, "HMI_GC_SMS_THREAD, 3392, 0"},
        {dialog::Com_Message_Reply, HMI_GC_EMAIL_DETAILS, "HMI_GC_EMAIL_DETAILS_2, 3927, 0"},
        {dialog::Com_Message_Answer, HMI_GC_SMS_THREAD_2, "HMI_GC_SMS_THREAD, 3392, 0"},
        {dialog::Com_Message_Forward, HMI_GC_EMAIL_DETAILS, "HMI_GC_EMAIL_DETAILS_2, 3927, 0"},
        {dialog::Com_Message_Forward, HMI_GC_EMAIL_ACTIONS, "HMI_GC_EMAIL_ACTIONS, 3993, 0"},
        {dialog::Com_Message_Forward, HMI_GC_MAP, "HMI_GC_SMS_THREAD_2, 3397, 0"},
        {dialog::Com_Message_CallSender, HMI_GC_SMS_THREAD, "HMI_GC_SMS_THREAD_2, 3395, 0"},
        {dialog::Com_Message_StoreAsContact, HMI_GC_EMAIL_DETAILS, "HMI_GC_EMAIL_DETAILS_2, 3361, 0"},
        {dialog::Com_Message_UseDetails, HMI_GC_EMAIL_DETAILS, "HMI_GC_EMAIL_DETAILS, 3377, 0"},
        {dialog::Com_Message_ShowSender, HMI_GC_SMS_THREAD, "HMI_GC_SMS_THREAD_2, 3396, 0"},
        {dialog::Com_Meeting_Readout, HMI_GC_MEETING_REMINDER, "HMI_GC_MEETING_REMINDER, 3118, 0"},
        {dialog::Com_Meeting_Reminder, HMI_GC_MEETING_REMINDER, "HMI_GC_MEETING_REMINDER, 3119, 0"},
    };
    // All buttons are available throughout this test, however many are checked, so the refusals at
    // the end come from the screen and not from a button.
    unit.improvise = [](const std::string& request) -> std::optional<Answer>
    {
        if (request == "HMI_Check_Button_Visible_And_Enabled") return available;
        return std::nullopt;
    };
    for (const auto& [dialog, screen, pressed] : cases)
    {
        const std::string done = runOn(screen, dialog, ENTERED_BY_INTENT);
        EXPECT_TRUE(has(std::string("HMI_GraphicalContext_Execute ") + pressed, done)) << done;
    }
    // Reading out and using the details name the screen as the reason; the other three only say
    // that it is not possible now.
    for (const auto& [dialog, screen, refusal] :
         {std::tuple{dialog::Com_Message_Start_Readout, HMI_GC_MAP, "TXT_NOT_ON_THIS_SCREEN"},
          {dialog::Com_Message_UseDetails, HMI_GC_SMS_THREAD_2, "TXT_NOT_ON_THIS_SCREEN"},
          {dialog::Com_Message_MarkAsUnread, HMI_GC_SMS_THREAD, "TXT_NOT_POSSIBLE_NOW"},
          {dialog::Com_Message_CallSender, HMI_GC_EMAIL_DETAILS, "TXT_NOT_POSSIBLE_NOW"},
          {dialog::Com_Message_StoreAsContact, HMI_GC_ONLINE_MESSAGE, "TXT_NOT_POSSIBLE_NOW"}})
        EXPECT_TRUE(runOn(screen, dialog, ENTERED_BY_INTENT).ends_with(closing(refusal)));
}

TEST_F(Messages, deletionIsConfirmedFirst)
{
    // Each kind of message has a question of its own, but SMS and online messages share the
    // closing text.
    const struct
    {
        int screen;
        const char *question, *done;
    } cases[] = {
        {HMI_GC_EMAIL_DETAILS_2, "TXT_DELETE_EMAIL_QUESTION", "TXT_EMAIL_DELETED"},
        {HMI_GC_SMS_THREAD, "TXT_DELETE_SMS_QUESTION", "TXT_MESSAGE_DELETED"},
        {HMI_GC_ONLINE_MESSAGE, "TXT_DELETE_ONLINE_MESSAGE_QUESTION", "TXT_MESSAGE_DELETED"},
    };
    for (const auto& [screen, question, done] : cases)
    {
        button(available);
        EXPECT_TRUE(has(question, runOn(screen, dialog::Com_MessageDelete, PRE_ACTION)));
        // Both ways to the popup must give exactly this record: button 7023 is pressed first, and
        // only then is the deletion announced.
        const std::string deleted =
            "\n  HMI_GraphicalContext_Execute HMI_GC_DELETE_POPUP, 7023, 0 = HMI_GC_DELETE_POPUP" + closing(done);
        // The popup is put on display by hand before the question is answered, since "yes" has to
        // press a button of it.
        unit.screen = HMI_GC_DELETE_POPUP;
        EXPECT_EQ(hear(intent::Gen_Confirm), deleted);

        // Now the popup is already shown when push-to-talk is pressed. The screen beneath it is
        // what tells the kind of message, and so which closing text follows.
        unit.parentScreens = {screen};
        runOn(HMI_GC_DELETE_POPUP, dialog::Com_MessageDelete, PTT);
        EXPECT_EQ(hear(intent::Gen_Confirm), deleted);

        // The "yes" above has finished the dialog, so it is entered afresh before the "no", which
        // presses 7024 instead of 7023.
        runOn(HMI_GC_DELETE_POPUP, dialog::Com_MessageDelete, PTT);
        EXPECT_TRUE(has("HMI_GraphicalContext_Execute HMI_GC_DELETE_POPUP, 7024, 0", hear(intent::Gen_Negate)));
    }
    // While messages are loaded, only an SMS can be deleted.
    unit.variants[res_OFFICE_MESSAGES_DATA_LOADING] = 1;
    // The question may come for HMI_GC_SMS_THREAD only, although the button is available in all
    // three rows.
    for (const auto& [screen, question, done] : cases)
    {
        button(available);
        EXPECT_EQ(has(question, runOn(screen, dialog::Com_MessageDelete, PRE_ACTION)), screen == HMI_GC_SMS_THREAD);
    }
}

TEST_F(Messages, replyFindsItsButtonAmongTheActions)
{
    // The order of these calls is the course of the dialog. The button of the details is available
    // and leads to the actions; there the first candidate is disabled, the second is pressed and
    // leads to the e-mail.
    button(available);
    leadTo(HMI_GC_EMAIL_ACTIONS);
    button(disabled);
    button(available);
    leadTo(HMI_GC_EMAIL);
    const std::string replied = runOn(HMI_GC_EMAIL_DETAILS, dialog::Com_Message_Reply, PRE_ACTION);
    EXPECT_TRUE(has("Execute HMI_GC_EMAIL_ACTIONS, 3991, 0, HMI_GC_EMAIL =", replied)) << replied;
    EXPECT_TRUE(replied.ends_with("-> Com_Dictate_Message DEFAULT\n")) << replied;

    EXPECT_TRUE(runOn(HMI_GC_MAP, dialog::Com_Message_Reply, PRE_ACTION).ends_with(closing("TXT_NOT_POSSIBLE_NOW")));
}

// "Answer by e-mail", then just "answer"
TEST_F(Messages, typeCountsForOneRequest)
{
    // withType is the end with type 2; without is what follows when the same dialog starts again
    // and no type has been given.
    const struct
    {
        dialog::Id dialog;
        const char *withType, *without;
    } cases[] = {
        {dialog::Com_Message_Reply, "-> Com_Dictate_NewMessage PRE_ACTION\n", "TXT_NOT_POSSIBLE_NOW"},
        {dialog::Com_Messages, "-> Com_Message_Emails PRE_ACTION\n", "-> Com_Messages PRE_ACTION"},
    };
    for (const auto& [dialog, withType, without] : cases)
    {
        unit.slotsOf(dialog).setSlotValue(SLOT_RECOG_MESSAGE_TYPE, 2);
        EXPECT_TRUE(runOn(HMI_GC_SMS_LIST, dialog, ENTERED_BY_INTENT).ends_with(withType));
        // The slot is not touched in between. If the 2 were still in it, this run would end like
        // the one before.
        const std::string next = run(dialog, ENTERED_BY_INTENT);
        EXPECT_TRUE(has(without, next)) << next;
    }
}

// The button can be hidden because the e-mail is unread already.
TEST_F(Messages, unreadIsNotMarkedAgain)
{
    button(hidden);
    unit.variants[dyn_messages_unread] = 1;
    const std::string marked = runOn(HMI_GC_EMAIL_DETAILS, dialog::Com_Message_MarkAsUnread, PRE_ACTION);
    // Nothing is pressed, yet the driver hears that the message is unread and not a refusal: what
    // was asked for is already so.
    EXPECT_FALSE(has("HMI_GraphicalContext_Execute", marked)) << marked;
    EXPECT_TRUE(marked.ends_with(closing("TXT_MESSAGE_UNREAD"))) << marked;
}

TEST_F(Messages, menuOfDictationFindsTheKindOfMessage)
{
    // The two screens at the end are the same in both texts, so the list and its button tell the
    // kinds apart.
    const std::string sms = "Execute HMI_GC_SMS_LIST, 2370, 0, HMI_GC_SMS, HMI_GC_EMAIL";
    const std::string email = "Execute HMI_GC_EMAIL_LIST, 560, 0, HMI_GC_SMS, HMI_GC_EMAIL";
    // A list on display settles the kind, even if that kind cannot be written: on the SMS list the
    // driver is refused although an e-mail would be possible. On the map the only possible kind is
    // taken, SMS if there is none, and with both the driver is asked.
    const struct
    {
        int screen;
        bool smsPossible, emailPossible;
        std::string outcome;
    } cases[] = {
        {HMI_GC_SMS_LIST, true, true, sms},
        {HMI_GC_SMS_LIST, false, true, "TXT_CANNOT_WRITE_MESSAGE"},
        {HMI_GC_EMAIL_LIST, false, true, email},
        {HMI_GC_MAP, false, true, email},
        {HMI_GC_MAP, true, false, sms},
        {HMI_GC_MAP, false, false, sms},
        {HMI_GC_MAP, true, true, "TXT_WHICH_TYPE_TO_DICTATE"},
    };
    for (const auto& [screen, smsPossible, emailPossible, outcome] : cases)
    {
        unit.variants[res_OFFICE_DICATION_NEW_SMS_POSSIBLE] = smsPossible;
        unit.variants[res_OFFICE_DICATION_NEW_EMAIL_POSSIBLE] = emailPossible;
        const std::string opened = runOn(screen, dialog::Com_Dictate_ShowMenu, ENTERED_BY_INTENT);
        EXPECT_TRUE(has(outcome, opened)) << screen << opened;
    }
    // Answers the question of the last row, which therefore has to stay last.
    EXPECT_TRUE(has(email, hear(intent::Mes_SelectMessageTypeSlot, {{SLOT_RECOG_MESSAGE_TYPE, {{"2"}}}})));
}

TEST_F(Messages, senderIsShownAmongTheContacts)
{
    unit.answer(request::HMI_Check_Button_Visible_And_Enabled, disabled); // being seen is enough
    leadTo(HMI_GC_CONTACT_DETAILS);
    // Number and name come back below as text in two slots, 17 as "17", which is how the contact
    // reaches the dialog that shows it.
    unit.answer(request::Com_Contacts_GetCurrentlySelectedContact, {.results = {17u, Text("Ada")}});
    // Set to 1 here so that the check for 0 at the end shows the dialog clearing it; otherwise
    // that check could pass without the dialog doing so.
    unit.variants[dyn_Com_Contactbook_AskCallContact] = 1;
    const std::string shown = runOn(HMI_GC_SMS_THREAD, dialog::Com_Message_ShowSender, PRE_ACTION);
    EXPECT_TRUE(shown.ends_with("-> Com_Contacts_Show DEFAULT FB_CONTACT_COUNTS\n")) << shown;
    EXPECT_TRUE(has("SLOT_CONTACT := \"17\"\n  SLOT_CONTACT_NAME := \"Ada\"\n", shown)) << shown;
    EXPECT_EQ(unit.variants[dyn_Com_Contactbook_AskCallContact], 0);
}

TEST_F(Messages, calendarTasksAndNotes)
{
    unit.variants[res_OFFICE_CALENDAR] = 1;
    unit.variants[res_OFFICE_TASKS] = 1;
    entry(available);
    EXPECT_TRUE(has("HMI_GC_COM_MENU, 518, 0", run(dialog::Com_Calendar, PRE_ACTION)));
    EXPECT_TRUE(has("HMI_GC_COM_MENU, 519, 0", run(dialog::Com_Tasks, PRE_ACTION)));
    EXPECT_TRUE(has("HMI_MenuEntry_Activate HMI_GC_COM_MENU, 520", run(dialog::Com_Notes, PRE_ACTION)));

    // Calendar and tasks lose their statuses. Notes, for which this test sets no status, are
    // refused through the disabled menu entry.
    unit.variants[res_OFFICE_CALENDAR] = unit.variants[res_OFFICE_TASKS] = 0;
    entry(disabled);
    for (const auto dialog : {dialog::Com_Calendar, dialog::Com_Tasks, dialog::Com_Notes})
        EXPECT_TRUE(run(dialog, PRE_ACTION).ends_with(closing("TXT_NOT_POSSIBLE_NOW")));

    // An app can be the calendar.
    unit.answer(request::Xcap_Apps_GetAppID, {.results = {4}});
    // res_OFFICE_CALENDAR is still 0, so the call that was refused a moment ago now succeeds
    // through app 4 alone.
    EXPECT_TRUE(has("Xcap_Apps_Action 4, ", run(dialog::Com_Calendar, PRE_ACTION)));
}
