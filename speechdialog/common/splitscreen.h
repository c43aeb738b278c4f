#pragma once
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"

// The split screen: the side area of the display, which shows something of its own.

namespace Speech
{
constexpr int RESULT_NO_SPLITSCREEN = 53; // there is none on this screen

// Its content when that is the map
enum : int
{
    CONTENT_MAP = 4282,
    CONTENT_MAP_DIRECTION_1 = 4288,
    CONTENT_MAP_DIRECTION_2 = 4287,
    CONTENT_MAP_DIRECTION_3 = 4289,
};

// Which part of the display the driver means, in SLOT_SCREEN_AREA and SLOT_RECOG_SCREEN_AREA
enum ScreenArea : int
{
    AREA_MAIN = 1,
    AREA_MAIN_2 = 2,
    AREA_SPLITSCREEN = 3,
};

// What can be said while the system asks what to show there.
Listening splitscreenContents();
} // namespace Speech

// Sends a request for the split screen. Where the screen on display has none, that ends the dialog's work.
// REQUIRE_SPLITSCREEN(HMI_Splitscreen_Content, CONTENT_MAP);
#define REQUIRE_SPLITSCREEN(...)                                                                                            \
    do                                                                                                                      \
    {                                                                                                                       \
        ASK(__VA_ARGS__);                                                                                                   \
        if (resultCode() == RESULT_NO_SPLITSCREEN) CLOSE(TXT_NO_SPLITSCREEN_HERE);                                          \
        CHECK();                                                                                                            \
    } while (false)

// Switches it on. The map has a split screen where the screen on display has none.
#define SWITCH_SPLITSCREEN_ON()                                                                                             \
    do                                                                                                                      \
    {                                                                                                                       \
        ASK(HMI_Splitscreen_Activation, ON);                                                                                \
        if (resultCode() == RESULT_NO_SPLITSCREEN && coded(CODING_NAVIGATION))                                              \
        {                                                                                                                   \
            REQUEST(HMI_GraphicalContext_Set, HMI_GC_MAP, 0, 0);                                                            \
            ASK(HMI_Splitscreen_Activation, ON);                                                                            \
        }                                                                                                                   \
        if (resultCode() == RESULT_NO_SPLITSCREEN) CLOSE(TXT_NO_SPLITSCREEN_HERE);                                          \
        CHECK();                                                                                                            \
    } while (false)
