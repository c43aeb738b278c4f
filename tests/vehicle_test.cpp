// What the driver can see and set of the vehicle, its owner's manual, and the connections.

#include "dialogs.h"

using namespace Speech;
using headunit::Answer;

namespace
{
// Each constant holds the two results of a check, in the order in which they come back. The names
// fit a button, whose request asks for visible, then enabled. For a menu entry, disabled and
// hidden lead to the opposite refusals, as aFunctionThatCannotBeUsedIsRefused shows.
const Answer available{.results = {true, true}}, disabled{.results = {true, false}}, hidden{.results = {false, true}},
    missing{.results = {false, false}};
const std::string notAvailable = "System_Prompt_Execute TXT_FUNCTION_NOT_AVAILABLE, 0, 0, true",
                  notNow = "System_Prompt_Execute TXT_NOT_POSSIBLE_NOW, 0, 0, true";

// Gives the tests below a common start: the map on screen, the short speech mode active, and one
// answer for every check of a button or menu entry. A test sets control, codings or single answers
// and then compares the text record of what the dialog did.
class Vehicle : public Dialogs
{
protected:
    Answer control = available; // what becomes of every button and menu entry

    Vehicle()
    {
        unit.screen = HMI_GC_MAP;
        unit.variants[res_SPEECHMODE_SHORT_ACTIVE] = 1;
        // The lambda reads control through this at the moment of the request, so a test can assign
        // control between two runs without installing anything again.
        unit.improvise = [this](const std::string& request) -> std::optional<Answer>
        {
            if (request == "HMI_Check_Button_Visible_And_Enabled" || request == "HMI_MenuEntry_CheckAvailable")
                return control;
            // Requests other than the two checks are declined here, so answers that a test sets
            // with unit.answer are not replaced by control.
            return std::nullopt;
        };
    }
    // Reaches a function as a spoken command does: the expected records below begin with the
    // command's option in SLOT_CODED_OPTION, followed by the entry into
    // VoZ_ShowCarInfoAndSettings.
    std::string ask(int command) { return name(dialog::VoZ_ShowCarInfoAndSettings, command); }
};
} // namespace

// Compares whole records, so the order of the requests counts as well as their arguments. The
// cases differ in the way to the function: a menu entry, a button pressed at once, a button after
// its screen has been set, and a button that needs two screens and a wait first. VoZ_Displays is
// the one that goes on listening instead of finishing.
TEST_F(Vehicle, functionsAreOpenedEachInItsWay)
{
    const struct
    {
        int command;
        const char* opened;
    } cases[] = {
        {command::VoZ_SnowChains, R"(
  SLOT_CODED_OPTION := "1057"
  -> VoZ_ShowCarInfoAndSettings DEFAULT
  HMI_MenuEntry_CheckAvailable HMI_GC_VEHICLE, 3772 = true, true
  HMI_MenuEntry_Activate HMI_GC_VEHICLE, 3772
  -> FB_CAR_MENU_PROMPT
  System_Prompt_Execute int(TXT_SNOW_CHAINS), 0, 0, true
  FINISHED
)"},
        {command::VoZ_Displays, R"(
  SLOT_CODED_OPTION := "1009"
  -> VoZ_ShowCarInfoAndSettings DEFAULT PRESS
  HMI_Check_Button_Visible_And_Enabled HMI_GC_CAR_SETTINGS, 3779, 0 = true, true
  HMI_GraphicalContext_Execute HMI_GC_CAR_SETTINGS, 3779, 0 = HMI_GC_MAP
  -> FB_CAR_MENU_PROMPT
  System_Prompt_Execute int(TXT_DISPLAYS), 0, 0, true
  -> FB_CAR_MENU_CONTEXT
  HMI_GraphicalContext_Get = HMI_GC_MAP, 0, 0
  listens for VoZ 100, BASIC_COMMANDS 50
    Phone_TriggerCall -> Com_Contacts_Call PRE_ACTION
    help TXT_HELP_CAR_MENU_1, TXT_HELP_CAR_MENU_2
)"},
        {command::VoZ_Units, R"(
  SLOT_CODED_OPTION := "1064"
  -> VoZ_ShowCarInfoAndSettings DEFAULT FB_CAR_SCREEN_SETTINGS
  HMI_GraphicalContext_Get = HMI_GC_MAP, 0, 0
  HMI_GraphicalContext_Set HMI_GC_CAR_SETTINGS, 0, 0 = HMI_GC_CAR_SETTINGS
  -> PRESS
  HMI_Check_Button_Visible_And_Enabled HMI_GC_CAR_SETTINGS, 733, 0 = true, true
  HMI_GraphicalContext_Execute HMI_GC_CAR_SETTINGS, 733, 0 = HMI_GC_CAR_SETTINGS
  -> FB_CAR_MENU_PROMPT
  System_Prompt_Execute int(TXT_UNITS), 0, 0, true
  FINISHED
)"},
        {command::VoZ_FES_RUEKO_KEMBA_ONLY, R"(
  SLOT_CODED_OPTION := "1027"
  -> VoZ_ShowCarInfoAndSettings DEFAULT FB_CAR_SCREEN_DRIVING_MODE
  HMI_GraphicalContext_Set HMI_GC_VEHICLE, 0, 0 = HMI_GC_VEHICLE
  HMI_GraphicalContext_Set HMI_GC_DRIVING_MODE, 0, 0 = HMI_GC_DRIVING_MODE
  Gen_Timer_Wait 0, 100
  -> PRESS
  HMI_Check_Button_Visible_And_Enabled HMI_GC_DRIVING_MODE, 4114, 0 = true, true
  HMI_GraphicalContext_Execute HMI_GC_DRIVING_MODE, 4114, 0 = HMI_GC_DRIVING_MODE
  -> FB_CAR_MENU_PROMPT
  System_Prompt_Execute int(TXT_DRIVING_MODE_RUEKO_KEMBA), 0, 0, true
  FINISHED
)"},
    };
    unit.codings = {CODING_ZAZODOVAV, CODING_DRIVING_MODE_3};
    for (const auto& [command, opened] : cases)
    {
        // A case can leave another screen behind: VoZ_Units ends on HMI_GC_CAR_SETTINGS. The
        // expected texts count on the map, for example where HMI_GraphicalContext_Get answers
        // HMI_GC_MAP, so the screen is put back before each case.
        unit.screen = HMI_GC_MAP;
        EXPECT_EQ(ask(command), opened);
    }
}

// The same command can open different functions, or none. VoZ_Kleer with both codings announces
// TXT_KLEER_2, with CODING_KLEER alone TXT_KLEER, and with CODING_KLEER_2 alone it is refused: the
// second coding counts only on top of the first. VoZ_Voltis_MAXVoltis opens something even with no
// coding.
TEST_F(Vehicle, itsCodingDecidesWhatIsOpened)
{
    const struct
    {
        int command;
        std::set<unsigned> codings;
        std::string said;
    } cases[] = {
        {command::VoZ_Kleer, {CODING_KLEER, CODING_KLEER_2}, "int(TXT_KLEER_2)"},
        {command::VoZ_Kleer, {CODING_KLEER}, "int(TXT_KLEER)"},
        {command::VoZ_Kleer, {CODING_KLEER_2}, "TXT_FUNCTION_NOT_AVAILABLE"},
        {command::VoZ_KombiDisplayRueKo, {CODING_KOMBI_DISPLAY}, "int(TXT_KOMBI_DISPLAY)"},
        {command::VoZ_Voltis_MAXVoltis, {CODING_MAX_VOLTIS}, "int(TXT_MAX_VOLTIS)"},
        {command::VoZ_Voltis_MAXVoltis, {}, "int(TXT_MAX_VOLTIS_2)"},
        {command::VoZ_CruiseControl, {CODING_CRUISE_CONTROL_1}, "int(TXT_CRUISE_CONTROL)"},
        {command::VoZ_CruiseControl, {}, "TXT_FUNCTION_NOT_AVAILABLE"},
        {command::VoZ_Hotspot, {}, "int(TXT_HELP_CAR_MENU_2)"}, // not known here: opens the menu
    };
    for (const auto& [command, codings, said] : cases)
    {
        // Assigning replaces the whole set, so no coding of the previous case remains.
        unit.codings = codings;
        // The prompt may stand anywhere in the record, which leaves the way to it open. The
        // command is printed on failure because the cases share this one line.
        EXPECT_NE(ask(command).find("System_Prompt_Execute " + said + ", 0, 0, true"), std::string::npos) << command;
    }
}

TEST_F(Vehicle, aFunctionThatCannotBeUsedIsRefused)
{
    const struct
    {
        Answer control;
        // The two kinds of control read the same pair differently. With {true, false} an entry is
        // refused as not possible now and a button as not available; with {false, true} it is the
        // other way round. When both are false, both are not available.
        std::string ofEntry, ofButton;
    } cases[] = {{disabled, notNow, notAvailable}, {hidden, notAvailable, notNow}, {missing, notAvailable, notAvailable}};
    for (const auto& [state, ofEntry, ofButton] : cases)
    {
        control = state;
        // VoZ_SnowChains and the climate control go through a menu entry, VoZ_Units and the brake
        // pads through a button, so both kinds are tried in two dialogs.
        EXPECT_EQ(outcome(ask(command::VoZ_SnowChains)), ofEntry);
        EXPECT_EQ(outcome(ask(command::VoZ_Units)), ofButton);
        EXPECT_EQ(outcome(run(dialog::VoZ_InquireBrakePads, DEFAULT)), ofButton);
        EXPECT_EQ(outcome(run(dialog::VoZ_OutOfAction_ClimateControl, PRE_ACTION)), ofEntry);
    }

    // With the check passing again, the refusal that follows can come only from the activation
    // itself, which returns code 35.
    control = available;
    unit.answer(request::HMI_MenuEntry_Activate, {.code = 35});
    EXPECT_EQ(outcome(ask(command::VoZ_SnowChains)), notNow);

    unit.codings = {CODING_ENTERTAINMENT_MODE};
    unit.variants[res_SYSTEM_ENTERTAINMENTMODE_ACTIVE] = 1;
    // VoZ_Displays presses a button, as the first test shows, so the failing menu activation set
    // above plays no part in its refusal.
    for (const int command : {command::VoZ_Displays, command::VoZ_Settings, command::VoZ_Vehicle})
        EXPECT_EQ(outcome(ask(command)), notNow) << command;
    EXPECT_EQ(outcome(run(dialog::VoZ_DriveInfo, PRE_ACTION)), notNow);
}

TEST_F(Vehicle, theServiceIsCalledWhereTheDriverIs)
{
    const std::string here = "System_Prompt_Execute int(TXT_SERVICE_CALL), 0, 0, true",
                      byPhoneMenu = "-> Com_Selection PROCESS_SLOTINPUT FB_SELECTION_FROM_CAR_MENU";
    // The phone menu is taken when the service is available and either the entry is missing or the
    // driver is already in HMI_GC_COM_MENU. Otherwise an available entry is used here, even from
    // HMI_GC_COM_MENU, as the third case shows. With neither entry nor service the answer is that
    // it is not possible now.
    const struct
    {
        Answer entry;
        bool service;
        int screen;
        std::string end;
    } cases[] = {
        {missing, true, HMI_GC_CAR_MENU, byPhoneMenu},   {missing, false, HMI_GC_CAR_MENU, notNow},
        {available, false, HMI_GC_COM_MENU, here},       {available, true, HMI_GC_CAR_MENU, here},
        {available, true, HMI_GC_COM_MENU, byPhoneMenu},
    };
    for (const auto& [entry, service, screen, end] : cases)
    {
        control = entry;
        unit.variants[res_SERVICES_MSC_KALVANECALL_ISAVAILABLE] = service;
        // The dialog is entered in the middle, at the block to which a selection leads, and not
        // through ask.
        EXPECT_EQ(
            outcome(runOn(screen, dialog::VoZ_ShowCarInfoAndSettings, PROCESS_SLOTINPUT, FB_CAR_SETTING_FROM_SELECTION)),
            end);
    }
}

TEST_F(Vehicle, computersAreShownWhereTheDriverLooks)
{
    const std::string onMain = "System_Prompt_Execute Nav_BoardInfo, 0, 0, true",
                      onSplitscreen = "System_Prompt_Execute TXT_PAD_SPLITSCREEN, 0, 0, true";
    // Area "0" follows the driver's screen: the main screen from the map, the split screen from
    // HMI_GC_SPLITSCREEN. "3" and "1" name a place and override it: "3" goes to the split screen
    // even from the map, "1" to the main one even from the split screen.
    const struct
    {
        const char* area;
        int screen;
        std::string end;
    } cases[] = {{"0", HMI_GC_MAP, onMain},
                 {"0", HMI_GC_SPLITSCREEN, onSplitscreen},
                 {"3", HMI_GC_MAP, onSplitscreen},
                 {"1", HMI_GC_SPLITSCREEN, onMain}};
    unit.codings = {CODING_SPLITSCREEN};
    for (const auto& [area, screen, end] : cases)
    {
        // The area must be in the dialog's own slots before it runs, since runOn passes only the
        // screen, the dialog and the event.
        unit.slotsOf(dialog::VoZ_DriveInfo_OnBoardComputer).setSlot(SLOT_RECOG_SCREEN_AREA, {{area}});
        EXPECT_EQ(outcome(runOn(screen, dialog::VoZ_DriveInfo_OnBoardComputer, PRE_ACTION)), end);
    }

    // Only the on-board computer needs a coding there.
    unit.codings.clear();
    EXPECT_EQ(outcome(runOn(HMI_GC_SPLITSCREEN, dialog::VoZ_DriveInfo_OnBoardComputer, PRE_ACTION)), notAvailable);
    EXPECT_EQ(outcome(runOn(HMI_GC_SPLITSCREEN, dialog::VoZ_DriveInfo_TripComputer, PRE_ACTION)),
              "System_Prompt_Execute TXT_PAD_SPLITSCREEN_2, 0, 0, true");
    // Here the coding is not the obstacle: the trip computer was shown without one just before.
    // Code 53 from the content request is what turns the result into TXT_NO_SPLITSCREEN_HERE.
    unit.answer(request::HMI_Splitscreen_Content, {.code = 53});
    EXPECT_EQ(outcome(runOn(HMI_GC_SPLITSCREEN, dialog::VoZ_DriveInfo_TripComputer, PRE_ACTION)),
              "System_Prompt_Execute TXT_NO_SPLITSCREEN_HERE, 0, 0, true");
}

TEST_F(Vehicle, theManualOpensAtATopic)
{
    // Puts the topic into the slots of VoZ_IBA first and then enters it as an intent would, so
    // each call stands for one utterance on the given screen.
    const auto open = [this](const char* topic, int screen)
    {
        unit.slotsOf(dialog::VoZ_IBA).setSlot(SLOT_RECOG_MANUAL_TOPIC, {{topic}});
        return runOn(screen, dialog::VoZ_IBA, ENTERED_BY_INTENT);
    };
    // Without the coding the manual is refused, although the same topic on the same screen opens
    // once the coding is set.
    EXPECT_EQ(outcome(open("4", HMI_GC_MAP)), "System_Prompt_Execute TXT_NO_OWNERS_MANUAL, 0, 0, true");
    unit.codings = {CODING_OWNERS_MANUAL};
    EXPECT_EQ(outcome(open("3", HMI_GC_MAP)), "-> AzSearch PRE_ACTION");
    EXPECT_EQ(outcome(open("4", HMI_GC_MAP)), "System_Prompt_Execute int(TXT_MANUAL_TOPIC_4), 0, 0, true");
    // Topic "9" depends on the screen. With the manual already open it is announced with
    // TXT_MANUAL_TOPIC_5; from the map, the next check, the manual is opened through its menu
    // entry and the dialog then listens.
    EXPECT_EQ(outcome(open("9", HMI_GC_OWNERS_MANUAL)), "System_Prompt_Execute int(TXT_MANUAL_TOPIC_5), 0, 0, true");
    EXPECT_TRUE(open("9", HMI_GC_MAP).ends_with(R"(
  HMI_MenuEntry_Activate HMI_GC_CAR_MENU, 902
  -> VoZ_IBA DEFAULT ANNOUNCE
  System_Prompt_Execute int(TXT_PAD_OWNERS_MANUAL), 0, 0, true
  -> LISTEN
  listens for VoZ 100, BASIC_COMMANDS 50
    help TXT_HELP_CAR_MENU_1
)"));

    unit.answer(request::HMI_GraphicalContext_Execute, {.code = 35});
    // Topic 4 has a refusal text of its own for a press that fails, in place of the general
    // notNow.
    EXPECT_EQ(outcome(open("4", HMI_GC_MAP)), "System_Prompt_Execute TXT_MANUAL_TOPIC_4_NOT_NOW, 0, 0, true");
    control = missing; // here, a hidden button counts first
    // Both results are false, which gave notAvailable for the buttons tested earlier. The manual
    // looks at the first result before the second and so answers notNow; with {true, false},
    // below, the second decides.
    EXPECT_EQ(outcome(open("2", HMI_GC_MAP)), notNow);
    control = disabled;
    EXPECT_EQ(outcome(open("2", HMI_GC_MAP)), notAvailable);
}

// One hit needs no choice. "Line", without a number, shows all hits again.
TEST_F(Vehicle, keywordsAreFoundInTheManual)
{
    // The first result of the search is the number of hits, which alone decides how the dialog
    // goes on.
    const auto find = [this](int hits)
    {
        unit.answer(request::VoZ_IBA_SearchString, {.results = {hits}});
        return run(dialog::VoZ_IBA_IndexSearch, DEFAULT);
    };
    // Set once for all the searches below; the keyword comes back in the prompt for a single hit
    // and in the repeated search at the end.
    unit.setStateSlot(SLOT_MANUAL_KEYWORD, {{"tyres"}});
    EXPECT_EQ(outcome(find(0)), notNow);
    EXPECT_EQ(outcome(find(1)), R"(System_Prompt_Execute TXT_ENTRY_CHOSEN, 0, 0, true, "sds_entry", u"tyres")");
    find(2);
    EXPECT_EQ(outcome(hear(intent::Gen_SelectEntryByLineNumberMediumSlot, {{SLOT_RECOG_LINE_NUMBER, {{"3"}}}})),
              "  help TXT_HELP_NBEST_1");
    // Position 0 means that the record starts with the new search: nothing else happens before it.
    EXPECT_EQ(hear(intent::Gen_SelectEntryByLineNumberMedium).find("\n  VoZ_IBA_SearchString u\"tyres\", 0"), 0u);
}

TEST_F(Vehicle, whatTheDriverDoesByHandIsExplained)
{
    const auto switchOn = [this](int command, int screen)
    {
        unit.screen = screen;
        return outcome(name(dialog::VoZ_OutOfAction_ActionOnOff, command, PRE_ACTION));
    };
    const auto hint = [](const std::string& text) { return "System_Prompt_Execute int(" + text + "), 0, 0, true"; };
    EXPECT_EQ(switchOn(command::Main_LaneChangeWarning, HMI_GC_MAP), hint("TXT_LANE_CHANGE_BY_HAND"));
    EXPECT_EQ(switchOn(command::Main_CollisionWarning, HMI_GC_MAP), hint("TXT_BY_HAND"));
    EXPECT_EQ(switchOn(command::Main_AdaptiveCruiseControl, HMI_GC_MAP), hint("TXT_CRUISE_CONTROL_BY_HAND"));
    // The same command that gives a hint on the map leads to its setting when the driver is
    // already on the vehicle screen.
    EXPECT_EQ(switchOn(command::Main_AdaptiveCruiseControl, HMI_GC_VEHICLE),
              "-> VoZ_ShowCarInfoAndSettings PROCESS_SLOTINPUT FB_CAR_SETTING_FROM_ACTION");
    // Run without naming a command, the dialog has nothing to explain and refuses.
    EXPECT_EQ(outcome(run(dialog::VoZ_OutOfAction_ActionOnOff, PRE_ACTION)), notNow);

    unit.slotsOf(dialog::VoZ_OutOfAction_ChangeDrivingMode).setSlot(SLOT_RECOG_DRIVING_MODE, {{"2"}});
    // On the route criteria screen a driving mode is taken as a route type and handed to the
    // navigation dialog.
    EXPECT_EQ(outcome(runOn(HMI_GC_ROUTE_CRITERIA, dialog::VoZ_OutOfAction_ChangeDrivingMode, PRE_ACTION)),
              "-> Nav_Route_Type PROCESS_SLOTINPUT FB_ROUTE_TYPE_FROM_DRIVING_MODE");
}

TEST_F(Vehicle, withoutALightRingTheControlDisplayIsSwitched)
{
    EXPECT_EQ(outcome(run(dialog::VoZ_Displays_ZazodOvav_Off, ENTERED_BY_INTENT)),
              "-> VoZ_Displays_ControlDisplay_Off DEFAULT");
    EXPECT_EQ(run(dialog::VoZ_Displays_ControlDisplay_Off, DEFAULT), R"(
  HMI_ControlDisplay_Activation 2
  -> VoZ_Displays_ControlDisplay_Off POST_ACTION
  System_Prompt_Execute TXT_CONTROL_DISPLAY_OFF, 0, 0, true
  FINISHED
)");
    unit.codings = {CODING_ZAZODOVAV};
    // With the coding the ring is switched directly, without the detour to the control display.
    // The line breaks on both sides make the search match the whole line, so a longer number than
    // 1 would not pass.
    EXPECT_NE(run(dialog::VoZ_Displays_ZazodOvav_On, ENTERED_BY_INTENT).find("\n  HMI_Zazodovav_Activation 1\n"),
              std::string::npos);
}

TEST_F(Vehicle, devicesAreReachedFromTheMenuTheDriverIsIn)
{
    // The button belongs to the menu in which the driver is; from a screen such as the map, which
    // is neither of the two menus, it is the one in the car settings.
    const struct
    {
        int screen;
        std::string button;
    } cases[] = {{HMI_GC_COM_MENU, "HMI_GC_COM_MENU, 4470"},
                 {HMI_GC_ENT_MENU, "HMI_GC_ENT_MENU, 4463"},
                 {HMI_GC_MAP, "HMI_GC_CAR_SETTINGS, 3782"}};
    control = hidden; // that does not matter here
    for (const auto& [screen, button] : cases)
        EXPECT_TRUE(has("\n  HMI_GraphicalContext_Execute " + button + ", 0",
                        runOn(screen, dialog::VoZ_Connections_Bluetooth, PRE_ACTION)));
    // Of the two results only the second matters to this dialog: {false, true} passed above,
    // {true, false} is refused.
    control = disabled;
    EXPECT_EQ(outcome(run(dialog::VoZ_Connections_Bluetooth, PRE_ACTION)), notAvailable);
}

TEST_F(Vehicle, twoPhonesAreSwapped)
{
    // Swapping needs exactly two connected phones: one is too few, and three end in
    // TXT_NOT_POSSIBLE_NOW. Check code 7 does not prevent it, while code 4 ends with no phones to
    // swap.
    const struct
    {
        int check, connected;
        const char* end;
    } cases[] = {{4, 0, "TXT_NO_PHONES_TO_SWAP"},
                 {1, 1, "TXT_ONLY_ONE_PHONE"},
                 {7, 2, "TXT_PHONES_SWAPPED"}, // they need not be ready for calls
                 {1, 3, "TXT_NOT_POSSIBLE_NOW"}};
    EXPECT_EQ(outcome(run(dialog::VoZ_Connections_Bluetooth_SwapPhones, PRE_ACTION)), notAvailable);
    unit.codings = {CODING_SWAP_PHONES};
    for (const auto& [check, connected, end] : cases)
    {
        unit.answer(request::Com_Check_BT_Connection, {.code = check});
        // Zero means that no number of devices is set. That case comes first, so no number from
        // another case can be in place yet.
        if (connected) unit.answer(request::VoZ_Bluetooth_NumberOfDevices_Get, {.results = {connected, 5}});
        EXPECT_EQ(outcome(run(dialog::VoZ_Connections_Bluetooth_SwapPhones, PRE_ACTION)),
                  "System_Prompt_Execute " + std::string(end) + ", 0, 0, true");
    }
}
