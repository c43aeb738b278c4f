// Starting, stopping and resuming guidance, and the popups that come up on the way.

#include "dialogs.h"

using namespace Speech;
using headunit::Answer;

namespace
{
// The two results answer HMI_Check_Button_Visible_And_Enabled in the order of its name, visible
// first and enabled second. A disabled button is therefore {true, false}: it is on the screen but
// cannot be pressed.
const Answer available{.results = {true, true}}, hidden{.results = {false, true}}, disabled{.results = {true, false}};

// The tests prepare the unit with flags, codings and queued answers, run a dialog on a screen and
// compare the text record that comes back. A record holds the requests with their answers and a
// "->" line for each step or dialog that is entered. It stops at FINISHED, where the dialog
// listens, or where it hands over to another dialog, whose own work is then not part of it.
class Guidance : public Dialogs
{
protected:
    // Without this coding the dialogs in needsNavigation only say TXT_FUNCTION_NOT_AVAILABLE, so
    // the other tests would not get as far as the steps they check.
    Guidance() { unit.codings.insert(CODING_NAVIGATION); }

    // Gives back the record of the second run only; what push-to-talk itself causes is dropped.
    // Answers that a test queues beforehand must therefore allow for both runs.
    std::string startOn(int screen)
    {
        run(dialog::DEFAULT, PTT); // the driver asks for it
        return runOn(screen, dialog::Nav_RouteGuidanceOn, PRE_ACTION);
    }
};

// Counts overlapping matches too, so "aa" is found twice in "aaa". The tests use it where the
// number matters, for example to see that a button is pressed once and not twice.
int countOf(const std::string& part, const std::string& text)
{
    int count = 0;
    // The step by one moves past the start of the last match. Without it, find would return the
    // same place for ever.
    for (std::size_t at = 0; (at = text.find(part, at)) != std::string::npos; ++at) ++count;
    return count;
}
} // namespace

TEST_F(Guidance, needsNavigation)
{
    // Takes back what the constructor of the fixture has inserted.
    unit.codings.clear();
    for (const auto dialog : {dialog::Nav_RouteGuidanceOn, dialog::Nav_RouteGuidanceOff, dialog::Nav_ResumeGuidance,
                              dialog::Nav_Map_Guidance, dialog::Nav_Map_Guidance_All_Destinations})
        EXPECT_EQ(run(dialog, PRE_ACTION), "\n  System_Prompt_Execute TXT_FUNCTION_NOT_AVAILABLE, 0, 0, true\n  FINISHED\n");
}

TEST_F(Guidance, startsByTheScreen)
{
    const struct
    {
        int screen;
        // Only the end of the record is compared, since the checks that lead to it differ from
        // screen to screen. The line break in front makes the match begin with a whole line, so
        // that a longer line with the same ending does not pass.
        const char* end;
    } cases[] = {
        {HMI_GC_GUIDANCE_MAP, "\n  -> Nav_RouteGuidanceOn DEFAULT START\n"
                              "  Nav_Map_Guidance_StartStop true\n"
                              "  -> STARTED\n"
                              "  System_Prompt_Execute TXT_GUIDANCE_STARTED, 0, 0, true\n  FINISHED\n"},
        {HMI_GC_NAV_AFTER_DEST, "\n  -> Nav_RouteGuidanceOn DEFAULT STARTED\n"
                                "  System_Prompt_Execute TXT_GUIDANCE_STARTED, 0, 0, true\n  FINISHED\n"},
        {HMI_GC_NAV_SETTINGS, "\n  -> START_FROM_SETTINGS\n"
                              "  HMI_GraphicalContext_Execute HMI_GC_NAV_SETTINGS, 1015, 0 = HMI_GC_NAV_SETTINGS\n"
                              "  System_Prompt_Execute TXT_GUIDANCE_FROM_SETTINGS, 0, 0, true\n"
                              "  System_Prompt_Execute TXT_SHORT_ACK, 0, 0, true\n  FINISHED\n"},
        {HMI_GC_NOTHING_TO_START, "\n  System_Prompt_Execute TXT_SHORT_ACK, 0, 0, true\n  FINISHED\n"},
        {HMI_GC_DEST_AMBIGUOUS, "\n  -> Nav_Address_DestAmbiguous PRE_ACTION\n"},
        {HMI_GC_LOGBOOK, "\n  -> Tvn_Logbook_Manage_Trip PRE_ACTION\n"},
        {HMI_GC_GUIDANCE_QUESTION_POPUP, "\n  -> Nav_AddSelectedAddressToRoute PRE_ACTION\n"},
    };
    // The row of the question popup needs this flag. As popupAsksWhereThereIsAChoice shows, the
    // flag makes that popup add the address to the route instead of asking the driver.
    unit.variants[dyn_Nav_OnlinePOI_SetasViaDestination] = 1;
    for (const auto& [screen, end] : cases)
    {
        const std::string started = startOn(screen);
        EXPECT_TRUE(started.ends_with(end)) << started;
    }
}

TEST_F(Guidance, startPressesTheSelectedLineAndGoesOnByTheNextScreen)
{
    const struct
    {
        int line;
        const char* pressed;
        int next;
        const char* end;
    } cases[] = {
        {4, " 6504, 4,", HMI_GC_DEST_AMBIGUOUS, "\n  -> Nav_Address_DestAmbiguous PRE_ACTION\n"},
        {-1, " 6504, 1,", HMI_GC_GUIDANCE_REFUSED,
         "\n  System_Prompt_Execute TXT_GUIDANCE_REFUSED, 0, 0, true\n  FINISHED\n"},
    };
    for (const auto& [line, pressed, next, end] : cases)
    {
        unit.answer(request::HMI_GraphicalContext_Get, {.results = {HMI_GC_POI_RESULT_LIST, 0, 0}});
        unit.answer(request::HMI_GraphicalContext_Get, {.results = {HMI_GC_POI_RESULT_LIST, 0, line}});
        // Sets the screen that the press results in. The dialog decides by that screen how to go
        // on: the ambiguous destination goes to its own dialog, the refusal is spoken and ends it.
        leadTo(next);
        const std::string started = startOn(HMI_GC_POI_RESULT_LIST);
        EXPECT_EQ(countOf(pressed, started), 1) << started;
        EXPECT_TRUE(started.ends_with(end)) << started;
    }
}

// Two buttons decide here, and the second matters only if the first is visible but disabled. A
// hidden start button means that there is no destination. With a disabled one, the accept button
// chooses: available leads to Nav_AcceptDestination, hidden again means no destination, and
// disabled means that it is not possible now.
TEST_F(Guidance, startTakesTheAddressThatIsBeingEntered)
{
    const std::string noDestination = "\n  System_Prompt_Execute TXT_NO_DESTINATION, 0, 0, true\n"
                                      "  -> Nav_SetDestinationByAddress DEFAULT FB_ADDRESS_ONESHOT_LISTEN\n";
    const struct
    {
        std::vector<Answer> buttons; // the one that starts, the one that accepts
        std::string end;
    } cases[] = {
        {{hidden}, noDestination},
        {{disabled, available}, "\n  -> Nav_AcceptDestination PRE_ACTION\n"},
        {{disabled, hidden}, noDestination},
        {{disabled, disabled}, "\n  System_Prompt_Execute TXT_NOT_POSSIBLE_NOW, 0, 0, true\n  FINISHED\n"},
    };
    for (const auto& [buttons, end] : cases)
    {
        // The answers are used up in the order in which they are queued, so the start button has
        // to come first in each row.
        for (const Answer& button : buttons) unit.answer(request::HMI_Check_Button_Visible_And_Enabled, button);
        const std::string started = startOn(HMI_GC_DEST_ENTRY_SCREEN_2);
        EXPECT_TRUE(started.ends_with(end)) << started;
    }
    // With the start button available the dialog presses it itself. The press has to lead to
    // another screen, here the map, because a screen that stays the same would be handled again,
    // as startGivesUpAfterTenPresses shows.
    unit.answer(request::HMI_Check_Button_Visible_And_Enabled, available);
    leadTo(HMI_GC_MAP);
    EXPECT_EQ(countOf("Execute HMI_GC_DEST_ENTRY_SCREEN_2, 5853, 0,", startOn(HMI_GC_DEST_ENTRY_SCREEN_2)), 1);
}

TEST_F(Guidance, startWithoutDestinationAsksForOne)
{
    // Code 49 is not treated as an ordinary failure. When starting it means that there is no
    // destination, so the driver is asked for one; when stopping, the test "stops" expects it to
    // mean that there was no guidance.
    unit.answer(request::Nav_Map_Guidance_StartStop, {.code = 49});
    EXPECT_TRUE(startOn(HMI_GC_MAP)
                    .ends_with("\n  System_Prompt_Execute TXT_NO_DESTINATION, 0, 0, true\n"
                               "  -> Nav_DestInput_NewDest PRE_ACTION FB_NEW_DEST_SCREEN\n"));
}

// Error handling lets the dialog go on after some failures. They are no success for that.
TEST_F(Guidance, isNotSaidToStartOrStopIfItDoesNot)
{
    // Needed for the second dialog. While guidance is not active, Nav_RouteGuidanceOff says so
    // without sending the request, and the failure below would never be met.
    unit.variants[res_NAVI_GUIDANCE_IS_ACTIVE] = 1;
    for (const dialog::Id request : {dialog::Nav_RouteGuidanceOn, dialog::Nav_RouteGuidanceOff})
    {
        // Queued anew in each round, because an answer serves one request only.
        unit.answer(request::Nav_Map_Guidance_StartStop, {.code = 40});
        EXPECT_TRUE(toldFailure(runOn(HMI_GC_MAP, request, PRE_ACTION)));
    }
}

TEST_F(Guidance, startOnAContactNavigatesToIt)
{
    // The driver wanted to add another one to the route, and to the office of a third.
    unit.variants[dyn_Nav_Address_SetIntermediateDestination] = 1;
    // Leftover of an earlier wish for a certain address of a contact. The record below must show
    // it emptied, or the route would lead to that kind of address for Ada as well.
    unit.setStateSlot(SLOT_ADDRESS_TYPE, {{"1"}});
    // The first result is the number of the contact. It ends up in SLOT_CONTACT as the text "17",
    // from which Com_Contacts_Navigate goes on.
    unit.answer(request::Com_Contacts_GetCurrentlySelectedContact, {.results = {17u, Text("Ada")}});
    EXPECT_TRUE(startOn(HMI_GC_CONTACT_DETAILS).ends_with(R"(
  SLOT_CONTACT := "17"
  SLOT_ADDRESS_TYPE := nothing
  dyn_Com_Contactbook_AskNavigateContact := 1
  dyn_Nav_Address_SetIntermediateDestination := 0
  -> Com_Contacts_Navigate DEFAULT
)"));
    // The code of the failure chooses the prompt: 6 gives TXT_CONTACT_RESULT_6. The dialog
    // finishes there and does not go on to navigate.
    unit.answer(request::Com_Contacts_GetCurrentlySelectedContact, {.code = 6});
    EXPECT_TRUE(startOn(HMI_GC_CONTACT_DETAILS)
                    .ends_with("\n  System_Prompt_Execute TXT_CONTACT_RESULT_6, 0, 0, true\n  FINISHED\n"));
}

// Two screens that lead to each other, directly or by way of the dialogs that speak for them.
TEST_F(Guidance, startGivesUpAfterTenPresses)
{
    const struct
    {
        int screen, other;
        // Answers to the button checks, given in turn and then from the beginning again. The third
        // row yields disabled, available, available, disabled and so on. An empty list is allowed
        // only where no button is checked, since its size is the divisor below.
        std::vector<Answer> buttons;
    } cases[] = {
        {HMI_GC_DESTINATION_DETAILS, HMI_GC_POI_DETAILS, {}},
        {HMI_GC_DESTINATION_DETAILS, HMI_GC_GUIDANCE_QUESTION_POPUP, {disabled}},
        {HMI_GC_DEST_ENTRY_SCREEN, HMI_GC_DEST_ENTRY_SCREEN, {disabled, available, available}},
    };
    for (const auto& loop : cases)
    {
        std::size_t asked = 0;
        // This refers to variables of the current round, so it has to be replaced before anything
        // is started in the next one. That is why it is set first in each round.
        unit.improvise = [&](const std::string& request) -> std::optional<Answer>
        {
            // A press changes to the other screen and the next press changes back, so the presses
            // never arrive anywhere. In the third row both screens are the same, and the press
            // simply stays where it is.
            if (request == "HMI_GraphicalContext_Execute")
                return Answer{.results = {unit.screen == loop.other ? loop.screen : loop.other}};
            if (request == "HMI_Check_Button_Visible_And_Enabled") return loop.buttons[asked++ % loop.buttons.size()];
            if (request == "Nav_AddressInput_ECEUS_GetAddressPart") return Answer{.results = {Text("Ulm")}};
            // Requests not named here are left to the usual answers of the unit.
            return std::nullopt;
        };
        unit.screen = loop.screen;
        // Not done by startOn, whose record stops where another dialog takes over. The loops run
        // through several dialogs, so the conversation is played as a whole until its end, and
        // takeRecord returns all of it.
        unit.start(dialog::DEFAULT, PTT);
        unit.say(intent::Nav_RouteGuidanceOn);
        const std::string started = unit.takeRecord();
        // The limit has to hold across dialogs. If each dialog that is entered began to count
        // anew, the second and third row would never come to an end.
        EXPECT_EQ(countOf("HMI_GraphicalContext_Execute", started), 10) << started;
        EXPECT_TRUE(started.ends_with("\n  System_Prompt_Execute TXT_NOT_POSSIBLE_NOW, 0, 0, true\n  the end\n")) << started;
    }
}

TEST_F(Guidance, startMayTakeAYesOrNo)
{
    // The press on the entry screen leads to a question with yes and no, which the dialog reads
    // out instead of reporting that guidance has started.
    leadTo(HMI_GC_GUIDANCE_YES_NO);
    EXPECT_TRUE(startOn(HMI_GC_DEST_ENTRY_CN).ends_with(R"(
  -> FB_NBEST_VOICEPAD_TEXTS
  System_VoicePad_Text_Set 0, 0, int(TXT_PAD_YES), int(TXT_PAD_NO), 0, 0
  System_Prompt_Execute TXT_YES_NO_QUESTION, 0, 0, true
  listens for QUESTION_FOR_YES_OR_NO 100, BASIC_COMMANDS 50
    Gen_NewEntry -> FB_NBEST_VOICEPAD_TEXTS
    Gen_Confirm -> YES
    Gen_Negate -> STARTED
    help TXT_HELP_YES_NO_QUESTION, TXT_YES_NO_QUESTION
)"));
    // No presses no button: the dialog goes straight to STARTED and says so. The answers that
    // follow are tried against the same question again.
    EXPECT_EQ(hear(intent::Gen_Negate), "\n  System_Prompt_Execute TXT_GUIDANCE_STARTED, 0, 0, true\n  FINISHED\n");
    // The screen that follows the press decides whether anything is said. Here the question is
    // still on display, so the dialog ends without claiming that guidance has started.
    EXPECT_EQ(hear(intent::Gen_Confirm), R"(
  HMI_GraphicalContext_Execute HMI_GC_GUIDANCE_YES_NO, 3816, 0 = HMI_GC_GUIDANCE_YES_NO
  FINISHED
)");
    // This time yes leads away from the question, and the start is announced.
    leadTo(HMI_GC_MAP);
    EXPECT_EQ(hear(intent::Gen_Confirm), R"(
  HMI_GraphicalContext_Execute HMI_GC_GUIDANCE_YES_NO, 3816, 0 = HMI_GC_MAP
  -> STARTED
  System_Prompt_Execute TXT_GUIDANCE_STARTED, 0, 0, true
  FINISHED
)");
}

TEST_F(Guidance, isOfferedForANewDestination)
{
    // Enters at the block that asks the question, as a dialog would that has just set a
    // destination. The usual entry would start guidance at once.
    const auto ask = [&](int screen)
    { return runOn(screen, dialog::Nav_RouteGuidanceOn, PRE_ACTION, FB_GUIDANCE_START_QUESTION); };

    unit.codings.insert(CODING_NAV_DEST_INPUT);
    // Serves the first question only. An available button chooses TXT_START_GUIDANCE_QUESTION_2
    // and a grammar for finer details; the second question checks no button and has to fall back
    // to the plain text and the house number.
    unit.answer(request::HMI_Check_Button_Visible_And_Enabled, available);
    EXPECT_EQ(ask(HMI_GC_DEST_ENTRY_SCREEN), R"(
  HMI_GraphicalContext_Get = HMI_GC_DEST_ENTRY_SCREEN, 0, 0
  HMI_Check_Button_Visible_And_Enabled HMI_GC_DEST_ENTRY_SCREEN, 1675, 0 = true, true
  System_Prompt_Execute TXT_START_GUIDANCE_QUESTION_2, 0, 0, true
  -> LISTEN_WITH_FINESPEC
  listens for QUESTION_FOR_YES_OR_NO 100, NAVIGATION_FINESPEC 100, BASIC_COMMANDS 50
    Gen_NewEntry -> ASK_WHAT_ELSE
    Gen_Confirm -> Nav_RouteGuidanceOn PRE_ACTION
    Gen_Negate -> ASK_WHAT_ELSE
    help TXT_HELP_YES_NO, TXT_FINESPEC_QUESTION
)");
    // What a button of another screen was like is forgotten.
    EXPECT_EQ(ask(HMI_GC_DEST_ENTRY_CN), R"(
  HMI_GraphicalContext_Get = HMI_GC_DEST_ENTRY_CN, 0, 0
  System_Prompt_Execute TXT_START_GUIDANCE_QUESTION, 0, 0, true
  -> LISTEN_WITH_HOUSENUMBER
  listens for NAVIGATION_ADDRESS_HOUSENUMBER 50, QUESTION_FOR_YES_OR_NO 100, BASIC_COMMANDS 1
    Gen_NewEntry -> ASK_WHAT_ELSE
    Gen_Confirm -> Nav_RouteGuidanceOn PRE_ACTION
    Gen_Negate -> ASK_WHAT_ELSE
    help TXT_HELP_YES_NO
)");
    // ASK_WHAT_ELSE depends on the region. Without the coding for it, the driver is asked for a
    // destination again; with CODING_NAV_REGION_JPKR, set between the two answers, he can refine
    // the one he has.
    EXPECT_TRUE(hear(intent::Gen_Negate).ends_with("\n  -> Nav_Set_Destination PTT\n"));
    unit.codings.insert(CODING_NAV_REGION_JPKR);
    EXPECT_TRUE(hear(intent::Gen_Negate).ends_with("\n  -> Nav_Finespec_Destination PTT FB_FINESPEC_PTT_LISTEN\n"));
}

TEST_F(Guidance, stops)
{
    const char* const nothingToStop = "\n  System_Prompt_Execute TXT_NO_GUIDANCE_TO_STOP, 0, 0, true\n  FINISHED\n";
    // Begins with a line break because it is appended to the line of the request or press that
    // stops guidance.
    const char* const stopped = "\n  -> Nav_RouteGuidanceOff POST_ACTION\n"
                                "  System_Prompt_Execute TXT_GUIDANCE_STOPPED, 0, 0, true\n  FINISHED\n";
    const auto stop = [&](int screen) { return runOn(screen, dialog::Nav_RouteGuidanceOff, PRE_ACTION); };

    // The flag is not set yet, so no request to stop is expected.
    EXPECT_TRUE(stop(HMI_GC_MAP).ends_with(nothingToStop));
    unit.variants[res_NAVI_GUIDANCE_IS_ACTIVE] = 1;
    EXPECT_TRUE(stop(HMI_GC_MAP).ends_with(std::string("\n  Nav_Map_Guidance_StartStop false") + stopped));
    // On this popup, stopping means not to resume. The button 3131 of the popup is pressed, and
    // Nav_Map_Guidance_StartStop is not sent, although the flag says that guidance is active.
    EXPECT_TRUE(
        stop(HMI_GC_RESUME_GUIDANCE_POPUP)
            .ends_with(std::string("\n  -> Nav_RouteGuidanceOff DEFAULT DO_NOT_RESUME\n  HMI_GraphicalContext_Execute "
                                   "HMI_GC_RESUME_GUIDANCE_POPUP, 3131, 0 = HMI_GC_RESUME_GUIDANCE_POPUP") +
                       stopped));
    // The flag says active, but the answer to the request knows better. The driver hears the same
    // as if the flag had not been set.
    unit.answer(request::Nav_Map_Guidance_StartStop, {.code = 49});
    EXPECT_TRUE(stop(HMI_GC_MAP).ends_with(nothingToStop));
}

TEST_F(Guidance, isResumedByThePopupShown)
{
    const auto resume = [&](int screen) { return runOn(screen, dialog::Nav_ResumeGuidance, ENTERED_BY_INTENT); };

    // The order matters here: the start is announced and the speech connection removed before
    // button 3130 is pressed. The dialog then finishes quietly, with nothing left to say.
    EXPECT_EQ(resume(HMI_GC_RESUME_GUIDANCE_POPUP), R"(
  -> Nav_ResumeGuidance PRE_ACTION
  -> CHOOSE_BUTTON
  HMI_GraphicalContext_Get = HMI_GC_RESUME_GUIDANCE_POPUP, 0, 0
  -> Nav_ResumeGuidance DEFAULT
  System_Prompt_Execute TXT_GUIDANCE_STARTED, 0, 0, true
  System_Prompt_Execute TXT_DIALOG_END, 0, 0, false
  -> PRESS_BUTTON
  System_Connection_Remove
  HMI_GraphicalContext_Execute HMI_GC_RESUME_GUIDANCE_POPUP, 3130, 0 = HMI_GC_RESUME_GUIDANCE_POPUP
  FINISHED quietly
)");
    EXPECT_EQ(countOf("Execute HMI_GC_GUIDANCE_QUESTION_POPUP, 2956, 0", resume(HMI_GC_GUIDANCE_QUESTION_POPUP)), 1);
    EXPECT_TRUE(resume(HMI_GC_LOGBOOK).ends_with("\n  -> Tvn_Logbook_Manage_Trip PRE_ACTION\n"));
    // Without a popup there is no button to press, and the wish to resume becomes an ordinary
    // start.
    EXPECT_TRUE(resume(HMI_GC_MAP).ends_with("\n  -> Nav_RouteGuidanceOn PRE_ACTION\n"));
}

// Whoever says something else than an answer to a popup wants it out of the way, but not whoever asks what he can say.
TEST_F(Guidance, popupsCloseForOtherRequests)
{
    const struct
    {
        dialog::Id dialog;
        intent::Id said;
        // Compared with a count below, where false is 0 and true is 1. A popup that is closed
        // twice therefore fails as well.
        bool closes;
    } cases[] = {
        {dialog::Nav_ResumeGuidance, intent::Nav_ResumeGuidance, false},
        {dialog::Nav_ResumeGuidance, intent::Nav_RouteGuidanceOn, true},
        {dialog::Nav_Popup_GuidanceQuestion, intent::Nav_RouteGuidanceOn, false},
        {dialog::Nav_Popup_GuidanceQuestion, intent::Nav_AddSelectedAddressToRoute, false},
        {dialog::Nav_Popup_GuidanceQuestion, intent::Nav_ReplaceCurrentTrip, false},
        {dialog::Nav_Popup_GuidanceQuestion, intent::Gen_Confirm, false},
        {dialog::Nav_Popup_GuidanceQuestion, intent::Gen_Negate, false},
        {dialog::Nav_Popup_GuidanceQuestion, intent::Nav_ResumeGuidance, true},
        {dialog::Nav_Popup_GuidanceQuestion, intent::Gen_Help, false},
        {dialog::Nav_ResumeGuidance, intent::Gen_VoiceCommands, false},
    };
    for (const auto& [dialog, said, closes] : cases)
    {
        // Brings the dialog to the point where it listens, so that the next sentence is heard as a
        // reply to its popup.
        run(dialog, PTT);
        unit.say(said);
        const std::string record = unit.takeRecord();
        EXPECT_EQ(countOf("HMI_Close_Popup", record), closes) << record;
    }
}

TEST_F(Guidance, skipsADestination)
{
    const auto skip = [&] { return run(dialog::Nav_Guidance_SkipDest, PRE_ACTION); };

    EXPECT_EQ(skip(), "\n  System_Prompt_Execute TXT_GUIDANCE_NOT_ACTIVE, 0, 0, true\n  FINISHED\n");
    unit.variants[res_NAVI_GUIDANCE_IS_ACTIVE] = 1;
    EXPECT_TRUE(skip().ends_with(
        "\n  Nav_SkipDestination\n  -> SKIPPED\n  System_Prompt_Execute TXT_DESTINATION_SKIPPED, 0, 0, true\n  FINISHED\n"));
    // The record shows a failed request as "! 48". This code has a prompt of its own, and the step
    // SKIPPED with its message of success must not be reached.
    unit.answer(request::Nav_SkipDestination, {.code = 48});
    EXPECT_TRUE(
        skip().ends_with("\n  Nav_SkipDestination ! 48\n  System_Prompt_Execute TXT_CANNOT_SKIP, 0, 0, true\n  FINISHED\n"));
}

TEST_F(Guidance, mapListensBesidesWhatIsListenedForAlready)
{
    // Leaves this dialog listening, so that its grammars are still there when the map adds its
    // own. That is why NAVIGATION 100 and BASIC_COMMANDS 50 appear twice below.
    run(dialog::Nav_ResumeGuidance, PTT);
    EXPECT_EQ(runOn(HMI_GC_NAV_SETTINGS, dialog::Nav_Map_Guidance, PRE_ACTION), R"(
  -> SCREEN_CHECK
  HMI_GraphicalContext_Get = HMI_GC_NAV_SETTINGS, 0, 0
  -> OPEN_MAP
  HMI_GraphicalContext_Set HMI_GC_GUIDANCE_MAP, 0, 0 = HMI_GC_GUIDANCE_MAP
  System_Prompt_Execute TXT_GUIDANCE_MAP, 0, 0, true
  -> SAY_OPTIONS
  System_Prompt_Execute TXT_NAVIGATION_OPTIONS, 0, 0, true
  -> Nav_Map_Guidance DEFAULT
  listens for NAVIGATION 100, BASIC_COMMANDS 50, NAVIGATION 100, BASIC_COMMANDS 50
    help TXT_NAVIGATION_OPTIONS
)");
    // On the details of a destination the request is taken as a wish to start guidance, and no map
    // is opened.
    EXPECT_TRUE(runOn(HMI_GC_POI_DETAILS, dialog::Nav_Map_Guidance, PRE_ACTION)
                    .ends_with("\n  -> Nav_RouteGuidanceOn PRE_ACTION\n"));
    EXPECT_TRUE(has("TXT_NAVIGATION_OPTIONS", hear(intent::Nav_ShowNavigationOptions))); // the command, on any screen
}

TEST_F(Guidance, mapShowsAllDestinations)
{
    // In the short mode the dialog finishes after its prompt and does not listen for more.
    unit.variants[res_SPEECHMODE_SHORT_ACTIVE] = 1;
    EXPECT_EQ(run(dialog::Nav_Map_Guidance_All_Destinations, PRE_ACTION), R"(
  -> OPEN_MAP
  HMI_GraphicalContext_Set HMI_GC_GUIDANCE_MAP, 0, 0 = HMI_GC_GUIDANCE_MAP
  -> Nav_Map_Guidance_All_Destinations DEFAULT
  System_Prompt_Execute TXT_ALL_DESTINATIONS, 0, 0, true
  FINISHED
)");
}

TEST_F(Guidance, replacesATrip)
{
    // Saying the request while the popup is shown is already the answer, so button 6778 is pressed
    // without another question. The start is announced although the popup is still reported as the
    // screen.
    EXPECT_EQ(runOn(HMI_GC_OVERWRITE_TRIP_POPUP, dialog::Nav_Popup_OverwriteTrip, ENTERED_BY_INTENT), R"(
  -> Nav_Popup_OverwriteTrip DEFAULT REPLACE_TRIP
  HMI_GraphicalContext_Get = HMI_GC_OVERWRITE_TRIP_POPUP, 0, 0
  HMI_GraphicalContext_Execute HMI_GC_OVERWRITE_TRIP_POPUP, 6778, 0 = HMI_GC_OVERWRITE_TRIP_POPUP
  -> FB_GUIDANCE_STARTED_PROMPT
  System_Prompt_Execute TXT_GUIDANCE_STARTED, 0, 0, true
  FINISHED
)");
    EXPECT_TRUE(runOn(HMI_GC_MAP, dialog::Nav_Popup_OverwriteTrip, ENTERED_BY_INTENT)
                    .ends_with("\n  -> Nav_RouteGuidanceOn PRE_ACTION\n"));

    // Asked by push-to-talk, the popup takes a yes or no. No presses 6779, and the screen that
    // follows chooses what is said: the destination was added to the route and the trip was not
    // replaced.
    run(dialog::Nav_Popup_OverwriteTrip, PTT);
    leadTo(HMI_GC_ADDED_TO_ROUTE);
    EXPECT_EQ(hear(intent::Gen_Negate), R"(
  HMI_GraphicalContext_Execute HMI_GC_OVERWRITE_TRIP_POPUP, 6779, 0 = HMI_GC_ADDED_TO_ROUTE
  System_Prompt_Execute TXT_ADDED_TO_ROUTE, 0, 0, true
  FINISHED
)");
}

TEST_F(Guidance, popupAsksWhereThereIsAChoice)
{
    // The answer tells whether the button for adding to the route can be pressed, and is queued
    // anew for each run.
    const auto ask = [&](const Answer& addToRoute)
    {
        unit.answer(request::HMI_Check_Button_Visible_And_Enabled, addToRoute);
        return run(dialog::Nav_Popup_GuidanceQuestion, PRE_ACTION);
    };

    unit.variants[dyn_SpeechLanguage_CN] = 1;
    EXPECT_TRUE(ask(available).ends_with(R"(
  -> FB_GUIDANCE_QUESTION_TEXTS
  System_VoicePad_Text_Set 0, 0, TXT_PAD_YES, TXT_PAD_START_GUIDANCE, TXT_PAD_ADD_TO_ROUTE, 0
  -> FB_GUIDANCE_START_QUESTION
  System_Prompt_Execute TXT_START_GUIDANCE_QUESTION, 0, 0, true
  -> FB_GUIDANCE_QUESTION_LISTEN
  listens for NAV_POPUP_OVERWRITETRIP 100, QUESTION_FOR_YES_OR_NO 100, BASIC_COMMANDS 50
    Gen_Confirm -> Nav_RouteGuidanceOn PRE_ACTION
    Gen_Negate -> Nav_AddSelectedAddressToRoute PRE_ACTION
    help TXT_HELP_YES_NO, TXT_START_OR_ADD_QUESTION
)"));

    // With this flag the choice is made already, and the popup no longer asks. It adds the address
    // if the button allows it. Otherwise it clears the flag and starts guidance, so the case with
    // the disabled button has to come last.
    unit.variants[dyn_Nav_OnlinePOI_SetasViaDestination] = 1;
    EXPECT_TRUE(ask(available).ends_with("\n  -> Nav_AddSelectedAddressToRoute PRE_ACTION\n"));
    EXPECT_TRUE(
        ask(disabled).ends_with("\n  dyn_Nav_OnlinePOI_SetasViaDestination := 0\n  -> Nav_RouteGuidanceOn PRE_ACTION\n"));
}
