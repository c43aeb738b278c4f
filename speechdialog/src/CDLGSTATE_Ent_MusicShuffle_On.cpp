/*
 * Switches random playback on. Entry leads to pre-action, which requires a source that plays
 * tracks, and default sends the request and then closes with the confirmation.
 */
#include "speechdialog/common/media.h"

namespace Speech
{
using namespace block::Ent_MusicShuffle_On;

// Plays the tracks in random order.
class CDLGSTATE_Ent_MusicShuffle_On : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        // The refusal names the missing music source, where Ent_MusicShuffle_Off has a general
        // text for the same condition.
        FLOW(step) BLOCK(FB_ENTRY, FB_PLAYBACK_CONTEXT) REQUIRE_PLAYING(playsTracks, TXT_NO_MUSIC_SOURCE);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SWITCH)
            {
                REQUEST(Ent_Random_Playback, ON);
                CLOSE(TXT_SHUFFLE_ON);
            }
        }
    }
};
DIALOG_STATE(Ent_MusicShuffle_On)
} // namespace Speech
