// Radio and TV: which band a request leads to, which station is tuned and how it is announced, presets and favourites.

#include "dialogs.h"
#include "speechdialog/common/radio.h"

using namespace Speech;
using headunit::Answer;

namespace
{
// Runs the radio and TV dialogs against a simulated unit and compares the text record of what they
// request, say and listen for. A test first sets the unit's codings, answers, screen or slots,
// then runs a dialog in one of its states and checks the record, or just its outcome. GoogleTest
// builds a new fixture for each test, but within a test the unit keeps what was set, so the order
// of calls matters and a later step may build on an earlier one.
class Radio : public Dialogs
{
protected:
    Radio()
    {
        // FM has no coding here and can still be reached. The other bands depend on this set: once
        // it is cleared, a request to play one of them ends in TXT_FUNCTION_NOT_AVAILABLE.
        unit.codings = {CODING_RADIO_AM, CODING_RADIO_DAB, CODING_RADIO_SDARS, CODING_RADIO_TRAFFIC};
        unit.variants[res_SPEECHMODE_SHORT_ACTIVE] = 1;
    }

    // Call it before the dialog runs, as the source is asked for during the run. The answer holds
    // until it is replaced.
    void playing(int audioSource) { unit.answer(request::HMI_AudioContext_Get, {.results = {audioSource}}); }

    // Adds the heard values to the dialog's slots without clearing older ones, so two calls in a
    // row show what a dialog does with leftovers. It returns the whole record.
    std::string say(dialog::Id dialog, const SlotValues& heard = {})
    {
        for (const auto& [slot, value] : heard) unit.slotsOf(dialog).setSlot(slot, value);
        return run(dialog, ENTERED_BY_INTENT);
    }
    // Where a request leads, or what it says last.
    std::string outcomeOf(dialog::Id dialog, const SlotValues& heard)
    {
        // Has to come before say() fills the slots. Without it, a loop over cases would carry the
        // values of one row into the next. Slots other than the recognised ones keep their
        // contents.
        unit.slotsOf(dialog).recogniserSlots().clear();
        return outcome(say(dialog, heard));
    }
};

// Recognised slots hold text, so the number is written out: BAND_AM_2 becomes the single item "6".
SlotValues band(int band) { return {{SLOT_RECOG_RADIO_BAND, {{std::to_string(band).c_str()}}}}; }
} // namespace

TEST_F(Radio, spokenBandLeadsToItsDialog)
{
    // One expectation serves both requests to show something, the other the request for a
    // frequency. AM and FM carry on to their question for a frequency and DAB just opens, while
    // satellite and traffic refuse one although their codings are set.
    const struct
    {
        int band;
        const char *shown, *frequency;
    } cases[] = {
        {BAND_AM, "-> Ent_AM PRE_ACTION", "-> Ent_AM PRE_ACTION FB_AM_FROM_FREQUENCY"},
        {BAND_AM_2, "-> Ent_AM PRE_ACTION", "-> Ent_AM PRE_ACTION FB_AM_FROM_FREQUENCY"},
        {BAND_FM, "-> Ent_FM PRE_ACTION", "-> Ent_FM PRE_ACTION FB_FM_FROM_FREQUENCY"},
        {BAND_DAB, "-> Ent_DAB PRE_ACTION", "-> Ent_DAB PRE_ACTION"},
        {BAND_SATELLITE, "-> Ent_SDARS PRE_ACTION", "System_Prompt_Execute TXT_FUNCTION_NOT_AVAILABLE, 0, 0, true"},
        {BAND_TRAFFIC, "-> Ent_TRF PRE_ACTION", "System_Prompt_Execute TXT_FUNCTION_NOT_AVAILABLE, 0, 0, true"},
    };
    for (const auto& [number, shown, frequency] : cases)
    {
        EXPECT_EQ(outcomeOf(dialog::Ent_ShowRadio, band(number)), shown);
        EXPECT_EQ(outcomeOf(dialog::Ent_ShowRadioStations, band(number)), shown);
        EXPECT_EQ(outcomeOf(dialog::Ent_SelectFrequency, band(number)), frequency);
    }
}

// An audio source is no band: the collection, which is the fifth, does not show the traffic radio. The tuner plays that
// here.
TEST_F(Radio, withoutABandTheOneThatPlaysIsMeant)
{
    // With a radio source both requests lead to that band. With any other source in the table they
    // part: selecting a station follows the band the tuner reports, showing the stations goes to
    // the general selection.
    const struct
    {
        int source;
        const char *station, *stations;
    } cases[] = {
        {AUDIO_AM, "-> Ent_AM PRE_ACTION", "-> Ent_AM PRE_ACTION"},
        {AUDIO_FM, "-> Ent_FM PRE_ACTION", "-> Ent_FM PRE_ACTION"},
        {AUDIO_DAB, "-> Ent_DAB PRE_ACTION", "-> Ent_DAB PRE_ACTION"},
        {AUDIO_SATELLITE_RADIO, "-> Ent_SDARS PRE_ACTION", "-> Ent_SDARS PRE_ACTION"},
        {AUDIO_MUSIC_COLLECTION, "-> Ent_TRF PRE_ACTION", "-> Ent_Selection DEFAULT FB_ENT_SOURCE_LISTEN"},
        {AUDIO_USB, "-> Ent_TRF PRE_ACTION", "-> Ent_Selection DEFAULT FB_ENT_SOURCE_LISTEN"},
    };
    for (const auto& [source, station, stations] : cases)
    {
        // The init capture copies the value, because C++17 does not let a lambda capture a
        // structured binding by its plain name. The copy also keeps the function independent of
        // the loop variable for as long as it stays set.
        unit.improvise = [source = source](const std::string& request) -> std::optional<Answer>
        {
            if (request == "HMI_AudioContext_Get") return Answer{.results = {source}};
            // The tuner reports traffic in every row, so the rows with a radio source also prove
            // that the audible source counts before the tuner's answer.
            if (request == "Radio_Tuner_Play") return Answer{.results = {Text("98"), Text("Uno"), int(BAND_TRAFFIC)}};
            return std::nullopt;
        };
        EXPECT_EQ(outcomeOf(dialog::Ent_SelectStation, {}), station);
        EXPECT_EQ(outcomeOf(dialog::Ent_ShowRadioStations, {}), stations);
    }
}

TEST_F(Radio, listensForTheStationsOfTheBandThatPlays)
{
    // Returns the full record instead of the outcome, since the list of what is listened for is
    // what matters here.
    const auto listening = [this](int source)
    {
        playing(source);
        return run(dialog::Ent_ShowRadio, PRE_ACTION);
    };
    // Inserted and not assigned, so the band codings of the fixture stay in force. The AM list
    // expected below, with RADIO_AM_JAPAN at its head, holds with this coding set.
    unit.codings.insert(CODING_SPEECH_VARIANT_63);
    // The trailing comma leaves the rest of the list open. The AM case pins the list to its end,
    // with the help text that follows.
    expectPart(listening(AUDIO_DAB), "listens for RADIO_DAB_DMB 100, ");
    expectPart(listening(AUDIO_AM),
               "listens for RADIO_AM_JAPAN 100, RADIO_AM 100, RADIO_ACTIVE 50, BASIC_COMMANDS 1, TOPLEVEL 50, "
               "BASIC_COMMANDS 50\n    help TXT_HELP_ENT_MENU\n");
    // TOPLEVEL directly after "listens for" proves that no stations of any band come first when
    // the collection plays.
    expectPart(listening(AUDIO_MUSIC_COLLECTION), "listens for TOPLEVEL 50, BASIC_COMMANDS 50\n");
}

TEST_F(Radio, asksForAStationOnlyWhereThereIsAChoice)
{
    // The three bands share one request for the number of stations, and the counts 0, 1 and 2
    // cover both limits: none gives a refusal, one ends the dialog without a question, and only
    // from two on is there something to ask.
    for (const auto dialog : {dialog::Ent_AM, dialog::Ent_FM, dialog::Ent_DAB})
    {
        unit.answer(request::Ent_Radio_Get_StationCount, {.results = {0}});
        EXPECT_EQ(outcome(run(dialog, DEFAULT)), "System_Prompt_Execute TXT_NO_STATION, 0, 0, true");
        unit.answer(request::Ent_Radio_Get_StationCount, {.results = {1}});
        expectPart(run(dialog, DEFAULT), "= 1\n  FINISHED\n");
        unit.answer(request::Ent_Radio_Get_StationCount, {.results = {2}});
        expectPart(run(dialog, DEFAULT), "listens for RADIO_");
    }
}

TEST_F(Radio, playsWhatTheVehicleCanReceive)
{
    const auto play = [this](int number) { return outcomeOf(dialog::Ent_PlayRadio, band(number)); };
    // Traffic enters its dialog at PRE_ACTION, the other bands go straight to the announcement at
    // POST_ACTION. The number 7 belongs to no band dialog and gets the general radio prompt.
    const struct
    {
        int band;
        const char* announcement;
    } cases[] = {
        {BAND_AM, "-> Ent_AM POST_ACTION FB_AM_STATION_PROMPT"},
        {BAND_AM_2, "-> Ent_AM POST_ACTION FB_AM_STATION_PROMPT"},
        {BAND_FM, "-> Ent_FM POST_ACTION FB_FM_STATION_PROMPT"},
        {BAND_DAB, "-> Ent_DAB POST_ACTION FB_DAB_STATION_PROMPT"},
        {BAND_SATELLITE, "-> Ent_SDARS POST_ACTION FB_SDARS_STATION_PROMPT"},
        {BAND_TRAFFIC, "-> Ent_TRF PRE_ACTION"},
        {7, "System_Prompt_Execute TXT_RADIO, 0, 0, true"},
    };
    for (const auto& [number, announcement] : cases)
    {
        // The tuner reports the same band as was asked for, so each announcement fits the band
        // that now plays.
        unit.answer(request::Radio_Tuner_Play, {.results = {Text("98.5"), Text("Uno"), number}});
        EXPECT_EQ(play(number), announcement);
    }
    // From here on only the codings differ. The tuner's last answer, band 7, is still set and
    // would lead to TXT_RADIO, so a refusal cannot be mistaken for it. FM is left out because it
    // needs none of the codings.
    unit.codings.clear();
    for (const Band missing : {BAND_AM, BAND_AM_2, BAND_DAB, BAND_SATELLITE, BAND_TRAFFIC})
        EXPECT_EQ(play(missing), "System_Prompt_Execute TXT_FUNCTION_NOT_AVAILABLE, 0, 0, true");
}

TEST_F(Radio, aBandPlaysItself)
{
    // Sets the dialog's own band slot, not the recognised one, and starts at PRE_ACTION, where the
    // dialog asks the tuner to play.
    const auto plays = [this](dialog::Id dialog, int band)
    {
        unit.slotsOf(dialog).setSlotValue(SLOT_RADIO_BAND, band);
        return run(dialog, PRE_ACTION);
    };
    // An AM dialog without a band plays 1 and accepts 6 as its second band. The FM dialog plays 2
    // even if the slot names DAB, so a band left by another dialog does no harm.
    expectPart(plays(dialog::Ent_AM, BAND_NONE), "Radio_Tuner_Play 1\n");
    expectPart(plays(dialog::Ent_AM, BAND_AM_2), "Radio_Tuner_Play 6\n");
    expectPart(plays(dialog::Ent_FM, BAND_DAB), "Radio_Tuner_Play 2\n");
}

// A slot that an utterance has no value for keeps what it holds.
TEST_F(Radio, whatWasSaidBeforeDoesNotCount)
{
    // Uses say() because outcomeOf() would clear the slots and hide the effect. DAB is still in
    // the slot at the second call, which must offer the radio stations instead of opening DAB
    // again.
    expectPart(say(dialog::Ent_ShowRadio, band(BAND_DAB)), "-> Ent_DAB PRE_ACTION");
    expectPart(say(dialog::Ent_ShowRadio), "TXT_RADIO_STATIONS");

    // The only candidate has key 17 and so has the station that plays, which leaves nothing to
    // switch to. The station number 4 is planted before each genre request; Ent_FM must afterwards
    // announce plain FM radio and not act on that number.
    unit.answer(request::Radio_CurrentStation, {.results = {17, 0, 0}});
    unit.setStateSlot(SLOT_STATION_NUMBER, {{"4"}});
    expectPart(say(dialog::Ent_SetRadioStationByGenre,
                   {{SLOT_RECOG_CANDIDATE_BAND, {{"2"}}}, {SLOT_RECOG_STATION_KEY_1, {{"17"}}}}),
               "TXT_ONLY_STATION_OF_GENRE");
    expectPart(run(dialog::Ent_FM, DEFAULT), "TXT_FM_RADIO");
    unit.setStateSlot(SLOT_STATION_NUMBER, {{"4"}});
    expectPart(say(dialog::Ent_SetRadioStationByGenre), "TXT_NO_STATION_OF_GENRE");
    expectPart(run(dialog::Ent_FM, DEFAULT), "TXT_FM_RADIO");

    // Nearly every value is different, so two arguments swapped in the request would show up in
    // the record.
    expectPart(say(dialog::Ent_SaveStationByName, {{SLOT_RECOG_HD_SUBSTATION, {{"2"}}},
                                                   {SLOT_RECOG_CANDIDATE_FREQUENCY, {{"98.5"}}},
                                                   {SLOT_RECOG_STATION_KEY_1, {{"31"}}},
                                                   {SLOT_RECOG_CANDIDATE_BAND, {{"3"}}},
                                                   {SLOT_RECOG_STATION_KEY_2, {{"32"}}},
                                                   {SLOT_RECOG_STATION_NUMBER, {{"4"}}},
                                                   {SLOT_RECOG_STATION_NAME, {{"Uno"}}},
                                                   {SLOT_RECOG_STATION_KEY_3, {{"33"}}},
                                                   {SLOT_RECOG_TV_STATION, {{"5"}}},
                                                   {SLOT_RECOG_STATION_TEXT, {{"Radio Uno"}}}}),
               "Ent_Presets_Start_Saving 2, u\"98.5\", 31, 3, 32, 4, u\"Uno\", 33, 5, u\"Radio Uno\"\n");
    // The same request with nothing heard must pass 0 for each number and an empty text for each
    // string, although the ten values above were never cleared by the test.
    expectPart(say(dialog::Ent_SaveStationByName), "Ent_Presets_Start_Saving 0, u\"\", 0, 0, 0, 0, u\"\", 0, 0, u\"\"\n");

    // A key from an earlier selection is planted here. A spoken frequency must win over it, so the
    // keys in the request are 0 and not 17.
    unit.slotsOf(dialog::Ent_FM).setSlotValue(SLOT_STATION_KEY_1, 17);
    expectPart(say(dialog::Ent_FM, {{SLOT_RECOG_FREQUENCY, {{"98.5"}}}}), "Radio_FM_SelectStation u\"98.5\", 0, 0, 0\n");
}

TEST_F(Radio, skipsStationsWhileTheRadioPlays)
{
    // The count arrives as text and may be negative to skip backwards. AUDIO_OTHER_RADIO passes as
    // a playing radio, while USB is refused whatever the count.
    const auto skip = [this](int source, const char* stations)
    {
        playing(source);
        return outcomeOf(dialog::Ent_SkipStation, {{SLOT_RECOG_COUNT, {{stations}}}});
    };
    EXPECT_EQ(skip(AUDIO_FM, "1"), "System_Prompt_Execute TXT_STATION_SKIPPED, 0, 0, true");
    EXPECT_EQ(skip(AUDIO_OTHER_RADIO, "-1"), "System_Prompt_Execute TXT_STATIONS_SKIPPED, 0, 0, true");
    EXPECT_EQ(skip(AUDIO_USB, "1"), "System_Prompt_Execute TXT_NO_RADIO_PLAYS, 0, 0, true");
}

// The same name is heard on AM and FM. On the screens of FM, FM is meant; if the candidates cannot be told apart, the first
// one is taken.
TEST_F(Radio, prefersFmOnItsScreens)
{
    // The two slots run in parallel: the first name belongs to band 1, AM, and the second to band
    // 2, FM.
    const SlotValues heard = {{SLOT_RECOG_STATION_NAME, {{"Uno", "Uno FM"}}}, {SLOT_RECOG_CANDIDATE_BAND, {{"1", "2"}}}};
    unit.screen = HMI_GC_AM;
    EXPECT_EQ(outcomeOf(dialog::Ent_SelectStation, heard), "-> Ent_AM DEFAULT");
    unit.screen = HMI_GC_FM_FREQUENCY;
    EXPECT_EQ(outcomeOf(dialog::Ent_SelectStation, heard), "-> Ent_FM DEFAULT");
    // A failing filter leaves the candidates undivided. The screen is still that of FM, yet the
    // first candidate, on AM, is taken.
    unit.answer(request::Gen_Search_Result_Filter, {.code = 7});
    EXPECT_EQ(outcomeOf(dialog::Ent_SelectStation, heard), "-> Ent_AM DEFAULT");
}

TEST_F(Radio, drawsAnotherStationOfTheGenreThanTheOneThatPlays)
{
    // Read by position: keys 11 and 12 are FM stations, 13 is on DAB.
    const SlotValues jazz = {{SLOT_RECOG_CANDIDATE_BAND, {{"2", "2", "3"}}},
                             {SLOT_RECOG_STATION_KEY_1, {{"11", "12", "13"}}}};
    std::set<int> drawn;
    // The chance runs from 0 to 2147483647, the greatest 32-bit int, and the square of 46341
    // already exceeds that. Whatever the draw computes from it must still land on a valid
    // candidate.
    for (const int chance : {0, 1, 2, 3, 5, 46341, 65536, 2147483647})
        for (const int playing : {11, 12, 13})
        {
            unit.chance = chance;
            unit.answer(request::Radio_CurrentStation, {.results = {playing, 0, 0}});
            const std::string record = outcomeOf(dialog::Ent_SetRadioStationByGenre, jazz);
            // The drawn key is read through Ent_FM even when the station is on DAB, so the test
            // relies on the band dialogs seeing the same station slots.
            const int key = unit.slotsOf(dialog::Ent_FM).getIntValueFromSlotByIndex(SLOT_STATION_KEY_1, 1);
            EXPECT_EQ(record, key == 13 ? "-> Ent_DAB DEFAULT" : "-> Ent_FM DEFAULT");
            EXPECT_NE(key, playing);
            drawn.insert(key);
        }
    // Over the 24 runs each station must turn up at least once. A draw that merely avoided the
    // current station by a fixed choice could pass the checks above but not this one.
    EXPECT_EQ(drawn, (std::set{11, 12, 13}));
}

// It plays no music, and no band dialog may take it for a station of its own.
TEST_F(Radio, offersAChoiceInPlaceOfATrafficStation)
{
    unit.answer(request::Radio_CurrentStation, {.results = {0, 0, 0}});
    const std::string outcome = outcomeOf(dialog::Ent_SetRadioStationByGenre,
                                          {{SLOT_RECOG_CANDIDATE_BAND, {{"5"}}}, {SLOT_RECOG_FREQUENCY, {{"1620"}}}});
    EXPECT_EQ(outcome, "-> Ent_SelectStation PRE_ACTION");
    // Leading elsewhere is not enough: the heard 1620 must not have reached the station slot that
    // a band dialog reads.
    EXPECT_EQ(unit.slotsOf(dialog::Ent_FM).getNumberOfItemsInSlot(SLOT_STATION_FREQUENCY), 0u);
}

TEST_F(Radio, tunesASatelliteChannelByItsNumber)
{
    // Each call starts with cleared recognised slots, so the name "Blues" of the first case does
    // not reach those that give only a number.
    const auto tune = [this](const SlotValues& heard, const Answer& answer)
    {
        unit.answer(request::Radio_SDARS_SetStationByIndex, answer);
        return outcomeOf(dialog::Ent_SDARS, heard);
    };
    const SlotValues channel = {{SLOT_RECOG_CANDIDATE_CHANNEL, {{"17"}}}};
    SlotValues named = channel;
    named[SLOT_RECOG_CHANNEL_NAME] = {{"Blues"}};

    // A name, if heard, is announced in place of the number; otherwise the number 17 itself is
    // spoken.
    EXPECT_EQ(tune(named, {.results = {false, false}}),
              "System_Prompt_Execute TXT_SDARS_CHANNEL, 0, 0, true, \"sds_radio_channel\", u\"<6>Blues</>\"");
    EXPECT_EQ(tune(channel, {.results = {false, false}}),
              "System_Prompt_Execute TXT_SDARS_CHANNEL, 0, 0, true, \"sds_radio_channel\", u\"17\"");
    // Both flags are set here and the first one decides. The next case sets only the second.
    EXPECT_EQ(tune(channel, {.results = {true, true}}), "System_Prompt_Execute TXT_CHANNEL_FIRST_FLAG, 0, 0, true");
    EXPECT_EQ(tune(channel, {.results = {false, true}}), "System_Prompt_Execute TXT_CHANNEL_SECOND_FLAG, 0, 0, true");
    // A code other than 0 stands for failure, and the answer then carries no flags to read.
    EXPECT_EQ(tune(channel, {.code = 54}), "System_Prompt_Execute TXT_STATION_NOT_TUNED, 0, 0, true");
}

TEST_F(Radio, announcesAPresetAsTheTunerKnowsIt)
{
    const Text none, uno = "Uno", sound = "u:no", frequency = "98.5";
    // The values of an answer are, in order, the name, a flag that turns the announcement into its
    // TUNED form, a second flag, the band and the sound. A name such as "98.5" is announced as a
    // frequency, with a text of its own for band 1. The sound replaces the name only in the rows
    // that are tuned and have one. Preset 0 means that no entry number is spoken.
    const struct
    {
        int preset;
        std::vector<SDC_Params::Value> played;
        const char* announcement;
    } cases[] = {
        {4, {none, false, false, 0, none}, "TXT_PRESET, 0, 0, true, \"sds_entry_number\", 4"},
        {4,
         {uno, false, false, 0, sound},
         "TXT_PRESET_STATION, 0, 0, true, \"sds_station_name\", u\"<6>Uno</>\", \"sds_entry_number\", 4"},
        {4,
         {uno, true, false, 1, sound},
         "TXT_PRESET_STATION_TUNED, 0, 0, true, \"sds_station_name\", u\"<phonetic>u:no</>\", \"sds_entry_number\", 4"},
        {0, {uno, true, false, 1, sound}, "TXT_ONLY_PRESET_TUNED, 0, 0, true, \"sds_station_name\", u\"<phonetic>u:no</>\""},
        {0, {uno, true, false, 1, none}, "TXT_ONLY_PRESET_TUNED, 0, 0, true, \"sds_station_name\", u\"<6>Uno</>\""},
        {4,
         {frequency, true, false, 1, none},
         "TXT_PRESET_AM_FREQUENCY_TUNED, 0, 0, true, \"sds_frequency\", u\"98.5\", \"sds_entry_number\", 4"},
        {4,
         {frequency, true, false, 3, none},
         "TXT_PRESET_FREQUENCY_TUNED, 0, 0, true, \"sds_frequency\", u\"98.5\", \"sds_entry_number\", 4"},
        {4,
         {uno, true, true, 1, none},
         "TXT_PRESET_STATION_TUNED, 0, 0, true, \"sds_station_name\", u\"<6>Uno</>\", \"sds_entry_number\", 4"},
        {4, {none, true, false, 1, none}, "TXT_PRESET_TUNED, 0, 0, true, \"sds_entry_number\", 4"},
    };
    for (const auto& [preset, played, announcement] : cases)
    {
        // POST_ACTION takes the preset from this slot, has it played and words the announcement
        // from the answer set below.
        unit.slotsOf(dialog::Ent_Presets).setSlotValue(SLOT_PRESET, preset);
        unit.answer(request::Ent_Presets_Position_Play, {.results = played});
        EXPECT_EQ(outcome(run(dialog::Ent_Presets, POST_ACTION)), std::string("System_Prompt_Execute ") + announcement);
    }
}

TEST_F(Radio, storesAStationAtOneOfFortyPositions)
{
    // Puts the question again before each answer, because the previous one may have ended it. The
    // slot decides which intent is heard: a preset number or the number of a line.
    const auto answer = [this](ESlot slot, const char* position)
    {
        run(dialog::Ent_StoreStation, DEFAULT);
        return hear(slot == SLOT_RECOG_PRESET ? intent::Radio_SetRadioStationbyPresetNumberSlot
                                              : intent::Gen_SelectEntryByLineNumberMedium,
                    {{slot, {{position}}}});
    };
    // The line break after the number makes the match exact. 40 is the last position accepted and
    // 41 the first refused; 0 counts as no number, so the question is repeated.
    expectPart(answer(SLOT_RECOG_PRESET, "40"), "\n  Ent_Presets_Position_Save 40\n");
    expectPart(answer(SLOT_RECOG_LINE_NUMBER, "7"), "\n  Ent_Presets_Position_Save 7\n");
    expectPart(answer(SLOT_RECOG_PRESET, "41"), "TXT_PRESET_TOO_HIGH");
    // Heard without a new start, directly after the refusal of 41, so the question must still be
    // open at this point.
    expectPart(hear(intent::Radio_SetRadioStationbyPresetNumber), "TXT_WHICH_PRESET"); // without a number
    expectPart(answer(SLOT_RECOG_PRESET, "0"), "TXT_WHICH_PRESET");

    unit.answer(request::Ent_Presets_Position_Save, {.code = 7});
    expectPart(answer(SLOT_RECOG_PRESET, "7"), "TXT_NOT_POSSIBLE_NOW");

    // Here the failure comes at the start of saving, so the dialog refuses at PRE_ACTION, before
    // it asks for a position.
    unit.answer(request::Ent_Presets_Start_Saving, {.code = 32});
    EXPECT_EQ(outcome(run(dialog::Ent_StoreStation, PRE_ACTION)),
              "System_Prompt_Execute TXT_STATION_NOT_STORABLE, 0, 0, true");
}

// A question takes presets and channels as answers. Where they are commands again, they do what they always do.
TEST_F(Radio, commandsAreNoAnswersToAnEarlierQuestion)
{
    // The question of Ent_StoreStation would take a preset as its answer. Once Ent_Presets listens
    // instead, the same words must lead there.
    run(dialog::Ent_StoreStation, DEFAULT);
    run(dialog::Ent_Presets, DEFAULT, FB_PRESET_LISTEN);
    EXPECT_EQ(headunit::describe(unit.targetOf(intent::Radio_SetRadioStationbyPresetNumber)),
              "Ent_Presets ENTERED_BY_INTENT");
    run(dialog::Ent_SDARS, PTT);
    EXPECT_EQ(headunit::describe(unit.targetOf(intent::Radio_SetRadioStationbyChannelSlot)), "Ent_SDARS ENTERED_BY_INTENT");

    // Another dialog has run since the question, which no longer holds, so the number plays a
    // preset and does not store at it.
    run(dialog::Ent_StoreStation, DEFAULT);
    run(dialog::Ent_ShowRadio, PRE_ACTION);
    EXPECT_EQ(headunit::describe(unit.targetOf(intent::Radio_SetRadioStationbyPresetNumberSlot)),
              "Ent_Presets ENTERED_BY_INTENT");
}

TEST_F(Radio, favouritesDependOnWhatPlays)
{
    const char* const impossible = "System_Prompt_Execute TXT_NOT_POSSIBLE_NOW, 0, 0, true";
    const char* const added = "System_Prompt_Execute TXT_FAVOURITE_ADDED, 0, 0, true";
    const char* const removed = "System_Prompt_Execute TXT_FAVOURITE_REMOVED, 0, 0, true";
    // Radio stations are added by storing them or, on satellite, by a short acknowledgement, and
    // cannot be removed here. CD and USB lead to saving or importing first, yet can be removed
    // directly. Only the collection does both at once.
    const struct
    {
        int source;
        const char *add, *remove;
    } cases[] = {
        {AUDIO_FM, "-> Ent_StoreStation PRE_ACTION", impossible},
        {AUDIO_OTHER_RADIO, "-> Ent_StoreStation PRE_ACTION", impossible},
        {AUDIO_SATELLITE_RADIO, "System_Prompt_Execute TXT_SHORT_ACK, 0, 0, true", impossible},
        {AUDIO_MUSIC_COLLECTION, added, removed},
        {AUDIO_CD, "-> Ent_CD_Save PRE_ACTION", removed},
        {AUDIO_USB, "-> Ent_MusicImport_Start PRE_ACTION", removed},
        {AUDIO_OTHER_TRACKS, impossible, impossible},
    };
    for (const auto& [source, add, remove] : cases)
    {
        unit.improvise = [source = source](const std::string& request) -> std::optional<Answer>
        {
            if (request == "HMI_AudioContext_Get") return Answer{.results = {source}};
            // Editing succeeds for every source, so the differences between the rows come from the
            // source alone.
            if (request == "Ent_Edit_Favourite") return Answer{.results = {true}};
            return std::nullopt;
        };
        EXPECT_EQ(outcomeOf(dialog::Ent_AddToFavourites, {}), add);
        EXPECT_EQ(outcomeOf(dialog::Ent_DeleteFromFavourite, {}), remove);
    }
}

TEST_F(Radio, servicesNeedTheirCodings)
{
    // A null expectation means that the function is not available. The programme guide for DAB
    // needs a DAB radio besides its own coding, and TV through digital radio needs more than the
    // radio. Where both ways to TV are coded, CODING_TV wins: 2269 is pressed and not 1638.
    const struct
    {
        dialog::Id dialog;
        std::set<unsigned> codings;
        bool locked;
        const char* pressed;
    } cases[] = {
        {dialog::Ent_DAB_EWS, {CODING_EMERGENCY_WARNINGS_TV}, true, "HMI_GC_TV_SERVICES, 2282, 0"},
        {dialog::Ent_DAB_EWS, {CODING_EMERGENCY_WARNINGS_TV, CODING_RADIO_DAB}, false, nullptr},
        {dialog::Ent_DAB_EWS, {CODING_EMERGENCY_WARNINGS_DAB, CODING_RADIO_DAB_2}, true, "HMI_GC_DAB_SERVICES, 1651, 0"},
        {dialog::Ent_DAB_EPG, {CODING_DAB_EPG, CODING_RADIO_DAB}, false, "HMI_GC_DAB_SERVICES, 1648, 0"},
        {dialog::Ent_DAB_EPG, {CODING_DAB_EPG}, false, nullptr},
        {dialog::Ent_SDARS_EPG, {CODING_SDARS_EPG}, false, "HMI_GC_SDARS, 2561, 0"},
        {dialog::Ent_TV, {CODING_TV, CODING_RADIO_DAB_2, CODING_TV_VIA_DIGITAL_RADIO}, false, "HMI_GC_ENT_MENU, 2269"},
        {dialog::Ent_TV, {CODING_RADIO_DAB_2, CODING_TV_VIA_DIGITAL_RADIO}, false, "HMI_GC_ENT_MENU, 1638"},
        {dialog::Ent_TV, {CODING_RADIO_DAB_2}, false, nullptr},
        {dialog::Ent_TV_StartTVStationSearch, {CODING_TV_STATION_SEARCH}, false, "HMI_GC_TV, 2720, 0"},
    };
    for (const auto& [dialog, codings, locked, pressed] : cases)
    {
        // Assigned, so the codings of the fixture are gone and a row stands on its own set alone.
        unit.codings = codings;
        unit.improvise = [locked = locked](const std::string& request) -> std::optional<Answer>
        { return request == "HMI_Speedlock_Active" ? std::optional(Answer{.results = {locked}}) : std::nullopt; };
        // The null case has to be sorted out before the comparison, which needs a text to look
        // for.
        expectPart(run(dialog, ENTERED_BY_INTENT), pressed ? pressed : "TXT_FUNCTION_NOT_AVAILABLE");
    }
}
