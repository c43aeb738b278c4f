// Traffic on the map, and the messages about it.

#include "dialogs.h"

using namespace Speech;

namespace
{
// Starts with navigation as the only coding; the tests add the traffic codings or replace the set.
class Traffic : public Dialogs
{
protected:
    Traffic() { unit.codings = {CODING_NAVIGATION}; }
};
} // namespace

// Other regions have a layer for the traffic than for each kind of it, and more of them to switch it on than off.
TEST_F(Traffic, trafficIsSwitchedAsTheRegionKnowsIt)
{
    const struct
    {
        std::set<unsigned> codings;
        // A part of the record that has to appear when switching on and off. The third row differs
        // between the two: with both codings, switching on goes through the map content, while
        // switching off still uses layer 949 directly.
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
    // With the same codings that send the traffic events through the map content, the traffic flow
    // is still switched directly, by its own number 948, and the map is shown.
    unit.codings = {CODING_TRAFFIC, CODING_NAV_REGION_ECEUS};
    expectPart(run(dialog::Nav_TrafficFlow_On, ENTERED_BY_INTENT),
               "Nav_TrafficSetting 1, 948\n  System_Prompt_Execute Nav_TrafficFlow_On, 0, 0, true\n"
               "  HMI_GraphicalContext_Set HMI_GC_MAP, 0, 0");
    // Where other dialogs lead there, the layer is switched whatever its menu offers.
    unit.codings = {CODING_NAV_ADDRESS_NBEST, CODING_TRAFFIC_2};
    // Entering the block directly skips the dialog that would otherwise lead there.
    expectPart(run(dialog::Nav_MapContent_On, PROCESS_SLOTINPUT, FB_MAPCONTENT_TRAFFIC),
               "Nav_MapContent 1746, 1\n  System_Prompt_Execute int(Nav_TrafficEvents_On), 0, 0, true\n");
}

TEST_F(Traffic, aTrafficMessageIsToldByWhatIsKnown)
{
    const struct
    {
        std::vector<SDC_Params::Value> parts; // delay, distance, event, first place, length, second place, location
        // The names of the prompts in the order in which they are spoken; an empty list means that
        // nothing is said.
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
    // An event with its first place is told in one sentence. A second place turns AT into BETWEEN,
    // and a known distance adds _IN; the location "7" does not, as the third and fourth rows show.
    // Without an event the parts are told one by one. An event without a first place is told
    // alone, even if the second place is known.
    for (const auto& [parts, told] : cases)
    {
        unit.answer(request::Nav_TrafficInfoDetails_MessageDetails_Get, {.results = parts});
        // With a single message, no hint about further ones gets among the prompts.
        unit.answer(request::Nav_TrafficInfoDetails_MessageCount_Get, {.results = {1, 1}});
        std::string record = run(dialog::Nav_TrafficInfo_Details, DEFAULT);
        std::vector<std::string> prompts;
        const std::string request = "System_Prompt_Execute ";
        // Moves from one prompt to the next and keeps what stands between the request and the
        // first comma. For "System_Prompt_Execute TXT_TRAFFIC_EVENT_AT, 0" that is
        // "TXT_TRAFFIC_EVENT_AT". The position is moved behind each match, so the search can't
        // find the same one twice.
        for (std::size_t at = 0; (at = record.find(request, at)) != std::string::npos;)
        {
            at += request.size();
            prompts.push_back(record.substr(at, record.find(',', at) - at));
        }
        EXPECT_EQ(prompts, told);
    }
}

TEST_F(Traffic, trafficMessagesAreTurnedBackAndForth)
{
    unit.codings.insert(CODING_TRAFFIC);
    // Starts at the third of three messages, the last one.
    unit.setStateSlot(SLOT_LIST_LINE, {{"3"}});
    run(dialog::Nav_TrafficInfo_Details, DEFAULT);
    const auto turn = [&](unsigned block)
    {
        // The answers serve one run, so they are queued again for each turn.
        unit.answer(request::HMI_Check_Button_Visible_And_Enabled, {.results = {true, true}});
        unit.answer(request::Nav_TrafficInfoDetails_MessageCount_Get, {.results = {3, 3}});
        return run(dialog::Nav_TrafficInfo_Details, ENTERED_BY_INTENT, block);
    };
    // The order matters: going back from the last message leaves one to come, which the hint is
    // about. Going forward again reaches the end, and the question is asked instead.
    expectPart(turn(FB_TRAFFIC_PREVIOUS), "TXT_NEXT_TRAFFIC_MESSAGE_HINT");
    expectPart(turn(FB_TRAFFIC_NEXT), "TXT_READ_TRAFFIC_QUESTION");
    unit.codings.erase(CODING_TRAFFIC);
    expectPart(run(dialog::Nav_TrafficInfo_Details, ENTERED_BY_INTENT, FB_TRAFFIC_NEXT), "TXT_FUNCTION_NOT_AVAILABLE");
}

TEST_F(Traffic, theDriverNamesAViewOfTheTraffic)
{
    const auto view = [&](int command)
    {
        // The slot is filled anew for each view, before the command is named.
        unit.slotsOf(dialog::Nav_TrafficInfo).setSlot(SLOT_RECOG_TRAFFIC_VIEW, {{"1"}});
        unit.answer(request::HMI_Check_Button_Visible_And_Enabled, {.results = {true, true}});
        return name(dialog::Nav_TrafficInfo, command, ENTERED_BY_INTENT);
    };
    expectPart(view(command::Nav_MapInfo_TrafficInfo_Delay),
               "Execute HMI_GC_MAP_CONTROL_BAR, 877, 0 = 0\n  System_Prompt_Execute int(TXT_TRAFFIC_DELAY), 0, 0, true\n");
    unit.setStateSlot(SLOT_LIST_LINE, {{"2"}}); // of an earlier list
    // The line left by the earlier list has to be emptied before the details open, or they would
    // start with message 2 instead of the overview.
    EXPECT_TRUE(view(command::Nav_MapInfo_TrafficInfo_Overview)
                    .ends_with("SLOT_LIST_LINE := nothing\n  -> Nav_TrafficInfo_Details PRE_ACTION\n"));
    EXPECT_EQ(outcome(view(command::Nav_MapInfo_TrafficInfo_RecommendedBypass)),
              "System_Prompt_Execute TXT_NO_RECOMMENDED_BYPASS, 0, 0, true");
    // The same command was refused just above; the status is all that has changed.
    unit.variants[res_OnlineRouteProposal] = 1;
    expectPart(view(command::Nav_MapInfo_TrafficInfo_RecommendedBypass), "Execute HMI_GC_TRAFFIC_MESSAGES, 2260, 0");
}

TEST_F(Traffic, aTrafficMessageThatNobodyHasNamedIsNotRead)
{
    unit.setStateSlot(SLOT_LIST_LINE, {{"2"}}); // of an earlier list
    unit.answer(request::Nav_TrafficInfoDetails_MessageCount_Get, {.results = {2, 2}});
    run(dialog::Nav_TrafficInfo_Details, PTT);
    // The driver names no line, and the "2" left in the slot must not stand in for it. So the
    // dialog asks and does not read a message.
    expectPart(hear(intent::Mes_SelectMessage), "TXT_READ_TRAFFIC_QUESTION");
}
