#pragma once
#include "navigation.h"
#include "options.h"

// What the driver sets by naming it: a layer of the map, a criterion of the route, what the split screen shows. The dialog
// keeps it from the choice to the request.

namespace Speech
{
struct Setting
{
    int value = 0;        // for the request
    int confirmation = 0; // the text that the driver hears then
};

// A row of a menu (see options.h)
struct SettingOption
{
    command::Id command;
    bool (*possible)();
    Setting setting;
};

// Some settings are heard as a number from 1 on. Null if it means none.
template <std::size_t size>
const Setting* numbered(const Setting (&settings)[size], int spoken)
{
    return spoken >= 1 && spoken <= int(size) ? &settings[spoken - 1] : nullptr;
}
} // namespace Speech
