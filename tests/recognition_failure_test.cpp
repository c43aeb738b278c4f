// What happens when the driver was not heard or not understood.

#include "dialogs.h"

using namespace Speech;

namespace
{
using RecognitionFailure = Dialogs;
} // namespace

TEST_F(RecognitionFailure, onlyTheFirstAtTheTopLevelIsMetWithAQuestion)
{
    // Both answers have to be queued before the run, because the dialog asks for them while it
    // runs. The failures go into the first result of the first answer.
    const auto fail = [this](int failures, bool atTopLevel)
    {
        unit.answer(request::System_Recognition_Levels_Get, {.results = {failures, 0}});
        unit.answer(request::System_IntentGroup_Active, {.results = {atTopLevel}});
        const std::string record = run(dialog::ASRFailure, DEFAULT), before = "System_IntentGroup_Active ";
        // The record is cut just behind the name of the second request, so the expected texts
        // start with its argument, such as "TOPLEVEL = false", and the requests before it don't
        // matter.
        return record.substr(record.find(before) + before.size());
    };
    EXPECT_EQ(fail(1, false), "TOPLEVEL = false\n  -> VoiceCommands DEFAULT\n");
    EXPECT_EQ(fail(4, true), "TOPLEVEL = true\n  -> VoiceCommands DEFAULT\n");
    unit.variants[res_Speech_Dialog_Without_Media] = 1;
    EXPECT_EQ(fail(2, true), "TOPLEVEL_WITHOUT_MEDIA = true\n  -> VoiceCommands DEFAULT\n");
    // The status for speech without media is still set from the case before. With both set, the
    // group asked about is TOPLEVEL_REDUCED, so the reduced dialog takes precedence.
    unit.variants[res_Speech_Dialog_Reduced] = 1;
    // Fixes the choice among the help texts; with 0 it is TXT_HELP_FREE_TEXT_1.
    unit.chance = 0;
    EXPECT_EQ(fail(1, true), "TOPLEVEL_REDUCED = true\n  System_Prompt_Execute TXT_HELP_FREE_TEXT_1, 0, 0, true\n"
                             "  -> DEFAULT RECOG\n");
}

TEST_F(RecognitionFailure, voiceCommandsEndWithTheFirstLevel)
{
    const auto help = [this](int next, int first)
    {
        unit.answer(request::System_VoiceCommand_Get, {.results = {next}});
        // With zero or less the dialog asks a second time, now with 1 as the argument, and that
        // request needs an answer of its own.
        if (next <= 0) unit.answer(request::System_VoiceCommand_Get, {.results = {first}});
        return run(dialog::VoiceCommands, DEFAULT);
    };
    EXPECT_EQ(help(0, TXT_HELP_YES_NO), R"(
  System_VoiceCommand_Get 0 = 0
  -> FIRST_LEVEL
  System_VoiceCommand_Get 1 = int(TXT_HELP_YES_NO)
  System_Prompt_Execute int(TXT_HELP_YES_NO), 0, 0, true
  System_Prompt_Execute TXT_HELP_END, 0, 0, true
  -> DEFAULT RECOG
)");
    // A negative number is treated like 0 and leads to the first level. When that has no text
    // either, only the closing prompt is left.
    EXPECT_EQ(help(-1, 0), R"(
  System_VoiceCommand_Get 0 = -1
  -> FIRST_LEVEL
  System_VoiceCommand_Get 1 = 0
  System_Prompt_Execute TXT_HELP_END, 0, 0, true
  -> DEFAULT RECOG
)");
}

TEST_F(RecognitionFailure, searchIsOfferedThenTheConcierge)
{
    unit.variants = {{res_Speech_Backend_NLU_Available, 1},
                     {res_Speech_Backend_Available, 1},
                     {res_LastRecognitionResult_OffboardServerStatus, 1},
                     {res_SERVICES_AKD_CONCIERGE_ISAVAILABLE, 1}};
    EXPECT_EQ(run(dialog::ASRFailure_Fallback, PRE_ACTION), R"(
  System_Prompt_Execute TXT_DESTINATION_NOT_UNDERSTOOD, 0, 0, true
  -> SEARCH_CHECK
  -> ASRFailure_Fallback DEFAULT
  HMI_GraphicalContext_Set HMI_GC_SPEECH_SETTINGS, 7007, 0 = HMI_GC_SPEECH_SETTINGS
  System_VoicePad_Text_Set 0, 0, TXT_PAD_YES, TXT_PAD_NO, 0, 0
  System_Prompt_Execute TXT_POI_SEARCH_OFFER, 0, 0, true
  -> SEARCH_LISTEN
  listens for QUESTION_FOR_YES_OR_NO 100, BASIC_COMMANDS 50
    Gen_Confirm -> OPEN_SEARCH
    Gen_Negate -> ASRFailure_Fallback PRE_ACTION FB_CONCIERGE_CHECK
    help TXT_POI_SEARCH_OFFER
)");
    EXPECT_EQ(hear(intent::Gen_Confirm), R"(
  HMI_GraphicalContext_Execute HMI_GC_SPEECH_SETTINGS, 7007, 0 = HMI_GC_SPEECH_SETTINGS
  Gen_Timer_Wait 2
  -> Nav_POI_Show PRE_ACTION
)");
    // The yes above led to another dialog without listening again, so this no still answers the
    // search question.
    EXPECT_EQ(hear(intent::Gen_Negate), R"(
  -> ASRFailure_Fallback POST_ACTION
  System_VoicePad_Text_Set 0, 0, TXT_PAD_YES, TXT_PAD_NO, 0, 0
  System_Prompt_Execute TXT_CONCIERGE_OFFER, 0, 0, true
  -> CONCIERGE_LISTEN
  listens for BASIC_COMMANDS 50, QUESTION_FOR_YES_OR_NO 100
    Gen_Confirm -> Tvn_ConciergeService PRE_ACTION FB_CONCIERGE_CHECK
    Gen_Negate -> ASRFailure_Fallback PRE_ACTION GIVE_UP
    help TXT_CONCIERGE_OFFER
)");
    // The same word now ends the dialog, because the concierge question has replaced the targets
    // of the search question.
    EXPECT_EQ(hear(intent::Gen_Negate), "\n  System_Prompt_Execute TXT_NOT_UNDERSTOOD, 0, 0, true\n  FINISHED\n");
}

// No search while the online service is at work, and no concierge where there is none.
TEST_F(RecognitionFailure, nothingIsLeftToOffer)
{
    // The first three statuses are those under which the search was offered in the test before, so
    // it is res_Speech_Backend_Active that rules it out here. The concierge status is simply left
    // out.
    unit.variants = {{res_Speech_Backend_NLU_Available, 1},
                     {res_Speech_Backend_Available, 1},
                     {res_LastRecognitionResult_OffboardServerStatus, 1},
                     {res_Speech_Backend_Active, 1}};
    EXPECT_EQ(run(dialog::ASRFailure_Fallback, PRE_ACTION), R"(
  System_Prompt_Execute TXT_DESTINATION_NOT_UNDERSTOOD, 0, 0, true
  -> SEARCH_CHECK
  -> FB_CONCIERGE_CHECK
  -> GIVE_UP
  System_Prompt_Execute TXT_NOT_UNDERSTOOD, 0, 0, true
  FINISHED
)");
}
