// "Next page" and "previous page" while a list is shown.

#include "dialogs.h"

using namespace Speech;

using Paging = Dialogs;

// Whole records are compared, so an extra request or a changed order fails here. Each turn must
// end in Intent_Listener_Disambiguation RECOG, where the dialog was started.
TEST_F(Paging, listIsTurnedAndItsDialogListensAgain)
{
    run(dialog::Intent_Listener_Disambiguation, RECOG);

    unit.answer(request::HMI_List_NextPage, {.results = {true}});
    EXPECT_EQ(hear(intent::Gen_NextPage), R"(
  HMI_GraphicalContext_Get = 0, 0, 0
  -> Disamb_NextPage DEFAULT
  HMI_List_NextPage = true
  -> FB_PAGE_TURNED_NEXT
  System_Prompt_Execute TXT_NEXT_PAGE_FLAG_SET, 0, 0, true
  -> Intent_Listener_Disambiguation RECOG
)");
    EXPECT_EQ(hear(intent::Gen_PreviousPage), R"(
  HMI_GraphicalContext_Get = 0, 0, 0
  -> Disamb_PreviousPage DEFAULT
  HMI_List_PreviousPage
  -> FB_PAGE_TURNED_PREVIOUS
  System_Prompt_Execute TXT_PREVIOUS_PAGE_FLAG_CLEAR, 0, 0, true
  -> Intent_Listener_Disambiguation RECOG
)");
    // The error shows as "! 38" in the record: no FB_PAGE_TURNED_PREVIOUS follows and the limit is
    // spoken instead, yet the list listens again.
    unit.answer(request::HMI_List_PreviousPage, {.code = 38});
    EXPECT_EQ(hear(intent::Gen_PreviousPage), R"(
  HMI_GraphicalContext_Get = 0, 0, 0
  -> Disamb_PreviousPage DEFAULT
  HMI_List_PreviousPage ! 38
  System_Prompt_Execute TXT_PAGE_LIMIT, 0, 0, true
  -> Intent_Listener_Disambiguation RECOG
)");
}

TEST_F(Paging, trafficMessagesAreTurnedByTheirDialog)
{
    // The screen alone sends the same two intents elsewhere; the direction travels as feedback,
    // and only the last line is compared.
    unit.screen = HMI_GC_TRAFFIC_MESSAGE;
    EXPECT_TRUE(hear(intent::Gen_NextPage).ends_with("\n  -> Nav_TrafficInfo_Details ENTERED_BY_INTENT FB_TRAFFIC_NEXT\n"));
    EXPECT_TRUE(
        hear(intent::Gen_PreviousPage).ends_with("\n  -> Nav_TrafficInfo_Details ENTERED_BY_INTENT FB_TRAFFIC_PREVIOUS\n"));
}
