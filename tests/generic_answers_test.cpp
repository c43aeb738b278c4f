// "Cancel", "back", "new entry" and the other answers that belong to no dialog in particular.

#include "dialogs.h"

using namespace Speech;

using GenericAnswers = Dialogs;

TEST_F(GenericAnswers, endWhereNothingWasAsked)
{
    // Each of the three is entered without a question before it, and the whole record must be the
    // end: no prompt and no request.
    for (const auto answer : {dialog::Confirm, dialog::Negate, dialog::NBestListEntry})
        EXPECT_EQ(run(answer, ENTERED_BY_INTENT), "\n  FINISHED\n");
}

TEST_F(GenericAnswers, cancelKeepsTheMessageThatWasToBeDeleted)
{
    // With no screen set, the context is reported as 0 and Cancel goes through its DEFAULT state
    // to the prompt.
    EXPECT_EQ(run(dialog::Cancel, ENTERED_BY_INTENT), R"(
  HMI_GraphicalContext_Get = 0, 0, 0
  -> Cancel DEFAULT
  System_Prompt_Execute TXT_CANCEL, 0, 0, true
  FINISHED
)");
    // With the popup open, the same entry takes the block KEEP_MESSAGE instead, and the popup is
    // dealt with before "cancel" is acknowledged.
    unit.screen = HMI_GC_DELETE_POPUP;
    EXPECT_EQ(run(dialog::Cancel, ENTERED_BY_INTENT), R"(
  HMI_GraphicalContext_Get = HMI_GC_DELETE_POPUP, 0, 0
  -> KEEP_MESSAGE
  HMI_GraphicalContext_Execute HMI_GC_DELETE_POPUP, 7024, 0 = HMI_GC_DELETE_POPUP
  System_Prompt_Execute TXT_CANCEL, 0, 0, false
  FINISHED
)");
}

TEST_F(GenericAnswers, backPressesTheButtonUnlessAnAddressIsBeingEntered)
{
    // The screen is asked for twice: before the button is pressed, to decide whether to press it,
    // and afterwards, to find the dialog to go on with, here Nav_Map.
    const char* const pressesTheButton = R"(
  -> Back PRE_ACTION
  HMI_GraphicalContext_Get = HMI_GC_MAP, 0, 0
  -> Back DEFAULT
  HMI_PressBackButton
  -> SAY_BACK
  System_Prompt_Execute TXT_BACK, 0, 0, true
  -> FB_BACK_CONTEXT_CHECK
  HMI_GraphicalContext_Get = HMI_GC_MAP, 0, 0
  -> Nav_Map PTT
)";
    unit.screen = HMI_GC_MAP;
    EXPECT_EQ(run(dialog::Back, ENTERED_BY_INTENT), pressesTheButton);
    // Set only once for all the runs that follow. The variant has to survive each of them, or the
    // later screens would get the plain button press.
    unit.variants[dyn_Nav_AddressInput_OneShot_JP] = 1;
    unit.screen = 572; // where one of its parts is entered: the address goes on
    // The record is not looked at. The run is there for what it leaves behind: the two screens
    // below must still find the address being entered.
    run(dialog::Back, ENTERED_BY_INTENT);
    for (const Screen ofAddress : {HMI_GC_DESTINATION_DETAILS, HMI_GC_JP_ADDRESS_LIST})
    {
        unit.screen = ofAddress;
        EXPECT_TRUE(run(dialog::Back, ENTERED_BY_INTENT)
                        .ends_with("\n  -> Nav_Set_DestinationByAddress_JP POST_ACTION CORRECT_LAST_LEVEL\n"));
    }
}

// The driver has broken off a question with another command.
TEST_F(GenericAnswers, answerAQuestionOnlyWhileItIsAsked)
{
    const struct
    {
        dialog::Id asks;
        intent::Id answer;
        dialog::Id usual;
    } cases[] = {
        {dialog::Tvn_Logbook_DeleteAllData, intent::Gen_Confirm, dialog::DefaultTarget},
        {dialog::Tvn_Logbook_DeleteAllData, intent::Gen_Cancel, dialog::Cancel},
    };
    // First the answer must lead to the dialog that asks, then, after another dialog has run, to
    // its usual target. Without the first check the second would prove nothing, so it is an
    // ASSERT.
    for (const auto& [asks, answer, usual] : cases)
    {
        run(asks, DEFAULT);
        ASSERT_EQ(unit.targetOf(answer).dialogId(), asks);
        run(dialog::Tvn_Logbook_Manage, DEFAULT);
        EXPECT_EQ(unit.targetOf(answer).dialogId(), usual);
    }
}

TEST_F(GenericAnswers, newEntryAsksTheLastQuestionAnew)
{
    // Makes the disambiguation the last dialog that has listened, which is the one NewEntry has to
    // return to. It comes back in at PRE_ACTION, not at RECOG.
    run(dialog::Intent_Listener_Disambiguation, RECOG);
    EXPECT_EQ(run(dialog::NewEntry, ENTERED_BY_INTENT), R"(
  -> NewEntry DEFAULT
  -> Intent_Listener_Disambiguation PRE_ACTION
)");
}

// It asks as often as the driver wants, and presses nothing.
TEST_F(GenericAnswers, newEntryAsksTheSameQuestionAndDoesNothingElse)
{
    // Holds for all rows. The table starts every dialog directly at the block that asks, on the
    // screen that belongs to it.
    unit.codings = {CODING_NAVIGATION, CODING_NAV_REGION_ECEUS};
    const struct
    {
        int screen;
        dialog::Id dialog;
        DialogState state;
        unsigned block;
        const char* question;
    } cases[] = {
        {HMI_GC_SMS, dialog::Com_Dictate_NewMessage, PRE_ACTION, FB_POPUP_QUESTION_PAD, "TXT_DISCARD_QUESTION"},
        {HMI_GC_EMAIL_ACCOUNTS, dialog::Com_Contacts_SelectEmailAccount, DEFAULT, FB_ENTRY, "TXT_WHICH_EMAIL_ACCOUNT"},
        {HMI_GC_DEVICE_LIST, dialog::VoZ_Connections_Bluetooth_Delete_Device_Before_Adding_New, DEFAULT, FB_ENTRY,
         "TXT_DELETE_WHICH_DEVICE"},
        {HMI_GC_OVERWRITE_TRIP_POPUP, dialog::Nav_Popup_OverwriteTrip, DEFAULT, FB_ENTRY, "TXT_REPLACE_TRIP_QUESTION"},
        {HMI_GC_GUIDANCE_YES_NO, dialog::Nav_RouteGuidanceOn, DEFAULT, FB_NBEST_VOICEPAD_TEXTS, "TXT_YES_NO_QUESTION"},
        {HMI_GC_MAP, dialog::Nav_ChangeMapScale, DEFAULT, block::Nav_ChangeMapScale::ASK_FOR_SCALE, "TXT_WHICH_MAP_SCALE"},
        {HMI_GC_JOURNEYS, dialog::Nav_SavedTrips, DEFAULT, FB_ENTRY, "TXT_WHAT_TO_DO"},
        {HMI_GC_COM_MENU, dialog::Nav_QORAssistAddressEntry, PRE_ACTION, FB_ASSIST_QUESTION, "TXT_WHAT_TO_DO"},
        {HMI_GC_POI_DETAILS, dialog::Nav_POI_Show, POST_ACTION, block::Nav_POI_Show::OFFER_DETAILS,
         "TXT_POI_DETAILS_PROMPT"},
        {HMI_GC_CONTACT_ADDRESSES, dialog::Com_Contacts_Navigate, DEFAULT, FB_CONTACT_NAVIGATE_ADDRESSES,
         "TXT_WHICH_ADDRESS_TYPE"},
        {HMI_GC_CALL_LIST, dialog::Com_Calls, DEFAULT, FB_LIST_HELP_TEXTS, "TXT_WHICH_CALL"},
        {HMI_GC_LOGBOOK, dialog::Tvn_Logbook_Manage, DEFAULT, FB_ENTRY, "TXT_WHAT_ABOUT_TRIP"},
        {HMI_GC_DELETE_LOGBOOK, dialog::Tvn_Logbook_DeleteAllData, DEFAULT, FB_ENTRY, "TXT_DELETE_LOGBOOK_QUESTION"},
        {HMI_GC_USB, dialog::Ent_FM, PRE_ACTION, FB_FM_FROM_FREQUENCY, "TXT_WHICH_FREQUENCY"},
    };
    for (const auto& [screen, dialog, state, block, question] : cases)
    {
        unit.screen = screen;
        unit.start(dialog, state, block);
        // Twice, because the first new entry must leave the question in place for the second one.
        for (int i = 0; i < 2; ++i)
        {
            // Throws away what was recorded by the start. The question stands there already, and
            // finding it would say nothing about the new entry.
            unit.takeRecord();
            unit.say(intent::Gen_NewEntry);
            const std::string record = unit.takeRecord();
            EXPECT_TRUE(unit.listening());
            expectPart(record, question);
            // Asking for the screen is allowed, changing it is not: "HMI_GraphicalContext_Get =
            // ..." does not match, "HMI_GraphicalContext_Execute HMI_GC_..." does. Choosing a menu
            // entry or setting a filter is ruled out as well.
            EXPECT_FALSE(has("_Execute HMI_", record) || has("MenuEntry", record) || has("Filter", record)) << record;
        }
    }
}

// After push-to-talk nothing is asked: the dialogs of these screens would start guidance, change the source or end.
TEST_F(GenericAnswers, newEntryAfterPushToTalkOnlyListensAgain)
{
    for (const Screen screen : {HMI_GC_MAP, HMI_GC_GUIDANCE_MAP, HMI_GC_RESUME_GUIDANCE_POPUP,
                                HMI_GC_GUIDANCE_QUESTION_POPUP, HMI_GC_USB, HMI_GC_NAV_SETTINGS})
    {
        unit.screen = screen;
        unit.start(dialog::EVENT_START, PTT);
        // Counted before anything is said, to compare with the count after the new entry: the
        // driver must be able to say as much as he could after push-to-talk.
        const auto rules = unit.rules().size();
        unit.say(intent::Gen_Help); // is no question either
        unit.takeRecord();
        unit.say(intent::Gen_NewEntry);
        const std::string record = unit.takeRecord();
        EXPECT_TRUE(unit.listening());
        EXPECT_EQ(unit.rules().size(), rules);
        expectPart(record, "TXT_GENERIC_START");
        // Stricter than in the test above: here not even the screen may be asked for.
        EXPECT_FALSE(has("HMI_", record)) << record;
    }
}

// "What else?" is no question to ask anew either. In China the dialog of this screen would start what he has just declined.
TEST_F(GenericAnswers, newEntryStartsNoGuidanceThatWasDeclined)
{
    unit.codings = {CODING_NAVIGATION, CODING_NAV_REGION_CN, CODING_NAV_DEST_INPUT};
    unit.screen = HMI_GC_DESTINATION_DETAILS;
    // Starts at the question itself, so that the "no" that follows declines the guidance.
    unit.start(dialog::Nav_RouteGuidanceOn, PRE_ACTION, FB_GUIDANCE_START_QUESTION);
    unit.say(intent::Gen_Negate);
    // Drops the record of the question and of the refusal, so that only the reaction to the new
    // entry is checked.
    unit.takeRecord();
    unit.say(intent::Gen_NewEntry);
    const std::string record = unit.takeRecord();
    EXPECT_TRUE(unit.listening());
    // The generic start prompt shows that it listens afresh. Any HMI_ request in the record would
    // mean that the dialog of the screen had been entered.
    expectPart(record, "TXT_GENERIC_START");
    EXPECT_FALSE(has("HMI_", record)) << record;
}

// The question was whether to add an address to the contact, or which one is meant.
TEST_F(GenericAnswers, newEntrySavesNoAddress)
{
    // The contact has to be known before the dialog runs. Entering at PRE_ACTION must then bring
    // the question and leave the saving to the driver's answer.
    unit.setStateSlot(SLOT_CONTACT, {{"7"}});
    const std::string record = run(dialog::Com_Contacts_Navigate, PRE_ACTION);
    EXPECT_EQ(record.find("SaveContact"), std::string::npos) << record;
    EXPECT_NE(record.find("TXT_ADD_ADDRESS_QUESTION"), std::string::npos) << record;
}

TEST_F(GenericAnswers, dummyRunsThePrompter)
{
    // The whole record is compared, so the order counts too: prepare, execute and stop the
    // prompter, then show the popup.
    EXPECT_EQ(run(dialog::Dummy, DEFAULT), R"(
  System_Dummy
  System_Prompter_Prepare
  System_Prompt_Execute
  System_Prompter_Stop
  HMI_Speech_Server_Popup_Show
  FINISHED
)");
}
