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

// A preset, a channel or a source of music can also be the answer to a question.
inline constexpr intent::Id entertainmentCommands[] = {
    intent::Radio_SetRadioStationbyChannelSlot,
    intent::Radio_SetRadioStationbyPresetNumber,
    intent::Radio_SetRadioStationbyPresetNumberSlot,
    intent::Ent_ShowMusicCollection,
    intent::Ent_ShowUSB,
    intent::Ent_ShowUSB2,
    intent::Ent_ShowSnapin,
    intent::Ent_ShowMediaDevice,
    intent::Ent_PlayMusic,
};

// Keeps which part of the vehicle menu is on display. vehicleMenu() has help of its own for each.
void noteVehicleMenu(int screen);
} // namespace Speech
