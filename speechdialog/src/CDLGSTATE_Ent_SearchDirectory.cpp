#include "speechdialog/common/media.h"

namespace Speech
{
// Shows the directories of the source that plays or that the driver names.
class CDLGSTATE_Ent_SearchDirectory : public CDLGSTATE_DEFAULT
{
    int m_screen = 0;
    int m_button = 0;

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
            BLOCK(FB_ENTRY, FB_AUDIO_CONTEXT_GET)
            {
                FETCH((audioSource), HMI_AudioContext_Get);
                if (const auto* playing = playingSource(audioSource))
                {
                    m_screen = playing->searchScreen;
                    m_button = DIRECTORIES.on(playing->source);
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
                const SearchableSource& named = searchedSource(number(SLOT_MEDIA_SOURCE));
                m_screen = browsingScreen(named);
                m_button = DIRECTORIES.on(named.source);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DIRECTORY_OPEN)
            {
                REQUEST(HMI_GraphicalContext_Execute, m_screen, m_button, 0);
                CLOSE(TXT_DIRECTORY);
            }
        }
    }
};
DIALOG_STATE(Ent_SearchDirectory)
} // namespace Speech
