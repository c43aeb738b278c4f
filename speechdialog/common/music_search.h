#pragma once
#include "candidates.h"
#include "media.h"
#include <span>

// Searching music: by album, artist, genre or title, by several of them at once, and among the playlists.
//
// A search needs a source. It is the one that plays, the one that the driver has named, the only one that is ready, or the
// one that he names when he is asked. SLOT_MEDIA_SOURCE keeps it.
//
// A dialog gives these blocks of PRE_ACTION to CDLGSTATE_DEFAULT::findSource, and enters them at FB_AUDIO_CONTEXT_GET, or at
// FB_MEDIA_SOURCE_CHECK when the source is known:
//
//     BLOCK(FIND_SOURCE_BLOCKS) SHARED(findSource, m_source);
//
// It keeps for itself how a source opens, and listens for the driver's answer in DEFAULT, FB_MEDIA_SOURCE_LISTEN_2.
#define FIND_SOURCE_BLOCKS FB_AUDIO_CONTEXT_GET, FB_MEDIA_SOURCE_CHECK, FB_USB_STATUS_CHECK_2, FB_MUSIC_VOICEPAD_TEXTS

namespace Speech
{
struct SourceSearch
{
    enum Check
    {
        never,
        ifNamed, // the one that plays is ready
        always,
    };

    Check check;
    EFunctionBlocks open; // the block of PRE_ACTION that opens the source
    TextId refusal = {};  // what the driver hears while something plays that cannot be searched
    TextId question = TXT_MEDIA_SOURCE_QUESTION;
    TextId examples = {};                   // said after the question
    DialogState checksDevices = PRE_ACTION; // the handler that has FB_USB_STATUS_CHECK_2

    bool usbReady = false, usb2Ready = false, snapInReady = false;
    bool moved = false; // to the source of the best candidate. Once is enough, or the search might never end.
};

// What music is searched by. Each has a dialog of its own; Ent_MusicSearch takes them all together.
struct MusicCategory
{
    const char* name;
    ESlot heard, names;    // the candidates, and how they are spoken
    ESlot kept, keptNames; // both while a filter narrows them, then those of the chosen one
    int vocabulary;        // of the recogniser
    int candidateList;     // of the HMI
    MusicButton view;
    int lists[std::size(searchableSources)][2]; // the screens that list it, by source
    MusicButton az = {}, play = {};             // on the first of these: the search from A to Z, and what plays the list

    EFunctionBlocks open, listen; // the blocks of its dialog
    TextId question, help;
    group::Id group;
    std::initializer_list<Listening::Group> groups;
    dialog::Id narrower; // goes on while there are several tracks; none: there is only one

    SourceSearch::Check check;
    bool syncsFilter = false;
    bool withoutComposers = false;
};

enum : int
{
    BY_ALBUM,
    BY_ARTIST,
    BY_GENRE,
    BY_TITLE,
};
inline constexpr MusicCategory musicCategories[] = {
    {
        .name = "album",
        .heard = SLOT_RECOG_ALBUM,
        .names = SLOT_RECOG_ALBUM_NAME,
        .kept = SLOT_ALBUM,
        .keptNames = SLOT_ALBUM_NAME,
        .vocabulary = 1,
        .candidateList = 0,
        .view = ALBUMS,
        .lists = {{HMI_GC_ALBUMS, 1650}, {988, 1653}, {992, 1656}, {1734, 1735}},
        .az = {2207, 2227},
        .play = {3998, 4002},
        .open = FB_ALBUM_LIST_OPEN,
        .listen = FB_ALBUM_SEARCH_LISTEN,
        .question = TXT_WHICH_ALBUM,
        .help = TXT_HELP_ALBUM,
        .group = group::ENT_MULTIMEDIA_MUSICSEARCH_ALBUM,
        .groups = {{group::ENT_MUSICSEARCH_ALBUM_TITLE, 100},
                   {group::ENT_MULTIMEDIA_MUSICSEARCH_ALBUM, 100},
                   {group::BASIC_COMMANDS, 50}},
        .narrower = dialog::Ent_MusicSearch_Title,
        .check = SourceSearch::always,
    },
    {
        .name = "artist",
        .heard = SLOT_RECOG_ARTIST,
        .names = SLOT_RECOG_ARTIST_NAME,
        .kept = SLOT_ARTIST,
        .keptNames = SLOT_ARTIST_NAME,
        .vocabulary = 2,
        .candidateList = 1,
        .view = ARTISTS,
        .lists = {{HMI_GC_ARTISTS, 1645}, {987, 1652}, {991, 1655}, {1730, 1731}},
        .az = {2204, 2224},
        .play = {3243, 3246},
        .open = FB_ARTIST_LIST_OPEN,
        .listen = FB_ARTIST_SEARCH_LISTEN,
        .question = TXT_WHICH_ARTIST,
        .help = TXT_HELP_ARTIST,
        .group = group::ENT_MULTIMEDIA_MUSICSEARCH_ARTIST,
        .groups = {{group::BASIC_COMMANDS, 50}, {group::ENT_MULTIMEDIA_MUSICSEARCH_ARTIST, 100}},
        .narrower = dialog::Ent_MusicSearch_Album,
        .check = SourceSearch::ifNamed,
        .syncsFilter = true,
        .withoutComposers = true,
    },
    {
        .name = "genre",
        .heard = SLOT_RECOG_GENRE,
        .names = SLOT_RECOG_GENRE_NAME,
        .kept = SLOT_GENRE,
        .keptNames = SLOT_GENRE_NAME,
        .vocabulary = 4,
        .candidateList = 2,
        .view = GENRES,
        .lists = {{HMI_GC_GENRES}, {986}, {990}, {1727}},
        .az = {2201, 2221},
        .open = FB_GENRE_LIST_OPEN,
        .listen = FB_GENRE_SEARCH_LISTEN,
        .question = TXT_WHICH_GENRE,
        .help = TXT_HELP_GENRE,
        .group = group::ENT_MULTIMEDIA_MUSICSEARCH_GENRE,
        .groups = {{group::BASIC_COMMANDS, 50}, {group::ENT_MULTIMEDIA_MUSICSEARCH_GENRE, 100}},
        .narrower = dialog::Ent_MusicSearch_Artist,
        .check = SourceSearch::ifNamed,
    },
    {
        .name = "title",
        .heard = SLOT_RECOG_TITLE,
        .names = SLOT_RECOG_TITLE_NAME,
        .kept = SLOT_TITLE,
        .keptNames = SLOT_TITLE_NAME,
        .vocabulary = 5,
        .candidateList = 5,
        .view = TITLES,
        .lists = {{HMI_GC_TITLES, 1651}, {989, 1654}, {993, 1657}, {1738, 1739}},
        .az = {2211, 2231},
        .play = {2212, 2232},
        .open = FB_TITLE_LIST_OPEN,
        .listen = FB_TITLE_SEARCH_LISTEN,
        .question = TXT_WHICH_TITLE,
        .help = TXT_HELP_TITLE,
        .group = group::ENT_MULTIMEDIA_MUSICSEARCH_TITLE,
        .groups = {{group::BASIC_COMMANDS, 50}, {group::ENT_MULTIMEDIA_MUSICSEARCH_TITLE, 100}},
        .narrower = dialog::none,
        .check = SourceSearch::always,
        .syncsFilter = true,
    },
};

// Such a button of the list that this screen shows, or 0: buttonOnMusicList(screen, &MusicCategory::play)
int buttonOnMusicList(int screen, MusicButton MusicCategory::*button);

// A search by one category. Its dialog answers each event with the handler of CDLGSTATE_DEFAULT for it.
struct MusicSearch
{
    const MusicCategory& by;
    SourceSearch source{.check = by.check, .open = by.open, .refusal = TXT_NO_MUSIC_SOURCE};
    Candidates candidates{.correction = FB_NEW_SEARCH, .screen = HMI_GC_MUSIC_LIST, .spokenAs = SPOKEN_MEDIA};
};

// The candidates of these categories, with the source of each
using MusicCategories = std::span<const MusicCategory>;
void keepCandidates(SlotContainer& slots, MusicCategories categories);
void restoreCandidates(SlotContainer& slots, MusicCategories categories);

// Selects a line of HMI_GC_MUSIC_LIST.
constexpr int BUTTON_SELECT_MUSIC = 3613;

bool onlyComposersHeard(const SlotContainer& slots);
} // namespace Speech

// Composers only count where nothing else was heard.
#define LEAVE_OUT_COMPOSERS()                                                                                               \
    do                                                                                                                      \
    {                                                                                                                       \
        if (!onlyComposersHeard(m_slots)) REQUEST(Gen_Search_Result_Filter, SLOT_RECOG_COMPOSER, "");                       \
    } while (false)
