/*
 * Maps what plays to a band, and a band to its dialog, its commands and the coding its reception
 * depends on. The last functions work on the slots: takeSpokenBand moves the heard band into
 * SLOT_RADIO_BAND, and mergeAmBands reads it from there, so it has to come second.
 */
#include "radio.h"

namespace Speech
{
Band bandOf(int audioContext)
{
    switch (audioContext)
    {
        case AUDIO_AM: return BAND_AM;
        case AUDIO_FM: return BAND_FM;
        case AUDIO_DAB: return BAND_DAB;
        case AUDIO_SATELLITE_RADIO: return BAND_SATELLITE;
        // BAND_NONE is 0, which lets playsRadio test the result as a truth value.
        default: return BAND_NONE;
    }
}

bool canReceive(Band band)
{
    switch (band)
    {
        case BAND_AM:
        case BAND_AM_2: return coded(CODING_RADIO_AM);
        case BAND_DAB: return coded(CODING_RADIO_DAB) || coded(CODING_RADIO_DAB_2);
        case BAND_SATELLITE: return coded(CODING_RADIO_SDARS);
        case BAND_TRAFFIC: return coded(CODING_RADIO_TRAFFIC);
        // FM and BAND_NONE both end here, so true does not prove that a band was named at all.
        default: return true;
    }
}

dialog::Id radioDialog(Band band, dialog::Id otherwise)
{
    switch (band)
    {
        case BAND_AM:
        case BAND_AM_2: return dialog::Ent_AM;
        case BAND_FM: return dialog::Ent_FM;
        case BAND_DAB: return dialog::Ent_DAB;
        case BAND_SATELLITE: return dialog::Ent_SDARS;
        case BAND_TRAFFIC: return dialog::Ent_TRF;
        default: return otherwise;
    }
}

bool stationsByName()
{
    return !coded(CODING_SPEECH_VARIANT_64) && !coded(CODING_SPEECH_VARIANT_67) && !coded(CODING_SPEECH_VARIANT_68);
}

Listening radioCommands(Band band)
{
    const auto commands = [band](group::Id stations, TextId help)
    {
        return Listening{
            .groups = {{group::RADIO_AM_JAPAN, 100, band == BAND_AM && coded(CODING_SPEECH_VARIANT_63)},
                       {stations, 100},
                       {group::RADIO_ACTIVE, 50},
                       {group::BASIC_COMMANDS, 1}},
            .help = {{1, help}},
        };
    };
    switch (band)
    {
        case BAND_AM: return commands(group::RADIO_AM, TXT_HELP_AM);
        case BAND_FM: return commands(group::RADIO_FM, stationsByName() ? TXT_HELP_FM : TXT_WHICH_FREQUENCY);
        case BAND_DAB: return commands(group::RADIO_DAB_DMB, TXT_HELP_DAB);
        case BAND_SATELLITE: return commands(group::RADIO_SDARS, TXT_WHICH_CHANNEL);
        // BAND_AM_2 and BAND_TRAFFIC have dialogs but no commands of their own here: they get an
        // empty Listening.
        default: return {};
    }
}

void forgetStation(SlotContainer& slots)
{
    for (const ESlot slot : {SLOT_STATION_FREQUENCY, SLOT_STATION_NUMBER, SLOT_STATION_NAME, SLOT_STATION_CHANNEL,
                             SLOT_STATION_LABEL, SLOT_STATION_KEY_1, SLOT_STATION_KEY_2, SLOT_STATION_KEY_3})
        slots.clearSlot(slot);
}

void takeSpokenBand(SlotContainer& slots)
{
    forgetStation(slots);
    slots.setSlotValueFromRecogSlot(SLOT_RECOG_RADIO_BAND, SLOT_RADIO_BAND, 1);
    // Cleared only after the copy, which reads it. Left filled, it could pass for a newly spoken
    // band.
    slots.clearSlot(SLOT_RECOG_RADIO_BAND);
}

void mergeAmBands(SlotContainer& slots)
{
    // With the merge coded, a slot value of 6 becomes 1; other bands stay as they are.
    if (coded(CODING_RADIO_AM_BAND_MERGE) && slots.getIntValueFromSlotByIndex(SLOT_RADIO_BAND, 1) == BAND_AM_2)
        slots.setSlotValue(SLOT_RADIO_BAND, BAND_AM);
}
} // namespace Speech
