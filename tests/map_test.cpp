// The map, and the split screen beside it.

#include "dialogs.h"

using namespace Speech;
using headunit::Answer;

namespace
{
// The two results are visible and enabled, in this order.
const Answer onlyVisible{.results = {true, false}}, onlyEnabled{.results = {false, true}};

class Map : public Dialogs
{
protected:
    // Assigning replaces the whole set. A test that needs more inserts a coding; one that assigns
    // again, as some split screen tests do, loses navigation unless it puts it back.
    Map() { unit.codings = {CODING_NAVIGATION}; }
};
} // namespace

TEST_F(Map, parkingLotsCanBeShownButNotAlwaysHidden)
{
    expectPart(name(dialog::Nav_MapContent_On, command::Nav_MapContent_ITSParkingLot, ENTERED_BY_INTENT),
               "Nav_MapContent 7279, 1");
    // A function and not a stored record, because the command has to run again after the coding
    // and the screen have changed.
    const auto hide = [&]
    { return name(dialog::Nav_MapContent_Off, command::Nav_MapContent_ITSParkingLot, ENTERED_BY_INTENT); };
    expectPart(hide(), "TXT_FUNCTION_NOT_AVAILABLE");
    unit.codings.insert(CODING_TRAFFIC_2);
    unit.screen = HMI_GC_MAP_CONTENT;
    EXPECT_EQ(outcome(hide()), "HMI_ShiftRight");
}

TEST_F(Map, modesAndDirectionsAreHeardAsNumbers)
{
    // Hides the fixture's hear: this one fills a slot and starts the dialog as if by intent,
    // without an intent being spoken.
    const auto hear = [&](dialog::Id dialog, ESlot slot, const char* number)
    {
        unit.slotsOf(dialog).setSlot(slot, {{number}});
        return run(dialog, ENTERED_BY_INTENT);
    };
    // The line break closes the match, so that 1394 cannot be the beginning of a longer number or
    // argument list.
    expectPart(hear(dialog::Nav_MapMode, SLOT_RECOG_MAP_MODE, "2"), "Nav_MapMode 1394\n");
    expectPart(hear(dialog::Nav_MapDirection, SLOT_RECOG_MAP_DIRECTION, "2"), "Nav_MapView 946, true\n");
    // Another number is asked about.
    expectPart(hear(dialog::Nav_MapMode, SLOT_RECOG_MAP_MODE, "4"), "TXT_WHICH_MAP_MODE");
    expectPart(hear(dialog::Nav_MapDirection, SLOT_RECOG_MAP_DIRECTION, "0"), "TXT_WHICH_MAP_DIRECTION");
}

// Push-to-talk on these screens goes on with their question, without asking it again.
TEST_F(Map, screensListenForWhatTheyShow)
{
    // listensFor is the end of the record: what is listened for, then the help text.
    const struct
    {
        int screen;
        const char* listensFor;
    } cases[] = {
        {HMI_GC_MAP_CONTENT, "NAVIGATION_MAP 100, BASIC_COMMANDS 50\n    help TXT_PAD_MAP_CONTENT"},
        {HMI_GC_MAP_DIRECTION, "NAVIGATION_MAP 100, BASIC_COMMANDS 50\n    help TXT_WHICH_MAP_DIRECTION"},
        {HMI_GC_MAP_CONTROL_BAR, "NAVIGATION_MAP 100, BASIC_COMMANDS 50\n    help TXT_WHICH_MAP_FUNCTION"},
        {HMI_GC_ROUTE_CRITERIA, "NAVIGATION_ROUTECRITERIA 100, BASIC_COMMANDS 1\n    help TXT_ROUTE_CRITERION_QUESTION"},
        {HMI_GC_ROUTE_DETAILS, "NAVIGATION_ROUTECRITERIA 100, BASIC_COMMANDS 1\n    help TXT_ROUTE_CRITERION_QUESTION"},
    };
    for (const auto& [screen, listensFor] : cases)
    {
        unit.screen = screen;
        unit.start(dialog::EVENT_START, PTT);
        const std::string record = unit.takeRecord();
        EXPECT_TRUE(record.ends_with(std::string(listensFor) + "\n")) << record;
        // Some help texts are TXT_WHICH questions themselves, such as TXT_WHICH_MAP_DIRECTION.
        // Only with "_Execute " in front does the search find a question that was spoken.
        EXPECT_EQ(record.find("_Execute TXT_WHICH"), std::string::npos) << record;
    }
}

TEST_F(Map, theMapThatIsMeantIsFoundForItsScale)
{
    // The first number of Nav_MapScale_Set tells the maps apart. Away from the map, a split screen
    // state of true, 4289 gives 3; false, 4289 makes the dialog wait, start again and set 1, as on
    // the map itself.
    const struct
    {
        int screen;
        Answer splitscreen;
        const char* scaled;
    } cases[] = {
        {HMI_GC_MAP, {}, "Nav_MapScale_Set 1, 2, u\"5\""},
        {HMI_GC_ENT_MENU, {.results = {true, 4289}}, "Nav_MapScale_Set 3, 2, u\"5\""},
        {HMI_GC_ENT_MENU,
         {.results = {false, 4289}},
         "Gen_Timer_Wait 1\n  -> Nav_ChangeMapScale DEFAULT\n  Nav_MapScale_Set 1, 2, u\"5\""},
    };
    for (const auto& [screen, splitscreen, scaled] : cases)
    {
        unit.slotsOf(dialog::Nav_ChangeMapScale).setSlot(SLOT_RECOG_MAP_SCALE, {{"5"}});
        unit.slotsOf(dialog::Nav_ChangeMapScale).setSlot(SLOT_RECOG_MAP_SCALE_UNIT, {{"2"}});
        unit.screen = screen;
        // The state is supplied only away from the map; the empty one in the first row is a
        // filler.
        if (screen != HMI_GC_MAP) unit.answer(request::HMI_Splitscreen_State_Get, splitscreen);
        const std::string record = run(dialog::Nav_ChangeMapScale, ENTERED_BY_INTENT);
        expectPart(record, scaled);
        // Unit 2 shows in the name of the text, while the scale 5 goes along as a parameter.
        expectPart(record, "TXT_MAP_SCALE_UNIT_2, 0, 0, true, \"sds_scale_value\", u\"5\"");
    }
}

TEST_F(Map, screensWithoutSplitScreen)
{
    // Takes navigation away, so there is no map to fall back on and one refusal per run is enough.
    unit.codings = {CODING_SPLITSCREEN};
    const struct
    {
        dialog::Id dialog;
        DialogState state;
    } cases[] = {{dialog::Splitscreen_Activation, DEFAULT},
                 {dialog::Splitscreen_Deactive, DEFAULT},
                 {dialog::Splitscreen_Content, PRE_ACTION},
                 {dialog::Splitscreen_Mapoptions_On, PRE_ACTION}};
    for (const auto& [dialog, state] : cases)
    {
        unit.answer(request::HMI_Splitscreen_Activation, {.code = 53});
        EXPECT_EQ(outcome(run(dialog, state)), "System_Prompt_Execute TXT_NO_SPLITSCREEN_HERE, 0, 0, true");
    }
    // The map is tried, but only once.
    unit.codings.insert(CODING_NAVIGATION);
    // One refusal for the first attempt, one for the attempt after the map. The prompt has to
    // follow the second.
    for (int i = 0; i < 2; ++i) unit.answer(request::HMI_Splitscreen_Activation, {.code = 53});
    EXPECT_EQ(outcome(run(dialog::Splitscreen_Activation, DEFAULT)),
              "System_Prompt_Execute TXT_NO_SPLITSCREEN_HERE, 0, 0, true");
}

TEST_F(Map, whatTheSplitScreenOffersDependsOnTheCar)
{
    // Without 21147 Voltis is shown; with it Voltis is refused and the energy flow is announced.
    // The last row passes a command that is no split screen content, which leads to the question.
    const struct
    {
        std::set<unsigned> codings;
        int command;
        const char* part;
    } cases[] = {
        {{}, command::Splitscreen_Content_Voltis, "HMI_Splitscreen_Content 3738"},
        {{21147}, command::Splitscreen_Content_Voltis, "TXT_FUNCTION_NOT_AVAILABLE"},
        {{21147}, command::Splitscreen_Content_EnergyFlow, "int(TXT_SPLITSCREEN_ENERGY_FLOW)"},
        {{CODING_NAV_DEST_INPUT}, command::Splitscreen_Content_CityHighwayMap, "TXT_NOT_POSSIBLE_NOW"},
        {{}, command::Splitscreen_Content_Roadbook, "TXT_FUNCTION_NOT_AVAILABLE"},
        {{}, command::Splitscreen_Content_Config, "-> Usecase_Check_Config PRE_ACTION"},
        {{}, command::Nav_MapContent_POI, "TXT_WHICH_SPLITSCREEN_CONTENT"},
    };
    for (const auto& [codings, command, part] : cases)
    {
        unit.codings = codings;
        expectPart(name(dialog::Splitscreen_Content, command), part);
    }
}

TEST_F(Map, theMapOnTheSplitScreenHasOptions)
{
    // Option 4286 is the same in both directions; the number before it, 1 or 2, switches it on or
    // off.
    expectPart(name(dialog::Splitscreen_Mapoptions_On, command::Splitscreen_MapOption_AutoScale),
               "MapOption 1, 4286\n  System_Prompt_Execute int(TXT_SPLITSCREEN_AUTO_SCALE_ON), 0, 0, true\n");
    expectPart(name(dialog::Splitscreen_Mapoptions_Off, command::Splitscreen_MapOption_AutoScale),
               "MapOption 2, 4286\n  System_Prompt_Execute int(Nav_MapAutoScale_Off), 0, 0, true\n");
    // The very command that has just worked is refused once this variant is set.
    unit.variants[res_HU_TALVIRON] = 1;
    expectPart(name(dialog::Splitscreen_Mapoptions_Off, command::Splitscreen_MapOption_AutoScale),
               "TXT_FUNCTION_NOT_AVAILABLE");
}

// These buttons are pressed if they are enabled, even where they cannot be seen.
TEST_F(Map, buttonsThatNeedNotBeVisible)
{
    unit.codings.insert(CODING_NAV_REGION_ECEUS);
    unit.variants[res_NAVI_DEST_TRIP] = 1;
    for (const auto dialog : {dialog::Nav_Journeys_QORRoutes, dialog::Nav_SaveJourney_Save, dialog::Nav_TrafficInfo})
    {
        // Visible but not enabled must press nothing. Searching for "Execute HMI_GC" leaves spoken
        // prompts aside, whose Execute is followed by a text.
        unit.answer(request::HMI_Check_Button_Visible_And_Enabled, onlyVisible);
        EXPECT_EQ(run(dialog, DEFAULT).find("Execute HMI_GC"), std::string::npos);
        unit.answer(request::HMI_Check_Button_Visible_And_Enabled, onlyEnabled);
        expectPart(run(dialog, DEFAULT), "HMI_GraphicalContext_Execute");
    }
}
