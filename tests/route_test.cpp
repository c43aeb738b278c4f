// Changing the route: its criteria, its type, and the way tolls are paid.

#include "dialogs.h"

using namespace Speech;
using headunit::Answer;

namespace
{
class Route : public Dialogs
{
protected:
    Route()
    {
        unit.codings = {CODING_NAVIGATION};
        unit.variants[res_NAVI_GUIDANCE_IS_ACTIVE] = 1;
    }

    std::string name(dialog::Id dialog, int command, DialogState state = PROCESS_SLOTINPUT)
    {
        unit.slotsOf(dialog).setSlot(SLOT_RECOG_ENTRY_ID, {{std::to_string(command).c_str()}});
        return run(dialog, state);
    }
    void select(int criterion) { unit.answer(request::HMI_GraphicalContext_Get, {.results = {0, criterion, 0}}); }
};
} // namespace

TEST_F(Route, canOnlyBeChangedDuringGuidance)
{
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
            EXPECT_EQ(outcome(name(dialog, command)), "System_Prompt_Execute TXT_FUNCTION_NOT_AVAILABLE, 0, 0, true");
            unit.codings.insert(coding);
            const std::string record = name(dialog, command);
            EXPECT_NE(record.find("Nav_Route_Criteria_Set " + std::string(values) + "\n"), std::string::npos) << record;
            unit.codings.erase(coding);
        }
}

TEST_F(Route, highwaysAreAllowedAgainWhateverWasSwitchedOnBefore)
{
    run(dialog::Nav_SpeechGuidanceRepeat, DEFAULT);
    const std::string record = run(dialog::Nav_Route_Criteria_Off, PROCESS_SLOTINPUT, FB_CRITERIA_OFF_FROM_ROUTE_TYPE);
    EXPECT_NE(record.find("Nav_Route_Criteria_Set 2, 1436\n"), std::string::npos) << record;
}

TEST_F(Route, tollRoadsByWhatTheNavigationKnows)
{
    const struct
    {
        std::set<unsigned> codings;
        int selected;
        const char* outcome;
    } cases[] = {
        {{}, 0, "System_Prompt_Execute TXT_FUNCTION_NOT_AVAILABLE, 0, 0, true"},
        {{CODING_NAV_DEST_INPUT}, 0, "-> Nav_Route_Type PROCESS_SLOTINPUT FB_ROUTE_TYPE_FROM_CRITERIA"},
        {{CODING_NAV_DEST_INPUT}, 7149, "System_Prompt_Execute TXT_FUNCTION_NOT_AVAILABLE, 0, 0, true"},
        {{CODING_NAV_REGION_ECEUS}, 0, "Nav_Route_Criteria_Set true, 1437"},
        {{CODING_TOLL_ROAD_HANDLING}, 0, "Nav_Route_Criteria_Set true, 7148"},
        {{CODING_TOLL_ROAD_HANDLING, CODING_NAV_REGION_ECEUS}, 7150, "Nav_Route_Criteria_Set true, 7148"},
    };
    for (const auto& [codings, selected, outcome] : cases)
    {
        unit.codings = codings;
        select(selected);
        const std::string record = run(dialog::Nav_Route_AvoidTollRoads, PRE_ACTION);
        EXPECT_NE(record.find(outcome), std::string::npos) << record;
    }

    // "Toll roads" can also mean a type of the route.
    unit.codings = {CODING_TOLL_ROAD_HANDLING};
    EXPECT_EQ(outcome(name(dialog::Nav_Route_Criteria_Off, command::Nav_Route_Criteria_TollRoadHandling)),
              "-> Nav_Route_Criteria_On PRE_ACTION FB_ROUTE_CRITERIA_SCREEN");
    unit.answer(request::System_WasIntentRecognized, {.results = {true}});
    unit.answer(request::System_ActivateRecogSlotsForIntent, {.slots = {{SLOT_RECOG_ENTRY_ID, {{"3007"}}}}});
    EXPECT_EQ(outcome(name(dialog::Nav_Route_Criteria_On, command::Nav_Route_Criteria_TollRoadHandling)),
              "-> Nav_Route_AvoidTollRoads PRE_ACTION");
}

TEST_F(Route, aTypeIsSetOnTheScreenOrCalculatedOrOpensTheDetails)
{
    const std::string short_ = "\n  Nav_Route_Criteria_Set 1, 1444\n  -> Nav_Route_Type POST_ACTION\n"
                               "  System_Prompt_Execute int(TXT_ROUTE_SHORT), 0, 0, false\n  FINISHED\n";
    select(1447);
    std::string record = name(dialog::Nav_Route_Type, command::Nav_Route_Type_Short);
    EXPECT_TRUE(record.ends_with(short_)) << record;
    EXPECT_EQ(record.find("Type_Available"), std::string::npos);

    record = name(dialog::Nav_Route_Type, command::Nav_Route_Type_Short);
    EXPECT_NE(record.find("Nav_RouteCriteria_Type_Available 2"), std::string::npos) << record;
    EXPECT_NE(record.find("HMI_GraphicalContext_Execute HMI_GC_MAP_CONTROL_BAR, 941, 0"), std::string::npos);
    EXPECT_TRUE(record.ends_with(short_)) << record;

    unit.answer(request::Nav_RouteCriteria_Type_Available, {.results = {true}});
    record = name(dialog::Nav_Route_Type, command::Nav_Route_Type_Short);
    EXPECT_NE(record.find("Nav_RouteCriteria_Type_Execute 2\n"), std::string::npos) << record;
    EXPECT_EQ(record.find("Criteria_Set"), std::string::npos);
}

TEST_F(Route, anUnknownNumberForDynamicGuidanceKeepsTheSetting)
{
    const auto set = [&](const char* number)
    {
        unit.slotsOf(dialog::Nav_Route_DynamicGuidance).setSlot(SLOT_RECOG_DYNAMIC_GUIDANCE, {{number}});
        return run(dialog::Nav_Route_DynamicGuidance, PROCESS_SLOTINPUT);
    };
    EXPECT_NE(set("4").find("Nav_RouteCriteria_DynGuidance_Set 0\n"), std::string::npos);
    EXPECT_NE(set("2").find("Nav_RouteCriteria_DynGuidance_Set 1449\n"), std::string::npos);
    EXPECT_NE(set("0").find("Nav_RouteCriteria_DynGuidance_Set 1449\n"), std::string::npos);
}

TEST_F(Route, anInterchangeThatCannotBeRemoved)
{
    unit.codings.insert(CODING_NAV_DEST_INPUT);
    EXPECT_EQ(outcome(run(dialog::Nav_Route_Details_HighwayInOut, ENTERED_BY_INTENT)),
              "System_Prompt_Execute Nav_ClearNextInterchange, 0, 0, true");
    unit.answer(request::Nav_Route_Delete_HighwayInOut, {.code = 47});
    EXPECT_EQ(outcome(run(dialog::Nav_Route_Details_HighwayInOut, ENTERED_BY_INTENT)),
              "System_Prompt_Execute TXT_INTERCHANGE_NOT_REMOVABLE, 0, 0, true");
}
