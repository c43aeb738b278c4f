#pragma once
#include "splitscreen.h"

// The computers that tell about the drive. Each is shown on the main display or on the split screen, as the driver says, or
// else where he is looking.
namespace Speech
{
struct Computer
{
    int screen;
    TextId confirmation;

    EFunctionBlocks onSplitscreen; // the block of DEFAULT that shows it there
    bool (*possibleThere)();
    int content;
    TextId nameThere;
};
} // namespace Speech
