#pragma once
#include "navigation.h"

// What can be said in the menus from which a destination is entered, and about one that has been entered.

namespace Speech
{
// On the menus for a new destination and for a further one
Listening destinationMenu();

// Both menus lead to the same inputs, by different buttons.
struct DestinationInput
{
    int newDestination, addDestination;

    constexpr int buttonOn(int menu) const { return menu == HMI_GC_ADD_DESTINATION ? addDestination : newDestination; }
};
inline constexpr DestinationInput LAST_DESTINATIONS{614, 6056};
inline constexpr DestinationInput PLACES{1674, 6058};
inline constexpr DestinationInput CHARGING_STATIONS{1986, 6061};
inline constexpr DestinationInput FREE_TEXT{4171, 6053};

// From any other screen, a new destination is entered.
constexpr int destinationMenuOn(int screen)
{
    return screen == HMI_GC_ADD_DESTINATION ? HMI_GC_ADD_DESTINATION : HMI_GC_NEW_DESTINATION;
}

// More about the destination on the screen. The navigation of some markets knows more details.
TextId finespecQuestion();
Listening finespec();

// On the screen of the journeys that the navigation keeps
Listening journeyCommands();
} // namespace Speech

// Shows an input of the menu that is open.
#define OPEN_DESTINATION_INPUT(screen, input)                                                                               \
    ACCOMPLISH(HMI_GraphicalContext_Execute, destinationMenuOn(screen), (input).buttonOn(screen), 0)

// Opens the list of memo points, in markets that have them.
#define OPEN_MEMO_POINTS()                                                                                                  \
    do                                                                                                                      \
    {                                                                                                                       \
        REQUIRE(coded(CODING_NAV_DEST_INPUT));                                                                              \
        ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_NEW_DESTINATION, 2407, 0, HMI_GC_MEMO_POINTS);                      \
    } while (false)

// Shows a part of the history, from which the driver chooses.
#define CHOOSE_FROM_HISTORY(part, confirmation)                                                                             \
    do                                                                                                                      \
    {                                                                                                                       \
        static int history_;                                                                                                \
        FETCH_DONE((history_), HMI_GraphicalContext_Execute, HMI_GC_HISTORY, 673, 0);                                       \
        ACCOMPLISH(HMI_GraphicalContext_Execute, history_, part, 0);                                                        \
        PROMPT(confirmation);                                                                                               \
        return to(dialog::Nav_History, DEFAULT);                                                                            \
    } while (false)
