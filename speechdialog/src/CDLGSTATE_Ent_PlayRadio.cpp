/*
 * Switches the radio on and passes the announcement to another dialog. The spoken band is taken
 * into the slots, checked for reception and sent to the tuner, whose answer supplies the station
 * and the band that really plays. Post-action chooses the next dialog by that band, not by the one
 * asked for, so default has to run first.
 */
#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_PlayRadio;

// The radio is switched on. Whatever the tuner then plays is announced by the dialog of its band.
class CDLGSTATE_Ent_PlayRadio : public CDLGSTATE_DEFAULT
{
    int m_band = BAND_NONE; // the one that plays

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                takeSpokenBand(m_slots);
                return to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_OR_ANNOUNCE)
            {
                // The check comes before mergeAmBands() works on the slots, so it judges the band
                // as it was taken from the driver's words.
                REQUIRE(canReceive(Band(number(SLOT_RADIO_BAND))));
                mergeAmBands(m_slots);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static Text frequency, name;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, PLAY)
            {
                // The band is fetched into the member because post-action needs it. The station
                // goes into the slots so that it is there when the dialog of the band takes over.
                FETCH((frequency, name, m_band), Radio_Tuner_Play, number(SLOT_RADIO_BAND));
                set(SLOT_STATION_FREQUENCY, frequency);
                set(SLOT_STATION_NAME, name);
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_OR_ANNOUNCE)
            {
                switch (m_band)
                {
                    case BAND_AM:
                    case BAND_AM_2: return to(dialog::Ent_AM, POST_ACTION, FB_AM_STATION_PROMPT);
                    // The name is dropped before the jump, so the FM dialog starts its
                    // announcement without one.
                    case BAND_FM: clear(SLOT_STATION_NAME); return to(dialog::Ent_FM, POST_ACTION, FB_FM_STATION_PROMPT);
                    case BAND_DAB: return to(dialog::Ent_DAB, POST_ACTION, FB_DAB_STATION_PROMPT);
                    case BAND_SATELLITE:
                        set(SLOT_STATION_CHANNEL, text(SLOT_STATION_FREQUENCY)); // announced if the channel has no name
                        return to(dialog::Ent_SDARS, POST_ACTION, FB_SDARS_STATION_PROMPT);
                    // The one band whose dialog is entered at pre-action; the others go straight
                    // to a block that announces the station.
                    case BAND_TRAFFIC: return to(dialog::Ent_TRF, PRE_ACTION);
                }
                // Reached for BAND_NONE and for a band without a case above, which get the general
                // text.
                CLOSE(TXT_RADIO);
            }
        }
    }
};
DIALOG_STATE(Ent_PlayRadio)
} // namespace Speech
