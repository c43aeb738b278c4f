#pragma once
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"

// What the media dialogs share: the sources of music, what the driver hears when a device cannot be used, and what he can
// say while tracks play.

namespace Speech
{
// As SLOT_MEDIA_SOURCE keeps it
enum MediaSource : int
{
    SOURCE_NONE = 0,
    SOURCE_MUSIC_COLLECTION = 1,
    SOURCE_USB = 2,
    SOURCE_SNAP_IN = 3,
    SOURCE_BLUETOOTH = 4,
    SOURCE_CD = 5,
    SOURCE_STREAMVALE = 6,
    SOURCE_USB_2 = 7,
    SOURCE_AUX = 8,
    SOURCE_CARPLAY = 9,
};

// Entries of HMI_GC_ENT_MENU
enum : int
{
    ENTRY_MUSIC_COLLECTION = 511,
    ENTRY_CD = 888,
    ENTRY_USB = 889,
    ENTRY_SNAP_IN = 1502,
    ENTRY_USB_2 = 4228,
};

// The sources in which the driver can search. Each has a screen for what plays and one for the search, and a block for the
// answer that names it.
struct SearchableSource
{
    MediaSource source;
    AudioContext audioContext;
    Screen screen;
    Screen searchScreen;
    int menuEntry;
    Coding coding;
    intent::Id answer;
    EFunctionBlocks takenBy;
};
inline constexpr SearchableSource searchableSources[] = {
    {SOURCE_MUSIC_COLLECTION, AUDIO_MUSIC_COLLECTION, HMI_GC_MUSIC_COLLECTION, HMI_GC_COLLECTION_SEARCH,
     ENTRY_MUSIC_COLLECTION, CODING_MEDIA, intent::Ent_ShowMusicCollection, FB_MEDIA_SOURCE_1},
    {SOURCE_USB, AUDIO_USB, HMI_GC_USB, HMI_GC_USB_SEARCH, ENTRY_USB, CODING_USB, intent::Ent_ShowUSB, FB_MEDIA_SOURCE_2},
    {SOURCE_SNAP_IN, AUDIO_SNAP_IN, HMI_GC_SNAP_IN, HMI_GC_SNAP_IN_SEARCH, ENTRY_SNAP_IN, CODING_SNAP_IN,
     intent::Ent_ShowSnapin, FB_MEDIA_SOURCE_3},
    {SOURCE_USB_2, AUDIO_USB_2, HMI_GC_USB_2, HMI_GC_USB_2_SEARCH, ENTRY_USB_2, CODING_USB_2, intent::Ent_ShowUSB2,
     FB_MEDIA_SOURCE_7},
};

// The one with this property, or null: sourceWith(&SearchableSource::screen, screen)
template <class Property>
const SearchableSource* sourceWith(Property SearchableSource::*property, int value)
{
    const auto found = std::ranges::find(searchableSources, Property(value), property);
    return found == std::end(searchableSources) ? nullptr : found;
}

inline const SearchableSource* playingSource(int audioContext)
{
    return sourceWith(&SearchableSource::audioContext, audioContext);
}

// What to search when SLOT_MEDIA_SOURCE holds this: the collection, if it is nothing that can be searched.
inline const SearchableSource& searchedSource(int source)
{
    const auto* found = sourceWith(&SearchableSource::source, source);
    return found ? *found : searchableSources[0];
}

// The source that the driver has named as his answer; the block that takes it tells which.
inline const SearchableSource& sourceNamedIn(EFunctionBlocks block)
{
    const auto* named = sourceWith(&SearchableSource::takenBy, block);
    return named ? *named : searchableSources[0];
}

// Its screen where the driver wants to browse.
inline Screen browsingScreen(const SearchableSource& named)
{
    return named.source == SOURCE_USB_2 ? named.screen : named.searchScreen;
}

// A button of the same purpose has one number in the collection and another on the devices.
struct MusicButton
{
    int inCollection; // 0: there is none
    int onDevice;

    int on(MediaSource source) const { return source == SOURCE_MUSIC_COLLECTION ? inCollection : onDevice; }
};

// The views of a source open by these, on its search screen.
inline constexpr MusicButton GENRES{584, 2215}, ARTISTS{585, 2216}, ALBUMS{586, 2217}, TITLES{587, 2218},
    PLAYLISTS{588, 1384}, PODCASTS{589, 1401}, AUDIO_BOOKS{590, 1402}, DIRECTORIES{593, 1427}, VIDEOS{0, 1403};

enum : int
{
    RESULT_OTHER_PORT = 15, // the device may be at the other USB port
    RESULT_NO_DRIVE = 17,
};

// What Ent_CD_Check_Status answers for a disc with music
constexpr int CD_WITH_TRACKS = 1;

// What the driver hears when a device or a disc cannot be used; nothing if it can.
TextId problemOfDevice(int status);
TextId problemOfCd(int status);

// What can be said while the system asks what to play.
Listening mediaCommands(TextId help = TXT_HELP_WHAT_TO_PLAY);

// The same while it asks for the source. Each answer leads to the block of PROCESS_SLOTINPUT that takes it.
Listening answersNamingSource();
#define MEDIA_SOURCE_BLOCKS FB_MEDIA_SOURCE_1, FB_MEDIA_SOURCE_2, FB_MEDIA_SOURCE_3, FB_MEDIA_SOURCE_7

inline bool playsTracks(int audioSource)
{
    return audioSource == AUDIO_OTHER_TRACKS || audioSource == AUDIO_CD || playingSource(audioSource);
}
} // namespace Speech

// The status of the device in SLOT_MEDIA_SOURCE. "USB" is a stick at either port.
#define ASK_DEVICE()                                                                                                        \
    do                                                                                                                      \
    {                                                                                                                       \
        ASK(Ent_USB_Check_Status, number(SLOT_MEDIA_SOURCE));                                                               \
        if (resultCode() == RESULT_OTHER_PORT && number(SLOT_MEDIA_SOURCE) == SOURCE_USB)                                   \
        {                                                                                                                   \
            set(SLOT_MEDIA_SOURCE, SOURCE_USB_2);                                                                           \
            ASK(Ent_USB_Check_Status, SOURCE_USB_2);                                                                        \
        }                                                                                                                   \
    } while (false)

// Takes the source that the driver has named to look at. Its screen shows by itself whether it can be used.
#define TAKE_NAMED_SOURCE()                                                                                                 \
    do                                                                                                                      \
    {                                                                                                                       \
        set(SLOT_MEDIA_SOURCE, sourceNamedIn(block).source);                                                                \
        if (number(SLOT_MEDIA_SOURCE) == SOURCE_USB && coded(CODING_USB_2)) ASK_DEVICE();                                   \
    } while (false)

// After the request for a status: ends the dialog's work when the device or disc cannot be used.
#define CHECK_DEVICE() CHECK_STATUS_(problemOfDevice)
#define CHECK_CD() CHECK_STATUS_(problemOfCd)
#define CHECK_STATUS_(problemOf)                                                                                            \
    do                                                                                                                      \
    {                                                                                                                       \
        if (problemOf(resultCode())) CLOSE_NO_WAIT(problemOf(resultCode()));                                                \
        CHECK();                                                                                                            \
    } while (false)

// Goes on in DEFAULT only while something of this kind plays: REQUIRE_PLAYING(playsTracks, TXT_NOT_POSSIBLE_NOW);
#define REQUIRE_PLAYING(kind, otherwise)                                                                                    \
    do                                                                                                                      \
    {                                                                                                                       \
        static int audioSource;                                                                                             \
        FETCH((audioSource), HMI_AudioContext_Get);                                                                         \
        if (kind(audioSource)) return to(DEFAULT);                                                                          \
        CLOSE(otherwise);                                                                                                   \
    } while (false)

// Opens the entertainment menu and asks there; Ent_Selection listens.
#define ASK_IN_ENTERTAINMENT_MENU(question)                                                                                 \
    do                                                                                                                      \
    {                                                                                                                       \
        REQUEST(HMI_GraphicalContext_Set, HMI_GC_ENT_MENU, 0, 0);                                                           \
        PROMPT(question);                                                                                                   \
        return to(dialog::Ent_Selection, DEFAULT, FB_ENT_SOURCE_LISTEN);                                                    \
    } while (false)

// Names the source that plays now. Only a full dialog goes on.
#define NAME_SOURCE(name)                                                                                                   \
    do                                                                                                                      \
    {                                                                                                                       \
        PROMPT(name);                                                                                                       \
        if (!fullDialog()) ACKNOWLEDGE();                                                                                   \
    } while (false)

// Plays over Bluetooth only where a device is connected that can; otherwise the driver is led to connect one.
#define REQUIRE_BLUETOOTH_AUDIO(otherwise)                                                                                  \
    do                                                                                                                      \
    {                                                                                                                       \
        static int connected, paired, configuration;                                                                        \
        static bool usable;                                                                                                 \
        REQUIRE(coded(CODING_BLUETOOTH_AUDIO));                                                                             \
        FETCH((connected, paired), VoZ_Bluetooth_NumberOfDevices_Get);                                                      \
        usable = connected > 0 && paired > 0;                                                                               \
        if (usable) FETCH((configuration, usable), VoZ_Bluetooth_Audio_Config);                                             \
        if (!usable)                                                                                                        \
        {                                                                                                                   \
            PROMPT(otherwise);                                                                                              \
            return to(dialog::VoZ_Connections_Bluetooth, PRE_ACTION);                                                       \
        }                                                                                                                   \
        FETCH((configuration), VoZ_Bluetooth_Audio_Config);                                                                 \
        if (configuration <= 0) CLOSE(TXT_BLUETOOTH_AUDIO_NOT_READY);                                                       \
    } while (false)

// Shows a view of the source that Ent_Source_Resolve has found.
#define SHOW_VIEW(view, name)                                                                                               \
    do                                                                                                                      \
    {                                                                                                                       \
        if (!sourceWith(&SearchableSource::source, number(SLOT_MEDIA_SOURCE))) CLOSE(TXT_NOT_POSSIBLE_NOW);                 \
        REQUIRE((view).on(MediaSource(number(SLOT_MEDIA_SOURCE))));                                                         \
        SEND(openView(view));                                                                                               \
        PROMPT(name);                                                                                                       \
        ACKNOWLEDGE();                                                                                                      \
    } while (false)
