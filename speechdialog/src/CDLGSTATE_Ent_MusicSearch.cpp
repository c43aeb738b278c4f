/*
 * Finds music among the recognised candidates and plays the one that is chosen. onEnteredByIntent
 * sorts out which intent was heard, onPreAction settles the source, and onProcessSlotInput narrows
 * the candidates to that source, then asks about them or announces one. choose() copies a
 * candidate out of the recognised slots before onPostAction selects the music. The searches for a
 * source and among candidates are shared flows, which run inside these methods on m_source and
 * m_candidates.
 */
#include "speechdialog/common/music_search.h"

namespace Speech
{
namespace
{
// An entry is spoken by at most two of these. A genre is spoken alone.
constexpr const MusicCategory& genres = musicCategories[BY_GENRE];
constexpr const MusicCategory& titles = musicCategories[BY_TITLE];
constexpr const MusicCategory& albums = musicCategories[BY_ALBUM];
constexpr const MusicCategory& artists = musicCategories[BY_ARTIST];

// One pair of categories, worded as a statement and as a question. The placeholders stand in the
// order in which nameCandidate() fills m_first and m_second.
struct Wording
{
    TextId announcement, question;
    const char *first, *second; // the placeholders
};
constexpr Wording titleFromAlbum{TXT_TITLE_FROM_ALBUM, TXT_TITLE_FROM_ALBUM_QUESTION, "sds_title_name", "sds_album_name"};
constexpr Wording titleByArtist{TXT_TITLE_BY_ARTIST, TXT_TITLE_BY_ARTIST_QUESTION, "sds_title_name", "sds_artist_name"};
constexpr Wording albumByArtist{TXT_ALBUM_BY_ARTIST, TXT_ALBUM_BY_ARTIST_QUESTION, "sds_album_name", "sds_artist_name"};
} // namespace

// Searches music by whatever the driver says of it: a title with its album, an album with its artist, a genre.
class CDLGSTATE_Ent_MusicSearch : public CDLGSTATE_DEFAULT
{
    // Besides these settings it carries the flag moved, which onPreAction clears and
    // onProcessSlotInput reads to see whether the source may still change.
    SourceSearch m_source{.check = SourceSearch::ifNamed,
                          .open = FB_MUSIC_MENU_ENTRY_ACTIVATE,
                          .question = phrase::Ent_MusicSearch,
                          .examples = TXT_HELP_MUSIC,
                          .checksDevices = RETURN_BY_CONFIRMATION};
    // The index in here counts from 1, the best candidate. The target in play leads back into this
    // dialog, where the intent tells a choice among the candidates from a new search.
    Candidates m_candidates{.correction = FB_NEW_SEARCH,
                            .search = Search::music,
                            .play = to(ENTERED_BY_INTENT, FB_MUSIC_NBEST_INTENT_CHECK),
                            .question = FB_MUSIC_ENTRY_GENRE,
                            .spokenAs = SPOKEN_MEDIA};
    // Set by choose() and reset when new candidates are prepared. FB_MUSIC_ENTRY_GENRE announces
    // and goes on to POST_ACTION when it is true, and asks when it is false.
    bool m_chosen = false; // what is spoken is what will play
    // Both point into musicCategories, so comparing addresses tells the categories apart. Null
    // means that there is no such part; the second is set only after the first.
    const MusicCategory* m_first = nullptr;
    const MusicCategory* m_second = nullptr;

    // Reads the candidate that nameCandidate() took last; the category must not be null.
    Text spoken(const MusicCategory* category) const { return text(category->names, m_candidates.index); }

    // Finds out what the candidate is spoken by.
    void nameCandidate(int index)
    {
        m_candidates.index = index;
        m_first = m_second = nullptr;
        // Takes the first two categories with a text, in this order. With title, album and artist
        // heard, the title comes first, the album second, and the artist is left out. A genre
        // blocks the rest, so a title heard with it is not spoken.
        for (const MusicCategory* category : {&genres, &titles, &albums, &artists})
        {
            if (m_second || m_first == &genres || text(category->heard, index).empty()) continue;
            (m_first ? m_second : m_first) = category;
        }
        // If no category has a text, m_first stays null and the slot keeps its old value, so
        // m_first needs a check before use.
        if (m_first) set(SLOT_MUSIC_CATEGORY, m_first->name);
    }

    // Meant for candidates with two parts. After an album only the artist can follow, as artists
    // come last in the loop; a title is followed by either an album or an artist.
    const Wording& wording() const
    {
        if (m_first == &albums) return albumByArtist;
        return m_second == &albums ? titleFromAlbum : titleByArtist;
    }

    // Takes all that is known of it, also what is not spoken.
    void choose(int index)
    {
        m_chosen = true;
        nameCandidate(index);
        // One index for all categories keeps the parts of a single candidate together.
        for (const MusicCategory& category : musicCategories) copy(category.heard, category.kept, index);
    }

    // Drops the old candidates first, so that they do not mix with the next answer.
    CSpeechDlgCmd askAnew()
    {
        forgetHeard();
        return to(DEFAULT);
    }

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_MUSIC) return to(DEFAULT, FB_MUSIC_SEARCH_LISTEN);
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static bool recognised;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MUSIC_SEARCH_ENTRY)
            {
                FETCH((recognised), System_WasIntentRecognized, intent::Ent_MusicSearch);
                if (!recognised)
                {
                    FETCH((recognised), System_WasIntentRecognized, intent::Ent_PlayMusic);
                    if (recognised) HEAR(intent::Ent_PlayMusic);
                }
                // Applies only if one of the two intents was heard; other ways into this block do
                // not look at the slot.
                if (recognised && !number(SLOT_RECOG_MUSIC_READY)) CLOSE(TXT_MUSIC_NOT_READY);
                REQUEST(Gen_Search_Result_Filter, SLOT_RECOG_MEDIA_SOURCE, SOURCE_NONE, true);
                LEAVE_OUT_COMPOSERS();
                return to(PRE_ACTION);
            }

            // "Play music" while candidates are offered: one of them, or a new search.
            BLOCK(FB_MUSIC_NBEST_INTENT_CHECK)
            {
                FETCH((recognised), System_WasIntentRecognized, intent::Gen_SelectNbestEntry);
                if (!recognised) return again(FB_MUSIC_SEARCH_FROM_DISAMBIGUATION);
                // What was heard as music has taken the place of the candidates.
                restoreCandidates(m_slots, musicCategories);
                // The candidates were kept before they were filtered, so the restored set holds
                // other sources again. Without this filter an index could mean a different entry
                // from the one offered.
                REQUEST(Gen_Search_Result_Filter, SLOT_RECOG_MEDIA_SOURCE, number(SLOT_MEDIA_SOURCE));
                REQUEST(System_ActivateRecogSlotsForIntent, intent::Gen_SelectNbestEntry);
                return to(PROCESS_SLOTINPUT, FB_NBEST_TAKE_NAMED);
            }
            BLOCK(FB_MUSIC_SEARCH_FROM_DISAMBIGUATION)
            {
                HEAR(intent::Ent_PlayMusic);
                return to(PRE_ACTION);
            }
        }
    }

    // Switches to a source of music, unless the driver searches in one already.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                if (status(res_Speech_Dialog_Without_Media)) return to(dialog::Ent_Selection, PRE_ACTION);
                // Left over from an earlier search, a true value would make onProcessSlotInput
                // skip the look at the screen.
                m_source.moved = false;
                FETCH_SCREEN(screen);
                // On the search screen of a source the driver stays with that source, and
                // findSource is not run.
                if (sourceWith(&SearchableSource::searchScreen, screen)) return to(PROCESS_SLOTINPUT);
                return again(FB_AUDIO_CONTEXT_GET);
            }
            BLOCK(FB_MUSIC_MENU_ENTRY_ACTIVATE)
            {
                ACTIVATE(HMI_GC_ENT_MENU, searchedSource(number(SLOT_MEDIA_SOURCE)).menuEntry);
                return to(PROCESS_SLOTINPUT);
            }
            BLOCK(FIND_SOURCE_BLOCKS) SHARED(findSource, m_source);
        }
    }

    // This is the state named by checksDevices in m_source. Its entry leads to the device check of
    // findSource, which works on the same m_source as in onPreAction.
    CSpeechDlgCmd onReturnByConfirmation(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY) return again(FB_USB_STATUS_CHECK_2);
            BLOCK(FB_USB_STATUS_CHECK_2) SHARED(findSource, m_source);
        }
    }

    // Asks what to search or, where the source is not clear, for the source.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MUSIC_SEARCH_PROMPT)
            {
                if (!fullDialog()) ACKNOWLEDGE();
                PROMPT(TXT_MUSIC_SEARCH_QUESTION);
                GENERIC_START();
                return again(FB_MUSIC_SEARCH_LISTEN);
            }
            BLOCK(FB_MUSIC_SEARCH_LISTEN)
            {
                // A new entry starts again at the block with the question, while push-to-talk
                // comes straight here.
                return listen({
                    .intents = {{intent::Gen_NewEntry, again(FB_ENTRY)}},
                    .groups = {{group::ENT_MULTIMEDIA, 50},
                               {group::ENT_MULTIMEDIA_MUSICSEARCH, 100},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_MUSIC_SEARCH}},
                });
            }
            BLOCK(FB_MEDIA_SOURCE_LISTEN_2) return listen(answersNamingSource());
        }
    }

    // Chooses among the music heard that the source has.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(MEDIA_SOURCE_BLOCKS)
            {
                TAKE_NAMED_SOURCE();
                // Enters behind the first block of onPreAction, so moved is not cleared and the
                // screen is not looked at again.
                return to(PRE_ACTION, FB_MEDIA_SOURCE_CHECK);
            }
            BLOCK(FB_ENTRY, FB_NBEST_PREPARE)
            {
                // The source slot serves as the count of candidates, here and again after the
                // filter.
                if (!count(SLOT_RECOG_MEDIA_SOURCE)) return askAnew();
                FETCH_SCREEN(screen);
                // After a move the slot already names the source. Otherwise the screen decides,
                // and if it belongs to no source, the best candidate does.
                if (!m_source.moved)
                {
                    const auto* shown = sourceWith(&SearchableSource::screen, screen);
                    if (!shown) return searchOnSourceOfBest(m_source);
                    set(SLOT_MEDIA_SOURCE, shown->source);
                }
                // Has to come before the filter, which drops candidates. The full set is needed
                // again below if none is left, and when the driver speaks while candidates are
                // offered.
                keepCandidates(m_slots, musicCategories);
                REQUEST(Gen_Search_Result_Filter, SLOT_RECOG_MEDIA_SOURCE, number(SLOT_MEDIA_SOURCE));
                m_candidates.count = count(SLOT_RECOG_MEDIA_SOURCE);
                // Say three candidates were heard and none is on the source shown: the count is 0,
                // the three are put back, and the search moves to the source of the best one. If
                // it has moved already, the driver is asked anew, so the search does not wander
                // from source to source.
                if (m_candidates.count == 0)
                {
                    restoreCandidates(m_slots, musicCategories);
                    return m_source.moved ? askAnew() : searchOnSourceOfBest(m_source);
                }
                REQUEST(Ent_MusicSearch_PrepareNBestList, HMI_GC_MUSIC_CANDIDATES, 3);
                m_chosen = false;
                nameCandidate(1);
                if (!m_first) return askAnew();
                // Several candidates are offered for a choice. A single one is taken at once:
                // choose(1) sets m_chosen, so the next block announces it instead of asking.
                if (m_candidates.count > 1) return again(FB_RESULT_VOICEPAD_TEXTS);
                expectCorrection(m_candidates);
                choose(1);
                return again(FB_MUSIC_ENTRY_GENRE);
            }

            // Asks about the best candidate, or announces the one that is chosen.
            BLOCK(FB_MUSIC_ENTRY_GENRE)
            {
                // Needed although the first candidate was checked above, because
                // FB_NBEST_TAKE_INDEXED comes here with a different one.
                if (!m_first) return askAnew();
                if (m_second)
                {
                    PROMPT_AS(SPOKEN_MEDIA, m_chosen ? wording().announcement : wording().question, wording().first,
                              spoken(m_first), wording().second, spoken(m_second));
                    return m_chosen ? to(POST_ACTION) : again(FB_SINGLE_CANDIDATE_LISTEN);
                }
                // A single part needs no pair of names. It is stored before the branch, as the
                // announcement below reads it from here.
                m_candidates.offered = spoken(m_first);
                if (!m_chosen) return again(FB_SINGLE_CANDIDATE_QUESTION);
                VOICE_PAD();
                PROMPT_AS(SPOKEN_MEDIA, TXT_ENTRY_CHOSEN, "sds_entry", m_candidates.offered);
                return to(POST_ACTION);
            }
            BLOCK(FB_SINGLE_CANDIDATE_TAKE)
            {
                // Copies before forgetHeard() drops what it copies from. The candidate has already
                // been spoken as a question, so no announcement follows.
                choose(1);
                forgetHeard();
                return to(POST_ACTION);
            }
            BLOCK(FB_NBEST_TAKE_INDEXED)
            {
                set(SLOT_LIST_LINE, m_candidates.index);
                // Also sets m_chosen, so the block it returns to announces this entry and does not
                // ask about it.
                choose(m_candidates.index);
                clear(SLOT_RECOG_ENTRY_ID);
                return again(FB_MUSIC_ENTRY_GENRE);
            }
            BLOCK(FB_NEW_SEARCH)
            {
                // Without this the next search would start with the source of the one given up.
                clear(SLOT_MEDIA_SOURCE);
                forgetHeard();
                return to(dialog::Start_Main_Selection, PRE_ACTION, FB_BACK_TO_MAIN);
            }
            BLOCK(FB_RESULT_VOICEPAD_TEXTS, CANDIDATE_BLOCKS) SHARED(chooseCandidate, m_candidates);
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MUSIC_ENTRY_ANNOUNCE)
            {
                VOICE_PAD();
                // Passes names and not the index of the candidate, so it does not need the
                // recognised slots, which may have been forgotten by now.
                REQUEST(Ent_MusicSearch_Select, text(SLOT_ALBUM), text(SLOT_ARTIST), text(SLOT_GENRE), text(SLOT_TITLE),
                        text(SLOT_MEDIA_SOURCE));
                CLOSE(TXT_MUSIC_PLAYS);
            }
        }
    }
};
DIALOG_STATE(Ent_MusicSearch)
} // namespace Speech
