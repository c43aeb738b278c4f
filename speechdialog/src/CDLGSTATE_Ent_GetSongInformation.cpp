/*
 * Says what is playing in the fullest words that the known data allow. The intent goes straight to
 * onDefault, which reads the audio source, closes at once for two kinds of it, and otherwise
 * fetches album, artist, title and track in one request. The cases after that run from the most
 * telling to the least.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Ent_GetSongInformation;

// Tells what plays: the title and who sings it, or whatever else is known.
class CDLGSTATE_Ent_GetSongInformation : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int audioSource, track;
        static Text album, artist, title;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TELL)
            {
                FETCH((audioSource), HMI_AudioContext_Get);
                if (isOneOf(audioSource, AUDIO_OTHER_TRACKS, AUDIO_OTHER_MEDIA)) CLOSE(TXT_SONG_UNKNOWN);
                FETCH((album, artist, title, track), Ent_GetSongInformation);
                // The order decides: with title and artist known, the album is left out even if it
                // is known too. Without a title, artist and album are not spoken; track 7 is then
                // told by its number, and track 0 counts as unknown.
                if (!title.empty() && !artist.empty())
                    PROMPT_AS(SPOKEN_MEDIA, TXT_SONG_BY_ARTIST, "sds_titlename", title, "sds_artistname", artist);
                else if (!title.empty() && !album.empty())
                    PROMPT_AS(SPOKEN_MEDIA, TXT_SONG_FROM_ALBUM, "sds_titlename", title, "sds_albumtname", album);
                else if (!title.empty())
                    PROMPT_AS(SPOKEN_MEDIA, TXT_SONG, "sds_titlename", title);
                else if (track > 0)
                    PROMPT(TXT_SONG_TRACK, "sds_titlenumber",
                           Types::Utilities::Convert2String(track, interactionLanguage()));
                else
                    PROMPT(TXT_SONG_UNKNOWN);
                FINISH();
            }
        }
    }
};
DIALOG_STATE(Ent_GetSongInformation)
} // namespace Speech
