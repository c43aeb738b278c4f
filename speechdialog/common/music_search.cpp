/*
 * Searches music by voice within one category and on one source. beginMusicSearch() checks that
 * music is ready, openMusicList() settles the source from the screen or through findSource(),
 * askForMusic() puts the question, chooseMusic() narrows what was heard to that source, and
 * playMusic() plays it or hands over to a narrower category. SLOT_MEDIA_SOURCE carries the source
 * between these steps and SLOT_LIST_LINE the chosen line. The MusicSearch passed along holds the
 * category, the candidates and whether the search has already moved to another source.
 */
#include "music_search.h"

namespace Speech
{
namespace
{
// The source that this screen lists the category of, or null
const SearchableSource* sourceListed(const MusicCategory& category, int screen)
{
    // lists and searchableSources run in parallel: entry i of one belongs to entry i of the other.
    // A screen of 0 means none and must not match an entry that is 0.
    for (std::size_t i = 0; i < std::size(searchableSources); ++i)
        if (screen && std::ranges::count(category.lists[i], screen)) return &searchableSources[i];
    return nullptr;
}

// Where the driver looks at the albums of a source, titles are searched on the same source: their screen, or 0.
int titlesBesideAlbums(const MusicCategory& category, int screen)
{
    // Compares addresses, so the category has to be the element of musicCategories itself. A copy
    // of it would never count as titles.
    if (&category != &musicCategories[BY_TITLE]) return 0;
    const SearchableSource* listed = sourceListed(musicCategories[BY_ALBUM], screen);
    // The pointer difference is the index of the source. If the album screen belongs to
    // searchableSources[1], the result is the first title screen in lists[1].
    return listed ? category.lists[listed - searchableSources][0] : 0;
}

MediaSource onlyReadySource(const SourceSearch& search)
{
    // The collection counts as ready as soon as it is coded; the devices rely on what findSource()
    // has stored in search. With USB alone ready the count is 1 and SOURCE_USB is returned; with
    // USB and snap-in it is 2 and the result is SOURCE_NONE.
    const std::pair<MediaSource, bool> sources[] = {{SOURCE_MUSIC_COLLECTION, coded(CODING_MEDIA)},
                                                    {SOURCE_USB, search.usbReady},
                                                    {SOURCE_SNAP_IN, search.snapInReady},
                                                    {SOURCE_USB_2, search.usb2Ready}};
    constexpr auto ready = &std::pair<MediaSource, bool>::second;
    return std::ranges::count(sources, true, ready) == 1 ? std::ranges::find(sources, true, ready)->first : SOURCE_NONE;
}
} // namespace

// The caller names the button by a pointer to member, such as &MusicCategory::play. Only the first
// screen of each source is compared, so its other list screens give 0.
int buttonOnMusicList(int screen, MusicButton MusicCategory::*button)
{
    for (const MusicCategory& category : musicCategories)
        for (std::size_t i = 0; i < std::size(searchableSources); ++i)
            if (screen && category.lists[i][0] == screen) return (category.*button).on(searchableSources[i].source);
    return 0;
}

bool onlyComposersHeard(const SlotContainer& slots)
{
    // Slot entries are counted from 1. One empty composer among the entries means that something
    // else was heard too: of three entries with the second empty, the loop ends at 2 with false.
    // Nothing heard gives false as well.
    const unsigned heard = slots.getNumberOfItemsInSlot(SLOT_RECOG_COMPOSER);
    for (unsigned i = 1; i <= heard; ++i)
        if (slots.getStringValueFromSlotByIndex(SLOT_RECOG_COMPOSER, i).empty()) return false;
    return heard > 0;
}

// Has to run before the results are filtered by source, because the filter narrows the heard slots
// themselves. The sources are kept along with the names, so that both still match after
// restoreCandidates().
void keepCandidates(SlotContainer& slots, MusicCategories categories)
{
    for (const MusicCategory& category : categories)
    {
        slots.setSlotValueFromRecogSlot(category.heard, category.kept, 0);
        slots.setSlotValueFromRecogSlot(category.names, category.keptNames, 0);
    }
    slots.setSlotValueFromRecogSlot(SLOT_RECOG_MEDIA_SOURCE, SLOT_MUSIC_SOURCES, 0);
}

// The exact reverse of keepCandidates(); a slot added to one has to be added to the other.
void restoreCandidates(SlotContainer& slots, MusicCategories categories)
{
    for (const MusicCategory& category : categories)
    {
        slots.setSlotValueFromRecogSlot(category.kept, category.heard, 0);
        slots.setSlotValueFromRecogSlot(category.keptNames, category.names, 0);
    }
    slots.setSlotValueFromRecogSlot(SLOT_MUSIC_SOURCES, SLOT_RECOG_MEDIA_SOURCE, 0);
}

// ---------------------------------------------------------------------------------------------------------------------
// The source

#define CHECK_READY(ready, source)                                                                                          \
    do                                                                                                                      \
    {                                                                                                                       \
        ASK(Ent_USB_Check_Status, source);                                                                                  \
        (ready) = !problemOfDevice(resultCode());                                                                           \
        if (ready) CHECK();                                                                                                 \
    } while (false)

// Leaves the source in SLOT_MEDIA_SOURCE and goes on at search.open. What is playing comes first,
// then the source of what was heard, then the only one ready; failing these, the driver is asked.
CSpeechDlgCmd CDLGSTATE_DEFAULT::findSource(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps,
                                            SourceSearch& search)
{
    static int audioSource;
    FLOW(step, hostSteps)
    {
        BLOCK(FB_AUDIO_CONTEXT_GET)
        {
            FETCH((audioSource), HMI_AudioContext_Get);
            if (const auto* playing = playingSource(audioSource))
            {
                set(SLOT_MEDIA_SOURCE, playing->source);
                // A source that is playing is checked only if the search demands it always;
                // otherwise its list is opened at once.
                return search.check == SourceSearch::always ? again(FB_MEDIA_SOURCE_CHECK) : again(search.open);
            }
            // Only a search with a refusal text stops for these audio sources. Without one it goes
            // on as if nothing searchable were playing.
            if (search.refusal && isOneOf(audioSource, AUDIO_OTHER_TRACKS, AUDIO_OTHER_MEDIA, AUDIO_CD))
                CLOSE(search.refusal);
            copy(SLOT_RECOG_MEDIA_SOURCE, SLOT_MEDIA_SOURCE);
            return number(SLOT_MEDIA_SOURCE) ? again(FB_MEDIA_SOURCE_CHECK)
                                             : to(search.checksDevices, FB_USB_STATUS_CHECK_2);
        }
        BLOCK(FB_MEDIA_SOURCE_CHECK)
        {
            // Stands before the other tests, so even a search that never checks devices cannot
            // open a source that is not searchable.
            if (!sourceWith(&SearchableSource::source, number(SLOT_MEDIA_SOURCE))) CLOSE(TXT_NOT_POSSIBLE_NOW);
            if (search.check == SourceSearch::never) return again(search.open);
            // The collection is no device: its coding decides, and no USB status is asked for.
            if (number(SLOT_MEDIA_SOURCE) == SOURCE_MUSIC_COLLECTION)
                REQUIRE(coded(CODING_MEDIA));
            else
            {
                ASK(Ent_USB_Check_Status, number(SLOT_MEDIA_SOURCE));
                CHECK_DEVICE();
            }
            return again(search.open);
        }
        BLOCK(FB_USB_STATUS_CHECK_2)
        {
            // A device with a problem does not end the dialog here, it only counts as not ready.
            // All three results have to be stored before onlyReadySource() and the voice pad texts
            // use them.
            CHECK_READY(search.usbReady, SOURCE_USB);
            CHECK_READY(search.usb2Ready, SOURCE_USB_2);
            CHECK_READY(search.snapInReady, SOURCE_SNAP_IN);
            // SOURCE_NONE counts as false, so both no source and several sources lead to the
            // question.
            if (const MediaSource only = onlyReadySource(search))
            {
                set(SLOT_MEDIA_SOURCE, only);
                return to(PRE_ACTION, search.open);
            }
            return to(PRE_ACTION, FB_MUSIC_VOICEPAD_TEXTS);
        }
        BLOCK(FB_MUSIC_VOICEPAD_TEXTS)
        {
            // Two sources are shown as examples. Without the collection and USB, two ready sources
            // can only be the second USB and snap-in, so the last branch does not test them.
            if (coded(CODING_MEDIA))
                VOICE_PAD(phrase::Ent_ShowMusicCollection,
                          search.snapInReady ? phrase::Ent_ShowSnapin : phrase::Ent_ShowUSB);
            else if (search.usbReady)
                VOICE_PAD(phrase::Ent_ShowUSB, search.usb2Ready ? phrase::Ent_ShowUSB2 : phrase::Ent_ShowSnapin);
            else
                VOICE_PAD(phrase::Ent_ShowUSB2, phrase::Ent_ShowSnapin);
            PROMPT(search.question);
            if (search.examples) PROMPT(search.examples);
            return to(DEFAULT, FB_MEDIA_SOURCE_LISTEN_2);
        }
    }
}

// Expects the heard sources to be restored, since it takes the new source from them. Setting moved
// allows only one such change per search and keeps openMusicList() from replacing the source with
// the one on screen.
CSpeechDlgCmd CDLGSTATE_DEFAULT::searchOnSourceOfBest(SourceSearch& search)
{
    search.moved = true;
    copy(SLOT_RECOG_MEDIA_SOURCE, SLOT_MEDIA_SOURCE);
    return to(PRE_ACTION, FB_MEDIA_SOURCE_CHECK);
}

// ---------------------------------------------------------------------------------------------------------------------
// By one category

// Entered by intent
CSpeechDlgCmd CDLGSTATE_DEFAULT::beginMusicSearch(unsigned short& step, EFunctionBlocks block, MusicSearch& search)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_MUSIC_SEARCH_ENTRY)
        {
            // Stands before anything else, so a search that cannot work ends without changing the
            // screen.
            if (!number(SLOT_RECOG_MUSIC_READY)) CLOSE(TXT_MUSIC_NOT_READY);
            if (search.by.withoutComposers) LEAVE_OUT_COMPOSERS();
            return to(PRE_ACTION);
        }
    }
}

// Pre-action: shows the list of a source.
CSpeechDlgCmd CDLGSTATE_DEFAULT::openMusicList(unsigned short& step, EFunctionBlocks block, MusicSearch& search)
{
    static int screen;
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_ALBUM_LIST_CHECK, FB_ARTIST_LIST_CHECK, FB_GENRE_LIST_CHECK, FB_TITLE_LIST_CHECK)
        {
            // Reset only at the entry. The steps for checking and opening are also passed after
            // searchOnSourceOfBest(), and a reset there would let the search move again and again.
            search.source.moved = false;
            if (search.by.syncsFilter) REQUEST(Ent_MusicSearch_Filter_Sync);
            FETCH_SCREEN(screen);
            // The right list is already on display, so its source is taken and nothing is opened.
            if (const auto* listed = sourceListed(search.by, screen))
            {
                set(SLOT_MEDIA_SOURCE, listed->source);
                return to(PROCESS_SLOTINPUT);
            }
            screen = titlesBesideAlbums(search.by, screen);
            // From here on, screen is the title screen to open, no longer the one on display. As
            // the first entry of its list it is sure to be found again, so the result of
            // sourceListed() below is not null.
            if (!screen) return again(FB_AUDIO_CONTEXT_GET);
            set(SLOT_MEDIA_SOURCE, sourceListed(search.by, screen)->source);
            // Here the screen is first opened without a button and the change awaited, before it
            // is set again with the play button.
            if (status(res_HU_TALVIRON))
            {
                REQUEST(HMI_GraphicalContext_Set, screen, 0, 0);
                WAIT_FOR_CHANGE(3);
                REQUEST(Gen_Timer_Wait, 2);
            }
            REQUEST(HMI_GraphicalContext_Set, screen, buttonOnMusicList(screen, &MusicCategory::play), 1);
            return to(PROCESS_SLOTINPUT);
        }
        BLOCK(FB_ALBUM_LIST_OPEN, FB_ARTIST_LIST_OPEN, FB_GENRE_LIST_OPEN, FB_TITLE_LIST_OPEN)
        {
            FETCH_FROM((screen), openView(search.by.view));
            // The screen that was really opened corrects the source found before. After a move it
            // must not, or the filter would run on the old source again.
            if (const auto* listed = sourceListed(search.by, screen); listed && !search.source.moved)
                set(SLOT_MEDIA_SOURCE, listed->source);
            return to(PROCESS_SLOTINPUT);
        }
        BLOCK(FIND_SOURCE_BLOCKS) SHARED(findSource, search.source);
    }
}

// Default: asks for the music or, where the source is not clear, for the source.
CSpeechDlgCmd CDLGSTATE_DEFAULT::askForMusic(unsigned short& step, EFunctionBlocks block, MusicSearch& search)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_ALBUM_SEARCH_PROMPT, FB_ARTIST_SEARCH_PROMPT, FB_GENRE_SEARCH_PROMPT, FB_TITLE_SEARCH_PROMPT)
        {
            PROMPT(search.by.question);
            GENERIC_START();
            return again(search.by.listen);
        }
        BLOCK(FB_ALBUM_SEARCH_LISTEN, FB_ARTIST_SEARCH_LISTEN, FB_GENRE_SEARCH_LISTEN, FB_TITLE_SEARCH_LISTEN)
        {
            // The vocabulary is activated right before listening, also when the step is entered
            // without the question.
            REQUEST(Ent_MusicSearch_ActivateVocabulary, search.by.vocabulary);
            return listen({.intents = {{intent::Gen_NewEntry, again(FB_ENTRY)}},
                           .groups = search.by.groups,
                           .help = {{1, search.by.help}}});
        }

        BLOCK(FB_MEDIA_SOURCE_LISTEN_2)
        {
            clear(SLOT_RECOG_MEDIA_DEVICE); // what he named for an earlier search
            Listening question = answersNamingSource();
            question.intents.push_back({intent::Ent_ShowMediaDevice, again(FB_MUSIC_CATEGORY_VALUE)});
            return listen(question);
        }
        // Turns the named menu entry into a source and hands it to the slot input of the same
        // dialog. The collection, or an entry that belongs to no source, ends the search.
        BLOCK(FB_MUSIC_CATEGORY_VALUE)
        {
            if (const auto* device = sourceWith(&SearchableSource::menuEntry, number(SLOT_RECOG_MEDIA_DEVICE));
                device && device->source != SOURCE_MUSIC_COLLECTION)
                return to(PROCESS_SLOTINPUT, device->takenBy);
            CLOSE(TXT_NO_MUSIC_SOURCE);
        }
    }
}

// Nothing understood
CSpeechDlgCmd CDLGSTATE_DEFAULT::askForMusicAgain(unsigned short& step, EFunctionBlocks block, MusicSearch& search)
{
    static bool musicAsked;
    static int failures;
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_NOTHING_UNDERSTOOD_CHECK)
        {
            m_context->getVoiceCommandService().increaseASRFailureCount();
            // If the group for this music is not active, the driver was answering something else,
            // and the general failure dialog takes over.
            FETCH((musicAsked), System_IntentGroup_Active, search.by.group);
            if (!musicAsked) return to(dialog::ASRFailure, DEFAULT);
            FETCH((failures), System_Recognition_Levels_Get);
            // Up to 2 the question is asked again; at 3 the dialog ends.
            if (failures <= 2) return to(DEFAULT);
            CLOSE(TXT_NOT_UNDERSTOOD);
        }
    }
}

// Slot input: chooses among the music heard that the source has.
CSpeechDlgCmd CDLGSTATE_DEFAULT::chooseMusic(unsigned short& step, EFunctionBlocks block, MusicSearch& search)
{
    // A range of one, so that the functions for several categories can be used for a single one.
    const MusicCategories category{&search.by, 1};
    const auto choose = [&](int line)
    {
        set(SLOT_LIST_LINE, line);
        // The name has to be copied before forgetHeard(). Afterwards the announcement can read it
        // only from keptNames, and playMusic() takes the line from SLOT_LIST_LINE.
        copy(search.by.names, search.by.keptNames, line);
        forgetHeard();
    };
    FLOW(step)
    {
        BLOCK(MEDIA_SOURCE_BLOCKS)
        {
            TAKE_NAMED_SOURCE();
            return to(PRE_ACTION, FB_MEDIA_SOURCE_CHECK);
        }
        BLOCK(FB_ENTRY, FB_MEDIA_SOURCE_FROM_CONTEXT)
        {
            // No source means that no music has been heard yet, as when the driver only asked for
            // the search. The question follows.
            if (!count(SLOT_RECOG_MEDIA_SOURCE))
            {
                forgetHeard();
                return to(DEFAULT);
            }
            keepCandidates(m_slots, category);
            REQUEST(Gen_Search_Result_Filter, SLOT_RECOG_MEDIA_SOURCE, number(SLOT_MEDIA_SOURCE));
            search.candidates.count = count(search.by.heard);
            if (search.candidates.count == 0)
            {
                restoreCandidates(m_slots, category);
                // Nothing heard is on the current source. If the best match is on another one, the
                // search moves there once: with the title on USB and the snap-in searched, it
                // checks USB, opens its list and filters anew. If that finds nothing either, moved
                // is set and the driver is asked again.
                if (!search.source.moved && number(SLOT_RECOG_MEDIA_SOURCE) != number(SLOT_MEDIA_SOURCE))
                    return searchOnSourceOfBest(search.source);
                forgetHeard();
                return to(DEFAULT);
            }
            REQUEST(Ent_MusicSearch_PrepareNBestList, HMI_GC_MUSIC_LIST, search.by.candidateList);
            clear(SLOT_RECOG_MEDIA_SOURCE);
            search.candidates.offered = text(search.by.names);
            if (search.candidates.count > 1) return again(FB_RESULT_VOICEPAD_TEXTS);
            expectCorrection(search.candidates);
            choose(1);
            return again(FB_ANNOUNCE_SELECTED_ENTRY);
        }
        // Unlike the indexed choice below, this goes on to play without announcing the entry.
        BLOCK(FB_SINGLE_CANDIDATE_TAKE)
        {
            choose(1);
            return to(POST_ACTION);
        }
        BLOCK(FB_NBEST_TAKE_INDEXED)
        {
            choose(search.candidates.index);
            return again(FB_ANNOUNCE_SELECTED_ENTRY);
        }
        BLOCK(FB_ANNOUNCE_SELECTED_ENTRY, FB_MUSIC_ANNOUNCE_ENTRY)
        {
            PROMPT_AS(SPOKEN_MEDIA, TXT_ENTRY_CHOSEN, "sds_entry", text(search.by.keptNames));
            return to(POST_ACTION);
        }
        BLOCK(FB_NEW_SEARCH)
        {
            forgetHeard();
            // The source is cleared too, so that the next search does not inherit it.
            clear(SLOT_MEDIA_SOURCE, search.by.keptNames);
            return to(dialog::Start_Main_Selection, PRE_ACTION, FB_BACK_TO_MAIN);
        }
        BLOCK(FB_RESULT_VOICEPAD_TEXTS, CANDIDATE_BLOCKS) SHARED(chooseCandidate, search.candidates);
    }
}

// Post-action: plays the only track there is, or goes on with the next narrower category.
CSpeechDlgCmd CDLGSTATE_DEFAULT::playMusic(unsigned short& step, EFunctionBlocks block, MusicSearch& search)
{
    static int tracks;
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_MUSIC_LIST_SELECT, FB_ARTIST_SELECT, FB_GENRE_SELECT, FB_TITLE_SELECT)
        {
            ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_MUSIC_LIST, BUTTON_SELECT_MUSIC, number(SLOT_LIST_LINE));
            // Without a narrower category the selection itself is the music to play, and the
            // search is over.
            if (!search.by.narrower) CLOSE(TXT_MUSIC_PLAYS);
            REQUEST(Gen_Timer_Wait, 2);
            return again(FB_MUSIC_TRACK_COUNT);
        }
        BLOCK(FB_MUSIC_TRACK_COUNT)
        {
            FETCH((tracks), Ent_MusicSearch_Filter_GetTrackCount);
            // Exactly one track is played at once. With 12 tracks, and also with 0, the narrower
            // category asks its question instead.
            if (tracks != 1) return to(search.by.narrower, DEFAULT);
            REQUEST(Ent_MusicSearch_Filter_Play);
            CLOSE(TXT_MUSIC_PLAYS);
        }
    }
}
} // namespace Speech
