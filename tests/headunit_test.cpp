// The stand-in itself: what the dialogs may expect of a head unit, as far as the conversations do not show it.

#include "dialogs.h"
#include "headunit/conversation.h"
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"

using namespace Speech;

namespace
{
// Sends the requests that a test gives it.
class Asking : public CDLGSTATE_DEFAULT
{
public:
    // Static because the unit owns the installed dialog and a test has no hold of it. It outlives
    // the single test, so it has to be set or cleared before each run.
    inline static std::vector<CSpeechDlgCmd> requests;

    template <class... Values>
    static CSpeechDlgCmd ask(request::Name name, const Values&... values)
    {
        return makeRequest(name, values...);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        // Static because onDefault can be left and entered again between two requests, with step
        // keeping its place; a local count would be lost. The loop sets it to 0, so each start
        // begins with the first request. An empty list finishes at once.
        static unsigned sent;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                for (sent = 0; sent < requests.size(); ++sent) SEND(requests[sent]);
                return EType::FINISHED;
            }
        }
    }
};

class TheHeadUnit : public Dialogs
{
protected:
    // The helper dialog takes the place of Nav_History, which is why that name appears in the
    // faults below.
    static constexpr dialog::Id ASKING = dialog::Nav_History;

    TheHeadUnit() { unit.install(ASKING, std::make_unique<Asking>()); }

    template <class... Values>
    std::string ask(request::Name name, const Values&... values)
    {
        Asking::requests = {Asking::ask(name, values...)};
        return run(ASKING, DEFAULT);
    }

    void fill(ESlot slot, std::vector<Text> items) { unit.slotsOf(ASKING).setSlot(slot, {std::move(items)}); }
    // Each item is followed by a semicolon, so an empty item can be told from none: "Mine Street"
    // and "" give "Mine Street;;", an empty slot gives "".
    std::string in(ESlot slot)
    {
        std::string items;
        for (const Text& item : unit.slotsOf(ASKING).getSlot(slot).items) items += headunit::narrow(item) + ";";
        return items;
    }
};
} // namespace

TEST_F(TheHeadUnit, filtersWholeCandidates)
{
    // Items at the same position belong together: Ulm with Mine Street, Uhl with Lime Street, and
    // Ulm without a street. Filtering for Ulm has to drop Lime Street along with Uhl.
    fill(SLOT_CITY_MAIN, {"Ulm", "Uhl", "Ulm"});
    fill(SLOT_STREET_MAIN, {"Mine Street", "Lime Street", ""});
    fill(SLOT_RECOG_LINE_NUMBER, {"2"});
    ask(request::System_Slot_Persistence_Set, SLOT_STREET_MAIN);

    ask(request::Gen_Search_Result_Filter, SLOT_CITY_MAIN, "Ulm");
    EXPECT_EQ(in(SLOT_CITY_MAIN) + in(SLOT_STREET_MAIN) + in(SLOT_RECOG_LINE_NUMBER), "Ulm;Ulm;Mine Street;;2;");
    // The last argument turns the filter round. Candidates whose street is empty are dropped,
    // which leaves Ulm with Mine Street.
    ask(request::Gen_Search_Result_Filter, SLOT_STREET_MAIN, "", true);
    EXPECT_EQ(in(SLOT_CITY_MAIN) + in(SLOT_STREET_MAIN), "Ulm;Mine Street;");
    ask(request::Gen_Search_Result_Filter, SLOT_DISTRICT_MAIN, "West");
    EXPECT_EQ(in(SLOT_CITY_MAIN), "Ulm;") << "an empty slot filters nothing";

    // What was kept has been narrowed too, and comes back in a later interaction.
    unit.start(ASKING, DEFAULT);
    EXPECT_EQ(in(SLOT_STREET_MAIN), "");
    ask(request::System_Slot_Persistence_Get, SLOT_STREET_MAIN);
    EXPECT_EQ(in(SLOT_STREET_MAIN), "Mine Street;");
}

TEST_F(TheHeadUnit, keepsWhatWasHeardForEachMeaning)
{
    // Looks for the answer "= true" in the record of the request.
    const auto heard = [&]
    { return has("= true", ask(request::System_WasIntentRecognized, intent::Phone_ShowContactSlot)); };
    const auto activate = [&]
    {
        ask(request::System_ActivateRecogSlotsForIntent, intent::Phone_ShowContactSlot);
        return in(SLOT_RECOG_CONTACT);
    };
    unit.start(dialog::DEFAULT, PTT);
    unit.say({{intent::Gen_Back}});
    EXPECT_FALSE(heard());

    const auto add = [&](int contact)
    { ask(request::System_Intent_RecogSlotValue_Add, intent::Phone_ShowContactSlot, SLOT_RECOG_CONTACT, contact); };
    // The second 7 is not added again. Adding values also makes the intent count as recognized,
    // although the driver only said Gen_Back.
    for (const int contact : {7, 9, 7}) add(contact);
    EXPECT_TRUE(heard());
    EXPECT_EQ(activate(), "7;9;");
    // Empties the slots but not the values kept for the intent, so activating it fills them again.
    ask(request::System_ClearAllSlots);
    EXPECT_EQ(activate(), "7;9;");
    ask(request::System_Intent_ClearAllSlots, intent::Phone_ShowContactSlot);
    EXPECT_EQ(activate(), "7;9;") << "slots without a new value keep what they hold";
}

TEST_F(TheHeadUnit, answersNothingWhereAnotherTypeIsAskedFor)
{
    // A pop uses up its value even if the type does not fit, and then sets the variable to zero,
    // empty or false. After the 5, the number meets a text, the text meets true, and yes meets a
    // text. The variables start with other values so that the reset can be seen.
    SDC_Params results({5u, Text("Ulm"), true, Text("Ulm")});
    int number = 1;
    bool yes = true;
    Text text = "before";
    results.pop(number);
    EXPECT_EQ(number, 5);
    results.pop(number);
    results.pop(text);
    results.pop(yes);
    EXPECT_TRUE(number == 0 && text.empty() && !yes);
    yes = true;
    results.pop(yes);
    EXPECT_FALSE(yes) << "there are no more";
}

TEST_F(TheHeadUnit, reportsWhatNoDialogMayDo)
{
    // Each accessor takes one kind of flag only, and here each is given the other kind.
    hmiplugin::get<IDataPool>()->getResourceValue(dyn_Sys_PTT_Pressed);
    expectFault("dyn_Sys_PTT_Pressed is no status of the system");
    hmiplugin::get<IDataPool>()->getDynamicValue(res_HighSyncConnectionBuiltUp);
    expectFault("res_HighSyncConnectionBuiltUp is no flag of the dialogs");
    run(ASKING, RETURN_BY_NEGATION);
    expectFault("Nav_History has no onReturnByNegation");
    ask(request::Name{"SDC_Make_Coffee"});
    expectFault("There is no request SDC_Make_Coffee");
    // The second result is a bool where this request answers with a number, so the fault names the
    // whole list of results.
    unit.answer(request::HMI_GraphicalContext_Get, {.results = {HMI_GC_MAP, true}});
    ask(request::HMI_GraphicalContext_Get);
    expectFault("HMI_GraphicalContext_Get cannot answer HMI_GC_MAP, true");

    // Without requests the dialog finishes immediately and closes nothing, which the record has to
    // mention.
    Asking::requests.clear();
    unit.start(ASKING, DEFAULT); // It finishes in its own way.
    EXPECT_EQ(unit.record(), "  the end, but nothing was closed\n");
}

TEST(AConversation, wantsEachOfItsAnswers)
{
    try
    {
        // The script never leads to HMI_List_NextPage, so the answer in its second line stays
        // unused. Playing it has to throw; FAIL reports it if it does not.
        headunit::play("driver presses push-to-talk\nanswer HMI_List_NextPage = 1\ndriver says Gen_Confirm\n");
        FAIL();
    }
    catch (const std::runtime_error& error)
    {
        EXPECT_TRUE(std::string(error.what()).ends_with("Nobody has asked for the answer in line 2")) << error.what();
    }
}
