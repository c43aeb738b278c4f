/*
 * Provides the opening checks of the navigation dialogs as macros, because a check has to be able
 * to leave the method that uses it, which a called function could not do for its caller. The
 * update of the map data stops a dialog only if res_HU_TALVIRON is set as well; the driver is then
 * told and the dialog finishes.
 */
#pragma once
#include "CDLGSTATE_DEFAULT.h"

// Checks with which the navigation dialogs begin. Each ends the dialog's work where it fails.

// No destination can be entered while the map data is being updated.
#define REQUIRE_MAP_DATA()                                                                                                  \
    do                                                                                                                      \
    {                                                                                                                       \
        if (status(res_HU_TALVIRON) && status(res_Navi_DB_Updating))                                                        \
        {                                                                                                                   \
            PROMPT_NO_WAIT(TXT_MAP_DATA_UPDATING);                                                                          \
            FINISH();                                                                                                       \
        }                                                                                                                   \
    } while (false)

// The coding comes first, so a car without navigation is turned away before the state of its map
// data is looked at. The do-while makes both checks one statement, which also works in an if
// without braces.
#define REQUIRE_NAVIGATION()                                                                                                \
    do                                                                                                                      \
    {                                                                                                                       \
        REQUIRE(coded(CODING_NAVIGATION));                                                                                  \
        REQUIRE_MAP_DATA();                                                                                                 \
    } while (false)
