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
    std::string step(dialog::Id dialog, DialogState state, unsigned short step, unsigned block = 0)
    {
        const CSpeechDlgCmd command = unit.call(dialog, state, step, block);
        std::string answer;
        switch (command.type())
        {
            case EType::REQUEST:
            {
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
    const auto recog = [&](unsigned short at) { return step(dialog::DEFAULT, RECOG, at); };

    EXPECT_EQ(recog(0), "3, System_Recognizer_Abort");
    EXPECT_EQ(recog(14), "3, System_Recognizer_Abort");
    unit.variants[dyn_Sys_PTT_Pressed] = 1;
    EXPECT_EQ(recog(0), "1, System_Prompt_Execute TXT_GENERIC_START, 0, 0, true");
    EXPECT_EQ(unit.variants[dyn_Sys_PTT_Pressed], 0);
    EXPECT_EQ(recog(4), "5, System_Recognizer_Start 0u, 0u, 0");
    EXPECT_EQ(recog(6), "7, System_PromptAndRecognize_WaitForPrompterIdle");
    EXPECT_EQ(recog(9), "10, System_Recognizer_Result");
    EXPECT_EQ(recog(12), "12, Intent_Listener_Disambiguation ENTERED_BY_INTENT");
    EXPECT_EQ(recog(13), "13, FINISHED");
}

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
        run(dialog::DEFAULT, RECOG);
        unit.answer(request::System_Recognizer_Result, result);
        unit.say(intent::Gen_Confirm);
        EXPECT_EQ("\n" + unit.takeRecord(), leadsTo);
    }
}

TEST_F(Frame, detoursStoreWhereTheHandlerGoesOn)
{
    EXPECT_EQ(step(dialog::DEFAULT, CONTROL, 0), "1, DEFAULT POST_ACTION");
    ASSERT_TRUE(unit.storedPosition());
    EXPECT_EQ(unit.storedPosition()->dialogId, dialog::DEFAULT);
    EXPECT_EQ(unit.storedPosition()->state, CONTROL);
    EXPECT_EQ(unit.storedPosition()->step, 1);
    EXPECT_EQ(step(dialog::DEFAULT, CONTROL, 1), "1, FINISHED");
    EXPECT_EQ(step(dialog::DEFAULT, CONTROL, 2), "1, DEFAULT POST_ACTION");
}
