#pragma once
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"

// What the radio dialogs share: the bands, what can be said on them, and how a station is tuned or stored.

namespace Speech
{
enum Band : int
{
    BAND_NONE = 0,
    BAND_AM = 1,
    BAND_FM = 2,
    BAND_DAB = 3,
    BAND_SATELLITE = 4,
    BAND_TRAFFIC = 5,
    BAND_AM_2 = 6,
};

// Entries of HMI_GC_ENT_MENU
enum : int
{
    ENTRY_PRESETS = 884,
    ENTRY_AM = 886,
    ENTRY_FM = 887,
    ENTRY_DIGITAL_RADIO = 1638,
    ENTRY_TV = 2269,
    ENTRY_SATELLITE_RADIO = 2632,
};

enum : int
{
    RESULT_STATION_NOT_STORABLE = 32,
    RESULT_STATION_NOT_TUNED = 54,
};

// The band that an audio context plays; none if it is no radio.
Band bandOf(int audioContext);

inline bool playsRadio(int audioContext) { return bandOf(audioContext) || audioContext == AUDIO_OTHER_RADIO; }

// Whether the vehicle has a tuner for this band.
bool canReceive(Band band);

// The dialog of a band, or another one if there is no such band.
dialog::Id radioDialog(Band band, dialog::Id otherwise = dialog::none);

// Whether the driver chooses stations by their names. In some languages he does not.
bool stationsByName();

// What can be said while a band plays.
Listening radioCommands(Band band);

// A station that was chosen before must not pass for one of the band that the driver has just named.
void forgetStation(SlotContainer& slots);
void takeSpokenBand(SlotContainer& slots);

// AM can have a second band, which some vehicles treat as the first.
void mergeAmBands(SlotContainer& slots);
} // namespace Speech

// Goes on to ask for a station only where there is a choice: the only one plays already.
#define REQUIRE_SEVERAL_STATIONS(band)                                                                                      \
    do                                                                                                                      \
    {                                                                                                                       \
        static int stations;                                                                                                \
        FETCH((stations), Ent_Radio_Get_StationCount, band);                                                                \
        if (stations == 0) CLOSE(TXT_NO_STATION);                                                                           \
        if (stations == 1) FINISH();                                                                                        \
    } while (false)

// The same as FETCH, for a request that tunes a station. One that cannot be received ends the dialog's work.
#define TUNE(results, ...)                                                                                                  \
    do                                                                                                                      \
    {                                                                                                                       \
        ASK_FOR(results, __VA_ARGS__);                                                                                      \
        if (resultCode() == RESULT_STATION_NOT_TUNED) CLOSE(TXT_STATION_NOT_TUNED);                                         \
        CHECK();                                                                                                            \
    } while (false)

// Begins to store a station as a preset: the one that plays, or the one described by these values.
#define START_STORING(...)                                                                                                  \
    do                                                                                                                      \
    {                                                                                                                       \
        ASK(Ent_Presets_Start_Saving __VA_OPT__(, ) __VA_ARGS__);                                                           \
        if (resultCode() == RESULT_STATION_NOT_STORABLE) CLOSE(TXT_STATION_NOT_STORABLE);                                   \
        CHECK();                                                                                                            \
        TRY(Ent_Presets_TimerCondition, false);                                                                             \
    } while (false)
