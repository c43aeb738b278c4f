/*
 * Finds out which criterion of the route is meant and what switching it on or off sets.
 * chooseCriterion serves both directions: it first sends on the commands that another dialog
 * handles, then looks up the rest in criteria and leaves the result in chosen before it goes to
 * POST_ACTION. Route learning bypasses the table and is set directly.
 */
#include "route.h"

namespace Speech
{
namespace
{
// A row holds a command, the coding it depends on and the setting for each direction. Ferries
// depend on no coding.
constexpr struct
{
    command::Id command;
    bool (*possible)();
    Setting on, off;
} criteria[] = {
    {command::Nav_Route_Criteria_AvoidCarPool,
     has<CODING_NAV_REGION_ECEUS>,
     {AVOID_CAR_POOL_LANES, TXT_AVOID_CAR_POOL_ON},
     {AVOID_CAR_POOL_LANES, TXT_AVOID_CAR_POOL_OFF}},
    {command::Nav_Route_Criteria_AvoidFerries,
     nullptr,
     {AVOID_FERRIES, TXT_AVOID_FERRIES_ON},
     {AVOID_FERRIES, TXT_AVOID_FERRIES_OFF}},
    {command::Nav_Route_Criteria_AvoidHighway,
     has<CODING_NAV_REGION_ECEUS>,
     {AVOID_HIGHWAYS, TXT_AVOID_HIGHWAYS_ON},
     {AVOID_HIGHWAYS, TXT_AVOID_HIGHWAYS_OFF}},
    {command::Nav_Route_Criteria_AvoidTollroads,
     has<CODING_NAV_REGION_ECEUS>,
     {AVOID_TOLL_ROADS, TXT_AVOID_TOLL_ROADS_ON},
     {AVOID_TOLL_ROADS, TXT_AVOID_TOLL_ROADS_OFF}},
    {command::Nav_Route_Criteria_AvoidVignette,
     has<CODING_NAV_REGION_ECEUS>,
     {AVOID_VIGNETTE_ROADS, TXT_AVOID_VIGNETTE_ON},
     {AVOID_VIGNETTE_ROADS, TXT_AVOID_VIGNETTE_OFF}},
    {command::Nav_Route_Criteria_ShowAlternatives,
     has<CODING_ROUTE_ALTERNATIVES>,
     {SHOW_ALTERNATIVES, TXT_ALTERNATIVES_ON},
     {SHOW_ALTERNATIVES, TXT_ALTERNATIVES_OFF}},
    // One of these two holds at any time: to switch one off is to switch the other one on.
    {command::Nav_Route_Criteria_TollRoadHandling_WithETC,
     has<CODING_TOLL_ROAD_HANDLING>,
     {TOLL_ROADS_WITH_ETC, TXT_TOLL_ROADS_WITH_ETC},
     {TOLL_ROADS_WITHOUT_ETC, TXT_TOLL_ROADS_WITHOUT_ETC}},
    {command::Nav_Route_Criteria_TollRoadHandling_WithoutETC,
     has<CODING_TOLL_ROAD_HANDLING>,
     {TOLL_ROADS_WITHOUT_ETC, TXT_TOLL_ROADS_WITHOUT_ETC},
     {TOLL_ROADS_WITH_ETC, TXT_TOLL_ROADS_WITH_ETC}},
    {command::Nav_Settings_Route_OnlineRoute,
     has<CODING_ONLINE_ROUTE>,
     {ONLINE_ROUTE, TXT_ONLINE_ROUTE_ON},
     {ONLINE_ROUTE, TXT_ONLINE_ROUTE_OFF}},
};
} // namespace

Listening routeCriteria()
{
    // The coding that picks the help text also picks the screen that ASK_FOR_CRITERION opens.
    return {
        .groups = {{group::NAVIGATION_ROUTECRITERIA, 100}, {group::BASIC_COMMANDS, 1}},
        .help = {{1, coded(CODING_NAV_DEST_INPUT) ? TXT_HELP_ROUTE_CRITERIA : TXT_ROUTE_CRITERION_QUESTION}},
    };
}

// Toll roads and alternatives can also be a type of the route.
CSpeechDlgCmd CDLGSTATE_DEFAULT::chooseCriterion(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps,
                                                 OnOff onOff, Setting& chosen)
{
    // Static, so both values outlast a call and are shared by the dialogs that run this code. Each
    // is fetched anew before it is tested.
    static bool namesType;
    static int screen;
    FLOW(step, hostSteps)
    {
        BLOCK(FB_ENTRY, FB_ROUTE_CRITERION_SLOT)
        {
            takeOption();
            if (option() == command::Nav_Route_Criteria_TollRoadHandling)
            {
                FETCH((namesType), System_WasIntentRecognized, intent::Nav_Route_Type);
                if (namesType)
                {
                    // From here option() is to give the type of the route instead of the
                    // criterion. Only the regular type leads away at once.
                    HEAR(intent::Nav_Route_Type);
                    takeOption();
                    if (option() == command::Nav_Route_Type_Regular) return to(dialog::Nav_Route_AvoidTollRoads, PRE_ACTION);
                }
                if (coded(CODING_TOLL_ROAD_HANDLING))
                    return to(onOff == ON ? dialog::current : dialog::Nav_Route_Criteria_On, PRE_ACTION,
                              FB_ROUTE_CRITERIA_SCREEN);
                REQUIRE(coded(CODING_NAV_DEST_INPUT));
                return to(dialog::Nav_Route_Type, PROCESS_SLOTINPUT, FB_ROUTE_TYPE_FROM_CRITERIA);
            }
            if (option() == command::Nav_Route_Criteria_AvoidTollroads)
            {
                if (onOff == ON) return to(dialog::Nav_Route_AvoidTollRoads, PRE_ACTION);
                // OFF reaches the table only with this coding, which the row for toll roads needs
                // as well.
                if (!coded(CODING_NAV_REGION_ECEUS)) return to(dialog::Nav_Route_Type, PROCESS_SLOTINPUT); // asks
            }
            // Has to precede the lookup, which does not ask for the screen. On
            // HMI_GC_ROUTE_CRITERIA the command goes on to the table.
            if (option() == command::Nav_Route_Criteria_ShowAlternatives && onOff == ON && coded(CODING_ROUTE_ALTERNATIVES))
            {
                FETCH_SCREEN(screen);
                if (screen != HMI_GC_ROUTE_CRITERIA)
                    return to(dialog::Nav_Route_Type, PROCESS_SLOTINPUT, FB_ROUTE_TYPE_FROM_CRITERIA_ON);
            }

            if (const auto* criterion = offered(criteria, option()))
            {
                // OFF for the WithETC command yields 7149, the same setting as ON for WithoutETC.
                chosen = onOff == ON ? criterion->on : criterion->off;
                return to(POST_ACTION);
            }
            // A listed criterion gets here only if offered() gave no row for it, and must not lead
            // to the question. An unlisted option does.
            REQUIRE(!isListed(criteria, option()));
            return to(PRE_ACTION, FB_ROUTE_SCREEN_OPEN);
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::switchRouteLearning(unsigned short& step, EFunctionBlocks block, OnOff onOff)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_ROUTE_LEARNING_SET)
        {
            // onOff itself is sent as the new state, before the dialog closes with the matching
            // phrase.
            REQUEST(Nav_Route_Criteria_Set, onOff, ROUTE_LEARNING);
            CLOSE(onOff == ON ? phrase::Nav_Route_Learning_On : phrase::Nav_Route_Learning_Off);
        }
    }
}
} // namespace Speech
