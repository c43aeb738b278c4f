#pragma once
#include "navigation.h"

// What can be said in the menus from which a destination is entered, and about one that has been entered.

namespace Speech
{
// On the menus for a new destination and for a further one
Listening destinationMenu();

// More about the destination on the screen. The navigation of some markets knows more details.
TextId finespecQuestion();
Listening finespec();
} // namespace Speech
