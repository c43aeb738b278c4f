// Searching music: the source, the candidates on it, and how the one that is chosen is spoken and selected.

#include "dialogs.h"
#include "speechdialog/common/music_search.h"

using namespace Speech;
using headunit::Answer;

namespace
{
class MusicSearches : public Dialogs
{
protected:
    MusicSearches() { unit.codings = {CODING_MEDIA}; }

    // Assigns the whole set of recogniser slots, so nothing heard earlier survives in them. Called
    // without slots, it empties them. Screen and audio source are left to the test.
    std::string search(dialog::Id dialog, const SlotValues& heard = {})
    {
        unit.slotsOf(dialog).recogniserSlots() = heard;
        return run(dialog, PRE_ACTION);
    }
    // The source at a position belongs to the name at the same position, so both lists should be
    // equally long. The names serve as what was heard and as what is displayed.
    static SlotValues artists(std::initializer_list<Text> names, std::initializer_list<Text> sources)
    {
        return {{SLOT_RECOG_ARTIST, {names}}, {SLOT_RECOG_ARTIST_NAME, {names}}, {SLOT_RECOG_MEDIA_SOURCE, {sources}}};
    }
};

constexpr dialog::Id searches[] = {dialog::Ent_MusicSearch,        dialog::Ent_MusicSearch_Album,
                                   dialog::Ent_MusicSearch_Artist, dialog::Ent_MusicSearch_Genre,
                                   dialog::Ent_MusicSearch_Title,  dialog::Ent_Playlist};
} // namespace

// The old artists are in the slots before the dialog is entered. What is then recognised brings a
// title and a source but no artist, so the selection must go ahead without the old names.
TEST_F(MusicSearches, forgetTheArtistsOfTheLastOne)
{
    unit.screen = HMI_GC_MUSIC_COLLECTION;
    unit.slotsOf(dialog::Ent_MusicSearch).recogniserSlots() = artists({"Ann", "Anne"}, {"1", "1"});
    // Two answers to the same request, given out in this order: not recognised at first, then
    // recognised.
    for (const bool recognised : {false, true}) unit.answer(request::System_WasIntentRecognized, {.results = {recognised}});
    unit.answer(
        request::System_ActivateRecogSlotsForIntent,
        {.slots = {{SLOT_RECOG_TITLE, {{"9"}}}, {SLOT_RECOG_MEDIA_SOURCE, {{"1"}}}, {SLOT_RECOG_MUSIC_READY, {{"1"}}}}});
    const std::string record = run(dialog::Ent_MusicSearch, ENTERED_BY_INTENT);
    expectPart(record, "Ent_MusicSearch_Select");
    // Covers "Anne" too, since it contains "Ann".
    EXPECT_FALSE(has("Ann", record)) << record;
}

// The only source that is ready is taken; otherwise the driver is asked.
TEST_F(MusicSearches, findsTheSource)
{
    const struct
    {
        bool collection;
        // Status of each port. In these cases 1 makes a port available, and the various other
        // numbers rule it out.
        int usb, usb2, snapIn;
        int source; // none: there is a choice
        // Part of the examples offered to the driver. It is null where a source is found, as it is
        // not read then.
        const char* examples;
    } cases[] = {
        {true, 13, 13, 13, SOURCE_MUSIC_COLLECTION, nullptr},
        {false, 1, 14, 40, SOURCE_USB, nullptr},
        {false, 12, 1, 39, SOURCE_USB_2, nullptr},
        {false, 37, 15, 1, SOURCE_SNAP_IN, nullptr},
        {true, 13, 13, 1, SOURCE_NONE, "Ent_ShowMusicCollection), int(Ent_ShowSnapin"},
        {true, 1, 13, 13, SOURCE_NONE, "Ent_ShowMusicCollection), int(Ent_ShowUSB"},
        {false, 1, 1, 13, SOURCE_NONE, "Ent_ShowUSB), int(Ent_ShowUSB2"},
        {false, 13, 13, 13, SOURCE_NONE, "Ent_ShowUSB2), int(Ent_ShowSnapin"},
    };
    for (const auto dialog : searches)
        for (const auto& [collection, usb, usb2, snapIn, source, examples] : cases)
        {
            // Set afresh in each round, which also removes the CODING_USB_2 inserted at the end of
            // the previous one.
            unit.codings = collection ? std::set<unsigned>{CODING_MEDIA} : std::set<unsigned>{};
            // The three answers go to the same request, so their order has to be that in which the
            // dialog asks: USB, second USB, snap-in.
            for (const int status : {usb, usb2, snapIn}) unit.answer(request::Ent_USB_Check_Status, {.code = status});
            // Radio on screen and in the speakers, so that neither hints at a source for music.
            unit.screen = HMI_GC_FM;
            unit.audioSource = AUDIO_FM;
            const std::string record = search(dialog);
            // Counts on SOURCE_NONE being 0, here and in the two conditions below.
            if (source)
                EXPECT_EQ(unit.slotsOf(dialog).getIntValueFromSlotByIndex(SLOT_MEDIA_SOURCE, 1), source) << record;
            else
                expectPart(record, std::string("int(") + examples);
            // The driver can name a source only if there was a choice. The arrow after the name
            // keeps Ent_ShowUSB2 from matching.
            EXPECT_EQ(has("Ent_ShowUSB -> ", record), !source) << record;
            if (source) continue;

            // He names "USB". The stick is at the second port.
            unit.codings.insert(CODING_USB_2);
            // A single status is supplied. For the port he named, 15 is enough to turn the choice
            // to the second one.
            unit.answer(request::Ent_USB_Check_Status, {.code = 15});
            hear(intent::Ent_ShowUSB);
            EXPECT_EQ(unit.slotsOf(dialog).getIntValueFromSlotByIndex(SLOT_MEDIA_SOURCE, 1), SOURCE_USB_2);
        }
}

// It must not press what an earlier search has left.
TEST_F(MusicSearches, refusesASourceThatCannotBeSearched)
{
    for (const auto dialog : searches)
    {
        unit.screen = HMI_GC_MUSIC_COLLECTION;
        unit.audioSource = AUDIO_MUSIC_COLLECTION;
        // A search that works, run only for what it leaves behind. The refusals below must come
        // out the same in spite of it.
        search(dialog);
        unit.screen = HMI_GC_FM;
        unit.audioSource = AUDIO_FM;
        // 7 is not among them, as showsTheTitlesBesideTheAlbums searches on it.
        for (const char* source : {"4", "5", "6", "8", "9"})
            EXPECT_EQ(outcome(search(dialog, {{SLOT_RECOG_MEDIA_SOURCE, {{source}}}})),
                      "System_Prompt_Execute TXT_NOT_POSSIBLE_NOW, 0, 0, true");
    }
}

// Nothing on the source that plays: the search moves to that of the best candidate, but no further.
TEST_F(MusicSearches, movesToAnotherSourceOnce)
{
    unit.audioSource = AUDIO_MUSIC_COLLECTION;
    unit.screen = HMI_GC_MUSIC_COLLECTION;
    const std::string found = search(dialog::Ent_MusicSearch_Artist, artists({"Ann"}, {"2"}));
    // Source 1 is what plays and is tried first. Ann is only on source 2, so the filter is set a
    // second time, and then she is announced.
    expectPart(found, "Filter SLOT_RECOG_MEDIA_SOURCE, 1\n");
    expectPart(found, "Filter SLOT_RECOG_MEDIA_SOURCE, 2\n");
    expectPart(found, "\"sds_entry\", u\"Ann\"");

    for (const auto dialog : {dialog::Ent_MusicSearch, dialog::Ent_MusicSearch_Artist})
    {
        // Set again for each dialog, so that both begin on the collection whatever the previous
        // search did to the screen.
        unit.screen = HMI_GC_MUSIC_COLLECTION;
        unit.audioSource = AUDIO_MUSIC_COLLECTION;
        expectPart(search(dialog, {{SLOT_RECOG_MEDIA_SOURCE, {{"2"}}}}), "listens for"); // a source, but no music

        // The HMI shows none of the screens that belong to a source.
        unit.improvise = [](const std::string& request) -> std::optional<Answer>
        {
            if (request == "HMI_MenuEntry_Activate") return Answer{};
            if (request == "HMI_GraphicalContext_Get") return Answer{.results = {int(HMI_GC_ENT_MENU), 0, 0}};
            return std::nullopt;
        };
        expectPart(search(dialog, artists({"Ann"}, {"2"})), "u\"Ann\"");
        // Back to the usual answers, or the next dialog would begin with a screen that never
        // changes.
        unit.improvise = nullptr;
    }
}

// With one candidate the choice is announced, with two it is put as a question. Title and album
// win over the artist: for "Night", "Ann" and "Moon", Ann is not mentioned. Genre and title do not
// form a pair, so of "Jazz" and "Moon" only Jazz is spoken. If nothing is named, both ways end in
// the general question.
TEST_F(MusicSearches, speaksOfAtMostTwoThings)
{
    const struct
    {
        std::array<const char*, 4> music; // by album, artist, genre, title
        const char *announced, *proposed;
    } cases[] = {
        {{"", "", "Jazz", "Moon"}, "TXT_ENTRY_CHOSEN, 0, 1, true, \"sds_entry\", u\"Jazz\"", "\"sds_entry_one\", u\"Jazz\""},
        {{"Night", "Ann", "", "Moon"},
         "TXT_TITLE_FROM_ALBUM, 0, 1, true, \"sds_title_name\", u\"Moon\", \"sds_album_name\", u\"Night\"",
         "TXT_TITLE_FROM_ALBUM_QUESTION"},
        {{"", "Ann", "", "Moon"},
         "TXT_TITLE_BY_ARTIST, 0, 1, true, \"sds_title_name\", u\"Moon\", \"sds_artist_name\", u\"Ann\"",
         "TXT_TITLE_BY_ARTIST_QUESTION"},
        {{"Night", "Ann", "", ""},
         "TXT_ALBUM_BY_ARTIST, 0, 1, true, \"sds_album_name\", u\"Night\", \"sds_artist_name\", u\"Ann\"",
         "TXT_ALBUM_BY_ARTIST_QUESTION"},
        {{"", "Ann", "", ""}, "TXT_ENTRY_CHOSEN, 0, 1, true, \"sds_entry\", u\"Ann\"", "\"sds_entry_one\", u\"Ann\""},
        {{"", "", "", ""}, "TXT_MUSIC_SEARCH_QUESTION", "TXT_MUSIC_SEARCH_QUESTION"},
    };
    unit.screen = HMI_GC_MUSIC_COLLECTION;
    unit.audioSource = AUDIO_MUSIC_COLLECTION;
    for (const auto& [music, announced, proposed] : cases)
    {
        // Builds the slots for the given number of identical candidates. Every slot gets the same
        // number of items, so that a position means the same candidate in all of them.
        const auto heard = [music = music](std::size_t times)
        {
            SlotValues slots = {{SLOT_RECOG_MEDIA_SOURCE, {std::vector<Text>(times, "1")}}};
            // The index serves both tables, so the names in a case must stand in the order from
            // BY_ALBUM to BY_TITLE, counted from 0. An empty name is stored as an empty item; the
            // slot is not left out.
            for (int i = BY_ALBUM; i <= BY_TITLE; ++i)
                for (const ESlot slot : {musicCategories[i].heard, musicCategories[i].names})
                    slots[slot] = {std::vector<Text>(times, music[i])};
            return slots;
        };
        const std::string one = search(dialog::Ent_MusicSearch, heard(1));
        expectPart(one, announced);
        // Two equal candidates are enough to count as several, and the text stays predictable
        // whichever is proposed.
        const std::string several = search(dialog::Ent_MusicSearch, heard(2));
        expectPart(several, proposed);
    }
}

TEST_F(MusicSearches, selectsTheLineWithAllThatIsKnownOfIt)
{
    unit.screen = HMI_GC_MUSIC_COLLECTION;
    unit.audioSource = AUDIO_MUSIC_COLLECTION;
    SlotValues heard = artists({"Ann", "Bob"}, {"1", "1"});
    // Genres line up with the artists: Ann with Jazz, Bob with Folk.
    heard[SLOT_RECOG_GENRE] = heard[SLOT_RECOG_GENRE_NAME] = {{"Jazz", "Folk"}};
    search(dialog::Ent_MusicSearch, heard);
    const std::string chosen = hear(intent::Gen_SelectEntryByLineNumberMedium, {{SLOT_RECOG_LINE_NUMBER, {{"2"}}}});
    expectPart(chosen, "Ent_MusicSearch_Select u\"\", u\"Bob\", u\"Folk\", u\"\", u\"1\"");
}

// "Search for an album on USB" after an album was chosen, or a candidate that is nothing.
TEST_F(MusicSearches, asksWhenNoMusicIsNamed)
{
    unit.screen = HMI_GC_USB;
    unit.audioSource = AUDIO_USB;
    search(dialog::Ent_MusicSearch_Album,
           {{SLOT_RECOG_ALBUM, {{"21"}}}, {SLOT_RECOG_ALBUM_NAME, {{"Night"}}}, {SLOT_RECOG_MEDIA_SOURCE, {{"2"}}}});
    // Sets this one slot and runs the dialog directly. The helper search would replace all
    // recogniser slots and with them whatever the first search has left, which is the point here.
    unit.slotsOf(dialog::Ent_MusicSearch_Album).setSlot(SLOT_RECOG_MEDIA_SOURCE, {{"2"}});
    const std::string again = run(dialog::Ent_MusicSearch_Album, PRE_ACTION);
    expectPart(again, "TXT_WHICH_ALBUM");

    unit.screen = HMI_GC_USB;
    search(dialog::Ent_MusicSearch, artists({"Ann", ""}, {"2", "2"}));
    hear(intent::Gen_SelectEntryByLineNumberMedium, {{SLOT_RECOG_LINE_NUMBER, {{"2"}}}});
    // The second artist has an empty name. Choosing it must leave no item at all, as an empty one
    // would still count as music that was named.
    EXPECT_EQ(unit.slotsOf(dialog::Ent_MusicSearch).getNumberOfItemsInSlot(SLOT_RECOG_ARTIST), 0u);
}

// "Device" names one only together with its name, not after an earlier search on it.
TEST_F(MusicSearches, takesANamedDeviceOnce)
{
    // Starts listening for a source, then hears "device" with or without a name.
    const auto name = [this](const SlotValues& heard)
    {
        run(dialog::Ent_MusicSearch_Title, DEFAULT, FB_MEDIA_SOURCE_LISTEN_2);
        return hear(intent::Ent_ShowMediaDevice, heard);
    };
    EXPECT_TRUE(has("Ent_USB_Check_Status 2\n", name({{SLOT_RECOG_MEDIA_DEVICE, {{"889"}}}})));
    // Depends on the call before it: the device 889 was just used, and must not be found again
    // when no name is given.
    EXPECT_TRUE(has("TXT_NO_MUSIC_SOURCE", name({})));
}

// From the albums of a source, titles are searched on the same source.
TEST_F(MusicSearches, showsTheTitlesBesideTheAlbums)
{
    // Each screen with albums has its own screen with titles. The source heard must reach the
    // filter unchanged, even where two of them share the second number, as 988 and 1734 do.
    const struct
    {
        int albums;
        const char *titles, *source;
    } cases[] = {{HMI_GC_ALBUMS, "HMI_GC_TITLES, 2212, 1", "1"}, {988, "989, 2232, 1", "2"}, {1734, "1738, 2232, 1", "7"}};
    for (const auto& [albums, titles, source] : cases)
    {
        unit.screen = albums;
        const std::string record = search(dialog::Ent_MusicSearch_Title, {{SLOT_RECOG_MEDIA_SOURCE, {{source}}}});
        expectPart(record, std::string("HMI_GraphicalContext_Set ") + titles);
        expectPart(record, std::string("Filter SLOT_RECOG_MEDIA_SOURCE, ") + source);
    }
}

// With 12 tracks left there is still something to choose, so the search narrows from genre to
// artist, album and title. With 1 track it plays at once.
TEST_F(MusicSearches, goesOnWithTheNextNarrowerCategory)
{
    const struct
    {
        dialog::Id dialog;
        const char* narrower;
    } cases[] = {{dialog::Ent_MusicSearch_Genre, "-> Ent_MusicSearch_Artist DEFAULT"},
                 {dialog::Ent_MusicSearch_Artist, "-> Ent_MusicSearch_Album DEFAULT"},
                 {dialog::Ent_MusicSearch_Album, "-> Ent_MusicSearch_Title DEFAULT"}};
    const std::string plays = "System_Prompt_Execute TXT_MUSIC_PLAYS, 0, 0, true";
    for (const auto& [dialog, narrower] : cases)
    {
        unit.answer(request::Ent_MusicSearch_Filter_GetTrackCount, {.results = {12}});
        EXPECT_EQ(outcome(run(dialog, POST_ACTION)), narrower);
        unit.answer(request::Ent_MusicSearch_Filter_GetTrackCount, {.results = {1}});
        EXPECT_EQ(outcome(run(dialog, POST_ACTION)), plays);
    }
    // Nothing is narrower than a title, so it plays without a track count being supplied here.
    EXPECT_EQ(outcome(run(dialog::Ent_MusicSearch_Title, POST_ACTION)), plays);
}

TEST_F(MusicSearches, asksTwiceForWhatWasNotUnderstood)
{
    // The first two failures repeat the question, the third gives up. Each round enters the dialog
    // anew with DEFAULT, so the count has to outlast that.
    for (const char* expected : {"TXT_WHICH_GENRE", "TXT_WHICH_GENRE", "TXT_NOT_UNDERSTOOD"})
    {
        run(dialog::Ent_MusicSearch_Genre, DEFAULT);
        const std::string record = run(dialog::Ent_MusicSearch_Genre, NOTHING_UNDERSTOOD);
        expectPart(record, expected);
    }
    // When the dialog was listening for a source instead, a failure is passed on to ASRFailure.
    run(dialog::Ent_MusicSearch_Genre, DEFAULT, FB_MEDIA_SOURCE_LISTEN_2);
    EXPECT_EQ(outcome(run(dialog::Ent_MusicSearch_Genre, NOTHING_UNDERSTOOD)), "-> ASRFailure DEFAULT");
}

// Without tracks, it shows the playlists of its own source, not of one that was searched before.
TEST_F(MusicSearches, emptyPlaylist)
{
    unit.screen = HMI_GC_USB;
    unit.audioSource = AUDIO_USB;
    search(dialog::Ent_Playlist);
    // Only the screen changes. The audio source is still USB and no source is heard with the
    // playlist, so the screen has to decide, not the USB search before.
    unit.screen = 543;
    const std::string record =
        search(dialog::Ent_Playlist, {{SLOT_RECOG_PLAYLIST, {{"5"}}}, {SLOT_RECOG_PLAYLIST_NAME, {{"Run"}}}});
    expectPart(record, "HMI_GraphicalContext_Execute HMI_GC_COLLECTION_SEARCH, 588, 0");
}
