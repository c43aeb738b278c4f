#pragma once
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"
#include <ranges>

// Menus whose entries the driver names. The recogniser hears a voice command; takeOption() keeps it, and from then on
// option() is what the driver has chosen.
//
// A menu is a constant table. Its rows begin with the command and the condition under which the vehicle offers it:
//
//     constexpr struct
//     {
//         command::Id command;
//         bool (*possible)(); // null: always
//         ...
//     } layers[] = {{command::Nav_MapContent_TrafficFlow, has<CODING_TRAFFIC>, ...}, ...};
namespace Speech
{
// The first row of this command that the vehicle offers, or null.
template <class Menu>
const std::ranges::range_value_t<Menu>* offered(const Menu& menu, int option)
{
    for (const auto& row : menu)
        if (int(row.command) == option && (!row.possible || row.possible())) return &row;
    return nullptr;
}

// Whether the menu has this command at all: it tells what the vehicle lacks from what belongs elsewhere.
template <class Menu>
bool isListed(const Menu& menu, int option)
{
    return std::ranges::any_of(menu, [option](const auto& row) { return int(row.command) == option; });
}

// An entry that opens something: what the dialog keeps of it from the choice to the end
struct MenuEntry
{
    int screen = 0;
    int button = 0;       // of that screen, or an entry of its menu
    int confirmation = 0; // the text that the driver hears then
    bool listens = false; // whether he can go on from there
};
} // namespace Speech

// Says what has been opened. Unless the dialog goes on to listen, that is the end of its work.
#define CLOSE_UNLESS_LISTENING(entry)                                                                                       \
    do                                                                                                                      \
    {                                                                                                                       \
        PROMPT((entry).confirmation);                                                                                       \
        if (!(entry).listens) ACKNOWLEDGE();                                                                                \
    } while (false)
