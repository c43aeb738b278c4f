/*
 * Tunes FM by a station's name or number or by a frequency, and asks when none was heard.
 * onEnteredByIntent moves what was recognised into the station slots and goes straight to
 * onPostAction if that is enough; otherwise onPreAction switches to FM and onDefault asks.
 * onPostAction tunes from the slots, takes over what the tuner reports and speaks it. The slots
 * are the state that these methods share, so what is left in them counts as a choice.
 */
#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_FM;

// FM radio: tunes the station that the driver has named, or asks for one. With HD radio a frequency can have several
// stations; the label tells which one it is.
class CDLGSTATE_Ent_FM : public CDLGSTATE_DEFAULT
{
    static constexpr int FREQUENCY_INPUT = 567;
    // An alias, not a slot of its own: Ent_DAB passes the same slot as the third key of its
    // station.
    static constexpr ESlot SLOT_HD_SUBSTATION = SLOT_STATION_KEY_3;

    // Used for both the voice pad and the question in onDefault, so that the two ask for the same
    // thing.
    static bool canAskForName()
    {
        return status(res_RADIO_RDS_ACTIVE) && stationsByName() && !coded(CODING_SPEECH_VARIANT_63);
    }
    // Gives "HD 2" for the substation "2" and an empty text without one, so the prompts can fill
    // their placeholder in either case.
    Text label() const
    {
        Text label = text(SLOT_HD_SUBSTATION).empty() ? "" : "HD ";
        return label += text(SLOT_HD_SUBSTATION);
    }
    // A frequency does not count here, so onDefault tests that slot separately.
    bool stationNamed() const { return number(SLOT_STATION_NUMBER) != 0 || !text(SLOT_STATION_NAME).empty(); }

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT, FB_FM_LISTEN);
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                // Comes before the copies, so that parts of an earlier station cannot mix with
                // what was heard now.
                forgetStation(m_slots);
                copy(SLOT_RECOG_HD_SUBSTATION, SLOT_HD_SUBSTATION);
                // A name or number wins over a frequency heard with it, because this branch
                // returns before the loop.
                if (!text(SLOT_RECOG_STATION_NAME).empty() || number(SLOT_RECOG_STATION_NUMBER) > 0)
                {
                    copy(SLOT_RECOG_STATION_NAME, SLOT_STATION_NAME);
                    copy(SLOT_RECOG_STATION_NUMBER, SLOT_STATION_NUMBER);
                    return to(POST_ACTION);
                }
                // The first slot with a text wins. If both are empty, the loop ends without a
                // return and the driver is asked.
                for (const ESlot heard : {SLOT_RECOG_FREQUENCY, SLOT_RECOG_FM_FREQUENCY})
                {
                    if (text(heard).empty()) continue;
                    copy(heard, SLOT_STATION_FREQUENCY);
                    return to(POST_ACTION);
                }
                return to(PRE_ACTION);
            }
        }
    }

    // Brings FM to the ear and to the screen, or opens the input of a frequency.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SWITCH_BAND)
            {
                REQUEST(Radio_Tuner_Play, BAND_FM);
                ACTIVATE(HMI_GC_ENT_MENU, ENTRY_FM);
                return to(DEFAULT);
            }
            BLOCK(FB_FM_FROM_FREQUENCY)
            {
                ACTIVATE(HMI_GC_FM_FREQUENCY, FREQUENCY_INPUT);
                return again(FB_FM_FREQUENCY_PROMPT);
            }
            BLOCK(FB_FM_FREQUENCY_PROMPT)
            {
                PROMPT(TXT_WHICH_FREQUENCY);
                Listening commands = radioCommands(BAND_FM);
                // A new entry repeats the question without activating the input screen a second
                // time.
                commands.intents = {{intent::Gen_NewEntry, again(FB_FM_FREQUENCY_PROMPT)}};
                return listen(commands);
            }
        }
    }

    // Asks for a station, if none is chosen yet.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_STATION_NAME_SLOT)
            {
                if (!text(SLOT_STATION_FREQUENCY).empty() || stationNamed()) return to(POST_ACTION);
                PROMPT(TXT_FM_RADIO);
                REQUIRE_SEVERAL_STATIONS(BAND_FM);
                if (canAskForName())
                    VOICE_PAD(TXT_PAD_STATION_NAME, TXT_PAD_FM_STATION);
                else
                    VOICE_PAD(TXT_PAD_FM_STATION, status(res_STATION_ALREADY_STORED) ? 0 : int(phrase::Ent_StoreStation));
                PROMPT(canAskForName() ? TXT_WHICH_FM_STATION : TXT_WHICH_FREQUENCY);
                return again(FB_FM_LISTEN);
            }
            BLOCK(FB_FM_LISTEN) return listen(radioCommands(BAND_FM));
        }
    }

    // Tunes the station and says which one plays.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static Text unused, station, substation;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TUNE_STATION)
            {
                // The first result is not needed; its variable just keeps the other two in their
                // places.
                TUNE((unused, station, substation), Radio_FM_SelectStation, text(SLOT_STATION_FREQUENCY),
                     number(SLOT_STATION_NUMBER), number(SLOT_STATION_KEY_1), number(SLOT_HD_SUBSTATION));
                set(SLOT_STATION_FREQUENCY, station);
                // Has to run before the substation is stored, as it tests what was asked for and
                // not what was received. After tuning by frequency alone the name slot stays
                // empty, so the prompt speaks the frequency.
                if (!station.empty() && stationNamed() && text(SLOT_HD_SUBSTATION).empty()) set(SLOT_STATION_NAME, station);
                if (!substation.empty()) set(SLOT_HD_SUBSTATION, substation);
                return again(FB_FM_STATION_PROMPT);
            }
            BLOCK(FB_FM_STATION_PROMPT)
            {
                if (!text(SLOT_STATION_NAME).empty())
                    PROMPT_AS(SPOKEN_STATION, TXT_FM_STATION, "sds_substation", label(), "sds_station_name",
                              text(SLOT_STATION_NAME));
                else
                    PROMPT(TXT_FM_FREQUENCY, "sds_substation", label(), "sds_frequency", text(SLOT_STATION_FREQUENCY));
                // Cleared only after the prompt has read them. Left in place, a name or frequency
                // would make onDefault skip its question.
                clear(SLOT_STATION_NAME, SLOT_STATION_FREQUENCY, SLOT_HD_SUBSTATION);
                FINISH();
            }
        }
    }
};
DIALOG_STATE(Ent_FM)
} // namespace Speech
