#pragma once
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"

// Opens the list of memo points, in markets that have them.
#define OPEN_MEMO_POINTS()                                                                                                  \
    do                                                                                                                      \
    {                                                                                                                       \
        REQUIRE(coded(CODING_NAV_DEST_INPUT));                                                                              \
        REQUEST(HMI_GraphicalContext_Execute, HMI_GC_NEW_DESTINATION, 2407, 0, HMI_GC_MEMO_POINTS);                         \
    } while (false)
