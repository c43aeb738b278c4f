// Choosing a line of a list that is shown, as any dialog with such a list does it.

#include "dialogs.h"

using namespace Speech;

namespace
{
// Uses Nav_History as the example of a dialog with a list.
class ShownListTest : public Dialogs
{
protected:
    // The length is queued for one request. Whoever makes the dialog count again, as an answer
    // with a line number does, has to queue it once more.
    std::string show(int length)
    {
        unit.answer(request::Nav_LastDestination_ListCount, {.results = {length}});
        return run(dialog::Nav_History, DEFAULT);
    }
};
} // namespace

TEST_F(ShownListTest, asksForALine)
{
    EXPECT_EQ(show(7), R"(
  Nav_LastDestination_ListCount = 7
  -> FB_LIST_HELP_TEXTS
  System_VoicePad_Text_Set 0, 0, TXT_PAD_SELECT_LINE, TXT_PAD_NEXT_PAGE, 0, 0
  -> WHICH_LINE
  System_Prompt_Execute TXT_SELECT_ENTRY_REQUEST, 0, 0, true
  -> WHICH_LINE_LISTEN
  listens for SELECT_ENTRY_BY_NUMBER 100, BASIC_COMMANDS 50
    Gen_SelectEntryByLineNumberMedium -> FB_SELECT_BY_LINE_NUMBER
    Gen_SelectEntryByLineNumberMediumSlot -> FB_SELECT_BY_LINE_NUMBER
    help TXT_SELECT_ENTRY_REQUEST
)");
    unit.answer(request::Nav_LastDestination_ListCount, {.results = {7}});
    EXPECT_NE(hear(intent::Gen_SelectEntryByLineNumberMediumSlot, {{SLOT_RECOG_LINE_NUMBER, {{"8"}}}})
                  .find("TXT_LINE_NOT_IN_LIST, 0, 0, true, \"sds_entry_number\", 7\n  -> WHICH_LINE"),
              std::string::npos);
    // The number counts once: "line" alone is the first.
    EXPECT_NE(hear(intent::Gen_SelectEntryByLineNumberMedium).find("SLOT_LIST_LINE := \"1\""), std::string::npos);
    // The last line is still allowed, so 7 of 7 goes on to POST_ACTION. Together with the 8 above,
    // this fixes the upper limit.
    unit.answer(request::Nav_LastDestination_ListCount, {.results = {7}});
    EXPECT_NE(hear(intent::Gen_SelectEntryByLineNumberMediumSlot, {{SLOT_RECOG_LINE_NUMBER, {{"7"}}}}).find("POST_ACTION"),
              std::string::npos);
}

TEST_F(ShownListTest, asksAboutTheOnlyLine)
{
    EXPECT_NE(show(1).find("TXT_LIST_SINGLE_ENTRY_QUESTION"), std::string::npos);
    // The target of a no is looked up and not heard, which leaves the question open for the yes
    // that follows.
    EXPECT_EQ(headunit::describe(unit.targetOf(intent::Gen_Negate)), "Start_Main_Selection PRE_ACTION FB_BACK_TO_MAIN");
    // No line number is needed: the yes itself fills the slot with "1".
    EXPECT_NE(hear(intent::Gen_Confirm).find("SLOT_LIST_LINE := \"1\"\n  -> FB_ANNOUNCE_SELECTED_ENTRY"), std::string::npos);
}
