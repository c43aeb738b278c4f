/*
 * Binds the shared music search to the artist category. The steps from entry to playback pass the
 * same m_search to shared functions, so what one step leaves in it is there for the next. Only
 * onPTT() and onControl() decide here where the dialog goes on.
 */
#include "speechdialog/common/music_search.h"

namespace Speech
{
// Searches music by who plays it or has composed it.
class CDLGSTATE_Ent_MusicSearch_Artist : public CDLGSTATE_DEFAULT
{
    MusicSearch m_search{musicCategories[BY_ARTIST]};

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_MUSIC) return to(DEFAULT, FB_ARTIST_SEARCH_LISTEN);
    }

    CSpeechDlgCmd onNothingUnderstood(unsigned short& step, EFunctionBlocks block) override
    {
        return askForMusicAgain(step, block, m_search);
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        return beginMusicSearch(step, block, m_search);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        // Ent_PlaySelection also jumps to this step when its play button cannot be pressed, so it
        // can be reached without onEnteredByIntent() having run first.
        return openMusicList(step, block, m_search);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        return askForMusic(step, block, m_search);
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        return chooseMusic(step, block, m_search);
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        return playMusic(step, block, m_search);
    }

    CSpeechDlgCmd onControl(unsigned short& step, EFunctionBlocks block) override
    {
        // The albums screen is tied to the track count block of post-action, so playMusic() is
        // then entered there and not at its first block.
        FLOW(step) BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
        FOLLOW_BY_HAND_ON(to(POST_ACTION, FB_MUSIC_TRACK_COUNT), HMI_GC_ALBUMS);
    }
};
DIALOG_STATE(Ent_MusicSearch_Artist)
} // namespace Speech
