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

// What an earlier conversation has left must not pass for something just said. At the top level it is forgotten, unless the
// driver goes on with what the screen shows.
void forgetEarlier(SlotContainer& slots, int screen);

// Keeps which part of the vehicle menu is on display. vehicleMenu() has help of its own for each.
void noteVehicleMenu(int screen);
} // namespace Speech

// A menu that is asked for on the help popup opens its page there instead.
#define PREFER_HELP_PAGE(page)                                                                                              \
    do                                                                                                                      \
    {                                                                                                                       \
        static int screen;                                                                                                  \
        FETCH_SCREEN(screen);                                                                                               \
        if (screen == HMI_GC_HELP || screen == HMI_GC_HELP_2) return to(dialog::Speech_Help, PRE_ACTION, page);             \
    } while (false)
