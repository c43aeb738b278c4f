/*
 * Asks for music similar to the current track. Pre-action lets the request through only if the
 * vehicle offers the function, default sends it and sorts out the result, and post-action
 * confirms.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Plays music like the track that plays.
class CDLGSTATE_Ent_PlaySimilarMusic : public CDLGSTATE_DEFAULT
{
    static constexpr int RESULT_NONE_FOUND = 37;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MEDIA_NOT_AVAILABLE)
            {
                // Both parts have to hold: res_HU_TALVIRON must not be set, and the similar music
                // function must be coded.
                REQUIRE(!status(res_HU_TALVIRON) && coded(CODING_SIMILAR_MUSIC));
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_SIMILAR_MUSIC_PLAY)
            {
                ASK(Ent_MC_PlaySimilarMusic);
                // An empty search has its own answer, so code 37 is tested before CHECK() deals
                // with the remaining results.
                if (resultCode() == RESULT_NONE_FOUND) CLOSE(TXT_LIST_EMPTY);
                CHECK();
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_SIMILAR_MUSIC_PROMPT) CLOSE(phrase::Ent_PlaySimilarMusic);
    }
};
DIALOG_STATE(Ent_PlaySimilarMusic)
} // namespace Speech
