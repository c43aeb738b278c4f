/*
 * Shows the screen that belongs to the source playing now, or asks which source is meant and shows
 * the screen of that one. onPreAction looks up the playing source; when it finds none, it listens
 * for an answer, which onProcessSlotInput turns into a screen. Both ways leave their result in
 * m_screen before they go on to onDefault, which sets the screen and confirms it by voice.
 */
#include "speechdialog/common/media.h"

namespace Speech
{
// Shows what plays next, on the source that plays or that the driver names.
class CDLGSTATE_Ent_CurrentPlaylist : public CDLGSTATE_DEFAULT
{
    // onDefault uses this unchecked, so a new way into DEFAULT has to set it first.
    int m_screen = 0;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int audioSource;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_CURRENT_PLAYLIST_AUDIO_CONTEXT)
            {
                FETCH((audioSource), HMI_AudioContext_Get);
                // Null when the fetched audio source has no entry; only then is the driver asked.
                if (const auto* playing = playingSource(audioSource))
                {
                    m_screen = playing->screen;
                    return to(DEFAULT);
                }
                PROMPT(TXT_MEDIA_SOURCE_QUESTION);
                return listen(answersNamingSource());
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, MEDIA_SOURCE_BLOCKS)
            {
                TAKE_NAMED_SOURCE();
                m_screen = browsingScreen(searchedSource(number(SLOT_MEDIA_SOURCE)));
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_CURRENT_PLAYLIST_SCREEN_SET)
            {
                REQUEST(HMI_GraphicalContext_Set, m_screen, 0, 0);
                PROMPT(phrase::Ent_ShowCurrentPlaylist);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Ent_CurrentPlaylist)
} // namespace Speech
