// The online services, the apps and the logbook.

#include "dialogs.h"

using namespace Speech;
using headunit::Answer;

namespace
{
// Two refusals in the form that outcome() gives them, so that a test can compare the whole
// outcome.
const std::string notAvailable = "System_Prompt_Execute TXT_FUNCTION_NOT_AVAILABLE, 0, 0, true",
                  notNow = "System_Prompt_Execute TXT_NOT_POSSIBLE_NOW, 0, 0, true";

// The helpers fill in what was heard and run one dialog. What the tests set in unit (variants,
// codings, screen, answers) stays until it is changed, so the steps within a test build on each
// other.
class OnlineServices : public Dialogs
{
protected:
    // All three slots are written on each call, so a name or text from the call before cannot slip
    // into the next one.
    std::string startApp(const char* id, const char* name, const char* text = "")
    {
        unit.slotsOf(dialog::Apps_Menu).setSlot(SLOT_RECOG_APP_ID, {{id}});
        unit.slotsOf(dialog::Apps_Menu).setSlot(SLOT_RECOG_APP_NAME, {{name}});
        unit.slotsOf(dialog::Apps_Menu).setSlot(SLOT_RECOG_APP_TEXT, {{text}});
        return outcome(run(dialog::Apps_Menu, ENTERED_BY_INTENT));
    }
    std::string choose(int option) { return outcome(name(dialog::Tvn_Selection, option, PRE_ACTION)); }
};
} // namespace

// The id 131 leads to Ent_Streamvale whatever the name is. With the id 5 it depends on what was
// heard along with it.
TEST_F(OnlineServices, appsAreStartedAsTheyAreHeard)
{
    unit.variants[res_SPEECHMODE_SHORT_ACTIVE] = 1;
    EXPECT_EQ(startApp("131", "Any"), "-> Ent_Streamvale PRE_ACTION");
    EXPECT_EQ(startApp("5", "Stream Vale"), "-> Ent_Streamvale PRE_ACTION");
    // If both a name and a text were heard, the prompt says the name. The text stands in only
    // where the name is empty, and with neither of them the menu is shown.
    EXPECT_EQ(startApp("5", "stream vale", "Text"),
              R"(System_Prompt_Execute TXT_APP_STARTED, 0, 0, true, "sds_prompttext", u"stream vale")");
    EXPECT_EQ(startApp("5", "", "Text"), R"(System_Prompt_Execute TXT_APP_STARTED, 0, 0, true, "sds_prompttext", u"Text")");
    EXPECT_EQ(startApp("5", ""), "System_Prompt_Execute Apps_ShowTravonetMenu, 0, 0, true");
}

// The answers -1 and 0 both count as having no app. The search then goes to the navigation, online
// only if its coding and the variant for it are set.
TEST_F(OnlineServices, withoutTheAppTheNavigationSearches)
{
    const auto search = [this] { return outcome(run(dialog::Apps_OnlineSearch, PRE_ACTION)); };
    unit.answer(request::Xcap_Apps_GetAppID, {.results = {-1}});
    EXPECT_EQ(search(), "-> Nav_POI_StartEntry PRE_ACTION");
    unit.codings = {CODING_NAVIGATION};
    unit.variants[res_Nav_POI_OnlineSearch_Available] = 1;
    unit.answer(request::Xcap_Apps_GetAppID, {.results = {0}});
    EXPECT_EQ(search(), "-> Nav_POI_Online PRE_ACTION FB_POI_ONLINE_SCREEN");
    // An answer serves one request, so it has to be given again for the next dialog. Apps_Gravix
    // has no search to fall back on and refuses.
    unit.answer(request::Xcap_Apps_GetAppID, {.results = {0}});
    EXPECT_EQ(outcome(run(dialog::Apps_Gravix, PRE_ACTION)), notNow);
}

// The same entry is chosen three times while the conditions change: first nothing is there, then a
// call is in the way, then it works.
TEST_F(OnlineServices, theMenuHasEntries)
{
    EXPECT_EQ(choose(command::Com_ACall), notAvailable);
    unit.codings = {CODING_SPEECH_BACKEND};
    // This replaces the whole map, so only these four are set. The active call is the one thing
    // that still stops the entry, as the next step shows by setting just that to 0.
    unit.variants = {{res_SERVICES_ACALL_CANACTIVATE, 1},
                     {res_SERVICES_ACALL_ISAVAILABLE, 1},
                     {res_TELEPHONE_AT_LEAST_ONE_ACTIVE_CALL, 1},
                     {res_SPEECHMODE_SHORT_ACTIVE, 1}};
    EXPECT_EQ(choose(command::Com_ACall), notNow);
    unit.variants[res_TELEPHONE_AT_LEAST_ONE_ACTIVE_CALL] = 0;
    EXPECT_EQ(choose(command::Com_ACall), "System_Prompt_Execute int(TXT_A_CALL), 0, 0, true");
    // The dialog itself has changed the screen; the test has not set one before.
    EXPECT_EQ(unit.screen, HMI_GC_A_CALL);

    // The entry for the messages asks the HMI first, so the answer has to be waiting before the
    // entry is chosen.
    unit.answer(request::HMI_MenuEntry_CheckAvailable, {.results = {true, true}});
    EXPECT_EQ(choose(command::Com_Travonet_Messages), "System_Prompt_Execute TXT_ONLINE_MESSAGES, 0, 0, true");
    // Under this variant the menu listens for TOPLEVEL_WITHOUT_MEDIA, as the record below shows.
    unit.variants[res_Speech_Dialog_Without_Media] = 1;
    EXPECT_EQ(choose(0), "  help TXT_HELP_HINT"); // no entry: the menu itself
    EXPECT_EQ(run(dialog::Tvn_ShowMenu, DEFAULT, FB_ONLINE_MENU_LISTEN), R"(
  listens for TRAVONET 100, BASIC_COMMANDS 50, APPS 100, TOPLEVEL_WITHOUT_MEDIA 50
    help TXT_HELP_HINT
)");
    EXPECT_EQ(outcome(run(dialog::Tvn_Selection, PROCESS_SLOTINPUT, FB_ONLINE_SELECTION_FROM_CONFIG)),
              "System_Prompt_Execute int(TXT_PAD_PERSONALIZE_MENU), 0, 0, true");
}

// The screen on which the service is called decides how it is started: the two destination screens
// have a number of their own, and the map goes through a menu entry.
TEST_F(OnlineServices, theConciergeIsCalledFromTheScreen)
{
    // The screen is set before each run because the dialog reads it when it starts.
    const auto call = [this](int screen)
    {
        unit.screen = screen;
        return run(dialog::Tvn_ConciergeService, PRE_ACTION);
    };
    EXPECT_EQ(outcome(call(HMI_GC_MAP)), notNow);
    unit.variants[res_SERVICES_AKD_CONCIERGE_ISAVAILABLE] = 1;
    EXPECT_NE(call(HMI_GC_NEW_DESTINATION).find("Execute HMI_GC_NEW_DESTINATION, 7666, 0"), std::string::npos);
    EXPECT_NE(call(HMI_GC_ADD_DESTINATION).find("Execute HMI_GC_ADD_DESTINATION, 6062, 0"), std::string::npos);
    // Only the way through the menu entry uses this answer, which is why the failure is tried on
    // the map.
    unit.answer(request::HMI_MenuEntry_Activate, {.code = 35});
    EXPECT_TRUE(toldFailure(call(HMI_GC_MAP)));
}

TEST_F(OnlineServices, helpIsCalledByTheServiceThatThereIs)
{
    // The record begins with a line break, so finding this text at position 0 means that the call
    // is the very first step. If it were missing, find() would give npos and the comparison would
    // fail.
    const std::string roadside = "\n  HMI_GraphicalContext_Execute HMI_GC_SERVICES, ";
    EXPECT_EQ(outcome(run(dialog::Tvn_Roadwell, DEFAULT)), notAvailable);
    EXPECT_EQ(outcome(run(dialog::Tvn_Hotline, DEFAULT)), notAvailable);
    unit.codings = {CODING_ROADWELL, CODING_HOTLINE};
    EXPECT_EQ(run(dialog::Tvn_Roadwell, DEFAULT).find(roadside + "5803, 0"), 0u);
    // With this variant the same dialog executes 1817 and no longer 5803.
    unit.variants[res_SERVICES_BDA_BREAKDOWN_ISAVAILABLE] = 1;
    EXPECT_EQ(run(dialog::Tvn_Roadwell, DEFAULT).find(roadside + "1817, 0"), 0u);

    // The hotline speaks first.
    unit.answer(request::HMI_Check_Button_Visible_And_Enabled, {.results = {true, true}});
    // The end of the record is compared as a whole, since the order matters: the prompt comes
    // before the call, and nothing but FINISHED comes after it.
    EXPECT_TRUE(run(dialog::Tvn_Hotline, DEFAULT).ends_with(R"(
  System_Prompt_Execute Apps_Hotline, 0, 0, false
  HMI_GraphicalContext_Execute HMI_GC_SERVICES, 1627, 0 = 0
  FINISHED
)"));
}

// One dialog is run and seven intents are heard after it, without a reset in between. So this also
// shows that an intent is taken after a dialog has finished, and while one is still open.
TEST_F(OnlineServices, whatIsAskedForIsDone)
{
    unit.variants = {{res_Gen_App_Active, 1},
                     {res_SERVICES_TOL_ISSUPPORTED, 1},
                     {res_SERVICES_TOL_ACTIVATED, 1},
                     {res_SERVICES_TOL_ISSTARTABLE, 1}};
    unit.codings = {CODING_SPLITSCREEN};
    // Two answers for two requests, used in this order: the first for Apps_Internet, the second
    // for Apps_Logbook_ShowLogbook.
    unit.answer(request::HMI_MenuEntry_CheckAvailable, {.results = {true, true}});
    unit.answer(request::HMI_MenuEntry_CheckAvailable, {.results = {true, true}});
    unit.slotsOf(dialog::Apps_Splitscreen).setSlot(SLOT_RECOG_APP_ID, {{"12"}});
    unit.slotsOf(dialog::Apps_Splitscreen).setSlot(SLOT_RECOG_APP_NAME, {{"News"}});

    // TAKE_APP moves what was heard into SLOT_APP_ID and SLOT_APP_NAME before DEFAULT uses it.
    std::string record = run(dialog::Apps_Splitscreen, PRE_ACTION);
    // The order of the intents is the order of the records below. Logbook_ShowLogbook and
    // Logbook_NewTrip do not end with FINISHED, and still the next intent is heard.
    for (const intent::Id intent :
         {intent::Gen_Quit, intent::Apps_Internet, intent::Apps_Logbook_On, intent::Apps_Logbook_ShowLogbook,
          intent::Apps_Logbook_NewTrip, intent::Apps_Logbook_TransferLogbook, intent::Apps_Logbook_Off})
        record += hear(intent);
    // A record starts and ends with a line break, which gives the empty lines between them. Only
    // switching on and off reaches Tvn_Logbook_OnOff, with 1 and with 2.
    EXPECT_EQ(record, R"(
  -> TAKE_APP
  SLOT_APP_ID := "12"
  SLOT_APP_NAME := "News"
  -> Apps_Splitscreen DEFAULT
  Xcap_Apps_Action 12, u"News"
  System_Prompt_Execute TXT_APP_STARTED, 0, 0, true, "sds_prompttext", u"News"
  System_Prompt_Execute TXT_SHORT_ACK, 0, 0, true
  FINISHED

  -> Apps_Quit DEFAULT
  HMI_GraphicalContext_Set 1, 0, 0, 0 = 1
  System_Prompt_Execute Gen_Quit, 0, 0, true
  FINISHED

  -> Tvn_Internet DEFAULT
  HMI_MenuEntry_CheckAvailable HMI_GC_ONLINE_MENU, 1697 = true, true
  HMI_MenuEntry_Activate HMI_GC_ONLINE_MENU, 1697
  System_Prompt_Execute Apps_Internet, 0, 0, true
  System_Prompt_Execute TXT_SHORT_ACK, 0, 0, true
  FINISHED

  -> Tvn_Logbook_On PRE_ACTION
  -> Tvn_Logbook_On DEFAULT
  Tvn_Logbook_OnOff 1
  System_Prompt_Execute TXT_LOGBOOK_ON, 0, 0, true
  FINISHED

  -> Tvn_Logbook PRE_ACTION
  HMI_MenuEntry_CheckAvailable HMI_GC_ONLINE_MENU, 3231 = true, true
  HMI_MenuEntry_Activate HMI_GC_ONLINE_MENU, 3231
  -> Tvn_Logbook DEFAULT
  System_Prompt_Execute Apps_Logbook_ShowLogbook, 0, 0, true
  listens for APPS_LOGBOOK 100, BASIC_COMMANDS 50
    help TXT_HELP_LOGBOOK

  -> Tvn_Logbook_NewTrip PRE_ACTION
  HMI_GraphicalContext_Execute HMI_GC_LOGBOOK_MENU, 3248, 0 = 1
  -> Tvn_Logbook_Manage DEFAULT

  -> Tvn_Logbook_Transfer PRE_ACTION
  -> Tvn_Logbook_Transfer DEFAULT
  HMI_GraphicalContext_Execute HMI_GC_LOGBOOK_MENU, 3251, 0 = 1
  System_Prompt_Execute Apps_Logbook_TransferLogbook, 0, 0, true
  System_Prompt_Execute TXT_SHORT_ACK, 0, 0, false
  FINISHED

  -> Tvn_Logbook_Off PRE_ACTION
  -> Tvn_Logbook_Off DEFAULT
  Tvn_Logbook_OnOff 2
  System_Prompt_Execute TXT_LOGBOOK_OFF, 0, 0, true
  FINISHED
)");
}

// A row sets only some of what its dialog needs, and the refusal tells which condition was missed.
// Tvn_Logbook_DeleteAllData, for one, is activated but not startable here and says
// TXT_NOT_POSSIBLE_NOW; with both variants it gets to its question in the next test.
TEST_F(OnlineServices, theLogbookHasToBeReady)
{
    const struct
    {
        dialog::Id dialog;
        std::vector<Status> ready;
        const char* refusal;
    } cases[] = {
        {dialog::Tvn_Logbook_On, {}, "TXT_FUNCTION_NOT_AVAILABLE"},
        {dialog::Tvn_Logbook_NewTrip, {}, "TXT_LOGBOOK_OFF"},
        {dialog::Tvn_Logbook_Transfer, {res_SERVICES_TOL_ISSTARTABLE}, "TXT_LOGBOOK_OFF"},
        {dialog::Tvn_Logbook_DeleteAllData, {res_SERVICES_TOL_ACTIVATED}, "TXT_NOT_POSSIBLE_NOW"},
        {dialog::Tvn_Logbook_Manage, {res_SERVICES_TOL_ACTIVATED}, "TXT_DRIVE_NOT_RECORDED"},
        {dialog::Tvn_Logbook_Manage_ModifyData, {res_SERVICES_TOL_DRIVE_ISRECORDING}, "TXT_LOGBOOK_OFF"},
        {dialog::Tvn_Logbook_Manage_Trip, {}, "TXT_NOT_POSSIBLE_NOW"},
    };
    for (const auto& [dialog, ready, refusal] : cases)
    {
        // Without this, a variant from an earlier row would still count and could lift the refusal
        // that a later row expects.
        unit.variants.clear();
        for (const Status variant : ready) unit.variants[variant] = 1;
        EXPECT_EQ(outcome(run(dialog, PRE_ACTION)), "System_Prompt_Execute " + std::string(refusal) + ", 0, 0, true");
    }
}

TEST_F(OnlineServices, theLogbookIsDeletedOnlyIfTheDriverIsSure)
{
    unit.variants = {{res_SERVICES_TOL_ACTIVATED, 1}, {res_SERVICES_TOL_ISSTARTABLE, 1}};
    // This run only brings up the question, so its record is not looked at.
    run(dialog::Tvn_Logbook_DeleteAllData, PRE_ACTION);
    // A "no" and a "cancel" have to leave the same record, down to the number that closes the
    // question.
    const std::string kept = R"(
  HMI_GraphicalContext_Execute HMI_GC_DELETE_LOGBOOK, 3295, 0 = 0
  System_Prompt_Execute TXT_CANCEL, 0, 0, true
  FINISHED
)";
    EXPECT_EQ(hear(intent::Gen_Negate), kept);
    // The question still takes an answer after FINISHED, so one run is enough for all three.
    EXPECT_EQ(hear(intent::Gen_Cancel), kept);
    EXPECT_EQ(outcome(hear(intent::Gen_Confirm)), "System_Prompt_Execute TXT_LOGBOOK_DELETED, 0, 0, true");
}

TEST_F(OnlineServices, aNewNameIsReadBack)
{
    // From this screen the dialog first has to go back to HMI_GC_LOGBOOK with 3639, and only then
    // opens the entry of the driver with 3255.
    unit.screen = HMI_GC_LOGBOOK_2;
    EXPECT_EQ(run(dialog::Tvn_Logbook_Manage_NewDriver, ENTERED_BY_INTENT), R"(
  -> Tvn_Logbook_Manage_NewDriver PRE_ACTION
  HMI_GraphicalContext_Get = HMI_GC_LOGBOOK_2, 0, 0
  HMI_GraphicalContext_Execute HMI_GC_LOGBOOK_2, 3639, 0, HMI_GC_LOGBOOK = HMI_GC_LOGBOOK_2
  -> FB_LOGBOOK_DRIVER_OPEN
  HMI_GraphicalContext_Execute HMI_GC_LOGBOOK, 3255, 0 = HMI_GC_LOGBOOK_2
  System_Prompt_Execute Apps_Logbook_SelectDriver, 0, 0, true
  listens for COM_OFFICE_DICTATION_RECORDING 100
    Mes_DictateMessageTextSlot -> Tvn_Logbook_Manage_NewDriver ENTERED_BY_INTENT
    help TXT_HELP_FREE_TEXT_1, TXT_HELP_FREE_TEXT_2, TXT_HELP_FREE_TEXT_3
)");
    // The dictated text arrives in the slot for what was heard, is kept in SLOT_LOGBOOK_DRIVER,
    // and from there goes both into the speller and into the prompt that reads it back.
    EXPECT_EQ(hear(intent::Mes_DictateMessageTextSlot, {{SLOT_RECOG_FREE_TEXT, {{"Ada"}}}}), R"(
  SLOT_LOGBOOK_DRIVER := "Ada"
  -> Tvn_Logbook_Manage_NewDriver DEFAULT
  HMI_CurrentSpeller_Fill u"Ada"
  System_Prompt_Execute TXT_HEARD, 0, 0, true, "sds_prompttext", u"Ada"
  System_Prompt_Execute TXT_SHORT_ACK, 0, 0, true
  FINISHED
)");
}
