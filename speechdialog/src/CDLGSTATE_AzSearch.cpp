#include "speechdialog/common/music_search.h"

namespace Speech
{
using namespace block::AzSearch;

namespace
{
// The button that opens the search from A to Z on a screen, or 0.
int azButtonOf(int screen)
{
    switch (screen)
    {
        case HMI_GC_CONTACTS: return 1317;
        case HMI_GC_POI_WHERE: return 6980; // points of interest
        case HMI_GC_POI_SEARCH: return 1677;
        case 1191: return 2872;
        case 1457: return 3418;

        // Music: all of a source, then its lists
        case HMI_GC_COLLECTION_SEARCH: return 583;
        case HMI_GC_USB_SEARCH:
        case HMI_GC_SNAP_IN_SEARCH:
        case HMI_GC_USB_2_SEARCH: return 2214;
        default: return buttonOnMusicList(screen, &MusicCategory::az);
    }
}

bool hasFreeSearch() { return coded(CODING_FREE_TEXT_SEARCH) || coded(CODING_NAV_DEST_INPUT); }
} // namespace

// Search from A to Z in what the driver sees or hears, or else in the owner's manual.
class CDLGSTATE_AzSearch : public CDLGSTATE_DEFAULT
{
    int m_screen = 0;
    int m_button = 0;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    // Finds out what to search in.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool inMenu;
        static int audioContext;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                FETCH_SCREEN(m_screen);
                if (isOneOf(m_screen, HMI_GC_NEW_DESTINATION, HMI_GC_ADD_DESTINATION) && hasFreeSearch())
                    return to(dialog::Nav_FreeSearch, ENTERED_BY_INTENT);
                m_button = azButtonOf(m_screen);
                if (m_button) return to(DEFAULT);
                return again(SEARCH_BY_MENU);
            }
            BLOCK(SEARCH_BY_MENU)
            {
                FETCH((inMenu), HMI_GraphicalContext_InParentList, HMI_GC_ENT_MENU);
                if (inMenu) return again(SEARCH_BY_AUDIO_SOURCE);
                FETCH((inMenu), HMI_GraphicalContext_InParentList, HMI_GC_NAV_MENU);
                if (inMenu && hasFreeSearch()) return to(dialog::Nav_FreeSearch, ENTERED_BY_INTENT);
                return to(dialog::VoZ_IBA_IndexSearch, PRE_ACTION);
            }
            BLOCK(SEARCH_BY_AUDIO_SOURCE)
            {
                FETCH((audioContext), HMI_AudioContext_Get);
                if (!isOneOf(audioContext, AUDIO_MUSIC_COLLECTION, AUDIO_USB, AUDIO_USB_2, AUDIO_SNAP_IN))
                    CLOSE(TXT_NO_MUSIC_SOURCE);
                // Nothing has been named yet: candidates that are offered belong to another search.
                clear(SLOT_RECOG_MEDIA_SOURCE);
                m_slots.copySlotValuesToState(dialog::Ent_MusicSearch, SLOT_RECOG_MEDIA_SOURCE);
                return to(dialog::Ent_MusicSearch, PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, PRESS_BUTTON)
            {
                REQUEST(HMI_GraphicalContext_Execute, m_screen, m_button, 0);
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, SAY_DONE) CLOSE(TXT_SHORT_ACK);
    }
};
DIALOG_STATE(AzSearch)
} // namespace Speech
