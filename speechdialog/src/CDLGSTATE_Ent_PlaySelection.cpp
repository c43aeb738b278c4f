/*
 * Presses its way to playback in a loop. Pre-action reads the screen and looks up its play button,
 * default checks the button or opens a list of titles, and post-action presses it. As long as the
 * new screen is not that of a source, post-action returns to pre-action. m_screen and m_button
 * carry the current position through the loop, and m_presses limits it.
 */
#include "speechdialog/common/music_search.h"
#include "speechdialog/common/presses.h"

namespace Speech
{
namespace
{
// The caller takes 0 as a screen without a play button, so 0 must not be used for a real one.
int playButtonOf(int screen)
{
    switch (screen)
    {
        case HMI_GC_MUSIC_COLLECTION: return 575;
        case HMI_GC_USB: return 602;

        // Artists, albums and titles: a few have a second list.
        case 1651: return musicCategories[BY_TITLE].play.inCollection;
        case 1652: return musicCategories[BY_ARTIST].play.onDevice;
        case 1653: return musicCategories[BY_ALBUM].play.onDevice;
        default: return buttonOnMusicList(screen, &MusicCategory::play);
    }
}
} // namespace

// Plays what the screen shows: from screen to screen, a button at a time, until the one of the source says what plays.
class CDLGSTATE_Ent_PlaySelection : public CDLGSTATE_DEFAULT
{
    Presses m_presses;
    int m_screen = 0;
    int m_button = 0;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_SELECTION_CONTEXT_GET)
            {
                // Default and post-action both come back to this block, so this test is what ends
                // a round of screens that never reaches the one of a source.
                if (m_presses.tooMany(timesListened)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                FETCH_SCREEN(m_screen);
                m_button = playButtonOf(m_screen);
                // HMI_GC_USB, for example, gives button 602 and leads to the button check. With 0
                // the entry block of default opens a list of titles first.
                return m_button ? to(DEFAULT, FB_SELECTION_BUTTON_CHECK) : to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int audioSource;
        // Static like the values around it, so that it is still valid if the method is left and
        // entered again between two requests.
        static const SearchableSource* playing;
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_SELECTION_AUDIO_CONTEXT)
            {
                FETCH((audioSource), HMI_AudioContext_Get);
                playing = playingSource(audioSource);
                // Without a known playing source the first table entry is used, so the pointer is
                // never null in the request below.
                if (!playing) playing = std::begin(searchableSources); // the collection
                REQUEST(HMI_GraphicalContext_Execute, playing->searchScreen, TITLES.on(playing->source), 0);
                // Back to pre-action, which reads the newly opened screen and looks for its play
                // button.
                return to(PRE_ACTION);
            }
            BLOCK(FB_SELECTION_BUTTON_CHECK)
            {
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, m_screen, m_button, 0);
                // A button that is hidden or disabled is not pressed; the artist search opens its
                // music list instead.
                return visible && enabled ? to(POST_ACTION) : to(dialog::Ent_MusicSearch_Artist, PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_SELECTION_PLAY_PRESS)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, m_screen, m_button, 1);
                // The wait stands between press and fetch so that the screen read next is the one
                // the press led to and not the old one.
                WAIT_FOR_CHANGE(3);
                FETCH_SCREEN(m_screen);
                // A screen that belongs to no source means that another press is needed. Only the
                // screen of a source leads to the closing text.
                if (!sourceWith(&SearchableSource::screen, m_screen)) return to(PRE_ACTION);
                CLOSE(TXT_MUSIC_PLAYS);
            }
        }
    }
};
DIALOG_STATE(Ent_PlaySelection)
} // namespace Speech
