#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_SetRadioStationByGenre;

// "Play jazz": the recogniser knows the stations of the genre that can be received. One of them is drawn.
class CDLGSTATE_Ent_SetRadioStationByGenre : public CDLGSTATE_DEFAULT
{
    int m_drawn = 0; // counted from 1

    int stations() const { return count(SLOT_RECOG_CANDIDATE_BAND); }
    // draw() can miss; a station has to be there.
    static int drawOneOf(int stations) { return std::max(1, draw(stations)); }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static int otherMeaning;
        FLOW(step)
        {
            // Among spoken destinations, what sounds like a genre is more often meant otherwise.
            BLOCK(FB_ENTRY, CHECK_OTHER_MEANING)
            {
                if (coded(CODING_NAV_DEST_INPUT))
                {
                    FETCH((otherMeaning), System_Recognizer_Result_By_EntryNumber, 2);
                    if (otherMeaning != 0 && otherMeaning != intent::Radio_SetRadioStationbyGenre)
                        return carryOut(otherMeaning);
                }
                forgetStation(m_slots); // or the band that is asked for next tunes it
                return stations() ? to(PRE_ACTION) : again(NO_STATION);
            }
            BLOCK(NO_STATION)
            {
                PROMPT(TXT_NO_STATION_OF_GENRE);
                return to(dialog::Ent_SelectStation, PRE_ACTION);
            }
        }
    }

    // Draws a station, another one than the driver hears already.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int key1, key2, channel;
        const auto plays = [this](int key, ESlot candidates) { return key > 0 && key == number(candidates, m_drawn); };
        FLOW(step)
        {
            BLOCK(FB_ENTRY, DRAW_STATION)
            {
                m_drawn = drawOneOf(stations());
                FETCH((key1, key2, channel), Radio_CurrentStation);
                if (!plays(key1, SLOT_RECOG_STATION_KEY_1) && !plays(key2, SLOT_RECOG_STATION_KEY_2) &&
                    !plays(channel, SLOT_RECOG_CANDIDATE_CHANNEL))
                    return to(PROCESS_SLOTINPUT);
                if (stations() == 1)
                {
                    forgetHeard();
                    PROMPT(TXT_ONLY_STATION_OF_GENRE);
                    return to(dialog::Ent_SelectStation, PRE_ACTION);
                }
                m_drawn = m_drawn > 1 ? m_drawn - 1 : drawOneOf(stations() - 1) + 1;
                return to(PROCESS_SLOTINPUT);
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TAKE_STATION)
            {
                copy(count(SLOT_RECOG_FREQUENCY) ? SLOT_RECOG_FREQUENCY : SLOT_RECOG_CANDIDATE_FREQUENCY,
                     SLOT_STATION_FREQUENCY, m_drawn);
                copy(SLOT_RECOG_CANDIDATE_CHANNEL, SLOT_STATION_CHANNEL, m_drawn);
                copy(SLOT_RECOG_STATION_NUMBER, SLOT_STATION_NUMBER, m_drawn);
                clear(SLOT_STATION_LABEL, SLOT_STATION_NAME);
                if (count(SLOT_RECOG_STATION_LABEL))
                    copy(SLOT_RECOG_STATION_LABEL, SLOT_STATION_LABEL, m_drawn);
                else
                    copy(SLOT_RECOG_CANDIDATE_NAME, SLOT_STATION_NAME, m_drawn);
                copy(SLOT_RECOG_CANDIDATE_BAND, SLOT_RADIO_BAND, m_drawn);
                copy(SLOT_RECOG_STATION_KEY_1, SLOT_STATION_KEY_1, m_drawn);
                copy(SLOT_RECOG_STATION_KEY_2, SLOT_STATION_KEY_2, m_drawn);
                copy(SLOT_RECOG_STATION_KEY_3, SLOT_STATION_KEY_3, m_drawn);
                forgetHeard();
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, HAND_OVER)
            {
                const Band band = Band(number(SLOT_RADIO_BAND));
                if (band != BAND_TRAFFIC && radioDialog(band)) return to(radioDialog(band), DEFAULT);
                forgetStation(m_slots);
                return to(ENTERED_BY_INTENT, NO_STATION);
            }
        }
    }
};
DIALOG_STATE(Ent_SetRadioStationByGenre)
} // namespace Speech
