/*
 * Takes over one category of the playing music, such as its album or artist. The intent enters at
 * the slot step, which moves the recognized category into the dialog's own slot; pre-action then
 * checks the audio source, default sends the category, and post-action chooses the confirmation by
 * the same slot. SLOT_ADOPTED_CATEGORY therefore has to be filled before default runs. An unknown
 * source and result 21 both end in the one refusal block of pre-action.
 */
#include "speechdialog/common/media.h"

namespace Speech
{
using namespace block::Ent_MusicSearch_AdoptCategory;

namespace
{
// Category 4, for example, gives TXT_GENRE_ADOPTED. A number outside 1 to 5 gets
// TXT_NOT_POSSIBLE_NOW instead of a confirmation.
TextId confirmationOf(int category)
{
    switch (category)
    {
        case 1: return TXT_ALBUM_ADOPTED;
        case 2: return TXT_ARTIST_ADOPTED;
        case 3: return TXT_COMPOSER_ADOPTED;
        case 4: return TXT_GENRE_ADOPTED;
        case 5: return TXT_TITLE_ADOPTED;
        default: return TXT_NOT_POSSIBLE_NOW;
    }
}
} // namespace

// More music like what plays: of its album, its artist, its genre.
class CDLGSTATE_Ent_MusicSearch_AdoptCategory : public CDLGSTATE_DEFAULT
{
    static constexpr int RESULT_NOT_POSSIBLE = 21;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PROCESS_SLOTINPUT);
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TAKE)
            {
                move(SLOT_RECOG_ADOPTED_CATEGORY, SLOT_ADOPTED_CATEGORY);
                return to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        // Static, so the value outlasts a return from the method between the request and the use
        // of its answer.
        static int audioSource;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AUDIO_CONTEXT_GET)
            {
                FETCH((audioSource), HMI_AudioContext_Get);
                return playingSource(audioSource) ? to(DEFAULT) : again(FB_ADOPT_CATEGORY_NOT_POSSIBLE);
            }
            BLOCK(FB_ADOPT_CATEGORY_NOT_POSSIBLE) CLOSE(TXT_SONG_UNKNOWN);
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, ADOPT)
            {
                ASK(Ent_MusicSearch_AdoptCategory, number(SLOT_ADOPTED_CATEGORY));
                // This one code is picked out before CHECK() sees the result, so that it gets the
                // refusal text of pre-action; other results are left to CHECK().
                if (resultCode() == RESULT_NOT_POSSIBLE) return to(PRE_ACTION, FB_ADOPT_CATEGORY_NOT_POSSIBLE);
                CHECK();
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, CONFIRM) CLOSE(confirmationOf(number(SLOT_ADOPTED_CATEGORY)));
    }
};
DIALOG_STATE(Ent_MusicSearch_AdoptCategory)
} // namespace Speech
