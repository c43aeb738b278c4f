#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_SelectStation;

// Takes the station that the driver has chosen to the dialog of its band.
class CDLGSTATE_Ent_SelectStation : public CDLGSTATE_DEFAULT
{
    void takeBestCandidate()
    {
        copy(count(SLOT_RECOG_FREQUENCY) ? SLOT_RECOG_FREQUENCY : SLOT_RECOG_CANDIDATE_FREQUENCY, SLOT_STATION_FREQUENCY);
        copy(SLOT_RECOG_CANDIDATE_CHANNEL, SLOT_STATION_CHANNEL);
        copy(SLOT_RECOG_STATION_NUMBER, SLOT_STATION_NUMBER);
        if (stationsByName()) copy(SLOT_RECOG_STATION_NAME, SLOT_STATION_NAME);
        copy(bandSlot(), SLOT_RADIO_BAND);
        copy(SLOT_RECOG_STATION_KEY_1, SLOT_STATION_KEY_1);
        copy(SLOT_RECOG_STATION_KEY_2, SLOT_STATION_KEY_2);
        copy(SLOT_RECOG_STATION_KEY_3, SLOT_STATION_KEY_3);
    }
    ESlot bandSlot() const { return count(SLOT_RECOG_RADIO_BAND) ? SLOT_RECOG_RADIO_BAND : SLOT_RECOG_CANDIDATE_BAND; }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK) return to(PROCESS_SLOTINPUT);
    }

    // The same name can be heard on several bands. On the screens of FM, the station of FM is meant.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static ESlot bands;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TAKE_STATION)
            {
                takeBestCandidate();
                if (number(SLOT_RADIO_BAND) != BAND_FM)
                {
                    FETCH_SCREEN(screen);
                    if (screen == HMI_GC_FM || screen == HMI_GC_FM_FREQUENCY)
                    {
                        bands = bandSlot();
                        REQUEST(Gen_Search_Result_Filter, bands, BAND_FM);
                        if (count(bands)) takeBestCandidate();
                    }
                }
                forgetHeard();
                const dialog::Id chosen = radioDialog(Band(number(SLOT_RADIO_BAND)));
                // The other bands look for a station in DEFAULT; traffic radio would only say its name there.
                if (chosen == dialog::Ent_TRF && number(SLOT_STATION_FREQUENCY)) return to(chosen, POST_ACTION);
                return chosen ? to(chosen, DEFAULT) : to(PRE_ACTION);
            }
        }
    }

    // Without a band, it is the one that plays, or that the tuner plays when it is switched on.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int audioSource, band;
        static Text frequency, name;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FIND_BAND)
            {
                FETCH((audioSource), HMI_AudioContext_Get);
                if (const dialog::Id playing = radioDialog(bandOf(audioSource))) return to(playing, PRE_ACTION);
                FETCH((frequency, name, band), Radio_Tuner_Play, BAND_NONE);
                return to(radioDialog(Band(band), dialog::Ent_FM), PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(Ent_SelectStation)
} // namespace Speech
