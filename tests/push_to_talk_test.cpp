// The start of an interaction: what can be said, what the voice pad shows, and which dialog takes over.

#include "dialogs.h"

using namespace Speech;
using headunit::Answer;

namespace
{
// What the draws start from, so that they take the first or the last of two to five.
constexpr int FIRST_EXAMPLE = 0, LAST_EXAMPLE = 103627;

// Runs the start of an interaction and turns what the unit has recorded into short strings that
// can be compared. Both helpers look at the state DEFAULT of Event_PTT: pad() reads what is shown
// from the record, offer() reads what is listened for from the unit itself.
class PushToTalk : public Dialogs
{
protected:
    // The voice pad at the top level: two commands and an example.
    std::string pad(int screen)
    {
        unit.screen = screen;
        const std::string record = run(dialog::Event_PTT, DEFAULT), request = "System_VoicePad_Text_Set ";
        // Points just behind the name of the request, and the text up to the end of that line is
        // returned. From "System_VoicePad_Text_Set 0, 0, 0, 0, 0, 0" remains "0, 0, 0, 0, 0, 0".
        // The record has to contain the request.
        const std::size_t from = record.find(request) + request.size();
        return record.substr(from, record.find('\n', from) - from);
    }

    // What the top level listens for, and the help for it.
    std::string offer(int screen)
    {
        unit.screen = screen;
        run(dialog::EVENT_START, PTT); // drops what was listened for before
        run(dialog::Event_PTT, DEFAULT);
        std::string offer;
        // Keeps the order in which the unit lists the groups, so the expected strings depend on
        // it. Each group adds its name, its weight and a comma, as in "TOPLEVEL 100, ".
        for (const auto& [id, weight] : unit.rules())
            offer += headunit::nameOf(headunit::Kind::group, id) + " " + std::to_string(weight) + ", ";
        offer += "help";
        // The levels of help count from 1. All three are listed, even if the same text serves for
        // several of them.
        for (int level = 1; level <= 3; ++level)
            offer += " " + headunit::nameOf(headunit::Kind::text, unit.voiceCommands().voiceCommand(level));
        return offer;
    }
};
} // namespace

TEST_F(PushToTalk, startDealsWithWhatIsInTheWay)
{
    // The whole way of an undisturbed start: EVENT_START clears the display and prepares the
    // prompter, then Event_PTT reads the screen again and hands over to DEFAULT. The raw strings
    // begin with a line break, as the records do.
    EXPECT_EQ(run(dialog::EVENT_START, PTT), R"(
  dyn_Sys_PTT_Pressed := 1
  -> EVENT_START DEFAULT
  HMI_ControlDisplay_Activation 1
  HMI_GraphicalContext_Get = 0, 0, 0
  HMI_Speech_Server_Popup_Show
  System_Prompter_Prepare
  -> Event_PTT PTT
  HMI_GraphicalContext_Get = 0, 0, 0
  -> DEFAULT PTT
)");
    // Cuts off everything up to the activation of the display and puts the line break back in
    // front. What comes before differs with the event and with the variables already set, and is
    // not of interest here.
    const auto start = [this](DialogState event)
    {
        const std::string record = run(dialog::EVENT_START, event), before = "HMI_ControlDisplay_Activation 1\n";
        return "\n" + record.substr(record.find(before) + before.size());
    };
    // The answer serves one request. In the next start the same request is recorded without "=
    // true", and the start gets past it.
    unit.answer(request::HMI_Speech_Server_Popup_Show, {.results = {true}});
    EXPECT_EQ(start(PTT), R"(
  HMI_GraphicalContext_Get = 0, 0, 0
  HMI_Speech_Server_Popup_Show = true
  FINISHED
)");
    // A prompter that cannot be prepared ends the start before Event_PTT is reached.
    unit.answer(request::System_Prompter_Prepare, {.code = 2});
    EXPECT_EQ(start(PTT), R"(
  HMI_GraphicalContext_Get = 0, 0, 0
  HMI_Speech_Server_Popup_Show
  System_Prompter_Prepare ! 2
  FINISHED quietly
)");
    // Now the popup is already the open screen. It is closed in both starts below, but
    // push-to-talk ends there, while slot input goes on to Event_PTT.
    unit.screen = HMI_GC_SPEECH_SERVER_POPUP;
    EXPECT_EQ(start(PTT), R"(
  HMI_GraphicalContext_Get = HMI_GC_SPEECH_SERVER_POPUP, 0, 0
  HMI_Close_Popup HMI_GC_SPEECH_SERVER_POPUP
  System_Trace_Text_Set "Screen has to be closed via manual button press on HMI. Leaving popup."
  FINISHED
)");
    // Text for a speller goes on.
    EXPECT_EQ(start(PROCESS_SLOTINPUT), R"(
  HMI_GraphicalContext_Get = HMI_GC_SPEECH_SERVER_POPUP, 0, 0
  HMI_Close_Popup HMI_GC_SPEECH_SERVER_POPUP
  System_Prompter_Prepare
  -> Event_PTT PTT
  HMI_GraphicalContext_Get = HMI_GC_SPEECH_SERVER_POPUP, 0, 0
  -> DEFAULT PTT
)");
    // The variable is still 1 from the starts by push-to-talk above, which is why the record shows
    // it being reset.
    EXPECT_EQ(run(dialog::INIT, DEFAULT), "\n  dyn_Sys_PTT_Pressed := 0\n  TERMINATED\n");
}

TEST_F(PushToTalk, languageDecides)
{
    // The order of the cases matters. They run on one unit, and the record shows a variable only
    // when it changes, so a case also expects the variable of the language before it to be
    // cleared: 11 turns UK off before it turns CN on. With 0 and 255 there is no language to
    // listen in, and the interaction ends.
    struct
    {
        int language;
        const char* leadsTo;
    } const cases[] = {
        {1, "\n  -> Event_PTT DEFAULT\n"},
        {2, "\n  dyn_SpeechLanguage_UK := 1\n  -> Event_PTT DEFAULT\n"},
        {11, "\n  dyn_SpeechLanguage_UK := 0\n  dyn_SpeechLanguage_CN := 1\n  -> Event_PTT DEFAULT\n"},
        {12, "\n  dyn_SpeechLanguage_CN := 0\n  dyn_SpeechLanguage_KR := 1\n  -> Event_PTT DEFAULT\n"},
        {13, "\n  dyn_SpeechLanguage_KR := 0\n  dyn_SpeechLanguage_JA := 1\n  -> Event_PTT DEFAULT\n"},
        {0, "\n  dyn_SpeechLanguage_JA := 0\n  HMI_ShowSIDOnDisplay TXT_NO_SPEECH_LANGUAGE\n  FINISHED quietly\n"},
        {255, "\n  HMI_ShowSIDOnDisplay TXT_NO_SPEECH_LANGUAGE\n  FINISHED quietly\n"},
    };
    for (const auto& [language, leadsTo] : cases)
    {
        unit.language = language;
        const std::string record = run(dialog::Event_PTT, PTT), request = "HMI_Language_Get = " + std::to_string(language);
        const std::string after = record.substr(record.find(request) + request.size());
        // Compares only as many characters as are expected, because the record goes on after the
        // change to DEFAULT.
        EXPECT_EQ(after.substr(0, std::string(leadsTo).size()), leadsTo);
    }
}

TEST_F(PushToTalk, resumeGuidancePopupStaysWhereItIsAsked)
{
    unit.screen = HMI_GC_RESUME_GUIDANCE_POPUP;
    // With this status the interaction ends on the popup. No other dialog takes over and nothing
    // is said.
    unit.answer(request::System_Status_Get, {.results = {0, 1}});
    EXPECT_EQ(run(dialog::Event_PTT, PTT), R"(
  HMI_GraphicalContext_Get = HMI_GC_RESUME_GUIDANCE_POPUP, 0, 0
  System_Status_Get = 0, 1
  FINISHED quietly
)");
}

TEST_F(PushToTalk, aQuestionHasNoAnswersButItsOwn)
{
    // Notes for every intent in the vocabulary which dialog and state it would lead to at this
    // moment. Comparing two such maps finds any intent that has been redirected, not just those a
    // test thinks of.
    const auto targets = [this]
    {
        std::map<intent::Id, std::string> all;
// The included list expands to one assignment per INTENT entry. Only the name is used, and the
// macro has to be defined before the list is included.
#define INTENT(id, name, target, text) all[intent::name] = headunit::describe(unit.targetOf(intent::name));
#include "vocabulary/intents.def"
        return all;
    };
    run(dialog::Event_PTT, DEFAULT);
    const auto usual = targets();

    // Each of these dialogs redirects at least one intent when it asks. The next dialog, which
    // asks nothing, has to put them back.
    for (const auto asks : {dialog::Nav_POI_Asia, dialog::Nav_Set_DestinationByAddress_JP, dialog::Com_Contacts_Show,
                            dialog::Com_Dictate_Text, dialog::Ent_USB})
    {
        run(asks, DEFAULT);
        EXPECT_NE(targets(), usual) << asks;
        run(dialog::Nav_Map, DEFAULT); // asks nothing
        auto expected = usual;
        // Taken from the present targets, so the comparison that follows leaves this one intent
        // out and covers all the others.
        expected[intent::Gen_Correct] = targets()[intent::Gen_Correct]; // lasts as long as his task
        EXPECT_EQ(targets(), expected) << asks;
    }
    // A new start restores Gen_Correct as well, so this time the whole map has to be as it was.
    run(dialog::Event_PTT, DEFAULT);
    EXPECT_EQ(targets(), usual);
}

TEST_F(PushToTalk, listensForWhatFitsTheScreenAndWhatIsPlaying)
{
    const std::string usualHelp = "help TXT_HELP_TOPLEVEL_1 TXT_HELP_TOPLEVEL_2 TXT_HELP_TOPLEVEL_3";
    const std::map<unsigned, int> reduced = {{res_Speech_Dialog_Reduced, 1}};
    constexpr int radio = 1, usb = 12, cd = 10;
    // The screen, the audio source, the codings and the variants together decide what is added.
    // USB adds ENT_MULTIMEDIA, but not in the reduced dialog, while the radio adds RADIO_ACTIVE
    // even there. A menu with fewer than three help texts repeats its last one for the remaining
    // levels.
    struct
    {
        int screen, audioSource;
        std::set<unsigned> codings;
        std::map<unsigned, int> variants;
        // Without the beginning that all cases share, "TOPLEVEL 100, BASIC_COMMANDS 50, ", which
        // the loop puts in front.
        std::string offer;
    } const cases[] = {
        {0, 0, {}, {}, usualHelp},
        {0, radio, {}, reduced, "RADIO_ACTIVE 50, " + usualHelp},
        {0, usb, {}, reduced, usualHelp},
        {0, usb, {}, {}, "ENT_MULTIMEDIA 50, " + usualHelp},
        {0, cd, {}, {}, "ENT_CD 50, " + usualHelp},
        {0,
         0,
         {},
         {{res_Speech_Backend_Available, 1}, {res_Speech_POI_Slot_ActiveOnTOPLEVEL, 1}},
         "NAVIGATION_POI_SEARCH 100, " + usualHelp},
        {HMI_GC_COM_MENU,
         0,
         {},
         reduced,
         "PHONE 100, BASIC_COMMANDS 50, COM_OFFICE 100, TOPLEVEL_REDUCED 50, "
         "help TXT_HELP_COM_MENU_1 TXT_HELP_COM_MENU_2 TXT_HELP_COM_MENU_2"},
        {HMI_GC_CAR_MENU,
         0,
         {},
         {{dyn_Menu_DriveInfo_Active, 1}},
         "VoZ 100, BASIC_COMMANDS 50, help TXT_HELP_CAR_MENU_1 TXT_HELP_DRIVE_INFO TXT_HELP_DRIVE_INFO"},
        {HMI_GC_NAV_MENU,
         0,
         {CODING_NAV_DEST_INPUT, CODING_SPEECH_VARIANT_68},
         {{res_Speech_Dialog_Without_Media, 1}},
         "NAVIGATION_ASIA 100, NAVIGATION 100, BASIC_COMMANDS 50, TOPLEVEL_WITHOUT_MEDIA 50, "
         "help TXT_SAY_ADDRESS_68 TXT_SAY_ADDRESS_68 TXT_SAY_ADDRESS_68"},
        {HMI_GC_NAV_MENU,
         0,
         {CODING_SPEECH_VARIANT_66},
         {{res_Speech_Backend_Available, 1}},
         "NAVIGATION 100, BASIC_COMMANDS 50, TOPLEVEL 50, "
         "help TXT_HELP_NAV_MENU_3 TXT_HELP_NAV_MENU_3 TXT_HELP_NAV_MENU_3"},
        {HMI_GC_FM,
         0,
         {CODING_MEDIA, CODING_CONFIG_CHECK},
         {},
         "TOPLEVEL 50, BASIC_COMMANDS 50, RADIO_ACTIVE 50, help TXT_HELP_ENT_MENU TXT_HELP_ENT_MENU TXT_HELP_ENT_MENU"},
        {HMI_GC_FM, 0, {}, reduced, usualHelp},
    };
    for (const auto& [screen, audioSource, codings, variants, expected] : cases)
    {
        unit.codings = codings;
        unit.variants = variants;
        // The radio screen has no entry of its own in the expectations: it gets the help of
        // HMI_GC_ENT_MENU, its parent. The other screens are given no parent.
        unit.parentScreens = {screen == HMI_GC_FM ? int(HMI_GC_ENT_MENU) : 0};
        unit.answer(request::HMI_AudioContext_Get, {.results = {audioSource}});
        EXPECT_EQ(offer(screen), "TOPLEVEL 100, BASIC_COMMANDS 50, " + expected);
        EXPECT_FALSE(unit.variants[dyn_Ignore_GC_After_PTT]);
    }
}

// In a reduced dialog some screens lose their own push-to-talk.
TEST_F(PushToTalk, screenIsIgnoredInReducedDialog)
{
    unit.variants[res_Speech_Dialog_Reduced] = 1;
    // The first screen is covered through its parent, the second is its own parent.
    for (const auto& [screen, parent] :
         {std::pair(HMI_GC_MUSIC_LIST, HMI_GC_ENT_MENU), {HMI_GC_ONLINE_MENU, HMI_GC_ONLINE_MENU}})
    {
        unit.screen = screen;
        unit.parentScreens = {parent};
        unit.start(dialog::EVENT_START, PTT);
        EXPECT_NE(unit.takeRecord().find("dyn_Ignore_GC_After_PTT := 1"), std::string::npos);
        // Ignoring the screen must not end the interaction: the unit still listens, just not for
        // what belongs to the screen.
        EXPECT_TRUE(unit.listening());
    }
}

TEST_F(PushToTalk, japaneseAddressKeepsItsOwnListening)
{
    unit.screen = 2240;
    // Event_PTT is run directly here, so the variable that EVENT_START would set on push-to-talk
    // is set by hand.
    unit.variants[dyn_Sys_PTT_Pressed] = 1;
    EXPECT_EQ(run(dialog::Event_PTT, DEFAULT), R"(
  -> TOP_LEVEL
  HMI_GraphicalContext_Get = 2240, 0, 0
  Nav_AddressInput_JP_Address_Clear
  System_VoicePad_Text_Set 0, 0, 0, 0, 0, 0
  -> Event_PTT POST_ACTION
  -> SHOW_PAD
  System_VoicePad_Show
  NO_TRANSITION
)");
    // No group is requested on this screen and the pad stays without texts, so nothing of the top
    // level gets in the way of the address.
    EXPECT_TRUE(unit.rules().empty());
}

// He has rejected a list that lay over the address.
TEST_F(PushToTalk, mainSelectionListensOverAJapaneseAddress)
{
    unit.screen = 2240;
    // The same screen as in the test above, but entered by the main selection. Here the groups of
    // the top level are expected.
    unit.start(dialog::Start_Main_Selection, PRE_ACTION, FB_BACK_TO_MAIN);
    EXPECT_TRUE(has("\n  -> Start_Main_Selection DEFAULT\n  listens for TOPLEVEL 100, BASIC_COMMANDS 50\n", unit.record()))
        << unit.record();
}

TEST_F(PushToTalk, asianNavigationStartsFromTheAddressOrTheCar)
{
    unit.codings = {CODING_NAV_DEST_INPUT};
    // Either the language 26 or the screen 722 is enough to start from the address. With neither
    // of them the request is made with false.
    for (const auto& [language, screen, fromAddress] : {std::tuple(1, 0, false), {26, 0, true}, {1, 722, true}})
    {
        unit.language = language;
        unit.screen = screen;
        EXPECT_NE(run(dialog::Event_PTT, DEFAULT)
                      .find(std::string("Nav_DestInput_Address_Or_CarPosition_Asia ") + (fromAddress ? "true" : "false")),
                  std::string::npos);
    }
}

TEST_F(PushToTalk, activationButtonTakesOver)
{
    EXPECT_EQ(run(dialog::Event_PTT, POST_ACTION),
              "\n  dyn_Sys_Play_GenericStart_Prompt := 1\n  -> Event_ActivationButtonCID DEFAULT\n");
    // Both statuses are set together, and the record shows their joint effect: the other
    // activation button dialog takes over and the prompt variable goes back to 0.
    unit.variants[res_Speech_BargeIn_Active] = unit.variants[res_Sys_Kombi_Event_Active] = 1;
    EXPECT_EQ(run(dialog::Event_PTT, POST_ACTION),
              "\n  dyn_Sys_Play_GenericStart_Prompt := 0\n  -> Event_ActivationButtonKombi DEFAULT\n");

    // After push-to-talk the driver is told to speak by the recognition cycle.
    unit.variants[dyn_Sys_Play_GenericStart_Prompt] = unit.variants[dyn_Sys_PTT_Pressed] = 1;
    run(dialog::Event_PTT, POST_ACTION);
    // The variable was 1 before the run, so it has to be cleared and not just left alone.
    // Otherwise the prompt would be played a second time.
    EXPECT_FALSE(unit.variants[dyn_Sys_Play_GenericStart_Prompt]);
}

// Push-to-talk has ended before the system could listen. The start by slot input that follows is not taken for it.
TEST_F(PushToTalk, countsForOneInteraction)
{
    // Without a language the start ends early, after push-to-talk has already been noted. That is
    // the case in which the variable could be left set.
    unit.language = 0;
    unit.start(dialog::EVENT_START, PTT);
    unit.language = 1;
    unit.takeRecord();
    // Had the push-to-talk survived, this start would go on to DEFAULT. It has to go to the
    // activation button instead.
    unit.start(dialog::EVENT_START, PROCESS_SLOTINPUT);
    EXPECT_TRUE(has("-> Event_ActivationButtonCID DEFAULT", unit.record())) << unit.record();

    // Set by hand, since the start above has left it at 0. An interruption has to clear it too.
    unit.variants[dyn_Sys_PTT_Pressed] = 1;
    run(dialog::DEFAULT, INTERRUPT);
    EXPECT_FALSE(unit.variants[dyn_Sys_PTT_Pressed]);
}

TEST_F(PushToTalk, voicePadFitsTheScreenAndTheVehicle)
{
    // Each vehicle has the codings of the one before it and one more. They give the four lines of
    // every block below, in this order.
    const std::set<unsigned> vehicles[] = {
        {},
        {CODING_NAVIGATION},
        {CODING_NAVIGATION, CODING_NAV_DEST_INPUT},
        {CODING_NAVIGATION, CODING_NAV_DEST_INPUT, CODING_NAV_REGION_CN},
    };
    unit.chance = LAST_EXAMPLE;
    // While typed is on, names are recorded with their type, as int(...). This one check covers
    // that form, and the table below is compared without it.
    EXPECT_EQ(pad(0), "int(Phone_DialByContact), int(Phone_IncomingCalls), 0, 0, 0, int(Ent_PlayMusic)");
    unit.typed = false;
    std::string pads;
    // The casts give all entries the type int, which a list of plain 0 and enumerators needs. Each
    // screen adds an empty line and then one line per vehicle, so the first block belongs to no
    // particular screen and the last to HMI_GC_CAR_MENU.
    for (const int screen : {0, int(HMI_GC_ENT_MENU), int(HMI_GC_COM_MENU), int(HMI_GC_NAV_MENU), int(HMI_GC_ONLINE_MENU),
                             int(HMI_GC_CAR_MENU)})
    {
        pads += "\n";
        for (const auto& vehicle : vehicles)
        {
            unit.codings = vehicle;
            pads += pad(screen) + "\n";
        }
    }
    // The first two entries of a line are the commands and the last one is the example that was
    // drawn. Since chance stands at the last choice, a different example means that the vehicle
    // offers different ones.
    EXPECT_EQ(pads, R"(
Phone_DialByContact, Phone_IncomingCalls, 0, 0, 0, Ent_PlayMusic
Phone_DialByContact, Phone_IncomingCalls, 0, 0, 0, Nav_SetDestinationByHomeAddress
Phone_DialByContact, Phone_IncomingCalls, 0, 0, 0, Ent_PlayMusic
Phone_DialByContact, Phone_DialNumber, 0, 0, 0, TXT_PAD_ADDRESS

TXT_FM_RADIO, Radio_SelectSavedStations, 0, 0, 0, Phone_DialByContact
TXT_FM_RADIO, Radio_SelectSavedStations, 0, 0, 0, Nav_SetDestinationByHomeAddress
TXT_FM_RADIO, Radio_SelectSavedStations, 0, 0, 0, Phone_DialByContact
TXT_FM_RADIO, Radio_SelectSavedStations, 0, 0, 0, TXT_PAD_ADDRESS

Phone_DialByContact, Phone_IncomingCalls, 0, 0, 0, Ent_PlayMusic
Phone_DialByContact, Phone_IncomingCalls, 0, 0, 0, Nav_SetDestinationByHomeAddress
Phone_DialByContact, Phone_IncomingCalls, 0, 0, 0, Ent_PlayMusic
Phone_DialByContact, Phone_DialNumber, 0, 0, 0, Ent_PlayMusic

Nav_SetDestinationByHomeAddress, Nav_ShowMap, 0, 0, 0, TXT_PAD_ADDRESS
Nav_SetDestinationByHomeAddress, Nav_ShowMap, 0, 0, 0, TXT_PAD_ADDRESS
Nav_SetDestinationByHomeAddress, Nav_SetDestinationByPOI, 0, 0, 0, Ent_PlayMusic
Nav_SetDestinationByHomeAddress, Nav_SetDestinationByPOI, 0, 0, 0, Ent_PlayMusic

Phone_DialNumber, TXT_FM_RADIO, 0, 0, 0, Ent_PlayMusic
Phone_DialNumber, TXT_FM_RADIO, 0, 0, 0, Nav_SetDestinationByHomeAddress
Phone_DialNumber, TXT_FM_RADIO, 0, 0, 0, Ent_PlayMusic
Phone_DialNumber, TXT_FM_RADIO, 0, 0, 0, Ent_PlayMusic

Phone_DialByContact, TXT_PAD_CAR, 0, 0, 0, Ent_PlayMusic
Phone_DialByContact, TXT_PAD_CAR, 0, 0, 0, Nav_SetDestinationByHomeAddress
Phone_DialByContact, TXT_PAD_CAR, 0, 0, 0, Ent_PlayMusic
Phone_DialByContact, TXT_PAD_CAR, 0, 0, 0, Ent_PlayMusic
)");

    // With dictation possible, its texts join the choice. The vehicle is reduced to no codings, so
    // compared with the first line of the table only these statuses have changed.
    for (const Status possible : {res_OFFICE_DICATION_SUPPORTED_BY_SPEECH, res_OFFICE_DICATION_NEW_SMS_POSSIBLE,
                                  res_OFFICE_DICATION_NEW_EMAIL_POSSIBLE, res_Dictation_Possible_In_Current_Language})
        unit.variants[possible] = 1;
    unit.codings = {};
    EXPECT_EQ(pad(0), "Phone_DialByContact, TXT_PAD_DICTATE_EMAIL, 0, 0, 0, Ent_PlayMusic");
    // The draw affects the second command as well as the example. The last choice gives the e-mail
    // as a command and music as the example, the first one gives the incoming calls and the SMS.
    unit.chance = FIRST_EXAMPLE;
    EXPECT_EQ(pad(0), "Phone_DialByContact, Phone_IncomingCalls, 0, 0, 0, TXT_PAD_DICTATE_SMS");
}
