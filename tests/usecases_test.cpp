// Commands that mean something else on another screen or in another vehicle.

#include "dialogs.h"
#include <sstream>

using namespace Speech;

namespace
{
// What a command is spoken in. All members have defaults, so a test can leave out the last ones,
// and {} means no screen, no codings and no statuses.
struct Situation
{
    std::vector<int> screens = {}; // the one on display, then those it was opened from
    std::set<unsigned> has = {};   // codings
    std::set<unsigned> is = {};    // statuses
};

// The trailing "; " joins the prompt to the effect that follows it, in the same way as enter()
// joins the lines.
std::string prompt(const std::string& text) { return "System_Prompt_Execute " + text + ", 0, 0, true; "; }
const std::string notAvailable = prompt("TXT_FUNCTION_NOT_AVAILABLE") + "FINISHED";
const std::string notNow = prompt("TXT_NOT_POSSIBLE_NOW") + "FINISHED";
const std::string acknowledged = prompt("TXT_SHORT_ACK") + "FINISHED";

// Turns a command into a short text of its effects. say() finds out where the command leads,
// enter() sets up the situation and runs the dialog there, and the two private functions filter
// the record. Expected texts therefore name neither questions to the head unit nor steps within
// the dialog.
class Usecases : public Dialogs
{
protected:
    // What comes of a command, without the questions to the head unit that lead there.
    std::string say(intent::Id intent, const Situation& situation)
    {
        // The intent is looked up, not heard, so the test follows the same target as the driver's
        // command. Dialog, state and block all come from there.
        const CSpeechDlgCmd target = unit.targetOf(intent);
        return enter(dialog::Id(target.dialogId()), target.state(), target.block(), situation);
    }
    std::string enter(dialog::Id dialog, DialogState state, unsigned block, const Situation& situation)
    {
        unit.screen = situation.screens.empty() ? 0 : situation.screens[0];
        // The list is handed over whole, so the screen on display is among its own parents.
        unit.parentScreens = situation.screens;
        unit.codings = situation.has;
        // Screens, codings and statuses are all replaced, so nothing remains from the situation
        // before. Answers that a test has queued beforehand are left alone.
        unit.variants.clear();
        for (const unsigned variant : situation.is) unit.variants[variant] = 1;

        std::istringstream record(run(dialog, state, block));
        std::string effect;
        // Skipping the white space removes the line break at the start and the indentation, so a
        // line begins with its request or with "-> ", which the two filters rely on.
        for (std::string line; std::getline(record >> std::ws, line);)
            if (!isQuestion(line) && !staysIn(dialog, line)) effect += (effect.empty() ? "" : "; ") + line;
        return effect;
    }

private:
    static bool isQuestion(const std::string& line)
    {
        // Only the name counts. "HMI_GraphicalContext_Get = HMI_GC_MAP" is dropped as a question,
        // while "HMI_GraphicalContext_Set HMI_GC_MAP, 0, 0" stays as an effect. A line without a
        // space is taken whole.
        const std::string request = line.substr(0, line.find(' '));
        return request.ends_with("_Get") || request == "HMI_GraphicalContext_InParentList" ||
               request == "HMI_Check_Button_Visible_And_Enabled";
    }
    static bool staysIn(dialog::Id dialog, const std::string& line)
    {
        // A jump to a block has one word behind the arrow, as in "-> GIVE_UP", while "-> Nav_Map
        // PTT" has two. The search starts at 3 to pass over the space that belongs to the arrow.
        const bool toBlock = line.starts_with("-> ") && line.find(' ', 3) == std::string::npos;
        // Changes of state within the same dialog are dropped too. The space at the end keeps
        // Nav_Map from matching Nav_MapControlBar.
        return toBlock || line.starts_with("-> " + headunit::nameOf(headunit::Kind::dialog, dialog) + " ");
    }
};
} // namespace

TEST_F(Usecases, trafficInformationComesFromWhereItCan)
{
    const auto traffic = [&](const Situation& situation) { return say(intent::Nav_InquireTrafficInfo, situation); };
    const std::set<unsigned> radioAndNavigation = {CODING_RADIO_TRAFFIC, CODING_NAVIGATION};

    EXPECT_EQ(traffic({{HMI_GC_SPLITSCREEN_CONTENT}, {CODING_ROADBOOK, CODING_NAVIGATION}}),
              "-> Splitscreen_Content PROCESS_SLOTINPUT FB_SPLITSCREEN_FROM_TRAFFIC_CHECK");
    // The roadbook alone does not help on the split screen; without navigation the command is
    // refused.
    EXPECT_EQ(traffic({{HMI_GC_SPLITSCREEN_CONTENT}, {CODING_ROADBOOK}}), notAvailable);
    EXPECT_EQ(traffic({{HMI_GC_ENT_MENU}, radioAndNavigation}), "-> Ent_TRF PRE_ACTION");
    EXPECT_EQ(traffic({{HMI_GC_NAV_MENU}, radioAndNavigation}), "-> Nav_TrafficInfo_Details PRE_ACTION");
    // The same screen and codings as two cases before. The reduced dialog passes over the radio
    // and leaves the navigation.
    EXPECT_EQ(traffic({{HMI_GC_ENT_MENU}, radioAndNavigation, {res_Speech_Dialog_Reduced}}),
              "-> Nav_TrafficInfo_Details PRE_ACTION");
    // Here the radio is ruled out by the status, and there is no navigation to turn to.
    EXPECT_EQ(traffic({{HMI_GC_ENT_MENU}, {CODING_RADIO_TRAFFIC}, {res_Speech_Dialog_Without_Media}}), notAvailable);
}

TEST_F(Usecases, mapAndSettingsFollowTheScreen)
{
    EXPECT_EQ(say(intent::Nav_ShowMap, {{HMI_GC_SPLITSCREEN}}), notAvailable);
    EXPECT_EQ(say(intent::Nav_ShowMap, {{HMI_GC_SPLITSCREEN}, {CODING_NAVIGATION}}),
              "-> Splitscreen_Content PROCESS_SLOTINPUT FB_SPLITSCREEN_FROM_MAP_CHECK");
    EXPECT_EQ(say(intent::Nav_ShowMap, {{HMI_GC_ENT_MENU}, {CODING_NAVIGATION}}), "-> Nav_Map PRE_ACTION");

    EXPECT_EQ(say(intent::Gen_Settings, {{HMI_GC_MAP}}), "-> Nav_Settings PRE_ACTION");
    EXPECT_EQ(say(intent::Gen_Settings, {{HMI_GC_ENT_MENU}}), "-> VoZ_ShowMenu DEFAULT");
    const std::set<unsigned> mode = {CODING_ENTERTAINMENT_MODE};
    EXPECT_EQ(say(intent::Gen_Settings, {{HMI_GC_CAR_MENU}, mode, {res_SYSTEM_ENTERTAINMENTMODE_ACTIVE}}),
              "-> VoZ_ShowMenu DEFAULT");
    // The coding alone brings up the car menu. While the entertainment mode is active, as in the
    // case before, the usual menu comes instead.
    EXPECT_EQ(say(intent::Gen_Settings, {{HMI_GC_CAR_MENU}, mode}),
              "HMI_GraphicalContext_Set HMI_GC_CAR_MENU, 0, 0 = HMI_GC_CAR_MENU; " + prompt("TXT_CAR_MENU") +
                  "-> VoZ_ShowMenu DEFAULT FB_CAR_MENU_CONTEXT");
}

TEST_F(Usecases, whatTheMapDoesDependsOnTheCar)
{
    const auto move = [&](const Situation& situation) { return say(intent::Nav_InteractiveMap_On, situation); };
    const std::string moved =
        "HMI_GraphicalContext_Execute HMI_GC_MAP_CONTROL_BAR, 1485, 0 = 0; " + prompt("Nav_InteractiveMap_On") + "FINISHED";
    // The second coding forbids moving the map while driving. It takes both this coding and
    // res_SPEEDLOCK_CONDITION to refuse: either of them without the other still moves the map.
    const std::set<unsigned> notWhileDriving = {CODING_INTERACTIVE_MAP, CODING_INTERACTIVE_MAP_SPEEDLOCK};
    EXPECT_EQ(move({}), notAvailable);
    EXPECT_EQ(move({{}, {CODING_INTERACTIVE_MAP}, {res_SPEEDLOCK_CONDITION}}), moved);
    EXPECT_EQ(move({{}, notWhileDriving}), moved);
    EXPECT_EQ(move({{}, notWhileDriving, {res_SPEEDLOCK_CONDITION}}), notNow);
    // No coding is given, and yet nothing is refused, because on the destination details the
    // command means something else.
    EXPECT_EQ(move({{HMI_GC_DESTINATION_DETAILS}}),
              "-> Nav_Finespec_DestinationOptions PROCESS_SLOTINPUT FB_DEST_GUIDABLE_CHECK");

    const auto scale = [&](const std::set<unsigned>& codings) {
        return say(intent::Nav_MapAutoScale_On, {{HMI_GC_MAP_CONTENT}, codings, {res_NAVI_GUIDANCE_IS_ACTIVE}});
    };
    const std::string scaled = prompt("Nav_MapAutoScale_On") + "HMI_ShiftRight; FINISHED";
    // The maneuver zoom does not make the function available by itself. It only changes which
    // content is switched, from 4212 to 6926, once auto scale is coded.
    EXPECT_EQ(scale({CODING_MANEUVER_ZOOM}), notAvailable);
    EXPECT_EQ(scale({CODING_MAP_AUTO_SCALE}), "Nav_MapContent 4212, 1; " + scaled);
    EXPECT_EQ(scale({CODING_MAP_AUTO_SCALE, CODING_MANEUVER_ZOOM}), "Nav_MapContent 6926, 1; " + scaled);
    EXPECT_EQ(say(intent::Nav_MapAutoScale_Off, {}),
              "-> Nav_MapControlBar PROCESS_SLOTINPUT FB_MAP_CONTROL_BAR_FROM_AUTOSCALE");

    const auto position = [&](int screen) { return say(intent::Nav_GPS, {{screen}, {CODING_GPS_POSITION}}); };
    EXPECT_EQ(say(intent::Nav_GPS, {}), prompt("TXT_NO_GPS_POSITION") + "FINISHED");
    // Only the button is compared. On the screen for a new destination it is 619 there; from the
    // map it is 6060 on the screen for adding one.
    EXPECT_TRUE(position(HMI_GC_NEW_DESTINATION).starts_with("HMI_GraphicalContext_Execute HMI_GC_NEW_DESTINATION, 619, 0"));
    EXPECT_TRUE(position(HMI_GC_MAP).starts_with("HMI_GraphicalContext_Execute HMI_GC_ADD_DESTINATION, 6060, 0"));
}

TEST_F(Usecases, personalisingTakesTheFirstMenuThatFits)
{
    const auto personalise = [&](const Situation& situation) { return say(intent::Gen_PersonalizeMenu, situation); };

    // On the split screen, the screen it was opened from decides.
    EXPECT_EQ(personalise({{HMI_GC_SPLITSCREEN, HMI_GC_ENT_MENU}}),
              "-> Ent_ShowMenu PROCESS_SLOTINPUT FB_ENT_MENU_FROM_CONFIG");
    EXPECT_EQ(personalise({{HMI_GC_SPLITSCREEN, HMI_GC_ONLINE_MENU}}),
              "-> Tvn_Selection PROCESS_SLOTINPUT FB_ONLINE_SELECTION_FROM_CONFIG");
    // The communication menu behind the split screen does not count, so the split screen itself is
    // configured. The next case shows that menu on display, where it does.
    EXPECT_EQ(personalise({{HMI_GC_SPLITSCREEN, HMI_GC_COM_MENU}}),
              "-> Splitscreen_Content PROCESS_SLOTINPUT FB_SPLITSCREEN_FROM_CONFIG");
    EXPECT_EQ(personalise({{HMI_GC_COM_MENU}}), "-> Com_Selection PROCESS_SLOTINPUT FB_SELECTION_FROM_CONFIG");
    EXPECT_EQ(personalise({{HMI_GC_CAR_MENU}}), prompt("TXT_NOT_ON_THIS_SCREEN") + "FINISHED");
    // The entertainment menu would fit, but CODING_CONFIG_CHECK leads to a refusal all the same.
    EXPECT_EQ(personalise({{HMI_GC_ENT_MENU}, {CODING_CONFIG_CHECK}}), notAvailable);
}

TEST_F(Usecases, vehicleCommandsFollowTheVehicle)
{
    // Enters the checking dialog directly, without an intent that leads there.
    const auto command = [&](dialog::Id check, const Situation& situation)
    { return enter(check, PRE_ACTION, 0, situation); };

    EXPECT_EQ(command(dialog::Usecase_Check_DrivingMode, {{HMI_GC_CAR_MENU}, {21254, 20737, 21239}}),
              "-> VoZ_ShowCarInfoAndSettings PROCESS_SLOTINPUT FB_CAR_SETTING_FROM_DRIVING_MODE");
    // Each of these misses one condition of the case above: the first lacks coding 21239, the
    // second is on the map. Either is enough to end up with the other dialog.
    for (const Situation& elsewhere : {Situation{{HMI_GC_CAR_MENU}, {21254, 20737}}, {{HMI_GC_MAP}, {21254, 20737, 21239}}})
        EXPECT_EQ(command(dialog::Usecase_Check_DrivingMode, elsewhere),
                  "-> VoZ_OutOfAction_ActionOnOff PROCESS_SLOTINPUT FB_ACTION_FROM_DRIVING_MODE");

    EXPECT_EQ(command(dialog::Usecase_Check_Voltis, {{}, {CODING_VOLTIS}}),
              "-> VoZ_ShowCarInfoAndSettings PROCESS_SLOTINPUT FB_CAR_SETTING_FROM_VOLTIS_1");
    EXPECT_EQ(command(dialog::Usecase_Check_Voltis, {}),
              "-> VoZ_ShowCarInfoAndSettings PROCESS_SLOTINPUT FB_CAR_SETTING_FROM_VOLTIS_2");
}

TEST_F(Usecases, contactsAreShownCalledOrMadeADestination)
{
    const auto contacts = [&](const Situation& situation) { return say(intent::Phone_ShowAllContacts, situation); };
    const auto devices = [&](int connected) {
        // The first result is the number of connected devices, which is what the cases below vary.
        unit.answer("VoZ_Bluetooth_NumberOfDevices_Get", {.results = {connected, 3}});
    };

    EXPECT_EQ(contacts({{HMI_GC_COM_MENU}}), notAvailable);

    // The projected phone keeps its contacts to itself, unless there is another one.
    devices(1);
    EXPECT_EQ(contacts({{HMI_GC_COM_MENU}, {CODING_CONTACTS}, {res_CARPLAY_ACTIVE}}),
              prompt("TXT_CONTACTS_IN_CARPLAY") + "FINISHED");
    // With a second device, the same command under the active projection is no longer answered
    // with the CarPlay prompt.
    devices(2);
    // The status asking for a call is set back to 0 before the dialog is left, so it holds for
    // this one command.
    EXPECT_EQ(contacts({{HMI_GC_COM_MENU}, {CODING_CONTACTS}, {res_CARPLAY_ACTIVE, dyn_Com_Contactbook_AskCallContact}}),
              "dyn_Com_Contactbook_AskCallContact := 0; SLOT_LIST_SCREEN := \"1181\"; "
              "-> Com_Contacts_Call ENTERED_BY_INTENT FB_CONTACT_FROM_RECOG");

    EXPECT_EQ(contacts({{HMI_GC_COM_MENU}, {CODING_CONTACTS, CODING_NAV_DEST_INPUT}}),
              "-> Com_Contacts_Show PRE_ACTION FB_CONTACTS_FROM_CHECK");
    EXPECT_EQ(contacts({{HMI_GC_DEST_ENTRY_SCREEN, HMI_GC_NEW_DESTINATION}, {CODING_CONTACTS}}),
              "-> Com_Contacts_Navigate ENTERED_BY_INTENT");
}

TEST_F(Usecases, contactsAndAddressBookOpenAmongTheDestinations)
{
    // The answer about the button has to be queued before say(), which leaves the queue as it is.
    const auto choosing = [&](intent::Id intent, bool visible, bool enabled)
    {
        unit.answer(request::HMI_Check_Button_Visible_And_Enabled, {.results = {visible, enabled}});
        return say(intent, {{HMI_GC_MIXED_LIST}, {CODING_CONTACTS}});
    };
    const std::string back = "-> Nav_DestInput_MixedNBest DEFAULT FB_NBEST_TEXTS";

    // Enabled is enough here: the button is pressed although it is reported as not visible. In the
    // case after it, the button is visible but not enabled, and the command moves on to the
    // selection.
    EXPECT_EQ(choosing(intent::Nav_ShowAdressbook, false, true),
              "HMI_GraphicalContext_Execute HMI_GC_MIXED_LIST, 8228, 0 = HMI_GC_MIXED_LIST; " + back);
    EXPECT_EQ(choosing(intent::Nav_ShowAdressbook, true, false),
              "-> Nav_Selection PROCESS_SLOTINPUT FB_NAV_SELECTION_FROM_ADDRESSBOOK");
    // The two statuses are exchanged, so that a contact chosen next becomes a destination and is
    // not called.
    EXPECT_EQ(say(intent::Nav_ShowAdressbook, {{HMI_GC_NAV_MENU}, {}, {dyn_Com_Contactbook_AskCallContact}}),
              "dyn_Com_Contactbook_AskCallContact := 0; dyn_Com_Contactbook_AskNavigateContact := 1; "
              "SLOT_LIST_SCREEN := \"1181\"; -> Com_Contacts_Show PRE_ACTION");

    EXPECT_EQ(choosing(intent::Phone_ShowAllContacts, true, true),
              "HMI_GraphicalContext_Execute HMI_GC_MIXED_LIST, 8227, 0 = HMI_GC_MIXED_LIST; "
              "dyn_Com_Contactbook_AskNavigateContact := 1; " +
                  back);
    EXPECT_EQ(choosing(intent::Phone_ShowAllContacts, true, false),
              "SLOT_LIST_LINE := \"1\"; "
              "HMI_GraphicalContext_Set HMI_GC_MIXED_CONTACT_SUBLIST, 8231, 1 = HMI_GC_MIXED_CONTACT_SUBLIST; "
              "dyn_Com_Contactbook_AskNavigateContact := 1; " +
                  back);
}

TEST_F(Usecases, categoriesAreThoseOfRadioOrPointsOfInterest)
{
    const auto categories = [&](const Situation& situation) { return say(intent::Gen_CategorySearch, situation); };

    // The radio screen comes before the navigation, even though entering destinations is coded.
    EXPECT_EQ(categories({{HMI_GC_SDARS}, {CODING_NAV_DEST_INPUT}}),
              "HMI_GraphicalContext_Execute HMI_GC_SDARS, 6770, 0 = HMI_GC_SDARS; " + prompt("TXT_SDARS_CATEGORIES") +
                  acknowledged);
    EXPECT_EQ(categories({{HMI_GC_MAP}, {CODING_NAV_DEST_INPUT, CODING_NAV_REGION_ECEUS}}), "-> Nav_POI_Asia PRE_ACTION");
    // In the short speech mode the dialog finishes right after its prompt, without the
    // acknowledgement that follows in the case with the radio. The screen shown is still the map,
    // because the simulated unit reports the one it was given.
    EXPECT_EQ(categories({{HMI_GC_MAP}, {CODING_NAV_REGION_ECEUS}, {res_SPEECHMODE_SHORT_ACTIVE}}),
              "HMI_GraphicalContext_Execute HMI_GC_POI_SEARCH, 1678, 0 = HMI_GC_MAP; " + prompt("TXT_CATEGORY_SEARCH") +
                  "FINISHED");
    EXPECT_EQ(categories({{HMI_GC_MAP}}), notAvailable);
}

TEST_F(Usecases, searchFromAToZGoesThroughWhatIsShownOrPlayed)
{
    const auto search = [&](const Situation& situation) { return say(intent::Gen_AzSearch, situation); };
    const auto playing = [&](int audio) { unit.answer(request::HMI_AudioContext_Get, {.results = {audio}}); };

    // The acknowledgement stays even in the short speech mode, as it is the only thing said here.
    EXPECT_EQ(search({{991, HMI_GC_ENT_MENU}, {}, {res_SPEECHMODE_SHORT_ACTIVE}}),
              "HMI_GraphicalContext_Execute 991, 2224, 0 = 991; " + acknowledged);

    EXPECT_EQ(search({{HMI_GC_NEW_DESTINATION}, {CODING_FREE_TEXT_SEARCH}}), "-> Nav_FreeSearch ENTERED_BY_INTENT");
    EXPECT_EQ(search({{HMI_GC_MAP, HMI_GC_NAV_MENU}, {CODING_NAV_DEST_INPUT}}), "-> Nav_FreeSearch ENTERED_BY_INTENT");
    // The navigation menu is behind this screen, but none of the codings for a search is there, so
    // the general index search takes over.
    EXPECT_EQ(search({{HMI_GC_NEW_DESTINATION, HMI_GC_NAV_MENU}}), "-> VoZ_IBA_IndexSearch PRE_ACTION");

    // What is playing decides only when the screen has not led to a search before: 12 is searched,
    // 2 is told to be no source of music.
    playing(12);
    EXPECT_EQ(search({{HMI_GC_ENT_MENU}}), "-> Ent_MusicSearch PRE_ACTION");
    playing(2);
    EXPECT_EQ(search({{HMI_GC_ENT_MENU}}), prompt("TXT_NO_MUSIC_SOURCE") + "FINISHED");
}

TEST_F(Usecases, optionsAndNotificationsOpenTheirScreen)
{
    EXPECT_EQ(say(intent::Gen_Options, {{HMI_GC_MAP}}), "HMI_ShowOptionsMenu; " + prompt("TXT_OPTIONS") + acknowledged);
    EXPECT_EQ(say(intent::Mes_ShowNotifications, {{HMI_GC_CAR_MENU}}),
              "HMI_GraphicalContext_Set HMI_GC_CAR_NOTIFICATIONS, 0, 0 = HMI_GC_CAR_NOTIFICATIONS; " +
                  prompt("TXT_CAR_NOTIFICATIONS") + acknowledged);
    EXPECT_EQ(say(intent::Mes_ShowNotifications, {{HMI_GC_MAP}, {}, {res_SPEECHMODE_SHORT_ACTIVE}}),
              "HMI_GraphicalContext_Set HMI_GC_NOTIFICATIONS, 0, 0 = HMI_GC_NOTIFICATIONS; " + prompt("TXT_NOTIFICATIONS") +
                  "FINISHED");
}

TEST_F(Usecases, theProjectedPhoneIsEnteredWhereTheDriverIs)
{
    // Leaving out the statuses means that the projection is active. An explicit {} means that it
    // is not, so the two must not be confused.
    const auto project = [&](unsigned block, std::vector<int> screens, std::set<unsigned> status = {res_CARPLAY_ACTIVE}) {
        return enter(dialog::Gen_CarPlay, DEFAULT, block, {std::move(screens), {}, std::move(status)});
    };
    // The caller gives the screen and the number of the button together, and then the screen that
    // the request reports back.
    const auto press = [](const std::string& button, const std::string& shown)
    { return "HMI_GraphicalContext_Execute " + button + ", 0, HMI_GC_CARPLAY = " + shown + "; "; };

    EXPECT_EQ(project(0, {HMI_GC_MAP}, {res_CARPLAY_ACTIVE, res_CarPlayMapsLinkEnabled}),
              press("HMI_GC_NAV_MENU, 9710", "HMI_GC_MAP") + prompt("int(TXT_CARPLAY_MAPS)") + acknowledged);
    EXPECT_EQ(project(0, {HMI_GC_ENT_MENU}), press("HMI_GC_ENT_MENU, 8195", "HMI_GC_ENT_MENU") + "Ent_Source_Play 9; " +
                                                 prompt("int(TXT_CARPLAY_MUSIC)") + acknowledged);
    EXPECT_EQ(project(0, {HMI_GC_CONTACTS, HMI_GC_COM_MENU}),
              press("HMI_GC_CONTACTS, 9708", "HMI_GC_CONTACTS") + prompt("int(TXT_CARPLAY_PHONE)") + acknowledged);
    // The call list has its own button for the phone. From a screen outside the telephone, such as
    // the car menu in the next case, button 9442 of the communication menu is used.
    EXPECT_EQ(project(FB_CARPLAY_PHONE, {HMI_GC_CALL_LIST}),
              press("HMI_GC_CALL_LIST, 9820", "HMI_GC_CALL_LIST") + prompt("int(TXT_CARPLAY_PHONE)") + acknowledged);
    EXPECT_EQ(project(FB_CARPLAY_PHONE, {HMI_GC_CAR_MENU}, {res_CARPLAY_ACTIVE, res_SPEECHMODE_SHORT_ACTIVE}),
              press("HMI_GC_COM_MENU, 9442", "HMI_GC_CAR_MENU") + prompt("int(TXT_CARPLAY_PHONE)") + "FINISHED");
    // The car menu belongs to none of the three parts, so the projection is shown as a whole.
    EXPECT_EQ(project(0, {HMI_GC_CAR_MENU}),
              "HMI_GraphicalContext_Set HMI_GC_CARPLAY, 0, 0 = HMI_GC_CARPLAY; " + prompt("TXT_CARPLAY") + acknowledged);

    // Without the projection, the general ways in answer that it is not possible now, but the
    // blocks for maps, music and phone answer that the function is not available.
    for (const unsigned block : {FB_ENTRY, FB_CARPLAY_SCREEN}) EXPECT_EQ(project(block, {}, {}), notNow);
    for (const unsigned block : {FB_CARPLAY_MAPS, FB_CARPLAY_MUSIC, FB_CARPLAY_PHONE})
        EXPECT_EQ(project(block, {}, {}), notAvailable);
    // The projection is active here but the link for its maps is not, which counts as a passing
    // state and not as a missing function.
    EXPECT_EQ(project(FB_CARPLAY_MAPS, {}), notNow);

    // The press fails with code 35, recorded as "! 35". The source must then not be switched, so
    // no Ent_Source_Play follows.
    unit.answer(request::HMI_GraphicalContext_Execute, {.code = 35});
    EXPECT_EQ(project(FB_CARPLAY_MUSIC, {}),
              "HMI_GraphicalContext_Execute HMI_GC_ENT_MENU, 8195, 0, HMI_GC_CARPLAY ! 35; " + notAvailable);
}
