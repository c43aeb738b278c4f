/*
 * Opens the music collection and listens for what to play. onPreAction checks the coding, sets the
 * screen and asks, unless the collection is empty; onDefault does nothing but listen. So
 * push-to-talk can go to DEFAULT and hear the driver again without repeating the screen change or
 * the question.
 */
#include "speechdialog/common/media.h"

namespace Speech
{
using namespace block::Ent_MusicCollection;

// Opens the music collection and asks what to play.
class CDLGSTATE_Ent_MusicCollection : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_MEDIA) return to(DEFAULT);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool empty;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, OPEN)
            {
                REQUIRE(coded(CODING_MEDIA));
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_MUSIC_COLLECTION, 0, 0);
                FETCH((empty), Ent_MC_IsMusicCollectionEmpty);
                // Tested after the screen is set and before the question, so the driver is not
                // asked to choose from an empty collection.
                if (empty) CLOSE(TXT_NO_MUSIC_STORED);
                NAME_SOURCE(phrase::Ent_ShowMusicCollection);
                PROMPT(TXT_WHAT_TO_PLAY);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_MEDIA_DEVICE_LISTEN) return listen(mediaCommands());
    }
};
DIALOG_STATE(Ent_MusicCollection)
} // namespace Speech
