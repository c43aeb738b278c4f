// "Cancel", "back", "new entry" and the other answers that belong to no dialog in particular.

#include "dialogs.h"

using namespace Speech;

using GenericAnswers = Dialogs;

TEST_F(GenericAnswers, endWhereNothingWasAsked)
{
    for (const auto answer : {dialog::Confirm, dialog::Negate, dialog::NBestListEntry})
        EXPECT_EQ(run(answer, ENTERED_BY_INTENT), "\n  FINISHED\n");
}

TEST_F(GenericAnswers, cancelKeepsTheMessageThatWasToBeDeleted)
{
    EXPECT_EQ(run(dialog::Cancel, ENTERED_BY_INTENT), R"(
  HMI_GraphicalContext_Get = 0, 0, 0
  -> Cancel DEFAULT
  System_Prompt_Execute TXT_CANCEL, 0, 0, true
  FINISHED
)");
    unit.screen = HMI_GC_DELETE_POPUP;
    EXPECT_EQ(run(dialog::Cancel, ENTERED_BY_INTENT), R"(
  HMI_GraphicalContext_Get = HMI_GC_DELETE_POPUP, 0, 0
  -> KEEP_MESSAGE
  HMI_GraphicalContext_Execute HMI_GC_DELETE_POPUP, 7024, 0 = HMI_GC_DELETE_POPUP
  System_Prompt_Execute TXT_CANCEL, 0, 0, false
  FINISHED
)");
}

TEST_F(GenericAnswers, backPressesTheButtonUnlessAnAddressIsBeingEntered)
{
    const char* const pressesTheButton = R"(
  -> Back PRE_ACTION
  HMI_GraphicalContext_Get = HMI_GC_MAP, 0, 0
  -> Back DEFAULT
  HMI_PressBackButton
  -> SAY_BACK
  System_Prompt_Execute TXT_BACK, 0, 0, true
  -> FB_BACK_CONTEXT_CHECK
  HMI_GraphicalContext_Get = HMI_GC_MAP, 0, 0
  -> Nav_Map PTT
)";
    unit.screen = HMI_GC_MAP;
    EXPECT_EQ(run(dialog::Back, ENTERED_BY_INTENT), pressesTheButton);
    unit.variants[dyn_Nav_AddressInput_OneShot_JP] = 1;
    for (const Screen ofAddress : {HMI_GC_DESTINATION_DETAILS, HMI_GC_JP_ADDRESS_LIST})
    {
        unit.screen = ofAddress;
        EXPECT_TRUE(run(dialog::Back, ENTERED_BY_INTENT)
                        .ends_with("\n  -> Nav_Set_DestinationByAddress_JP POST_ACTION CORRECT_LAST_LEVEL\n"));
    }
}

// The driver has broken off a question with another command.
TEST_F(GenericAnswers, answerAQuestionOnlyWhileItIsAsked)
{
    const struct
    {
        dialog::Id asks;
        intent::Id answer;
        dialog::Id usual;
    } cases[] = {
        {dialog::Tvn_Logbook_DeleteAllData, intent::Gen_Confirm, dialog::DefaultTarget},
        {dialog::Tvn_Logbook_DeleteAllData, intent::Gen_Cancel, dialog::Cancel},
    };
    for (const auto& [asks, answer, usual] : cases)
    {
        run(asks, DEFAULT);
        ASSERT_EQ(unit.targetOf(answer).dialogId(), asks);
        run(dialog::Tvn_Logbook_Manage, DEFAULT);
        EXPECT_EQ(unit.targetOf(answer).dialogId(), usual);
    }
}

TEST_F(GenericAnswers, newEntryAsksTheLastQuestionAnew)
{
    run(dialog::Intent_Listener_Disambiguation, RECOG);
    EXPECT_EQ(run(dialog::NewEntry, ENTERED_BY_INTENT), R"(
  -> NewEntry DEFAULT
  -> Intent_Listener_Disambiguation PRE_ACTION
)");
}

// The question was whether to add an address to the contact, or which one is meant.
TEST_F(GenericAnswers, newEntrySavesNoAddress)
{
    unit.setStateSlot(SLOT_CONTACT, {{"7"}});
    const std::string record = run(dialog::Com_Contacts_Navigate, PRE_ACTION);
    EXPECT_EQ(record.find("SaveContact"), std::string::npos) << record;
    EXPECT_NE(record.find("TXT_ADD_ADDRESS_QUESTION"), std::string::npos) << record;
}

TEST_F(GenericAnswers, dummyRunsThePrompter)
{
    EXPECT_EQ(run(dialog::Dummy, DEFAULT), R"(
  System_Dummy
  System_Prompter_Prepare
  System_Prompt_Execute
  System_Prompter_Stop
  HMI_Speech_Server_Popup_Show
  FINISHED
)");
}
