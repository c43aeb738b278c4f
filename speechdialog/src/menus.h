#pragma once
// What can be said at the top level and in the main menus. Push-to-talk prepares it, and the dialogs there listen for it.

#include "listening.h"

namespace Speech
{
Listening topLevel();
Listening entertainmentMenu();
Listening communicationMenu();
Listening navigationMenu();
Listening vehicleMenu();
Listening onlineMenu();

// Questions take a preset, a channel or a source of music as their answer. Whoever listens for these as commands gives them
// back their dialogs.
std::vector<Listening::Answer> entertainmentCommands();

// Keeps which part of the vehicle menu is on display. vehicleMenu() has help of its own for each.
void noteVehicleMenu(int screen);
} // namespace Speech
