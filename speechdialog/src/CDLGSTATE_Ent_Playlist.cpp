/*
 * Finds a playlist by its spoken name and plays it. Pre-action settles the source, from the screen
 * if it lists playlists; the slot step filters the hits by source and narrows them to one;
 * post-action selects its line and confirms. Without hits the dialog asks for a playlist. The
 * steps share SLOT_MEDIA_SOURCE, SLOT_LIST_LINE and SLOT_PLAYLIST, and the last two are set
 * together by choose().
 */
#include "speechdialog/common/music_search.h"

namespace Speech
{
using namespace block::Ent_Playlist;

namespace
{
// The source whose playlists this screen shows, or none
MediaSource sourceListed(int screen)
{
    // Screen 758, for example, gives SOURCE_USB. Pre-action uses the result as a condition, so
    // SOURCE_NONE has to count as false.
    switch (screen)
    {
        case 543: return SOURCE_MUSIC_COLLECTION;
        case 758: return SOURCE_USB;
        case 820: return SOURCE_SNAP_IN;
        case 1742: return SOURCE_USB_2;
        default: return SOURCE_NONE;
    }
}
} // namespace

// Plays a playlist by its name.
class CDLGSTATE_Ent_Playlist : public CDLGSTATE_DEFAULT
{
    // Passed where post-action passes the number of a line, so a real line must never have this
    // number.
    static constexpr int ALL_PLAYLISTS = 9999;

    // Used by findSource() and searchOnSourceOfBest(). The block named as open is in pre-action of
    // this dialog.
    SourceSearch m_source{.check = SourceSearch::never, .open = FB_PLAYLIST_SCREEN_OPEN, .refusal = TXT_NOT_ON_THIS_SCREEN};
    // The blocks below fill in count and offered with each new result. The block named as
    // correction is in the slot step.
    Candidates m_playlists{.correction = FB_NEW_SEARCH, .screen = HMI_GC_MUSIC_LIST, .spokenAs = SPOKEN_MEDIA};

    // Whether only other sources have what was heard
    bool heardElsewhere() const
    {
        // With hits only on USB while SLOT_MEDIA_SOURCE holds the snap-in, this is true. It is
        // false if one of the hits is on the current source, and also if no source was heard at
        // all.
        return count(SLOT_RECOG_MEDIA_SOURCE) && !holds(SLOT_RECOG_MEDIA_SOURCE, number(SLOT_MEDIA_SOURCE));
    }

    void choose(int line)
    {
        set(SLOT_LIST_LINE, line);
        // The name is copied before forgetHeard(), since the heard values cannot be relied on
        // after it.
        copy(SLOT_RECOG_PLAYLIST_NAME, SLOT_PLAYLIST, line);
        forgetHeard();
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen, audioSource, length;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PLAYLIST_CONTEXT_GET)
            {
                FETCH_SCREEN(screen);
                // A screen without playlists says nothing about the source, so the audio context
                // is asked instead.
                if (!sourceListed(screen)) return again(FB_AUDIO_CONTEXT_GET);
                set(SLOT_MEDIA_SOURCE, sourceListed(screen));
                return to(PROCESS_SLOTINPUT);
            }
            BLOCK(FB_PLAYLIST_SCREEN_OPEN)
            {
                SEND(openView(PLAYLISTS));
                // Goes on behind the filter, at the block that counts the hits.
                return to(PROCESS_SLOTINPUT, FB_NBEST_PREPARE);
            }
            BLOCK(FB_PLAYLIST_COUNT_CHECK)
            {
                FETCH((audioSource), HMI_AudioContext_Get);
                // For the music collection the question follows at once; for other sources the
                // number of playlists is looked at first.
                if (audioSource == AUDIO_MUSIC_COLLECTION) return to(DEFAULT);
                FETCH((length), Ent_Playlists_List_Length, ALL_PLAYLISTS);
                // Asking for a name makes no sense without playlists, so the dialog ends here
                // instead of listening.
                if (length == 0) CLOSE(TXT_NO_MUSIC_STORED);
                return to(DEFAULT);
            }
            BLOCK(FIND_SOURCE_BLOCKS) SHARED(findSource, m_source);
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PLAYLIST_PROMPT)
            {
                PROMPT(TXT_WHICH_PLAYLIST);
                GENERIC_START();
                // The vocabulary of playlists is activated before listening, so that their names
                // can be recognized in the answer.
                REQUEST(Ent_Playlist_ActivateVocabulary);
                return listen({
                    .intents = {{intent::Gen_NewEntry, again(FB_ENTRY)}},
                    .groups = {{group::ENT_MULTIMEDIA_PLAYLIST, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_WHICH_PLAYLIST}},
                });
            }
            BLOCK(FB_MEDIA_SOURCE_LISTEN_2)
            {
                if (number(SLOT_MEDIA_SOURCE) == SOURCE_MUSIC_COLLECTION) REQUEST(Ent_Playlist_ActivateVocabulary);
                return listen(answersNamingSource());
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(MEDIA_SOURCE_BLOCKS)
            {
                TAKE_NAMED_SOURCE();
                // If a playlist was heard as well, its hits are filtered by the source just named.
                // Otherwise the playlists of that source are opened.
                return count(SLOT_RECOG_PLAYLIST) ? again(FB_MUSIC_RESULT_FILTER) : to(PRE_ACTION, FB_PLAYLIST_SCREEN_OPEN);
            }
            BLOCK(FB_ENTRY, FB_MEDIA_SOURCE_FROM_CONTEXT, FB_MUSIC_RESULT_FILTER)
            {
                if (heardElsewhere())
                {
                    // No hit is on the current source, so filtering by SLOT_MEDIA_SOURCE would
                    // match none of them. The recognized source is used, and the search moves
                    // there.
                    REQUEST(Gen_Search_Result_Filter, SLOT_RECOG_MEDIA_SOURCE, number(SLOT_RECOG_MEDIA_SOURCE));
                    return searchOnSourceOfBest(m_source);
                }
                REQUEST(Gen_Search_Result_Filter, SLOT_RECOG_MEDIA_SOURCE, number(SLOT_MEDIA_SOURCE));
                return again(FB_NBEST_PREPARE);
            }
            BLOCK(FB_NBEST_PREPARE)
            {
                // Counted after the filter, so only hits that passed it matter. None leads to the
                // question for a playlist, one is taken at once, and three, for example, go to
                // chooseCandidate().
                m_playlists.count = count(SLOT_RECOG_PLAYLIST);
                if (m_playlists.count == 0) return to(PRE_ACTION, FB_PLAYLIST_COUNT_CHECK);
                REQUEST(Ent_MusicSearch_PrepareNBestList, HMI_GC_MUSIC_LIST, 4);
                // With this slot empty heardElsewhere() is false, until a new result fills it
                // again.
                clear(SLOT_RECOG_MEDIA_SOURCE);
                // Read only after the request above has prepared the list.
                m_playlists.offered = text(SLOT_RECOG_PLAYLIST_NAME);
                if (m_playlists.count > 1) return again(FB_RESULT_VOICEPAD_TEXTS);
                choose(1);
                return to(POST_ACTION);
            }
            BLOCK(FB_SINGLE_CANDIDATE_TAKE)
            {
                choose(1);
                return to(POST_ACTION);
            }
            BLOCK(FB_NBEST_TAKE_INDEXED)
            {
                // The index among the candidates serves as the line of the list, counted from 1 as
                // in the calls for a single hit.
                choose(m_playlists.index);
                return to(POST_ACTION);
            }
            BLOCK(FB_NEW_SEARCH)
            {
                // Both the heard values and the chosen name are dropped, so the new search does
                // not start with the old playlist.
                forgetHeard();
                clear(SLOT_PLAYLIST);
                return to(dialog::Start_Main_Selection, PRE_ACTION, FB_BACK_TO_MAIN);
            }
            BLOCK(FB_RESULT_VOICEPAD_TEXTS, CANDIDATE_BLOCKS) SHARED(chooseCandidate, m_playlists);
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int length;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, PLAY)
            {
                // Here the length is that of the chosen playlist. If it is empty, the playlists
                // are shown again and nothing is selected.
                FETCH((length), Ent_Playlists_List_Length, number(SLOT_LIST_LINE));
                if (length == 0)
                {
                    SEND(openView(PLAYLISTS));
                    CLOSE(TXT_NO_MUSIC_STORED);
                }
                // The line is the one choose() has stored, so it must still match the list
                // prepared for this screen.
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_MUSIC_LIST, BUTTON_SELECT_MUSIC, number(SLOT_LIST_LINE));
                // The chosen name is spoken first, and the closing text follows.
                PROMPT_AS(SPOKEN_MEDIA, TXT_ENTRY_CHOSEN, "sds_entry", text(SLOT_PLAYLIST));
                CLOSE(TXT_MUSIC_PLAYS);
            }
        }
    }
};
DIALOG_STATE(Ent_Playlist)
} // namespace Speech
