// The base state, the recognition cycle, error handling and the dispatch of what was understood.

#include "dialogs.h"

using namespace Speech;
using headunit::Answer;

namespace
{
// One handler call: "step, what it answers".
class Frame : public Dialogs
{
protected:
    // Makes a single handler call at the given step and returns "step, answer". The parameter is a
    // copy which the call moves on, so the number in the result is the step after the call:
    // starting at 0 can give "3, System_Recognizer_Abort".
    std::string step(dialog::Id dialog, DialogState state, unsigned short step, unsigned block = 0)
    {
        const CSpeechDlgCmd command = unit.call(dialog, state, step, block);
        std::string answer;
        // There is no default case: a type not listed here would leave the answer empty, and the
        // result would be just the step and a comma.
        switch (command.type())
        {
            case EType::REQUEST:
            {
                // Drops the first four characters of the request's name. The shortened name is
                // also what describeValues gets to write the parameters, as in
                // "System_Prompt_Execute TXT_GENERIC_START, 0, 0, true".
                const std::string name = std::string(command.request().begin(), command.request().end()).substr(4);
                answer = name + headunit::describeValues(name, command.params().values(), false, true);
                break;
            }
            case EType::TRANSITION: answer = headunit::describe(command); break;
            case EType::FINISHED: answer = "FINISHED"; break;
            case EType::TERMINATED: answer = "TERMINATED"; break;
            case EType::NO_TRANSITION: answer = "NO_TRANSITION"; break;
        }
        return std::to_string(step) + ", " + answer;
    }
};
} // namespace

TEST_F(Frame, recognitionCycleKeepsItsSteps)
{
    // Each call enters the cycle directly at the given step, so the checks do not depend on having
    // gone through the steps before. Only the variants carry over from one call to the next.
    const auto recog = [&](unsigned short at) { return step(dialog::DEFAULT, RECOG, at); };

    EXPECT_EQ(recog(0), "3, System_Recognizer_Abort");
    EXPECT_EQ(recog(14), "3, System_Recognizer_Abort");
    // With this variant set, step 0 leads to step 1 and the start prompt; without it, as above, to
    // step 3 and the abort.
    unit.variants[dyn_Sys_PTT_Pressed] = 1;
    EXPECT_EQ(recog(0), "1, System_Prompt_Execute TXT_GENERIC_START, 0, 0, true");
    // The handler takes the flag back itself. If it stayed at 1, the next entry at step 0 would
    // play the start prompt again.
    EXPECT_EQ(unit.variants[dyn_Sys_PTT_Pressed], 0);
    EXPECT_EQ(recog(4), "5, System_Recognizer_Start 0u, 0u, 0");
    EXPECT_EQ(recog(6), "7, System_PromptAndRecognize_WaitForPrompterIdle");
    EXPECT_EQ(recog(9), "10, System_Recognizer_Result");
    EXPECT_EQ(recog(12), "12, Intent_Listener_Disambiguation ENTERED_BY_INTENT");
    EXPECT_EQ(recog(13), "13, FINISHED");
}

// The same intent is said in every case, so the answer to System_Recognizer_Result alone decides.
// Its first value 1 leads to the disambiguation, 2 to the timeout, 3 to nothing understood, 4 to
// the end, and a failed request to error handling.
TEST_F(Frame, recognitionCycleGoesWhereItsResultLeads)
{
    struct
    {
        Answer result;
        const char* leadsTo;
    } const cases[] = {
        {{.results = {1, 4506}}, "\n  -> Intent_Listener_Disambiguation ENTERED_BY_INTENT\n"},
        {{.results = {2, 0}}, "\n  -> DEFAULT TIMEOUT\n  -> ASRFailure DEFAULT\n"},
        {{.results = {3, 0}}, "\n  -> DEFAULT NOTHING_UNDERSTOOD\n  -> ASRFailure DEFAULT\n"},
        {{.results = {4, 0}}, "\n  FINISHED\n"},
        // Nothing answered is nothing recognised, whatever was understood before.
        {{.code = 40},
         "\n  System_Recognizer_Result ! 40\n  -> DefaultErrorHandling DEFAULT\n"
         "    -> FB_ERROR_NOT_HANDLED\n"
         "    System_Trace_Text_Set \"Error not handled in dialog.\"\n  FINISHED\n"},
    };
    for (const auto& [result, leadsTo] : cases)
    {
        // The dialog has to be listening before the result is prepared and something is said. What
        // run records is returned by it and not compared here.
        run(dialog::DEFAULT, RECOG);
        unit.answer(request::System_Recognizer_Result, result);
        unit.say(intent::Gen_Confirm);
        // The newline is added because the expected texts begin with one, as the records returned
        // by run do.
        EXPECT_EQ("\n" + unit.takeRecord(), leadsTo);
    }
}

TEST_F(Frame, detoursStoreWhereTheHandlerGoesOn)
{
    EXPECT_EQ(step(dialog::DEFAULT, CONTROL, 0), "1, DEFAULT POST_ACTION");
    // ASSERT, not EXPECT: the next lines dereference the position, which must not happen if there
    // is none.
    ASSERT_TRUE(unit.storedPosition());
    EXPECT_EQ(unit.storedPosition()->dialogId, dialog::DEFAULT);
    EXPECT_EQ(unit.storedPosition()->state, CONTROL);
    EXPECT_EQ(unit.storedPosition()->step, 1);
    // Going on at the stored step 1 finishes the handler. Had step 0 been stored, it would take
    // the same detour again.
    EXPECT_EQ(step(dialog::DEFAULT, CONTROL, 1), "1, FINISHED");
    EXPECT_EQ(step(dialog::DEFAULT, CONTROL, 2), "1, DEFAULT POST_ACTION");
}

// The first four rows keep code 2 or change the request, the others keep HMI_PressBackButton and
// change the code. So the reaction depends on both, and for code 34 on a coding as well.
TEST_F(Frame, errorHandlingEndsTheDialogOrLetsItGoOn)
{
    struct
    {
        request::Name request;
        int code;
        std::set<unsigned> codings;
        const char* reaction;
    } const cases[] = {
        {request::HMI_PressBackButton, 2, {}, "System_Prompt_Execute TXT_NOT_POSSIBLE_NOW, 0, 0, false; FINISHED"},
        {request::System_Prompt_Execute, 2, {}, "System_Prompter_Stop; FINISHED quietly"},
        {request::System_Prompter_Prepare, 2, {}, "TERMINATED"},
        {request::System_Prompter_Stop, 2, {}, "TERMINATED"},
        {request::HMI_PressBackButton, 35, {}, "System_Prompt_Execute TXT_NOT_POSSIBLE_NOW, 0, 0, false; FINISHED"},
        {request::HMI_PressBackButton, 34, {}, "System_Prompt_Execute TXT_NOT_POSSIBLE_NOW, 0, 0, false; FINISHED"},
        {request::HMI_PressBackButton,
         34,
         {CODING_RESULT_34_PROMPT},
         "System_Prompt_Execute TXT_ERROR_RESULT_34, 0, 0, false; FINISHED"},
        {request::HMI_PressBackButton, 44, {}, "FINISHED quietly"},
        {request::HMI_PressBackButton,
         46,
         {},
         "-> FB_ERROR_NOT_HANDLED; System_Trace_Text_Set \"Error not handled in dialog.\"; NO_TRANSITION"},
    };
    for (const auto& [request, code, codings, reaction] : cases)
    {
        // Assigned anew for every row, so that CODING_RESULT_34_PROMPT does not reach the rows
        // after the one that needs it.
        unit.codings = codings;
        unit.pretendAnswer({.code = code}, request);
        // Cuts the newline and two spaces before the first entry, which would otherwise become a
        // leading "; " in the next step.
        std::string record = run(dialog::DefaultErrorHandling, DEFAULT).substr(3);
        // Joins the entries into one line: "System_Prompter_Stop\n  FINISHED quietly\n" becomes
        // "System_Prompter_Stop; FINISHED quietly\n". The last newline has no spaces after it and
        // stays, hence the "\n" in the comparison.
        for (std::size_t line; (line = record.find("\n  ")) != std::string::npos;) record.replace(line, 3, "; ");
        EXPECT_EQ(record, std::string(reaction) + "\n") << request.text << " " << code;
    }
}

// Whatever fails while an error is handled, the interaction comes to its end.
TEST_F(Frame, endsWhileEverythingFails)
{
    for (const int code : {2, 34, 35, 44})
    {
        // Fails whatever is asked, including the requests that error handling itself sends. The
        // code is captured by value because the function stays in the unit after this pass of the
        // loop.
        unit.improvise = [code](const std::string&) { return Answer{.code = code}; };
        unit.start(dialog::DefaultTarget_NoNativeDialog, ENTERED_BY_INTENT);
        EXPECT_FALSE(unit.listening());
    }
}

TEST_F(Frame, endOfADialogClosesOnlyWhereItMay)
{
    EXPECT_EQ(run(dialog::DEFAULT, DIALOG_END), "\n  TERMINATED\n");
    unit.variants[res_HighSyncConnectionBuiltUp] = 1;
    EXPECT_EQ(run(dialog::DEFAULT, DIALOG_END), R"(
  System_Prompt_Execute TXT_DIALOG_END, 0, 0, false
    System_Prompt_Execute "", 0, 0, false
  TERMINATED
)");
    // The variant is still 1, so the closing text would be due here. Code 44 on a prompt has to
    // end the dialog quietly instead.
    unit.answer(request::System_Prompt_Execute, {.code = 44});
    unit.start(dialog::DefaultTarget_NoNativeDialog, ENTERED_BY_INTENT);
    EXPECT_EQ(unit.takeRecord().find("TXT_DIALOG_END"), std::string::npos);
}

TEST_F(Frame, generalErrorEndsByWhatFailed)
{
    unit.variants[res_HighSyncConnectionBuiltUp] = 1;
    struct
    {
        request::Name failed;
        const char* end;
    } const cases[] = {
        {request::System_Prompt_Execute,
         "System_Prompter_Stop\n    System_Prompt_Execute \"\", 0, 0, false\n  TERMINATED\n"},
        {request::System_Prompter_Prepare,
         "System_Recognizer_Abort\n    System_Prompt_Execute \"\", 0, 0, false\n  TERMINATED\n"},
        {request::HMI_PressBackButton,
         "TXT_NOT_POSSIBLE_NOW, 0, 0, false\n    System_Prompt_Execute \"\", 0, 0, false\n  FINISHED\n"},
    };
    for (const auto& [failed, end] : cases)
    {
        // The code is 2 in all cases; only the failed request differs. A failed prompt or prepare
        // terminates the dialog, a failed button press is told to the driver and finishes it.
        unit.pretendAnswer({.code = 2}, failed);
        const std::string record = run(dialog::DEFAULT, GENERAL_ERROR);
        EXPECT_TRUE(record.ends_with(end)) << record;
    }
}

TEST_F(Frame, reportsAFunctionBlockThatItDoesNotKnow)
{
    EXPECT_EQ(step(dialog::DefaultTarget, ENTERED_BY_INTENT, 0, 2), "0, DefaultErrorHandling DEFAULT");
    // Unlike the detour from CONTROL, this transition leaves no position to come back to.
    EXPECT_FALSE(unit.storedPosition());
    expectFault("CDLGSTATE_DefaultTarget.cpp");
    EXPECT_EQ(step(dialog::DefaultTarget, ENTERED_BY_INTENT, 9, 700), "9, DefaultErrorHandling DEFAULT");
    expectFault("onEnteredByIntent: CSpeechDialog::FunctionBlock not in state 700");
}

// Only what is said to the choice itself skips the question for apps.
TEST_F(Frame, offersAppsAgainAfterAnAbandonedChoice)
{
    const SlotValues twoApps{{SLOT_APP_ID, {{"17", "23"}}}};
    const auto askForApp = [&]
    {
        // Prepared anew for each round. Two apps are needed for there to be a choice to ask about.
        unit.answer(request::Xcap_Apps_RegisteredAppsForIntent, {.slots = twoApps});
        unit.start(dialog::DEFAULT, PTT);
        unit.say(intent::Apps_ShowAddressInMap);
        EXPECT_NE(unit.takeRecord().find("TXT_APP_CHOICE_QUESTION"), std::string::npos);
    };
    // The second call presses push-to-talk while the first choice is still open. The question must
    // come again, although the choice was left without an answer.
    askForApp();
    askForApp();
    // What was said last in the choice came to nothing.
    unit.answer(request::System_WasIntentRecognized, {.code = 2});
    unit.say(intent::Gen_NewEntry);
    EXPECT_FALSE(unit.listening());
    askForApp();
    // No line number is the first app.
    unit.say(intent::Gen_SelectEntryByLineNumberMedium);
    // No line number slot was set, so the first of 17 and 23 is taken, together with the intent
    // that led to the choice.
    EXPECT_NE(unit.takeRecord().find("Xcap_Apps_HandoverToApp 17, Apps_ShowAddressInMap"), std::string::npos);
}
