#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_Presets;

// Plays a stored station: the driver says its position, or chooses from the list.
class CDLGSTATE_Ent_Presets : public CDLGSTATE_DEFAULT
{
    static constexpr int CURRENT_PRESET_BUTTON = 3034;

    bool m_numberSaid = false; // the only station that is stored need not be meant

    // What kind of text the tuner has for a station without a name
    enum : int
    {
        AM_FREQUENCY = 1,
        FREQUENCY = 2,
        FREQUENCY_2 = 3,
    };

    static Text spoken(const Text& station) { return Types::Utilities::AddPromptTags(station, SPOKEN_STATION); }

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT, FB_PRESET_LISTEN);
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                m_numberSaid = false;
                for (const ESlot position : {SLOT_RECOG_PRESET, SLOT_RECOG_LINE_NUMBER, SLOT_RECOG_CHANNEL})
                {
                    if (count(position) == 0) continue;
                    m_numberSaid = true;
                    copy(position, SLOT_PRESET);
                    clear(SLOT_RECOG_PRESET, SLOT_RECOG_LINE_NUMBER, SLOT_RECOG_CHANNEL);
                    return to(DEFAULT);
                }
                return to(PRE_ACTION);
            }
        }
    }

    // Opens the list.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool available, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, OPEN_LIST)
            {
                FETCH((available, enabled), HMI_MenuEntry_CheckAvailable, HMI_GC_ENT_MENU, ENTRY_PRESETS);
                if (!available || !enabled) CLOSE(TXT_NO_STATION);
                ASK(HMI_MenuEntry_Activate, HMI_GC_ENT_MENU, ENTRY_PRESETS);
                if (resultCode() == RESULT_NOT_NOW) CLOSE(TXT_FUNCTION_NOT_AVAILABLE);
                CHECK();
                PROMPT(phrase::Radio_SelectSavedStations);
                return to(DEFAULT);
            }
        }
    }

    // Finds out which station is meant, and whether there is one at that position.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int stored, audioSource, position;
        static bool occupied, tuned;
        static Text station;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_LIST_COUNT)
            {
                FETCH((stored), Ent_Presets_Number_Of_Saved_Stations);
                if (stored == 0) CLOSE(TXT_LIST_EMPTY);
                if (number(SLOT_PRESET) == 0)
                {
                    if (stored == 1 && !m_numberSaid) return to(POST_ACTION);
                    REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_SELECT_LINE, 0, 0, 0);
                    PROMPT(TXT_SELECT_ENTRY_REQUEST);
                    return again(FB_PRESET_LISTEN);
                }
                FETCH((occupied), Ent_Presets_Position_IsAvailable, number(SLOT_PRESET));
                if (occupied) return to(POST_ACTION);
                PROMPT(TXT_PRESET_EMPTY, "sds_entry_number", number(SLOT_PRESET));
                clear(SLOT_PRESET);
                return to(PRE_ACTION);
            }
            BLOCK(FB_PRESET_LISTEN)
            {
                FETCH((audioSource), HMI_AudioContext_Get);
                setFlag(dyn_Ent_Radio_AM_Active, audioSource == AUDIO_AM);
                setFlag(dyn_Ent_Radio_DAB_Active, audioSource == AUDIO_DAB);
                setFlag(dyn_Ent_Radio_FM_Active, audioSource == AUDIO_FM);
                setFlag(dyn_Ent_Radio_SDARS_Active, audioSource == AUDIO_SATELLITE_RADIO);
                return listen({
                    .intents = {{LINE_NUMBER_MEDIUM, to(ENTERED_BY_INTENT)},
                                {intent::Radio_SetRadioStationbyChannelSlot, to(ENTERED_BY_INTENT)},
                                {intent::Radio_SetRadioStationbyPresetNumber, to(ENTERED_BY_INTENT)},
                                {intent::Radio_SetRadioStationbyPresetNumberSlot, to(ENTERED_BY_INTENT)}},
                    .groups = {{group::RADIO_SAVED_STATIONS, 100},
                               {group::RADIO_ACTIVE, 50},
                               {group::BASIC_COMMANDS, 1},
                               {group::RADIO_AM, 50, audioSource == AUDIO_AM},
                               {group::RADIO_DAB_DMB, 50, audioSource == AUDIO_DAB},
                               {group::RADIO_FM, 50, audioSource == AUDIO_FM},
                               {group::RADIO_SDARS, 50, audioSource == AUDIO_SATELLITE_RADIO}},
                    .help = {{1, TXT_HELP_PRESETS}},
                });
            }

            BLOCK(END) FINISH();
            BLOCK(ANNOUNCE_CURRENT)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_RADIO_PRESETS, CURRENT_PRESET_BUTTON, 0);
                FETCH((position, station, tuned), Ent_Presets_Get_StationName_And_Position);
                CLOSE(tuned ? TXT_PRESET_STATION_TUNED : TXT_PRESET_STATION, "sds_station_name", spoken(station),
                      "sds_entry_number", position);
            }
        }
    }

    // Plays the station and announces it as the tuner knows it: by its name, its frequency or only its position. The name
    // may come as it sounds.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static Text station, sound, name;
        static bool tuned, named;
        static int kind;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, PLAY)
            {
                FETCH((station, tuned, named, kind, sound), Ent_Presets_Position_Play, number(SLOT_PRESET));
                if (!tuned && station.empty()) CLOSE(TXT_PRESET, "sds_entry_number", number(SLOT_PRESET));
                if (!tuned)
                    CLOSE(TXT_PRESET_STATION, "sds_station_name", spoken(station), "sds_entry_number", number(SLOT_PRESET));
                if (station.empty() && sound.empty()) CLOSE(TXT_PRESET_TUNED, "sds_entry_number", number(SLOT_PRESET));

                name = sound.empty() ? spoken(station) : Types::Utilities::AddPhoneticsTags(sound);
                if (number(SLOT_PRESET) == 0) CLOSE(TXT_ONLY_PRESET_TUNED, "sds_station_name", name);
                if (sound.empty() && !named && isOneOf(kind, AM_FREQUENCY, FREQUENCY, FREQUENCY_2))
                {
                    set(SLOT_STATION_FREQUENCY, station);
                    CLOSE(kind == AM_FREQUENCY ? TXT_PRESET_AM_FREQUENCY_TUNED : TXT_PRESET_FREQUENCY_TUNED, "sds_frequency",
                          station, "sds_entry_number", number(SLOT_PRESET));
                }
                CLOSE(TXT_PRESET_STATION_TUNED, "sds_station_name", name, "sds_entry_number", number(SLOT_PRESET));
            }
        }
    }
};
DIALOG_STATE(Ent_Presets)
} // namespace Speech
