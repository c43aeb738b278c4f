#pragma once
#include "navigation.h"
#include "presses.h"

// What the dialogs share that start, stop and resume guidance.

namespace Speech
{
// The buttons of the popups that come up on the way
enum : int
{
    // HMI_GC_GUIDANCE_QUESTION_POPUP
    BUTTON_START_GUIDANCE = 2956,
    BUTTON_ADD_TO_ROUTE = 2957,
    // HMI_GC_RESUME_GUIDANCE_POPUP
    BUTTON_RESUME_GUIDANCE = 3130,
    BUTTON_DO_NOT_RESUME = 3131,
    // HMI_GC_OVERWRITE_TRIP_POPUP
    BUTTON_REPLACE_TRIP = 6778,
    BUTTON_KEEP_TRIP = 6779,
};

// A popup stays open while the driver hears its question again, or what he can say. Help may have a popup of its own.
inline bool keepsPopupOpen(int said)
{
    const bool help = said == intent::Gen_Help || said == intent::Gen_HelpExamples;
    return said == intent::Gen_NewEntry || said == intent::Gen_VoiceCommands || (help && !status(res_Speech_Help_Popup));
}

// What Nav_SpeechGuidance_Activation switches
enum : int
{
    ANNOUNCEMENTS = 940,
    LAST_ANNOUNCEMENT = 2516, // on: once again
};
} // namespace Speech
