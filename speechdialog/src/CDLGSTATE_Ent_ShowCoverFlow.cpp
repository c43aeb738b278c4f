#include "speechdialog/common/media.h"

namespace Speech
{
// Leafs through the covers of the source on display, or of the one that plays. Without covers, albums are searched.
class CDLGSTATE_Ent_ShowCoverFlow : public CDLGSTATE_DEFAULT
{
    MediaSource m_source = SOURCE_NONE;

    int covers() const
    {
        switch (m_source)
        {
            case SOURCE_USB: return 1175;
            case SOURCE_SNAP_IN: return 1178;
            case SOURCE_USB_2: return 1768;
            default: return 1172;
        }
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen, audioSource;
        static const SearchableSource* found;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_COVERFLOW_CONTEXT_GET)
            {
                FETCH_SCREEN(screen);
                found = sourceWith(&SearchableSource::screen, screen);
                if (!found)
                {
                    FETCH((audioSource), HMI_AudioContext_Get);
                    found = playingSource(audioSource);
                }
                m_source = found ? found->source : SOURCE_MUSIC_COLLECTION;
                if (!coded(CODING_COVER_FLOW) ||
                    !coded(m_source == SOURCE_MUSIC_COLLECTION ? CODING_COVER_FLOW_COLLECTION : CODING_COVER_FLOW_DEVICES))
                    return to(dialog::Ent_MusicSearch_Album, PRE_ACTION);
                if (m_source != SOURCE_MUSIC_COLLECTION)
                {
                    ASK(Ent_USB_Check_Status, m_source);
                    CHECK_DEVICE();
                }
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_COVERFLOW_SCREEN_SET)
            {
                REQUEST(HMI_GraphicalContext_Set, covers(), 0, 0);
                PROMPT(TXT_COVER_FLOW);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Ent_ShowCoverFlow)
} // namespace Speech
