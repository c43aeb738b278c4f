#pragma once
#include "navigation.h"

namespace Speech
{
// What Nav_SpeechGuidance_Activation switches
enum : int
{
    ANNOUNCEMENTS = 940,
    LAST_ANNOUNCEMENT = 2516, // on: once again
};
} // namespace Speech
