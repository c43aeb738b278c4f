/*
 * Brings up digital radio, gets a station and tunes it. onPreAction checks the reception and opens
 * the menu entry, onDefault asks for a station unless one is chosen, and onPostAction tunes it and
 * speaks its name. The station passes from state to state in the slots, as the class has no
 * members. After push-to-talk the dialog goes straight to listening, so the question is not asked
 * again.
 */
#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_DAB;

// Digital radio: tunes the station that the driver has named, or asks for one.
class CDLGSTATE_Ent_DAB : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT, FB_DAB_LISTEN);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SWITCH_BAND)
            {
                REQUIRE(canReceive(BAND_DAB));
                ACTIVATE(HMI_GC_ENT_MENU, ENTRY_DIGITAL_RADIO);
                PROMPT(coded(CODING_NAV_REGION_CN_2) ? TXT_DIGITAL_RADIO_CN : TXT_DIGITAL_RADIO);
                // When this is false no station is asked for, and the change of band is just
                // acknowledged.
                if (stationsByName()) return to(DEFAULT);
                ACKNOWLEDGE();
            }
        }
    }

    // Asks for a station, if none is chosen yet.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_RADIO_STATION_SLOT)
            {
                // The second key alone decides whether a station is chosen; a name or number
                // without it still leads to the question.
                if (number(SLOT_STATION_KEY_2) != 0) return to(POST_ACTION);
                REQUIRE_SEVERAL_STATIONS(BAND_DAB);
                VOICE_PAD(TXT_PAD_STATION_NAME, TXT_PAD_STATION);
                PROMPT(TXT_WHICH_DAB_STATION);
                return again(FB_DAB_LISTEN);
            }
            BLOCK(FB_DAB_LISTEN) return listen(radioCommands(BAND_DAB));
        }
    }

    // Tunes the station and says which one plays.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TUNE_STATION)
            {
                // No result is taken from the tuner here, so the prompt that follows speaks the
                // name from the slot.
                TUNE((), Radio_DAB_SelectStation, number(SLOT_STATION_NUMBER), text(SLOT_STATION_NAME),
                     text(SLOT_STATION_KEY_2), text(SLOT_STATION_KEY_3));
                return again(FB_DAB_STATION_PROMPT);
            }
            BLOCK(FB_DAB_STATION_PROMPT)
            {
                PROMPT_AS(SPOKEN_STATION, TXT_DAB_STATION, "sds_station_name", text(SLOT_STATION_NAME));
                FINISH();
            }
        }
    }
};
DIALOG_STATE(Ent_DAB)
} // namespace Speech
