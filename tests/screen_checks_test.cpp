// What push-to-talk does on popups, spellers and screens without speech.

#include "dialogs.h"

using namespace Speech;

using ScreenChecks = Dialogs;

TEST_F(ScreenChecks, popupIsClosedAndTheScreenUnderItTakesOver)
{
    // Two answers for two requests: the popup first, then the screen found under it. The cast
    // gives both elements the same type, without which the list could not be deduced.
    for (const int screen : {606, int(HMI_GC_MAP)}) unit.answer(request::HMI_GraphicalContext_Get, {.results = {screen}});
    EXPECT_EQ(run(dialog::Aborting_GC_Check, PTT), R"(
  HMI_GraphicalContext_Get = 606
  HMI_Close_Popup 606
  -> FB_BACK_CONTEXT_CHECK
  HMI_GraphicalContext_Get = HMI_GC_MAP
  -> Nav_Map PTT
)");
    for (const Screen screen : {HMI_GC_WITH_CLOSE_BUTTON, HMI_GC_MAP})
        unit.answer(request::HMI_GraphicalContext_Get, {.results = {int(screen)}});
    // A screen with a close button is left by pressing that button, not by HMI_Close_Popup.
    // Afterwards the check of the screen underneath is the same.
    EXPECT_EQ(run(dialog::Aborting_GC_Check, PTT), R"(
  HMI_GraphicalContext_Get = HMI_GC_WITH_CLOSE_BUTTON
  -> PRESS_CLOSE_BUTTON
  HMI_GraphicalContext_Execute HMI_GC_WITH_CLOSE_BUTTON, 2741, 0 = 0
  -> FB_BACK_CONTEXT_CHECK
  HMI_GraphicalContext_Get = HMI_GC_MAP
  -> Nav_Map PTT
)");
    // Without a queued answer, the request reports this screen. The record then shows three
    // results instead of the one given above.
    unit.screen = HMI_GC_GUIDANCE_QUESTION_POPUP;
    // This popup has a dialog of its own, so it is neither closed nor pressed away.
    EXPECT_EQ(run(dialog::Aborting_GC_Check, PTT), R"(
  HMI_GraphicalContext_Get = HMI_GC_GUIDANCE_QUESTION_POPUP, 0, 0
  -> Nav_Popup_GuidanceQuestion PTT
)");
}

TEST_F(ScreenChecks, popupThatStaysOpenEndsTheDialog)
{
    // One attempt: the popup is closed, and the second look still finds 606.
    const std::string inVain = R"(
  HMI_GraphicalContext_Get = 606, 0, 0
  HMI_Close_Popup 606
  -> FB_BACK_CONTEXT_CHECK
  HMI_GraphicalContext_Get = 606, 0, 0)";
    const std::string again = "\n  -> Aborting_GC_Check PTT";
    unit.screen = 606;
    for (int interaction = 1; interaction <= 2; ++interaction)
    {
        // Three attempts and two restarts, then the dialog gives up. The second round expects the
        // same three, so the count has to start afresh after an interaction has ended.
        EXPECT_EQ(run(dialog::Aborting_GC_Check, PTT), inVain + again + inVain + again + inVain + "\n  FINISHED\n");

        // An interaction that breaks off does not count.
        for (const int code : {1, 1, 1, 2}) unit.answer(request::HMI_GraphicalContext_Get, {code, {606}});
        // The record is of no interest here. If this run left its attempts behind, the next round
        // would finish too early.
        run(dialog::Aborting_GC_Check, PTT);
    }
}

TEST_F(ScreenChecks, screenWithoutSpeechSaysSoOnTheVoicePad)
{
    EXPECT_EQ(run(dialog::Prohibited_GC_Check, PTT), R"(
  System_VoicePad_Text_Info TXT_PAD_SCREEN_PROHIBITED
  System_VoicePad_Show
  FINISHED quietly
)");
}

TEST_F(ScreenChecks, spellerListensUnlessAnotherDialogKnowsItsText)
{
    const auto speller = [&](dialog::Id kind, int screen)
    {
        unit.screen = screen;
        const std::string done = run(kind, PTT);
        // The record starts with a line break, so the search begins at 1 and finds the end of the
        // first line, which is dropped.
        return done.substr(done.find('\n', 1));
    };
    const std::string listens = "\n  -> FB_PTT_RESTART_SPELLER\n  listens\n";
    EXPECT_EQ(speller(dialog::Speller_Supported_Onboard, 807), listens);
    EXPECT_EQ(speller(dialog::Speller_Supported_Onboard, HMI_GC_DIAL_PAD), "\n  -> Com_DialNumber_Call PTT\n");

    unit.variants[res_Speech_Backend_Available] = 1;
    // The backend alone is not enough for the search. The same screen 1081 leads to Nav_POI_Online
    // further down, once the server status is set as well.
    EXPECT_EQ(speller(dialog::Speller_Supported_Offboard, 1081), listens);
    unit.variants[res_POI_Online_OffboardServerStatus] = 1;
    EXPECT_EQ(speller(dialog::Speller_Supported_Offboard, HMI_GC_FREE_SEARCH_SPELLER), listens);
    EXPECT_EQ(speller(dialog::Speller_Supported_Offboard, 1081),
              "\n  dyn_Sys_Play_GenericStart_Prompt := 1\n  -> Nav_POI_Online PRE_ACTION FB_VOICEPAD_CLEAR\n");
}
