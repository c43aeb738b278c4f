// The map, the split screen, the traffic, and what is left of the way.

#include "dialogs.h"

using namespace Speech;
using headunit::Answer;

namespace
{
const Answer onlyVisible{.results = {true, false}}, onlyEnabled{.results = {false, true}};

class Map : public Dialogs
{
protected:
    Map() { unit.codings = {CODING_NAVIGATION}; }

    std::string name(dialog::Id dialog, int command, DialogState state = PROCESS_SLOTINPUT)
    {
        unit.slotsOf(dialog).setSlot(SLOT_RECOG_ENTRY_ID, {{std::to_string(command).c_str()}});
        return run(dialog, state);
    }
    static void expectPart(const std::string& record, const std::string& part)
    {
        EXPECT_NE(record.find(part), std::string::npos) << record;
    }
};
} // namespace

// Other regions have a layer for the traffic than for each kind of it, and more of them to switch it on than off.
TEST_F(Map, trafficIsSwitchedAsTheRegionKnowsIt)
{
    const struct
    {
        std::set<unsigned> codings;
        const char *on, *off;
    } cases[] = {
        {{}, "TXT_FUNCTION_NOT_AVAILABLE", "TXT_FUNCTION_NOT_AVAILABLE"},
        {{CODING_TRAFFIC}, "Nav_TrafficSetting 1, 949", "Nav_TrafficSetting 2, 949"},
        {{CODING_TRAFFIC, CODING_NAV_REGION_ECEUS},
         "-> Nav_MapContent_On PROCESS_SLOTINPUT FB_MAPCONTENT_TRAFFIC",
         "Nav_TrafficSetting 2, 949"},
        {{CODING_NAV_REGION_CN},
         "-> Nav_MapContent_On PROCESS_SLOTINPUT FB_MAPCONTENT_TRAFFIC",
         "-> Nav_MapContent_Off PROCESS_SLOTINPUT FB_MAPCONTENT_TRAFFIC"},
    };
    for (const auto& [codings, on, off] : cases)
    {
        unit.codings = codings;
        expectPart(run(dialog::Nav_TrafficEvents_On, ENTERED_BY_INTENT), on);
        expectPart(run(dialog::Nav_TrafficEvents_Off, ENTERED_BY_INTENT), off);
    }
    unit.codings = {CODING_TRAFFIC, CODING_NAV_REGION_ECEUS};
    expectPart(run(dialog::Nav_TrafficFlow_On, ENTERED_BY_INTENT),
               "Nav_TrafficSetting 1, 948\n  System_Prompt_Execute Nav_TrafficFlow_On, 0, 0, true\n"
               "  HMI_GraphicalContext_Set HMI_GC_MAP, 0, 0");
    // Where other dialogs lead there, the layer is switched whatever its menu offers.
    unit.codings = {CODING_NAV_ADDRESS_NBEST, CODING_TRAFFIC_2};
    expectPart(run(dialog::Nav_MapContent_On, PROCESS_SLOTINPUT, FB_MAPCONTENT_TRAFFIC),
               "Nav_MapContent 1746, 1\n  System_Prompt_Execute int(Nav_TrafficEvents_On), 0, 0, true\n");
}

TEST_F(Map, parkingLotsCanBeShownButNotAlwaysHidden)
{
    expectPart(name(dialog::Nav_MapContent_On, command::Nav_MapContent_ITSParkingLot, ENTERED_BY_INTENT),
               "Nav_MapContent 7279, 1");
    const auto hide = [&]
    { return name(dialog::Nav_MapContent_Off, command::Nav_MapContent_ITSParkingLot, ENTERED_BY_INTENT); };
    expectPart(hide(), "TXT_FUNCTION_NOT_AVAILABLE");
    unit.codings.insert(CODING_TRAFFIC_2);
    unit.screen = HMI_GC_MAP_CONTENT;
    EXPECT_EQ(outcome(hide()), "HMI_ShiftRight");
}

TEST_F(Map, modesAndDirectionsAreHeardAsNumbers)
{
    const auto hear = [&](dialog::Id dialog, ESlot slot, const char* number)
    {
        unit.slotsOf(dialog).setSlot(slot, {{number}});
        return run(dialog, ENTERED_BY_INTENT);
    };
    expectPart(hear(dialog::Nav_MapMode, SLOT_RECOG_MAP_MODE, "2"), "Nav_MapMode 1394\n");
    expectPart(hear(dialog::Nav_MapDirection, SLOT_RECOG_MAP_DIRECTION, "2"), "Nav_MapView 946, true\n");
    // Another number is asked about.
    expectPart(hear(dialog::Nav_MapMode, SLOT_RECOG_MAP_MODE, "4"), "TXT_WHICH_MAP_MODE");
    expectPart(hear(dialog::Nav_MapDirection, SLOT_RECOG_MAP_DIRECTION, "0"), "TXT_WHICH_MAP_DIRECTION");
}

// Push-to-talk on these screens goes on with their question, without asking it again.
TEST_F(Map, screensListenForWhatTheyShow)
{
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
        EXPECT_EQ(record.find("_Execute TXT_WHICH"), std::string::npos) << record;
    }
}

TEST_F(Map, theMapThatIsMeantIsFoundForItsScale)
{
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
        if (screen != HMI_GC_MAP) unit.answer(request::HMI_Splitscreen_State_Get, splitscreen);
        const std::string record = run(dialog::Nav_ChangeMapScale, ENTERED_BY_INTENT);
        expectPart(record, scaled);
        expectPart(record, "TXT_MAP_SCALE_UNIT_2, 0, 0, true, \"sds_scale_value\", u\"5\"");
    }
}

TEST_F(Map, screensWithoutSplitScreen)
{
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
    for (int i = 0; i < 2; ++i) unit.answer(request::HMI_Splitscreen_Activation, {.code = 53});
    EXPECT_EQ(outcome(run(dialog::Splitscreen_Activation, DEFAULT)),
              "System_Prompt_Execute TXT_NO_SPLITSCREEN_HERE, 0, 0, true");
}

TEST_F(Map, whatTheSplitScreenOffersDependsOnTheCar)
{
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
    expectPart(name(dialog::Splitscreen_Mapoptions_On, command::Splitscreen_MapOption_AutoScale),
               "MapOption 1, 4286\n  System_Prompt_Execute int(TXT_SPLITSCREEN_AUTO_SCALE_ON), 0, 0, true\n");
    expectPart(name(dialog::Splitscreen_Mapoptions_Off, command::Splitscreen_MapOption_AutoScale),
               "MapOption 2, 4286\n  System_Prompt_Execute int(Nav_MapAutoScale_Off), 0, 0, true\n");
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
        unit.answer(request::HMI_Check_Button_Visible_And_Enabled, onlyVisible);
        EXPECT_EQ(run(dialog, DEFAULT).find("Execute HMI_GC"), std::string::npos);
        unit.answer(request::HMI_Check_Button_Visible_And_Enabled, onlyEnabled);
        expectPart(run(dialog, DEFAULT), "HMI_GraphicalContext_Execute");
    }
}

TEST_F(Map, aTrafficMessageIsToldByWhatIsKnown)
{
    const struct
    {
        std::vector<SDC_Params::Value> parts; // delay, distance, event, first place, length, second place, location
        std::vector<std::string> told;
    } cases[] = {
        {{Text("1"), Text("2"), Text("3"), Text("4"), Text("5"), Text("6"), Text("7")},
         {"TXT_TRAFFIC_EVENT_BETWEEN_IN", "TXT_TRAFFIC_MESSAGE_LENGTH", "TXT_TRAFFIC_MESSAGE_DELAY"}},
        {{Text(), Text("2"), Text("3"), Text("4"), Text(), Text(), Text("7")}, {"TXT_TRAFFIC_EVENT_AT_IN"}},
        {{Text(), Text(), Text("3"), Text("4"), Text(), Text("6"), Text("7")}, {"TXT_TRAFFIC_EVENT_BETWEEN"}},
        {{Text(), Text(), Text("3"), Text("4"), Text(), Text(), Text("7")}, {"TXT_TRAFFIC_EVENT_AT"}},
        {{Text("1"), Text("2"), Text(), Text("4"), Text("5"), Text("6"), Text("7")},
         {"TXT_TRAFFIC_MESSAGE_LOCATION", "TXT_TRAFFIC_MESSAGE_PLACES", "TXT_TRAFFIC_MESSAGE_DISTANCE",
          "TXT_TRAFFIC_MESSAGE_LENGTH", "TXT_TRAFFIC_MESSAGE_DELAY"}},
        {{Text(), Text(), Text("3"), Text(), Text(), Text("6"), Text()}, {"TXT_TRAFFIC_MESSAGE_EVENT"}},
        {{}, {}},
    };
    for (const auto& [parts, told] : cases)
    {
        unit.answer(request::Nav_TrafficInfoDetails_MessageDetails_Get, {.results = parts});
        unit.answer(request::Nav_TrafficInfoDetails_MessageCount_Get, {.results = {1, 1}});
        std::string record = run(dialog::Nav_TrafficInfo_Details, DEFAULT);
        std::vector<std::string> prompts;
        const std::string request = "System_Prompt_Execute ";
        for (std::size_t at = 0; (at = record.find(request, at)) != std::string::npos;)
        {
            at += request.size();
            prompts.push_back(record.substr(at, record.find(',', at) - at));
        }
        EXPECT_EQ(prompts, told);
    }
}

TEST_F(Map, trafficMessagesAreTurnedBackAndForth)
{
    unit.codings.insert(CODING_TRAFFIC);
    unit.setStateSlot(SLOT_LIST_LINE, {{"3"}});
    run(dialog::Nav_TrafficInfo_Details, DEFAULT);
    const auto turn = [&](unsigned block)
    {
        unit.answer(request::HMI_Check_Button_Visible_And_Enabled, {.results = {true, true}});
        unit.answer(request::Nav_TrafficInfoDetails_MessageCount_Get, {.results = {3, 3}});
        return run(dialog::Nav_TrafficInfo_Details, ENTERED_BY_INTENT, block);
    };
    expectPart(turn(FB_TRAFFIC_PREVIOUS), "TXT_NEXT_TRAFFIC_MESSAGE_HINT");
    expectPart(turn(FB_TRAFFIC_NEXT), "TXT_READ_TRAFFIC_QUESTION");
    unit.codings.erase(CODING_TRAFFIC);
    expectPart(run(dialog::Nav_TrafficInfo_Details, ENTERED_BY_INTENT, FB_TRAFFIC_NEXT), "TXT_FUNCTION_NOT_AVAILABLE");
}

TEST_F(Map, theDriverNamesAViewOfTheTraffic)
{
    const auto view = [&](int command)
    {
        unit.slotsOf(dialog::Nav_TrafficInfo).setSlot(SLOT_RECOG_TRAFFIC_VIEW, {{"1"}});
        unit.answer(request::HMI_Check_Button_Visible_And_Enabled, {.results = {true, true}});
        return name(dialog::Nav_TrafficInfo, command, ENTERED_BY_INTENT);
    };
    expectPart(view(command::Nav_MapInfo_TrafficInfo_Delay),
               "Execute HMI_GC_MAP_CONTROL_BAR, 877, 0 = 0\n  System_Prompt_Execute int(TXT_TRAFFIC_DELAY), 0, 0, true\n");
    unit.setStateSlot(SLOT_LIST_LINE, {{"2"}}); // of an earlier list
    EXPECT_TRUE(view(command::Nav_MapInfo_TrafficInfo_Overview)
                    .ends_with("SLOT_LIST_LINE := nothing\n  -> Nav_TrafficInfo_Details PRE_ACTION\n"));
    EXPECT_EQ(outcome(view(command::Nav_MapInfo_TrafficInfo_RecommendedBypass)),
              "System_Prompt_Execute TXT_NO_RECOMMENDED_BYPASS, 0, 0, true");
    unit.variants[res_OnlineRouteProposal] = 1;
    expectPart(view(command::Nav_MapInfo_TrafficInfo_RecommendedBypass), "Execute HMI_GC_TRAFFIC_MESSAGES, 2260, 0");
}

TEST_F(Map, aTrafficMessageThatNobodyHasNamedIsNotRead)
{
    unit.setStateSlot(SLOT_LIST_LINE, {{"2"}}); // of an earlier list
    unit.answer(request::Nav_TrafficInfoDetails_MessageCount_Get, {.results = {2, 2}});
    run(dialog::Nav_TrafficInfo_Details, PTT);
    expectPart(hear(intent::Mes_SelectMessage), "TXT_READ_TRAFFIC_QUESTION");
}

TEST_F(Map, theRestOfTheWayIsToldAsFarAsItIsKnown)
{
    const struct
    {
        Text arrival, hours, minutes;
        const char* told;
    } times[] = {
        {Text("17:30"), Text("2"), Text("00"), "TXT_HOURS_REMAINING, 0, 0, true, \"sds_hours\", u\"2\""},
        {Text("17:30"), Text("00"), Text(), "Nav_InquireTimeOfArrival, 0, 0, true, \"sds_time_of_day\", u\"17:30\""},
        {Text("00"), Text(), Text(), "TXT_NOT_POSSIBLE_NOW, 0, 0, true"},
    };
    for (const auto& [arrival, hours, minutes, told] : times)
    {
        unit.answer(request::Nav_InquireTime, {.results = {arrival, hours, minutes}});
        EXPECT_EQ(outcome(run(dialog::Nav_InquireTimeRemaining, DEFAULT)), std::string("System_Prompt_Execute ") + told);
    }

    const struct
    {
        Answer range;
        const char *distance, *told;
    } ranges[] = {
        {{.results = {Text("300"), true, true}},
         "12",
         "TXT_DISTANCE_AND_RANGE_2, 0, 0, true, \"sds_distance\", u\"12\", \"sds_range\", u\"300\""},
        {{.results = {Text("300"), true, true}}, "0", "Nav_InquireFuelRange, 0, 0, true, \"sds_distance\", u\"300\""},
        {{.results = {Text("300"), true, false}}, "", "Nav_InquireFuelRange, 0, 0, true, \"sds_distance\", u\"300\""},
        {{.code = 2}, "", "TXT_NO_FUEL_RANGE, 0, 0, true"},
    };
    for (const auto& [range, distance, told] : ranges)
    {
        unit.answer(request::Nav_InquireFuelRange, range);
        if (*distance) unit.answer(request::Nav_InquireDistanceRemaining, {.results = {Text(distance)}});
        EXPECT_EQ(outcome(run(dialog::Nav_InquireFuelRange, DEFAULT)), std::string("System_Prompt_Execute ") + told);
    }
}
