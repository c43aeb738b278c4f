#pragma once
#include "media.h"

// Importing music from a device into the collection. The same button starts and stops it.

namespace Speech
{
constexpr int BUTTON_IMPORT = 609;

// The screen of a device that has the button, or 0
constexpr int importScreenOf(int screen)
{
    switch (screen)
    {
        case HMI_GC_USB:
        case HMI_GC_USB_IMPORT: return HMI_GC_USB_IMPORT;
        case HMI_GC_SNAP_IN:
        case HMI_GC_SNAP_IN_IMPORT: return HMI_GC_SNAP_IN_IMPORT;
        case HMI_GC_USB_2:
        case HMI_GC_USB_2_IMPORT: return HMI_GC_USB_2_IMPORT;
        default: return 0;
    }
}
} // namespace Speech

// Finds the button for the device on display; without one that can be pressed the dialog's work ends.
#define REQUIRE_IMPORT_BUTTON(screen)                                                                                       \
    do                                                                                                                      \
    {                                                                                                                       \
        FETCH_SCREEN(screen);                                                                                               \
        (screen) = importScreenOf(screen);                                                                                  \
        if (!(screen)) CLOSE(TXT_NOT_ON_THIS_SCREEN);                                                                       \
        REQUIRE_BUTTON(screen, BUTTON_IMPORT);                                                                              \
    } while (false)
