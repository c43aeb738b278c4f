/*
 * Moves the spoken count into SLOT_SKIP_COUNT, checks that radio plays, requests the skip and
 * confirms it. That slot carries the count through the whole dialog, so it must stay filled until
 * post-action has chosen its text.
 */
#include "speechdialog/common/media.h"
#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_SkipStation;

// Skips stations, forward or back.
class CDLGSTATE_Ent_SkipStation : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_2)
            {
                // The count leaves the recognition slot here; the later steps read only
                // SLOT_SKIP_COUNT.
                move(SLOT_RECOG_COUNT, SLOT_SKIP_COUNT);
                return to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PLAYBACK_CONTEXT) REQUIRE_PLAYING(playsRadio, TXT_NO_RADIO_PLAYS);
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
        // Exactly 1 gives the singular text, and a count of 3 gives the plural. The same slot fed
        // the request, so the text matches what was asked for.
        FLOW(step) BLOCK(FB_ENTRY, SKIPPED) CLOSE(number(SLOT_SKIP_COUNT) == 1 ? TXT_STATION_SKIPPED : TXT_STATIONS_SKIPPED);
    }
};
DIALOG_STATE(Ent_SkipStation)
} // namespace Speech
