#pragma once
#include "settings.h"

// What the dialogs share that change the route.

namespace Speech
{
// Criteria of the route, as the navigation and its screens number them
enum RouteCriterion : int
{
    ROUTE_LEARNING = 1435,
    AVOID_HIGHWAYS = 1436,
    AVOID_TOLL_ROADS = 1437,
    AVOID_VIGNETTE_ROADS = 1438,
    AVOID_FERRIES = 1439,
    SHOW_ALTERNATIVES = 4202,
    ONLINE_ROUTE = 4203,
    AVOID_CAR_POOL_LANES = 7113,
    TOLL_ROAD_HANDLING = 7148,
    TOLL_ROADS_WITHOUT_ETC = 7149,
    TOLL_ROADS_WITH_ETC = 7150,
};

enum : int // buttons
{
    OPEN_ROUTE_DETAILS = 941,    // HMI_GC_MAP_CONTROL_BAR
    CRITERIA_IN_SETTINGS = 1016, // HMI_GC_NAV_SETTINGS
    CRITERIA_IN_DETAILS = 1486,  // HMI_GC_ROUTE_DETAILS
};

// What can be said while the system asks for a criterion.
Listening routeCriteria();

// Criteria are switched on by one dialog and off by another. Each gives these blocks of its handler to
// CDLGSTATE_DEFAULT::chooseCriterion:
//
//     BLOCK(FB_ENTRY, FB_ROUTE_CRITERION_SLOT) SHARED(chooseCriterion, ON, m_criterion);
} // namespace Speech

// Opens the criteria of the route and asks which one is meant. DEFAULT listens.
#define ASK_FOR_CRITERION()                                                                                                 \
    do                                                                                                                      \
    {                                                                                                                       \
        if (coded(CODING_NAV_DEST_INPUT))                                                                                   \
            REQUEST(HMI_GraphicalContext_Execute, HMI_GC_NAV_SETTINGS, CRITERIA_IN_SETTINGS, 0);                            \
        else                                                                                                                \
            REQUEST(HMI_GraphicalContext_Execute, HMI_GC_ROUTE_DETAILS, CRITERIA_IN_DETAILS, 0);                            \
        PROMPT(TXT_ROUTE_CRITERION_QUESTION);                                                                               \
        return to(DEFAULT);                                                                                                 \
    } while (false)
