/*
 * Switches random playback off. Entry leads to a check of what plays, and default sends the
 * request and then closes with the confirmation.
 */
#include "speechdialog/common/media.h"

namespace Speech
{
using namespace block::Ent_MusicShuffle_Off;

// Plays the tracks in their own order again.
class CDLGSTATE_Ent_MusicShuffle_Off : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        // The same condition as in Ent_MusicShuffle_On, but with the general TXT_NOT_POSSIBLE_NOW
        // as its refusal text.
        FLOW(step) BLOCK(FB_ENTRY, FB_PLAYBACK_CONTEXT) REQUIRE_PLAYING(playsTracks, TXT_NOT_POSSIBLE_NOW);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SWITCH)
            {
                REQUEST(Ent_Random_Playback, OFF);
                CLOSE(TXT_SHUFFLE_OFF);
            }
        }
    }
};
DIALOG_STATE(Ent_MusicShuffle_Off)
} // namespace Speech
