#pragma once
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"

// Turning the page of whatever list is on display. The dialog that shows it listens again afterwards.
//
// "Next page" and "previous page" differ in the values below. Their dialogs give their blocks to
// CDLGSTATE_DEFAULT::takePageCommand and turnPage.
namespace Speech
{
struct ListPaging
{
    bool forward;
    EFunctionBlocks turned; // the block that tells the driver
    TextId flagSet;         // what he hears, as the HMI answers
    TextId flagClear;
    EFunctionBlocks trafficMessage; // where the command leads among the details of traffic messages
};
} // namespace Speech
