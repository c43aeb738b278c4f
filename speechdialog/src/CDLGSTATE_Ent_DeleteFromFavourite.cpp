/*
 * Takes the playing track off the favourites and says whether that worked. onPreAction lets only
 * some audio sources through and closes the dialog for the others; onDefault sends the change and
 * chooses its closing words by the result. The request names no track, just the new state, false.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Ent_DeleteFromFavourite;

// The track that plays is no favourite any more.
class CDLGSTATE_Ent_DeleteFromFavourite : public CDLGSTATE_DEFAULT
{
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
                if (isOneOf(audioSource, AUDIO_MUSIC_COLLECTION, AUDIO_CD, AUDIO_USB_2, AUDIO_USB, AUDIO_SNAP_IN))
                    return to(DEFAULT);
                CLOSE(TXT_NOT_POSSIBLE_NOW);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        // Static keeps the answer if the method is left and called again at a later step, where a
        // plain local would be lost.
        static bool removed;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, REMOVE)
            {
                FETCH((removed), Ent_Edit_Favourite, false);
                CLOSE(removed ? TXT_FAVOURITE_REMOVED : TXT_FAVOURITE_NOT_REMOVED);
            }
        }
    }
};
DIALOG_STATE(Ent_DeleteFromFavourite)
} // namespace Speech
