#pragma once
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"

// Turning the page of whatever list is on display. The dialog that shows it listens again afterwards.
//
// "Next page" and "previous page" differ in the values below. Their dialogs give their blocks to
// CDLGSTATE_DEFAULT::takePageCommand and turnPage.
namespace Speech
{
constexpr int PAGE_COMMAND_STEPS = 2;
constexpr int TURN_PAGE_STEPS = 7;

enum
{
    TURN_TO_NEXT = 718,
    NEXT_PAGE_TURNED = 719,
    TURN_TO_PREVIOUS = 1397,
    PREVIOUS_PAGE_TURNED = 1398,
};

struct ListPaging
{
    bool forward;
    unsigned turned; // the block that tells the driver
    TextId flagSet;  // what he hears, as the HMI answers
    TextId flagClear;
    EFunctionBlocks trafficMessage; // where the command leads among the details of traffic messages
};
} // namespace Speech
