#pragma once
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"

namespace Speech
{
enum : int // buttons
{
    BUTTON_GUIDE_TO_ADDRESS = 969, // HMI_GC_DEST_ENTRY_SCREEN
    BUTTON_TAKE_PLACE = 6504,      // HMI_GC_POI_RESULT_LIST
};

// The button that accepts the address on one of the screens where an address is entered.
constexpr int acceptButtonOf(int screen)
{
    switch (screen)
    {
        case 1819: return 5845;
        case HMI_GC_DEST_ENTRY_SCREEN_2: return 5854;
        case HMI_GC_DEST_ENTRY_SCREEN: return 1675;
        default: return 0;
    }
}

// What Nav_TrafficInfoDetails_MessageCount_Get answers when there is nothing to count
enum : int
{
    RESULT_NO_MESSAGES = 36,
    RESULT_MESSAGES_NOT_READY = 39,
};

// Whether the navigation knows this time, or this part of one.
inline bool isKnownTime(const Text& time) { return !time.empty() && time != "00"; }
} // namespace Speech

// Checks with which the navigation dialogs begin. Each ends the dialog's work where it fails.

// No destination can be entered while the map data is being updated.
#define REQUIRE_MAP_DATA()                                                                                                  \
    do                                                                                                                      \
    {                                                                                                                       \
        if (status(res_HU_TALVIRON) && status(res_Navi_DB_Updating)) CLOSE_NO_WAIT(TXT_MAP_DATA_UPDATING);                  \
    } while (false)

#define REQUIRE_NAVIGATION()                                                                                                \
    do                                                                                                                      \
    {                                                                                                                       \
        REQUIRE(coded(CODING_NAVIGATION));                                                                                  \
        REQUIRE_MAP_DATA();                                                                                                 \
    } while (false)

// Only a route can be asked about or changed.
#define REQUIRE_GUIDANCE()                                                                                                  \
    do                                                                                                                      \
    {                                                                                                                       \
        if (!status(res_NAVI_GUIDANCE_IS_ACTIVE)) CLOSE(TXT_GUIDANCE_NOT_ACTIVE);                                           \
    } while (false)
