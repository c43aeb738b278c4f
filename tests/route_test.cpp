// Changing the route: its criteria, its type, and the way tolls are paid. And what is left of it.

#include "dialogs.h"

using namespace Speech;
using headunit::Answer;

namespace
{
// A car with navigation and a route under guidance, which is what the tests below start from.
// Tests that need less take it away again.
class Route : public Dialogs
{
protected:
    Route()
    {
        unit.codings = {CODING_NAVIGATION};
        unit.variants[res_NAVI_GUIDANCE_IS_ACTIVE] = 1;
    }

    // Queues one answer about the screen, with the criterion as the second of its three results.
    // It serves a single request, so it has to be called before each run that depends on it.
    void select(int criterion) { unit.answer(request::HMI_GraphicalContext_Get, {.results = {0, criterion, 0}}); }
};
} // namespace

TEST_F(Route, canOnlyBeChangedDuringGuidance)
{
    // Guidance is the one thing removed and the coding for navigation stays, so the refusal comes
    // from the missing guidance. The prompt is the first line of the expected record, which means
    // that no request to the head unit comes before it.
    unit.variants.clear();
    for (const auto dialog : {dialog::Nav_Route_Details, dialog::Nav_Route_Details_HighwayInOut, dialog::Nav_Route_Modify,
                              dialog::Nav_Route_RouteList, dialog::Nav_Route_Criteria, dialog::Nav_Route_Criteria_On,
                              dialog::Nav_Route_Criteria_Off, dialog::Nav_Route_Type, dialog::Nav_Route_DynamicGuidance,
                              dialog::Nav_RouteLearning_On, dialog::Nav_RouteLearning_Off, dialog::Nav_Map_AutoScale_On,
                              dialog::Nav_InquireDistanceRemaining})
        EXPECT_EQ(run(dialog, PRE_ACTION), "\n  System_Prompt_Execute TXT_GUIDANCE_NOT_ACTIVE, 0, 0, true\n  FINISHED\n");
}

TEST_F(Route, aCriterionIsSwitchedOnAndOff)
{
    const struct
    {
        // The coding is the one without which the command is refused. The two texts are the
        // arguments expected of Nav_Route_Criteria_Set, "true" for on and "2" for off. For the two
        // ETC commands the numbers cross over: switching WithETC on sets 7150, while switching it
        // off names 7149, and WithoutETC does the reverse.
        int command, coding;
        const char *on, *off;
    } cases[] = {
        {command::Nav_Route_Criteria_AvoidHighway, CODING_NAV_REGION_ECEUS, "true, 1436", "2, 1436"},
        {command::Nav_Route_Criteria_TollRoadHandling_WithETC, CODING_TOLL_ROAD_HANDLING, "true, 7150", "2, 7149"},
        {command::Nav_Route_Criteria_TollRoadHandling_WithoutETC, CODING_TOLL_ROAD_HANDLING, "true, 7149", "2, 7150"},
    };
    for (const auto& [command, coding, on, off] : cases)
        for (const auto& [dialog, values] :
             {std::pair(dialog::Nav_Route_Criteria_On, on), std::pair(dialog::Nav_Route_Criteria_Off, off)})
        {
            // Asked first without the coding and then with it, so that the coding is shown to make
            // the difference.
            EXPECT_EQ(outcome(name(dialog, command)), "System_Prompt_Execute TXT_FUNCTION_NOT_AVAILABLE, 0, 0, true");
            unit.codings.insert(coding);
            const std::string record = name(dialog, command);
            // The line break at the end makes the last number match as a whole.
            expectPart(record, "Nav_Route_Criteria_Set " + std::string(values) + "\n");
            // Taken out again because the next pass starts by expecting the refusal.
            unit.codings.erase(coding);
        }
}

TEST_F(Route, highwaysAreAllowedAgainWhateverWasSwitchedOnBefore)
{
    run(dialog::Nav_SpeechGuidanceRepeat, DEFAULT);
    // The block is entered directly, without naming a command, and still has to give the same 2,
    // 1436 as switching off AvoidHighway in the test above.
    const std::string record = run(dialog::Nav_Route_Criteria_Off, PROCESS_SLOTINPUT, FB_CRITERIA_OFF_FROM_ROUTE_TYPE);
    expectPart(record, "Nav_Route_Criteria_Set 2, 1436\n");
}

TEST_F(Route, tollRoadsByWhatTheNavigationKnows)
{
    const struct
    {
        std::set<unsigned> codings;
        int selected;
        // Inside the loop this name hides the function outcome(), so the record is compared with
        // expectPart there.
        const char* outcome;
    } cases[] = {
        {{}, 0, "System_Prompt_Execute TXT_FUNCTION_NOT_AVAILABLE, 0, 0, true"},
        {{CODING_NAV_DEST_INPUT}, 0, "-> Nav_Route_Type PROCESS_SLOTINPUT FB_ROUTE_TYPE_FROM_CRITERIA"},
        {{CODING_NAV_DEST_INPUT}, 7149, "System_Prompt_Execute TXT_FUNCTION_NOT_AVAILABLE, 0, 0, true"},
        {{CODING_NAV_REGION_ECEUS}, 0, "Nav_Route_Criteria_Set true, 1437"},
        {{CODING_TOLL_ROAD_HANDLING}, 0, "Nav_Route_Criteria_Set true, 7148"},
        {{CODING_TOLL_ROAD_HANDLING, CODING_NAV_REGION_ECEUS}, 7150, "Nav_Route_Criteria_Set true, 7148"},
    };
    // The codings decide first. With CODING_TOLL_ROAD_HANDLING the number is 7148, even if the
    // region is coded as well; with the region alone it is 1437. With CODING_NAV_DEST_INPUT alone
    // the criterion on the screen matters: 0 leads on to the route type, 7149 to a refusal.
    for (const auto& [codings, selected, outcome] : cases)
    {
        // Replaces the whole set, including the navigation coding from the constructor.
        unit.codings = codings;
        select(selected);
        const std::string record = run(dialog::Nav_Route_AvoidTollRoads, PRE_ACTION);
        expectPart(record, outcome);
    }

    // "Toll roads" can also mean a type of the route.
    unit.codings = {CODING_TOLL_ROAD_HANDLING};
    EXPECT_EQ(outcome(name(dialog::Nav_Route_Criteria_Off, command::Nav_Route_Criteria_TollRoadHandling)),
              "-> Nav_Route_Criteria_On PRE_ACTION FB_ROUTE_CRITERIA_SCREEN");
    // Together with the recognized entry in the next answer, this sends the command on to the
    // dialog that the loop above has tested, instead of setting a criterion here.
    unit.answer(request::System_WasIntentRecognized, {.results = {true}});
    unit.answer(request::System_ActivateRecogSlotsForIntent, {.slots = {{SLOT_RECOG_ENTRY_ID, {{"3007"}}}}});
    EXPECT_EQ(outcome(name(dialog::Nav_Route_Criteria_On, command::Nav_Route_Criteria_TollRoadHandling)),
              "-> Nav_Route_AvoidTollRoads PRE_ACTION");
}

TEST_F(Route, aTypeIsSetOnTheScreenOrCalculatedOrOpensTheDetails)
{
    // The ending shared by the first two runs, in which the type is set as a criterion. The
    // underscore keeps the name apart from the keyword.
    const std::string short_ = "\n  Nav_Route_Criteria_Set 1, 1444\n  -> Nav_Route_Type POST_ACTION\n"
                               "  System_Prompt_Execute int(TXT_ROUTE_SHORT), 0, 0, false\n  FINISHED\n";
    select(1447);
    std::string record = name(dialog::Nav_Route_Type, command::Nav_Route_Type_Short);
    EXPECT_TRUE(record.ends_with(short_)) << record;
    // With 1447 reported by the screen, the type is set at once and nobody asks whether it is
    // available.
    EXPECT_EQ(record.find("Type_Available"), std::string::npos);

    // The answer about the screen is used up, so this run has to ask. Nothing says that the type
    // is available, and button 941 of the map control bar is pressed before the criterion is set.
    record = name(dialog::Nav_Route_Type, command::Nav_Route_Type_Short);
    expectPart(record, "Nav_RouteCriteria_Type_Available 2");
    EXPECT_NE(record.find("HMI_GraphicalContext_Execute HMI_GC_MAP_CONTROL_BAR, 941, 0"), std::string::npos);
    EXPECT_TRUE(record.ends_with(short_)) << record;

    // Once the type is reported as available, it is executed by its number 2, and no criterion may
    // be set besides.
    unit.answer(request::Nav_RouteCriteria_Type_Available, {.results = {true}});
    record = name(dialog::Nav_Route_Type, command::Nav_Route_Type_Short);
    expectPart(record, "Nav_RouteCriteria_Type_Execute 2\n");
    EXPECT_EQ(record.find("Criteria_Set"), std::string::npos);
}

TEST_F(Route, anUnknownNumberForDynamicGuidanceKeepsTheSetting)
{
    const auto set = [&](const char* number)
    {
        // The number goes into the slots of the dialog itself, as if it had been recognized, and
        // PROCESS_SLOTINPUT then evaluates it.
        unit.slotsOf(dialog::Nav_Route_DynamicGuidance).setSlot(SLOT_RECOG_DYNAMIC_GUIDANCE, {{number}});
        return run(dialog::Nav_Route_DynamicGuidance, PROCESS_SLOTINPUT);
    };
    // The order of these three matters. "4" sets 0 and "2" sets 1449; "0" then yields 1449 again,
    // because the setting made just before is kept.
    expectPart(set("4"), "Nav_RouteCriteria_DynGuidance_Set 0\n");
    expectPart(set("2"), "Nav_RouteCriteria_DynGuidance_Set 1449\n");
    expectPart(set("0"), "Nav_RouteCriteria_DynGuidance_Set 1449\n");
}

TEST_F(Route, anInterchangeThatCannotBeRemoved)
{
    unit.codings.insert(CODING_NAV_DEST_INPUT);
    EXPECT_EQ(outcome(run(dialog::Nav_Route_Details_HighwayInOut, ENTERED_BY_INTENT)),
              "System_Prompt_Execute Nav_ClearNextInterchange, 0, 0, true");
    // A code other than zero makes the request fail. The run before had the same situation without
    // it, so the different prompt is due to the code alone.
    unit.answer(request::Nav_Route_Delete_HighwayInOut, {.code = 47});
    EXPECT_EQ(outcome(run(dialog::Nav_Route_Details_HighwayInOut, ENTERED_BY_INTENT)),
              "System_Prompt_Execute TXT_INTERCHANGE_NOT_REMOVABLE, 0, 0, true");
}

TEST_F(Route, theRestOfTheWayIsToldAsFarAsItIsKnown)
{
    const struct
    {
        // An empty Text stands for a value that is not known. "00" counts as unknown too: hours of
        // "00" make the dialog tell the arrival instead, and an arrival of "00" leaves nothing to
        // tell.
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
        // A whole Answer and not just a value, so that the last row can let the request fail with
        // a code.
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
    // Distance and range are told together only in the first row. A distance of "0" leaves the
    // range alone, and so does a third result of false. The parameter names shift with that: in
    // the combined prompt "sds_distance" holds the 12 and "sds_range" the 300, but in the prompt
    // for the range alone "sds_distance" holds the 300.
    for (const auto& [range, distance, told] : ranges)
    {
        unit.answer(request::Nav_InquireFuelRange, range);
        // The rows with an empty distance queue no answer for it.
        if (*distance) unit.answer(request::Nav_InquireDistanceRemaining, {.results = {Text(distance)}});
        EXPECT_EQ(outcome(run(dialog::Nav_InquireFuelRange, DEFAULT)), std::string("System_Prompt_Execute ") + told);
    }
}
