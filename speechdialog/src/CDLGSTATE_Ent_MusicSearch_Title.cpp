/*
 * Binds the shared music search to the title category. The intent, the question, the choice and
 * the playback are all handled by shared functions that work on the one m_search object, which
 * carries the state from step to step.
 */
#include "speechdialog/common/music_search.h"

namespace Speech
{
// Searches music by its title.
class CDLGSTATE_Ent_MusicSearch_Title : public CDLGSTATE_DEFAULT
{
    // The category is fixed here for the life of the dialog. Ent_PlaySelection reads the same
    // table entry for one of its play buttons.
    MusicSearch m_search{musicCategories[BY_TITLE]};

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        // Goes on at the listening block of default, not at its entry block.
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_MUSIC) return to(DEFAULT, FB_TITLE_SEARCH_LISTEN);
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
};
DIALOG_STATE(Ent_MusicSearch_Title)
} // namespace Speech
