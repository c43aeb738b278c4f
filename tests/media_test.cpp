// Media: devices and discs that cannot be used, which source and which screen a request leads to, what is said of it.

#include "dialogs.h"
#include "speechdialog/common/media.h"

using namespace Speech;
using headunit::Answer;

namespace
{
// Last step of a dialog that ends by speaking. waits fills the prompt's last argument:
// says("TXT_USB_STATUS_13", false) gives "System_Prompt_Execute TXT_USB_STATUS_13, 0, 0, false".
// The text is copied as it stands, so a bare name such as Ent_Mute works too.
std::string says(const std::string& text, bool waits = true)
{
    return "System_Prompt_Execute " + text + ", 0, 0, " + (waits ? "true" : "false");
}
const std::string notAvailable = says("TXT_FUNCTION_NOT_AVAILABLE");
const std::string notPossibleNow = says("TXT_NOT_POSSIBLE_NOW");

class Media : public Dialogs
{
protected:
    // No coding for discs or Bluetooth is among these, which is why playing from either is refused
    // until a test sets other codings.
    Media()
    {
        unit.codings = {CODING_MEDIA, CODING_USB, CODING_USB_2, CODING_SNAP_IN, CODING_USB_IMPORT};
        unit.variants[res_SPEECHMODE_SHORT_ACTIVE] = 1;
    }

    // Answers these requests alike from now on.
    void always(std::map<std::string, Answer> answers)
    {
        // Each call replaces the function set before, with all its answers; an empty map therefore
        // takes them back. A request that is not in the map gets std::nullopt. The map is moved
        // into the function, which outlives this call.
        unit.improvise = [answers = std::move(answers)](const std::string& request) -> std::optional<Answer>
        {
            const auto found = answers.find(request);
            return found == answers.end() ? std::nullopt : std::optional(found->second);
        };
    }
    std::string enter(dialog::Id dialog, const SlotValues& heard = {})
    {
        // Replaces everything heard before, also with the default of nothing heard. A test that
        // wants to see what a dialog left behind calls run instead.
        unit.slotsOf(dialog).recogniserSlots() = heard;
        return run(dialog, ENTERED_BY_INTENT);
    }
};
} // namespace

TEST_F(Media, devicesTellWhyTheyCannotBeUsed)
{
    const struct
    {
        int status;
        const char* said;
    } cases[] = {{12, "TXT_SHORT_ACK"},     {13, "TXT_USB_STATUS_13"},   {14, "TXT_USB_STATUS_14"},
                 {15, "TXT_USB_STATUS_15"}, {37, "TXT_NO_MUSIC_STORED"}, {39, "TXT_USB_STATUS_39"},
                 {40, "TXT_USB_STATUS_40"}};
    for (const auto& [status, said] : cases)
    {
        always({{"Ent_USB_Check_Status", {.code = status}}});
        // Status 15 sends the first port on to the second, which speaks it in the loop below and
        // passes nothing on. The other statuses are spoken at once.
        EXPECT_EQ(outcome(enter(dialog::Ent_USB)), status == 15 ? "-> Ent_USB2 PRE_ACTION" : says(said, false));
        for (const auto dialog : {dialog::Ent_USB2, dialog::Ent_SnapIn})
            EXPECT_EQ(outcome(enter(dialog)), says(said, false));
    }
}

TEST_F(Media, asksWhatToPlayOnlyInAFullDialog)
{
    for (const auto dialog : {dialog::Ent_USB, dialog::Ent_USB2, dialog::Ent_SnapIn, dialog::Ent_MusicCollection})
    {
        unit.variants[res_Speech_Dialog_Reduced] = 0;
        // The arrow is part of the match: the question has to be followed at once by a hand-over.
        EXPECT_NE(enter(dialog).find("TXT_WHAT_TO_PLAY, 0, 0, true\n  -> "), std::string::npos);
        EXPECT_TRUE(unit.listening());
        unit.variants[res_Speech_Dialog_Reduced] = 1;
        EXPECT_EQ(enter(dialog).find("TXT_WHAT_TO_PLAY"), std::string::npos);
        EXPECT_FALSE(unit.listening());
    }
    unit.codings.clear();
    for (const auto dialog : {dialog::Ent_USB, dialog::Ent_USB2, dialog::Ent_SnapIn, dialog::Ent_MusicCollection})
        EXPECT_EQ(outcome(enter(dialog)), notAvailable);
    // With the first port coded and the second not, the text of status 15 is spoken with true at
    // the end; when Ent_USB_Check_Status reports 15, it ends in false.
    unit.codings = {CODING_USB};
    EXPECT_EQ(outcome(enter(dialog::Ent_USB2)), says("TXT_USB_STATUS_15"));
}

TEST_F(Media, playsTheSourceThatIsNamed)
{
    const auto play = [this](int source, std::map<std::string, Answer> answers = {})
    {
        // Called even without answers, so that those given for an earlier source are gone.
        always(std::move(answers));
        // The slot takes text, hence the conversion. The temporary string lives until the end of
        // this full expression, so its c_str() stays valid throughout the call of enter.
        return enter(dialog::Ent_PlayMusicBySource, {{SLOT_RECOG_SOURCE_TO_PLAY, {{std::to_string(source).c_str()}}}});
    };
    // Both USB ports are announced alike. CD and Bluetooth are refused for want of their codings,
    // which are set further down.
    const struct
    {
        int source;
        std::string outcome;
    } cases[] = {
        {SOURCE_MUSIC_COLLECTION, says("TXT_PLAYS_MUSIC_COLLECTION")},
        {SOURCE_USB, says("TXT_PLAYS_USB")},
        {SOURCE_USB_2, says("TXT_PLAYS_USB")},
        {SOURCE_SNAP_IN, says("TXT_PLAYS_SNAP_IN")},
        {SOURCE_AUX, says("Ent_ShowAux")},
        {SOURCE_BLUETOOTH, notAvailable},
        {SOURCE_CD, notAvailable},
        {SOURCE_STREAMVALE, "-> Ent_Streamvale PRE_ACTION"},
        {SOURCE_CARPLAY, "-> Gen_CarPlay DEFAULT FB_CARPLAY_MUSIC"},
    };
    for (const auto& [source, expected] : cases) EXPECT_EQ(outcome(play(source)), expected);
    EXPECT_NE(play(SOURCE_NONE).find("TXT_MEDIA_SOURCE_QUESTION"), std::string::npos);

    // The device may be at the other port. That is looked up once.
    const std::string otherPort = play(SOURCE_USB, {{"Ent_USB_Check_Status", {.code = 15}}});
    // Check 2 fails with 15, and the source slot changes to 7 for the other port.
    EXPECT_NE(otherPort.find("Ent_USB_Check_Status 2 ! 15\n  SLOT_MEDIA_SOURCE := \"7\"\n"), std::string::npos);
    // The other port reports 15 as well, since always answers alike. Switching once more would
    // lead back to the first port, so the run has to end with the status.
    EXPECT_EQ(outcome(otherPort), says("TXT_USB_STATUS_15", false));

    // Replaces the codings: USB, the snap-in and the import are gone, discs and Bluetooth audio
    // are there.
    unit.codings = {CODING_CD_2, CODING_BLUETOOTH_AUDIO};
    // kind is the result of the check and status its code. Status 1 leaves the choice of the text
    // to the kind: 2 gives TXT_PLAYS_CD_KIND_2. Status 17 is spoken even with kind 1, which would
    // otherwise play.
    const auto disc = [&](int kind, int status = 1) {
        return outcome(play(SOURCE_CD, {{"Ent_CD_Check_Status", {.code = status, .results = {kind}}}}));
    };
    EXPECT_EQ(disc(0), notPossibleNow);
    EXPECT_EQ(disc(1), says("TXT_PLAYS_CD"));
    EXPECT_EQ(disc(2), says("TXT_PLAYS_CD_KIND_2"));
    EXPECT_EQ(disc(3), says("TXT_PLAYS_CD_KIND_3"));
    EXPECT_EQ(disc(1, 17), says("TXT_CD_STATUS_17", false));

    // Music plays only if all three are right. Without a paired device, or with audio that is not
    // usable, the dialog goes to the connections; with configuration 0 it stays and says that
    // audio is not ready.
    const auto bluetooth = [&](int paired, int configuration, bool usable)
    {
        return outcome(play(SOURCE_BLUETOOTH, {{"VoZ_Bluetooth_NumberOfDevices_Get", {.results = {1, paired}}},
                                               {"VoZ_Bluetooth_Audio_Config", {.results = {configuration, usable}}}}));
    };
    EXPECT_EQ(bluetooth(0, 1, true), "-> VoZ_Connections_Bluetooth PRE_ACTION");
    EXPECT_EQ(bluetooth(1, 1, false), "-> VoZ_Connections_Bluetooth PRE_ACTION");
    EXPECT_EQ(bluetooth(1, 0, true), says("TXT_BLUETOOTH_AUDIO_NOT_READY"));
    EXPECT_EQ(bluetooth(1, 1, true), says("TXT_PLAYS_BLUETOOTH"));

    // "Device" without a name does not mean the one before.
    EXPECT_EQ(outcome(enter(dialog::Ent_ShowMediaDevice, {{SLOT_RECOG_MEDIA_DEVICE, {{"889"}}}})), "-> Ent_USB PRE_ACTION");
    // run leaves the slots alone, where enter would empty them. If the 889 of the line above were
    // still there, this would end in Ent_USB again.
    EXPECT_EQ(outcome(run(dialog::Ent_ShowMediaDevice, ENTERED_BY_INTENT)), "-> Ent_Selection PRE_ACTION");
}

TEST_F(Media, discsAreShownAsTheyAre)
{
    // available and enabled describe the menu entry, status and kind the disc. The first cases
    // below go from the outside in: the entry, then the status, then the kind, each with the
    // earlier hurdles cleared.
    const auto show = [this](bool available, bool enabled, int status, int kind)
    {
        always({{"HMI_MenuEntry_CheckAvailable", {.results = {available, enabled}}},
                {"Ent_CD_Check_Status", {.code = status, .results = {kind}}}});
        return outcome(enter(dialog::Ent_CD_Drives));
    };
    EXPECT_EQ(show(true, false, 1, 1), notPossibleNow);
    EXPECT_EQ(show(false, true, 1, 1), notAvailable);
    EXPECT_EQ(show(true, true, 17, 1), says("TXT_CD_STATUS_17", false));
    // This run ends by listening, so its last line is the help text, blanks included.
    EXPECT_EQ(show(true, true, 1, 1), "  help TXT_HELP_CD");
    EXPECT_EQ(show(true, true, 1, 2), says("TXT_SHORT_ACK"));
    EXPECT_EQ(show(true, true, 1, 4), "HMI_MenuEntry_Activate HMI_GC_ENT_MENU, 888");
    EXPECT_EQ(outcome(enter(dialog::Ent_CD_PlayTrack)), "-> Ent_CD_Drives PRE_ACTION"); // "track", without a number
    // Set last, because from here on the snap-in takes over whatever the entry and the disc
    // report; even status 17 is not spoken.
    unit.variants[res_ent_drive_hu_ext_connected] = 1;
    EXPECT_EQ(show(false, false, 1, 1), "-> Ent_SnapIn PRE_ACTION");
    EXPECT_EQ(show(true, true, 17, 1), "-> Ent_SnapIn PRE_ACTION");
}

TEST_F(Media, importsFromTheDeviceThatPlaysOrIsShown)
{
    // started and stopped are the ends of the two commands while one source plays and one screen
    // is shown. A USB screen is enough to start while FM plays, but USB playing under the FM
    // screen is not: that is refused both ways.
    const struct
    {
        int audioSource, screen;
        std::string started, stopped;
    } cases[] = {
        {AUDIO_CD, HMI_GC_CD, "-> Ent_CD_Save PRE_ACTION", says("TXT_NOT_ON_THIS_SCREEN")},
        {AUDIO_USB, HMI_GC_USB, says("TXT_IMPORT_STARTED"), says("Ent_MusicImport_Abort")},
        {AUDIO_FM, HMI_GC_USB_2, says("TXT_IMPORT_STARTED"), says("Ent_MusicImport_Abort")},
        {AUDIO_FM, HMI_GC_CD, "-> Ent_CD_Save PRE_ACTION FB_IMPORT_BUTTON_CHECK", says("TXT_NOT_ON_THIS_SCREEN")},
        {AUDIO_SNAP_IN, HMI_GC_SNAP_IN, says("TXT_NO_MUSIC_SOURCE"), says("Ent_MusicImport_Abort")},
        {AUDIO_USB, HMI_GC_FM, says("TXT_NOT_ON_THIS_SCREEN"), says("TXT_NOT_ON_THIS_SCREEN")},
    };
    always({{"HMI_Check_Button_Visible_And_Enabled", {.results = {true, true}}}});
    for (const auto& [audioSource, screen, started, stopped] : cases)
    {
        unit.audioSource = audioSource;
        unit.screen = screen;
        // Back to 0, as the round before has left it at 1.
        unit.variants[res_ENT_MC_USB_BACKUP_IMPORT_RUNNING] = 0;
        EXPECT_EQ(outcome(enter(dialog::Ent_MusicImport_Start)), started);
        // The button that starts it would stop one that runs.
        unit.variants[res_ENT_MC_USB_BACKUP_IMPORT_RUNNING] = 1;
        // Only a start that would press the button is refused while an import runs; the other ends
        // stay the same.
        EXPECT_EQ(outcome(enter(dialog::Ent_MusicImport_Start)),
                  started == says("TXT_IMPORT_STARTED") ? notPossibleNow : started);
        // Set again, so that the abort is judged on the screen of the row, whatever the two starts
        // have opened.
        unit.screen = screen;
        EXPECT_EQ(outcome(enter(dialog::Ent_MusicImport_Abort)), stopped);
    }
    // Without a running import the screen no longer matters: the last row's FM screen is still in
    // place, yet the command passes to Ent_CDSave_Cancel.
    unit.variants[res_ENT_MC_USB_BACKUP_IMPORT_RUNNING] = 0;
    EXPECT_EQ(outcome(enter(dialog::Ent_MusicImport_Abort)), "-> Ent_CDSave_Cancel DEFAULT");
}

TEST_F(Media, viewsOfEachSource)
{
    // playlist, directory and covers open when the source itself plays. named and namedDirectory
    // open when something else plays and the driver answers the question with the intent. They can
    // differ: the playlist of USB is HMI_GC_USB, but naming it leads to HMI_GC_USB_SEARCH.
    const struct
    {
        int audioSource;
        intent::Id answer;
        std::string playlist, directory, named, namedDirectory, covers;
    } cases[] = {
        {AUDIO_MUSIC_COLLECTION, intent::Ent_ShowMusicCollection, "HMI_GC_MUSIC_COLLECTION", "HMI_GC_COLLECTION_SEARCH, 593",
         "HMI_GC_COLLECTION_SEARCH", "HMI_GC_COLLECTION_SEARCH, 593", "1172"},
        {AUDIO_USB, intent::Ent_ShowUSB, "HMI_GC_USB", "HMI_GC_USB_SEARCH, 1427", "HMI_GC_USB_SEARCH",
         "HMI_GC_USB_SEARCH, 1427", "1175"},
        {AUDIO_SNAP_IN, intent::Ent_ShowSnapin, "HMI_GC_SNAP_IN", "HMI_GC_SNAP_IN_SEARCH, 1427", "HMI_GC_SNAP_IN_SEARCH",
         "HMI_GC_SNAP_IN_SEARCH, 1427", "1178"},
        {AUDIO_USB_2, intent::Ent_ShowUSB2, "HMI_GC_USB_2", "HMI_GC_USB_2_SEARCH, 1427", "HMI_GC_USB_2",
         "HMI_GC_USB_2, 1427", "1768"},
    };
    // The added ", 0" closes the name or number: "HMI_GC_USB" matches "HMI_GC_USB, 0" and not
    // "HMI_GC_USB_SEARCH, 0".
    const auto expect = [](const std::string& opened, const std::string& record)
    { EXPECT_NE(record.find(opened + ", 0"), std::string::npos) << opened << record; };
    // Adds to the fixture's codings; an assignment would take the sources away.
    unit.codings.merge(std::set<unsigned>{CODING_COVER_FLOW, CODING_COVER_FLOW_COLLECTION, CODING_COVER_FLOW_DEVICES});
    for (const auto& [audioSource, answer, playlist, directory, named, namedDirectory, covers] : cases)
    {
        // Each round opens several screens, and the next must not start on one of them.
        unit.screen = HMI_GC_ENT_MENU;
        unit.audioSource = audioSource;
        expect("HMI_GraphicalContext_Set " + covers, enter(dialog::Ent_ShowCoverFlow));
        expect("HMI_GraphicalContext_Set " + playlist, enter(dialog::Ent_CurrentPlaylist));
        expect("HMI_GraphicalContext_Execute " + directory, enter(dialog::Ent_SearchDirectory));
        // FM is none of the four sources, so both dialogs below have to ask for one. Their records
        // are dropped; the calls are there for the question that hear answers.
        unit.audioSource = AUDIO_FM;
        enter(dialog::Ent_CurrentPlaylist);
        expect("HMI_GraphicalContext_Set " + named, hear(answer));
        enter(dialog::Ent_SearchDirectory);
        expect("HMI_GraphicalContext_Execute " + namedDirectory, hear(answer));
    }
    // The coding for covers in the collection is missing now. With the collection on screen, cover
    // flow falls back to the search for albums.
    unit.codings = {CODING_COVER_FLOW, CODING_COVER_FLOW_DEVICES};
    unit.screen = HMI_GC_MUSIC_COLLECTION;
    EXPECT_EQ(outcome(enter(dialog::Ent_ShowCoverFlow)), "-> Ent_MusicSearch_Album PRE_ACTION");

    // The two refusals differ: video from the collection is not available, from Bluetooth it is
    // not possible now.
    unit.slotsOf(dialog::Ent_PlayVideo).setSlotValue(SLOT_MEDIA_SOURCE, int(SOURCE_MUSIC_COLLECTION));
    EXPECT_EQ(outcome(run(dialog::Ent_PlayVideo, DEFAULT)), notAvailable);
    expect("HMI_GraphicalContext_Execute HMI_GC_COLLECTION_SEARCH, 589", run(dialog::Ent_PodCast, DEFAULT));
    unit.slotsOf(dialog::Ent_PlayVideo).setSlotValue(SLOT_MEDIA_SOURCE, int(SOURCE_BLUETOOTH));
    EXPECT_EQ(outcome(run(dialog::Ent_PlayVideo, DEFAULT)), notPossibleNow);
}

// Whatever the screens lead to, pressing "play" comes to an end.
TEST_F(Media, playsASelectionInAFewPresses)
{
    // With every button visible and enabled, no check can stop the pressing; the dialog has to
    // find its own end.
    always({{"HMI_Check_Button_Visible_And_Enabled", {.results = {true, true}}}});
    unit.screen = HMI_GC_USB;
    const std::string played = enter(dialog::Ent_PlaySelection);
    EXPECT_NE(played.find("HMI_GraphicalContext_Execute HMI_GC_USB, 602, 1"), std::string::npos);
    EXPECT_EQ(outcome(played), says("TXT_MUSIC_PLAYS"));

    unit.screen = HMI_GC_ALBUMS;
    const std::string stuck = enter(dialog::Ent_PlaySelection);
    EXPECT_EQ(outcome(stuck), notPossibleNow);
    // Steps are recorded on lines of their own, so this bounds the presses. The outcome alone
    // would not show a run that gave up only after hundreds.
    EXPECT_LT(std::ranges::count(stuck, '\n'), 100);
}

TEST_F(Media, entriesOfTheEntertainmentMenu)
{
    // The entry is passed as text in the recogniser's slot, as if its name had been spoken.
    const auto choose = [this](int entry) {
        return enter(dialog::Ent_ShowMenu, {{SLOT_RECOG_ENTRY_ID, {{std::to_string(entry).c_str()}}}});
    };
    always({{"HMI_Check_Button_Visible_And_Enabled", {.results = {true, true}}}});
    unit.codings = {CODING_TV_BML, CODING_RADIO_TRAFFIC, CODING_TV_VIA_DIGITAL_RADIO};
    const struct
    {
        int entry;
        std::string pressed;
    } cases[] = {
        {command::Ent_Selection_HDMI, "HMI_GC_ENT_MENU, 1767"},
        {command::Ent_Selection_Miracast, "HMI_GC_ENT_MENU, 4105"},
        {command::Ent_Selection_RSE_Remote, "HMI_GC_ENT_MENU, 5767"},
        {command::Ent_TV_BML, "HMI_GC_TV_SERVICES, 2281"},
    };
    for (const auto& [entry, pressed] : cases)
        EXPECT_NE(choose(entry).find("HMI_GraphicalContext_Execute " + pressed), std::string::npos) << entry;
    EXPECT_EQ(outcome(choose(command::Ent_TV_Subtitle)), notAvailable);
    EXPECT_EQ(outcome(choose(command::Ent_Traffic_Station_1629)), "-> Ent_TRF DEFAULT FB_TRF_FREQUENCY_1629");

    // The same entry follows the screen: on the TV services a button is pressed, on HMI_GC_DAB a
    // screen of its own is set.
    const auto displaySettings = [&](int screen)
    {
        unit.screen = screen;
        return choose(command::Ent_Radio_DAB_DisplaySettings);
    };
    EXPECT_NE(displaySettings(HMI_GC_TV_SERVICES).find("HMI_GC_TV_SERVICES, 6598"), std::string::npos);
    EXPECT_NE(displaySettings(HMI_GC_DAB).find("Set HMI_GC_DAB_DISPLAY_SETTINGS"), std::string::npos);

    // What is no entry does not repeat the last one.
    EXPECT_EQ(outcome(choose(0)), "System_Prompt_Execute int(Ent_ShowMediaMenu), 0, 0, true");
}

TEST_F(Media, tellsWhatItKnowsOfASong)
{
    // none stays empty and is used for what is not known of the song.
    const Text none, album = "Night", artist = "Ann", title = "Moon";
    // The order of the results is album, artist, title, track number. With a title, the artist
    // comes before the album. Without one, only the track number is told, even if artist and album
    // are known, and 0 counts as unknown.
    const struct
    {
        std::vector<SDC_Params::Value> song;
        const char* told;
    } cases[] = {
        {{album, artist, title, 7},
         "TXT_SONG_BY_ARTIST, 0, 1, true, \"sds_titlename\", u\"Moon\", \"sds_artistname\", u\"Ann\""},
        {{album, none, title, 7},
         "TXT_SONG_FROM_ALBUM, 0, 1, true, \"sds_titlename\", u\"Moon\", \"sds_albumtname\", u\"Night\""},
        {{none, none, title, 7}, "TXT_SONG, 0, 1, true, \"sds_titlename\", u\"Moon\""},
        {{album, artist, none, 7}, "TXT_SONG_TRACK, 0, 0, true, \"sds_titlenumber\", u\"7\""},
        {{album, artist, none, 0}, "TXT_SONG_UNKNOWN, 0, 0, true"},
    };
    for (const auto& [song, told] : cases)
    {
        always({{"Ent_GetSongInformation", {.results = song}}});
        EXPECT_EQ(outcome(enter(dialog::Ent_GetSongInformation)), std::string("System_Prompt_Execute ") + told);
    }
}

TEST_F(Media, skipsAndShufflesOnlyWhatHasTracks)
{
    unit.audioSource = AUDIO_FM;
    // The refusals differ: skipping names the missing source, shuffling is merely not possible
    // now.
    EXPECT_EQ(outcome(enter(dialog::Ent_SkipTrack)), says("TXT_NO_MUSIC_SOURCE"));
    EXPECT_EQ(outcome(enter(dialog::Ent_MusicShuffle_Off)), notPossibleNow);
    unit.audioSource = AUDIO_CD;
    // 1 and 3 choose between the singular and the plural text.
    EXPECT_EQ(outcome(enter(dialog::Ent_SkipTrack, {{SLOT_RECOG_COUNT, {{"1"}}}})), says("TXT_TRACK_SKIPPED"));
    EXPECT_EQ(outcome(enter(dialog::Ent_SkipTrack, {{SLOT_RECOG_COUNT, {{"3"}}}})), says("TXT_TRACKS_SKIPPED"));
    EXPECT_EQ(outcome(enter(dialog::Ent_MusicShuffle_On)), says("TXT_SHUFFLE_ON"));
}

// A vehicle that cannot mute takes the other meaning of what it has heard.
TEST_F(Media, muteGivesWayWhereItIsNotPossible)
{
    EXPECT_EQ(outcome(enter(dialog::Ent_Mute)), says("Ent_Mute"));
    unit.variants[res_HU_TALVIRON] = 1;
    EXPECT_EQ(outcome(enter(dialog::Ent_Mute)), notAvailable);
    // Offers a second meaning. Without one the refusal was spoken; now the dialog hands over to it
    // instead.
    unit.answer(request::System_Recognizer_Result, {.results = {1, int(intent::Ent_SkipTrack)}});
    EXPECT_EQ(outcome(enter(dialog::Ent_Mute)), "-> Ent_SkipTrack ENTERED_BY_INTENT");
}

// FM as what plays and USB as a source have the same number.
TEST_F(Media, onlyMusicOnTheSourceThatPlaysComesBeforeWhatElseWasHeard)
{
    // Source 2, USB, has been heard in both calls below; only what plays changes.
    always({{"System_WasIntentRecognized", {.results = {true}}},
            {"System_ActivateRecogSlotsForIntent", {.slots = {{SLOT_RECOG_MEDIA_SOURCE, {{"2"}}}}}},
            {"System_Recognizer_Result", {.results = {1, int(intent::Ent_SkipTrack)}}}});
    const auto dispatch = [this](int audioSource)
    {
        unit.audioSource = audioSource;
        return outcome(enter(dialog::Intent_Listener_Disambiguation));
    };
    EXPECT_EQ(dispatch(AUDIO_USB), "-> Ent_MusicSearch ENTERED_BY_INTENT FB_MUSIC_SEARCH_FROM_DISAMBIGUATION");
    // Comparing the bare numbers would take FM for the source that was heard and lead to the music
    // search here too.
    EXPECT_EQ(dispatch(AUDIO_FM), "-> Ent_SkipTrack ENTERED_BY_INTENT");
}

// "USB" answers the question for a source. When that is over, it is a command again.
TEST_F(Media, commandsAreNoAnswersToAnEarlierQuestion)
{
    // The first element names std::pair, from which the type of the list is deduced; the others
    // are converted to it.
    for (const auto& [listening, state] : {std::pair(dialog::Ent_Selection, DEFAULT),
                                           {dialog::Ent_SnapIn, DEFAULT},
                                           {dialog::Ent_CD_Drives, DEFAULT},
                                           {dialog::Ent_PlayMusicBySource, PRE_ACTION},
                                           {dialog::Start_Main_Selection, DEFAULT}})
    {
        // Opens the question again in every round, and the check after it makes sure that the
        // answer really is redirected. Without that, the last check could pass although the dialog
        // had taken nothing back.
        run(dialog::Ent_Source_Resolve, DEFAULT);
        EXPECT_EQ(headunit::describe(unit.targetOf(intent::Ent_ShowUSB)),
                  "Ent_Source_Resolve PROCESS_SLOTINPUT FB_MEDIA_SOURCE_2");
        run(listening, state);
        EXPECT_EQ(headunit::describe(unit.targetOf(intent::Ent_ShowUSB)), "Ent_USB ENTERED_BY_INTENT");
    }
}
