#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Ent_AddToFavourites;

// What plays becomes a favourite. A station is stored as a preset, a disc or a device is copied into the collection.
class CDLGSTATE_Ent_AddToFavourites : public CDLGSTATE_DEFAULT
{
    static constexpr int FAVOURITE_BUTTON = 2587;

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
            BLOCK(FB_ENTRY, CHOOSE_BY_SOURCE)
            {
                FETCH((audioSource), HMI_AudioContext_Get);
                switch (audioSource)
                {
                    case AUDIO_MUSIC_COLLECTION: return to(DEFAULT);
                    case AUDIO_USB:
                    case AUDIO_USB_2:
                    case AUDIO_SNAP_IN: return to(dialog::Ent_MusicImport_Start, PRE_ACTION);
                    case AUDIO_CD: return to(dialog::Ent_CD_Save, PRE_ACTION);
                    case AUDIO_SATELLITE_RADIO: return to(DEFAULT, FB_SDARS_FAVOURITE_BUTTON);
                    case AUDIO_AM:
                    case AUDIO_FM:
                    case AUDIO_DAB:
                    case AUDIO_OTHER_RADIO: return to(dialog::Ent_StoreStation, PRE_ACTION);
                }
                CLOSE(TXT_NOT_POSSIBLE_NOW);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static bool added;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, ADD_TRACK)
            {
                FETCH((added), Ent_Edit_Favourite, true);
                return to(POST_ACTION, added ? SAY_ADDED : FB_FAVOURITE_NOT_ADDED_PROMPT);
            }
            BLOCK(FB_SDARS_FAVOURITE_BUTTON)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_SDARS, FAVOURITE_BUTTON, 0);
                return to(POST_ACTION, FB_FAVOURITE_BUTTON_ACK);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SAY_ADDED) CLOSE(TXT_FAVOURITE_ADDED);
            BLOCK(FB_FAVOURITE_NOT_ADDED_PROMPT) CLOSE(TXT_FAVOURITE_NOT_ADDED);
            BLOCK(FB_FAVOURITE_BUTTON_ACK) CLOSE(TXT_SHORT_ACK);
        }
    }
};
DIALOG_STATE(Ent_AddToFavourites)
} // namespace Speech
