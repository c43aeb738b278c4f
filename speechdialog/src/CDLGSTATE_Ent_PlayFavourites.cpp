/*
 * Starts the favourites and lets the answer to that same request choose the closing text, with no
 * separate check beforehand.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Ent_PlayFavourites;

// Plays the favourites.
class CDLGSTATE_Ent_PlayFavourites : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_MUSIC) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int favourites;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, PLAY)
            {
                FETCH((favourites), Ent_Playlist_Favourite_Play);
                // Zero gives TXT_NO_FAVOURITES, and any other value gives the confirmation.
                CLOSE(favourites ? phrase::Ent_PlayFavourites : TXT_NO_FAVOURITES);
            }
        }
    }
};
DIALOG_STATE(Ent_PlayFavourites)
} // namespace Speech
