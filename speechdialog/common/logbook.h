#pragma once
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"

// The logbook of the driver: its screens, when it can be used, and the names that are entered for a trip.
namespace Speech
{
constexpr int BUTTON_MANAGE_TRIP = 3249; // of HMI_GC_LOGBOOK_MENU
constexpr int BUTTON_MODIFY_TRIP = 3639; // of HMI_GC_LOGBOOK_2

// A name that belongs to a trip. The driver chooses it from a list, or dictates it.
struct LogbookName
{
    ESlot kept;
    int button; // of HMI_GC_LOGBOOK, opens the field for the name
    TextId question;
    EFunctionBlocks open; // the block of PRE_ACTION that presses it

    group::Id list = {}; // what is heard from the list; none: dictated
    ESlot heard = SLOT_RECOG_FREE_TEXT;
};
} // namespace Speech

// Refuses while the logbook is switched off.
#define REQUIRE_LOGBOOK()                                                                                                   \
    do                                                                                                                      \
    {                                                                                                                       \
        if (!status(res_SERVICES_TOL_ACTIVATED)) CLOSE(TXT_LOGBOOK_OFF);                                                    \
    } while (false)

// The same for what the logbook has to be ready for.
#define REQUIRE_READY_LOGBOOK()                                                                                             \
    do                                                                                                                      \
    {                                                                                                                       \
        REQUIRE_LOGBOOK();                                                                                                  \
        if (!status(res_SERVICES_TOL_ISSTARTABLE)) CLOSE(TXT_NOT_POSSIBLE_NOW);                                             \
    } while (false)

// Only a trip that is being recorded can be changed.
#define REQUIRE_RECORDED_TRIP()                                                                                             \
    do                                                                                                                      \
    {                                                                                                                       \
        if (!status(res_SERVICES_TOL_DRIVE_ISRECORDING)) CLOSE(TXT_DRIVE_NOT_RECORDED);                                     \
        REQUIRE_LOGBOOK();                                                                                                  \
    } while (false)
