/*
 * Skips by the count in SLOT_SKIP_COUNT, which is filled on entry and read again for the request
 * and the confirmation. Pre-action stands between them and requires a source that plays tracks.
 */
#include "speechdialog/common/media.h"

namespace Speech
{
using namespace block::Ent_SkipTrack;

// Skips tracks, forward or back.
class CDLGSTATE_Ent_SkipTrack : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_2)
            {
                // Both the request and the closing text depend on this move, since neither reads
                // the recognition slot.
                move(SLOT_RECOG_COUNT, SLOT_SKIP_COUNT);
                return to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        // The test is playsTracks, not playsRadio, so a radio source is answered with
        // TXT_NO_MUSIC_SOURCE unless playsTracks accepts it.
        FLOW(step) BLOCK(FB_ENTRY, FB_PLAYBACK_CONTEXT) REQUIRE_PLAYING(playsTracks, TXT_NO_MUSIC_SOURCE);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SKIP)
            {
                REQUEST(Ent_Skip_NextPrevious, number(SLOT_SKIP_COUNT));
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        // A count of 1 selects the singular text, 2 the plural.
        FLOW(step) BLOCK(FB_ENTRY, SKIPPED) CLOSE(number(SLOT_SKIP_COUNT) == 1 ? TXT_TRACK_SKIPPED : TXT_TRACKS_SKIPPED);
    }
};
DIALOG_STATE(Ent_SkipTrack)
} // namespace Speech
