#pragma once
#include "menus.h"
#include "navigation.h"

// Journeys that the navigation keeps

namespace Speech
{
// What can be said on their screen
inline Listening journeyCommands()
{
    return {
        .commands = answeringCommands,
        .groups = {{group::NAVIGATION, 50}, {group::NAVIGATION_JOURNEYS, 100}},
        .help = {{1, TXT_HELP_JOURNEYS}},
    };
}
} // namespace Speech
