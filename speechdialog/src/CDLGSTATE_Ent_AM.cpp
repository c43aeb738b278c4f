#include "speechdialog/common/menus.h"
#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_AM;

// AM radio: tunes the station that the driver has named, or asks for one.
class CDLGSTATE_Ent_AM : public CDLGSTATE_DEFAULT
{
    static constexpr int FREQUENCY_INPUT = 572;

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PTT_RESTART)
            {
                expect(entertainmentMenu());
                return to(DEFAULT, FB_AM_LISTEN);
            }
        }
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                forgetStation(m_slots);
                copy(SLOT_RECOG_RADIO_BAND, SLOT_RADIO_BAND);
                if (!text(SLOT_RECOG_FREQUENCY).empty() || !text(SLOT_RECOG_STATION_NAME).empty())
                {
                    copy(SLOT_RECOG_STATION_NAME, SLOT_STATION_NAME);
                    copy(SLOT_RECOG_FREQUENCY, SLOT_STATION_FREQUENCY);
                    return to(POST_ACTION);
                }
                if (!text(SLOT_RECOG_AM_FREQUENCY).empty())
                {
                    copy(SLOT_RECOG_AM_FREQUENCY, SLOT_STATION_FREQUENCY);
                    return to(POST_ACTION);
                }
                return to(PRE_ACTION);
            }
        }
    }

    // Brings AM to the ear and to the screen, or opens the input of a frequency.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SWITCH_BAND)
            {
                REQUIRE(canReceive(BAND_AM));
                // Without a band, the tuner would go on with what it played last.
                REQUEST(Radio_Tuner_Play, number(SLOT_RADIO_BAND) == BAND_AM_2 ? BAND_AM_2 : BAND_AM);
                ACTIVATE(HMI_GC_ENT_MENU, ENTRY_AM);
                return to(DEFAULT);
            }
            BLOCK(FB_AM_FROM_FREQUENCY)
            {
                REQUIRE(canReceive(BAND_AM));
                ACTIVATE(HMI_GC_AM_FREQUENCY, FREQUENCY_INPUT);
                return to(DEFAULT, FB_AM_FREQUENCY_PROMPT);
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
                if (!text(SLOT_STATION_FREQUENCY).empty()) return to(POST_ACTION);
                PROMPT(TXT_AM_RADIO);
                REQUIRE_SEVERAL_STATIONS(BAND_AM);
                VOICE_PAD(TXT_PAD_AM_STATION, TXT_PAD_STATION);
                return again(FB_AM_FREQUENCY_PROMPT);
            }
            BLOCK(FB_AM_FREQUENCY_PROMPT)
            {
                REQUIRE(canReceive(BAND_AM));
                PROMPT(TXT_WHICH_FREQUENCY);
                return again(FB_AM_LISTEN);
            }
            BLOCK(FB_AM_LISTEN)
            {
                Listening commands = radioCommands(BAND_AM);
                commands.intents = {{intent::Gen_NewEntry, again(FB_AM_FREQUENCY_PROMPT)}};
                return listen(commands);
            }
        }
    }

    // Tunes the station and says which one plays.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static Text frequency;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TUNE_STATION)
            {
                REQUIRE(canReceive(BAND_AM));
                mergeAmBands(m_slots);
                FETCH((frequency), Radio_AM_SelectFrequency, text(SLOT_STATION_FREQUENCY), number(SLOT_RADIO_BAND));
                set(SLOT_STATION_FREQUENCY, frequency);
                return again(FB_AM_STATION_PROMPT);
            }
            BLOCK(FB_AM_STATION_PROMPT)
            {
                if (!text(SLOT_STATION_NAME).empty())
                    PROMPT_AS(SPOKEN_STATION, TXT_AM_STATION, "sds_station_name", text(SLOT_STATION_NAME));
                else
                    PROMPT(TXT_AM_FREQUENCY, "sds_frequency", text(SLOT_STATION_FREQUENCY));
                clear(SLOT_STATION_FREQUENCY, SLOT_STATION_NAME);
                FINISH();
            }
        }
    }
};
DIALOG_STATE(Ent_AM)
} // namespace Speech
