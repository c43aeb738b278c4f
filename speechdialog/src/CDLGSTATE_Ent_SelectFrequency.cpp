#include "speechdialog/common/radio.h"

namespace Speech
{
// The driver wants to say a frequency: AM and FM open the input for it.
class CDLGSTATE_Ent_SelectFrequency : public CDLGSTATE_DEFAULT
{
    static CSpeechDlgCmd frequencyOf(Band band)
    {
        switch (band)
        {
            case BAND_AM:
            case BAND_AM_2: return to(dialog::Ent_AM, PRE_ACTION, FB_AM_FROM_FREQUENCY);
            case BAND_FM: return to(dialog::Ent_FM, PRE_ACTION, FB_FM_FROM_FREQUENCY);
            case BAND_DAB: return to(dialog::Ent_DAB, PRE_ACTION);
            default: return to(PRE_ACTION);
        }
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                takeSpokenBand(m_slots);
                return frequencyOf(Band(number(SLOT_RADIO_BAND)));
            }
        }
    }

    // Without a band, it is the one that plays, or FM.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int audioSource;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_RADIO_BAND_CHOSEN)
            {
                FETCH((audioSource), HMI_AudioContext_Get);
                if (audioSource == AUDIO_AM) return frequencyOf(BAND_AM);
                if (audioSource != AUDIO_FM)
                {
                    REQUIRE_ENTRY(HMI_GC_ENT_MENU, ENTRY_FM);
                    ACTIVATE(HMI_GC_ENT_MENU, ENTRY_FM);
                }
                return frequencyOf(BAND_FM);
            }
        }
    }
};
DIALOG_STATE(Ent_SelectFrequency)
} // namespace Speech
