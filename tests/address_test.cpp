// Entering an address part by part, and choosing among the candidates for a part.

#include "dialogs.h"

using namespace Speech;
using headunit::Answer;

namespace
{
// Gives the tests a vehicle with European address input and short ways to fill slots and to see
// where a dialog leads.
class Address : public Dialogs
{
protected:
    // A default that holds until a test calls vehicle().
    Address() { unit.codings = {CODING_NAVIGATION, CODING_NAV_REGION_ECEUS}; }

    // Replaces the whole set, so the codings of the constructor are gone unless they are passed
    // again.
    void vehicle(std::set<unsigned> codings) { unit.codings = std::move(codings); }
    void heard(dialog::Id dialog, ESlot slot, std::vector<Text> items)
    {
        // The slots belong to the dialog given, so the items have to be put where that dialog will
        // look for them.
        unit.slotsOf(dialog).setSlot(slot, {std::move(items)});
    }
    // The last line of the record: where control goes.
    std::string leadsTo(dialog::Id dialog, DialogState state, unsigned block = 0)
    {
        const std::string record = run(dialog, state, block);
        // The last line starts behind the last newline that is followed by two spaces, and the 3
        // skips these characters. "\n  A\n  FINISHED\n" gives "FINISHED\n", with its newline, so
        // expected texts need one too.
        return record.substr(record.rfind("\n  ", record.size() - 2) + 3);
    }
};
} // namespace

// Two candidates do not bring up the choice at once: the driver is first asked about the better
// one, Ulm, while the lines of the list can be named as well.
TEST_F(Address, asksAboutTheBestOfSeveralCandidates)
{
    heard(dialog::Nav_EnterCity, SLOT_CITY_MAIN, {"Ulm", "Uhl"});
    EXPECT_EQ(run(dialog::Nav_EnterCity, PROCESS_SLOTINPUT), R"(
  -> FB_NBEST_PREPARE
  System_Slot_Persistence_Set SLOT_CITY_MAIN
  Gen_Search_Result_Filter SLOT_CITY_MAIN, "", true
  Nav_AddressInput_ECEUS_SwitchToNbestList
  -> FB_NBEST_VOICEPAD_TEXTS
  -> FB_SINGLE_CANDIDATE_TEXTS
  System_VoicePad_Text_Set 0, 0, int(TXT_PAD_SELECT_LINE), int(TXT_PAD_CORRECT), 0, 0
  -> FB_SINGLE_CANDIDATE_QUESTION
  System_Prompt_Execute TXT_SINGLE_CANDIDATE_QUESTION, 0, 3, true, "sds_entry_one", u"Ulm"
  -> FB_SINGLE_CANDIDATE_LISTEN
  listens for NBEST_LIST 100, BASIC_COMMANDS 50
    Gen_Correct -> FB_CORRECTION_CLEAR
    Gen_NewEntry -> FB_CORRECTION_CLEAR
    Gen_Confirm -> FB_SINGLE_CANDIDATE_TAKE
    Gen_Negate -> FB_NBEST_TEXTS
    Gen_SelectNbestEntry -> FB_NBEST_TAKE_NAMED
    Gen_SelectEntryByLineNumberMedium -> FB_NBEST_LINE_NUMBER
    Gen_SelectEntryByLineNumberMediumSlot -> FB_NBEST_LINE_NUMBER
    help TXT_HELP_NBEST_2
)");
    const std::string taken = hear(intent::Gen_Confirm);
    EXPECT_NE(taken.find("SLOT_LIST_LINE := \"1\"\n  SLOT_CITY := \"Ulm\""), std::string::npos) << taken;
    // Once one is taken, the candidates must be gone, or the next input would meet an old list.
    EXPECT_EQ(unit.slotsOf(dialog::Nav_EnterCity).getNumberOfItemsInSlot(SLOT_CITY_MAIN), 0u);
}

TEST_F(Address, takesTheLineThatIsMeant)
{
    struct
    {
        // Lines count from 1, so 2 means "b". Numbers below 1 fall back to the first line, while 4
        // is beyond the three candidates and is refused.
        int said;
        const char* chosen; // null: there is no such line
    } const cases[] = {{2, "b"}, {3, "c"}, {4, nullptr}, {0, "a"}, {-1, "a"}};
    for (const auto& [said, chosen] : cases)
    {
        // The list is filled anew for each number, because a choice uses the candidates up.
        heard(dialog::Nav_EnterStreet, SLOT_STREET_MAIN, {"a", "b", "c"});
        unit.slotsOf(dialog::Nav_EnterStreet).setSlotValue(SLOT_RECOG_LINE_NUMBER, said);
        std::string record = run(dialog::Nav_EnterStreet, PROCESS_SLOTINPUT, FB_NBEST_LINE_NUMBER);
        if (!chosen)
        {
            // The prompt names the length of the list, 3, and not the number that was said.
            EXPECT_NE(record.find("TXT_LINE_NOT_IN_LIST, 0, 0, true, \"sds_entry_number\", 3"), std::string::npos) << record;
            // The number is not set again before this second run. The refusal must therefore have
            // dropped the 4, and the first line "a" is taken as if no number had been said.
            record = run(dialog::Nav_EnterStreet, PROCESS_SLOTINPUT, FB_NBEST_LINE_NUMBER); // now "line" alone
        }
        EXPECT_NE(record.find("\"sds_entry\", u\"" + std::string(chosen ? chosen : "a") + "\""), std::string::npos)
            << record;
    }
}

TEST_F(Address, secondTextsCountBeforeTheMainOnes)
{
    heard(dialog::Nav_EnterZIP, SLOT_ZIP_MAIN, {"890", "891"});
    heard(dialog::Nav_EnterZIP, SLOT_ZIP_SECOND, {"", "8 91"});
    const std::string question = run(dialog::Nav_EnterZIP, PROCESS_SLOTINPUT, FB_NBEST_PREPARE);
    EXPECT_NE(question.find("TXT_SINGLE_CANDIDATE_QUESTION, 0, 0, true, \"sds_entry_one\", u\"8 9 0\""), std::string::npos);

    const std::string taken = hear(intent::Gen_SelectEntryByLineNumberMedium, {{SLOT_RECOG_LINE_NUMBER, {{"2"}}}});
    EXPECT_NE(taken.find("SLOT_ZIP := \"8 91\""), std::string::npos) << taken;
    EXPECT_NE(taken.find("TXT_ENTRY_CHOSEN, 0, 5, true"), std::string::npos) << taken;
}

TEST_F(Address, correctionLeadsBackToSpellingWhileTheDriverSpells)
{
    // Enters the correction block of a part directly, as if the driver had rejected what was
    // understood.
    const auto correct = [&](dialog::Id part) { return run(part, PROCESS_SLOTINPUT, FB_CORRECTION_CLEAR); };
    for (const auto& [part, spelling] : {std::pair(dialog::Nav_EnterCity, dialog::Nav_SpellCity),
                                         {dialog::Nav_EnterStreet, dialog::Nav_SpellStreet},
                                         {dialog::Nav_EnterIntersection, dialog::Nav_SpellIntersection}})
    {
        const std::string partAgain = "-> " + headunit::nameOf(headunit::Kind::dialog, part) + " PRE_ACTION\n";
        const std::string spellAgain = "-> " + headunit::nameOf(headunit::Kind::dialog, spelling) + " PRE_ACTION\n";
        // Forgets the spelling of the part before, so that the first correction leads back to the
        // part's own dialog.
        unit.variants.clear();
        EXPECT_TRUE(has(partAgain, correct(part)));
        // Entering the spelling dialog is what makes the next correction go there. Nothing else
        // changes between the two expectations.
        run(spelling, ENTERED_BY_INTENT);
        EXPECT_TRUE(correct(part).ends_with(spellAgain));
    }
    // The last pass of the loop has left the spelling of the intersection behind. The country is
    // not affected by it and is asked for in its own dialog.
    EXPECT_TRUE(has("-> Nav_EnterCountry PRE_ACTION", correct(dialog::Nav_EnterCountry)));
}

// What is missing above a part is entered first, and the question says so. The market decides what there is above it.
TEST_F(Address, entersMissingPartsFirst)
{
    // An empty text is a part that has not been entered. For the city in the European input it
    // leads to the part above, whereas "Ulm" leads on to spelling the city.
    const Answer nothing{.results = {Text()}}, ulm{.results = {Text("Ulm")}};
    struct
    {
        // The full set for the case. An empty one is a vehicle without even navigation, for which
        // the city ends the dialog.
        std::set<unsigned> codings;
        dialog::Id asked;
        std::vector<std::pair<request::Name, Answer>> answers;
        const char* leadsTo;
        // The flag by which the question will say that this part comes first. Without a value
        // nothing is checked, as for the street, which leads to the city without such a flag in
        // the table.
        Flag askedFirst = {};
    } const cases[] = {
        {{CODING_NAV_REGION_ECEUS, CODING_NAV_REGION_CN},
         dialog::Nav_EnterCity,
         {{request::Nav_AddressInput_ECEUS_GetAddressPart, nothing}},
         "-> Nav_EnterStateProvince PRE_ACTION\n",
         dyn_Navi_Enterfirst_Country},
        {{CODING_NAV_REGION_ECEUS, CODING_NAV_COUNTRY_FIRST},
         dialog::Nav_EnterCity,
         {{request::Nav_AddressInput_ECEUS_GetAddressPart, nothing}},
         "-> Nav_EnterCountry PRE_ACTION\n",
         dyn_Navi_Enterfirst_Country},
        {{CODING_NAV_REGION_ECEUS},
         dialog::Nav_EnterCity,
         {{request::Nav_AddressInput_ECEUS_GetAddressPart, ulm}},
         "-> Nav_SpellCity PRE_ACTION\n"},
        {{CODING_NAV_REGION_CN},
         dialog::Nav_EnterCity,
         {},
         "-> Nav_EnterStateProvince PRE_ACTION\n",
         dyn_Navi_Enterfirst_Province},
        {{}, dialog::Nav_EnterCity, {}, "FINISHED\n"},
        {{}, dialog::Nav_EnterStreet, {}, "-> Nav_EnterCity PRE_ACTION\n"},
        {{CODING_NAV_REGION_CN},
         dialog::Nav_EnterStreet,
         {},
         "-> Nav_EnterDistrict PRE_ACTION\n",
         dyn_Navi_Enterfirst_District},
        {{}, dialog::Nav_EnterHousenumber, {}, "-> Nav_EnterStreet PRE_ACTION\n", dyn_Navi_Enterfirst_street},
        {{CODING_NAV_REGION_CN_2}, dialog::Nav_EnterHousenumber, {}, "-> Nav_EnterIntersection PRE_ACTION\n"},
        {{}, dialog::Nav_EnterIntersection, {}, "-> Nav_EnterStreet PRE_ACTION\n", dyn_Navi_Enterfirst_street},
        {{CODING_NAV_REGION_CN},
         dialog::Nav_EnterDistrict,
         {},
         "-> Nav_EnterStateProvince PRE_ACTION\n",
         dyn_Navi_Enterfirst_Province},
        {{}, dialog::Nav_EnterZIP, {}, "-> Nav_EnterCountry PRE_ACTION\n", dyn_Navi_Enterfirst_Country},
        {{CODING_NAV_DEST_INPUT}, dialog::Nav_EnterZIP, {}, "FINISHED\n"},
    };
    for (const auto& [codings, asked, answers, expected, askedFirst] : cases)
    {
        vehicle(codings);
        // A flag left by the case before would pass for one set by this case.
        unit.variants.clear();
        for (const auto& [name, answer] : answers) unit.answer(name, answer);
        // The first two cases both ask for the city with an empty answer. The additional coding
        // alone decides whether the province or the country comes next.
        EXPECT_EQ(leadsTo(asked, PRE_ACTION), expected) << headunit::nameOf(headunit::Kind::dialog, asked);
        EXPECT_TRUE(!askedFirst || unit.variants[askedFirst]) << headunit::nameOf(headunit::Kind::dialog, asked);
    }
}

TEST_F(Address, cannotBeEnteredWhereTheInputSaysSo)
{
    // The code comes back as the failure of the switch and is also the number in the name of the
    // prompt. The dialog ends there, before it asks for a street.
    unit.answer(request::Nav_AddressInput_ECEUS_SwitchToDestinationInput, {.code = 41});
    EXPECT_EQ(run(dialog::Nav_EnterStreet, PRE_ACTION), R"(
  -> FB_ADDRESS_ECEUS_SWITCH
  Nav_AddressInput_ECEUS_SwitchToDestinationInput 3 ! 41
  System_Prompt_Execute TXT_ADDRESS_INPUT_RESULT_41, 0, 0, true
  FINISHED
)");
}

TEST_F(Address, nothingIsEnteredWhileTheMapIsUpdated)
{
    // This status alone still lets the house number be entered, so the dialog goes back to its
    // PRE_ACTION. The refusal below needs the update in addition.
    unit.variants[res_HU_TALVIRON] = 1;
    EXPECT_NE(run(dialog::Nav_EnterHousenumber, PROCESS_SLOTINPUT).find("-> Nav_EnterHousenumber PRE_ACTION"),
              std::string::npos);
    unit.variants[res_Navi_DB_Updating] = 1;
    for (const dialog::Id part : {dialog::Nav_EnterCity, dialog::Nav_EnterHousenumber})
        EXPECT_EQ(run(part, PROCESS_SLOTINPUT),
                  "\n  System_Prompt_Execute TXT_MAP_DATA_UPDATING, 0, 0, false\n  FINISHED\n");
}

// The question depends on what was entered before, once.
TEST_F(Address, asksForTheStreetInTheWordsOfTheMoment)
{
    const auto question = [&]
    {
        const std::string record = run(dialog::Nav_EnterStreet, DEFAULT);
        // The name of the prompt follows the 22 characters of the search text and reaches to the
        // next comma: "System_Prompt_Execute TXT_WHICH_STREET, 0" gives TXT_WHICH_STREET.
        const auto at = record.find("System_Prompt_Execute ") + 22;
        return record.substr(at, record.find(',', at) - at);
    };
    // Two reasons for a special question are set at once. Each question uses up one of them, the
    // city just entered before the street asked first, so the third run finds neither and asks the
    // plain question.
    unit.variants[dyn_Navi_City_Just_Entered] = 1;
    unit.variants[dyn_Navi_Enterfirst_street] = 1;
    unit.answer(request::HMI_Check_Button_Visible_And_Enabled, {.results = {false, true}});
    EXPECT_EQ(question(), "TXT_STREET_OR_GUIDANCE");
    EXPECT_EQ(question(), "TXT_WHICH_STREET_FIRST");
    EXPECT_EQ(question(), "TXT_WHICH_STREET");
}

TEST_F(Address, goesOnByHandWhereAnAddressCanBeEntered)
{
    // No address screen is shown yet, so there is nothing to go on with.
    EXPECT_EQ(leadsTo(dialog::Nav_EnterIntersection, CONTROL), "FINISHED\n");
    unit.screen = HMI_GC_DEST_ENTRY_CN;
    EXPECT_EQ(leadsTo(dialog::Nav_EnterIntersection, CONTROL),
              "-> Nav_RouteGuidanceOn PRE_ACTION FB_GUIDANCE_START_QUESTION\n");
    // Dialog and screen are the same as in the step before. The code returned for the wait is what
    // ends the dialog now.
    unit.answer(request::HMI_GraphicalContext_WaitForChange_Timeout, {.code = 2});
    EXPECT_EQ(leadsTo(dialog::Nav_EnterIntersection, CONTROL), "FINISHED\n");
}

// Push-to-talk on a candidate list: the part's dialog listens with what it had kept.
TEST_F(Address, listensAgainOnTheListShown)
{
    heard(dialog::Nav_EnterZIP, SLOT_ZIP_MAIN, {"890", "891"});
    // Preparing the list also keeps its candidates for later.
    run(dialog::Nav_EnterZIP, PROCESS_SLOTINPUT, FB_NBEST_PREPARE);
    // Emptied by hand, so that the two items counted at the end can come from nowhere but the kept
    // copy.
    unit.slotsOf(dialog::Nav_EnterZIP).clearSlot(SLOT_ZIP_MAIN);
    // The number of the list decides whose candidates are shown. Here 6 leads to the postcode.
    unit.answer(request::Nav_AddressInput_ECEUS_nBestList, {.results = {6}});
    EXPECT_EQ(leadsTo(dialog::Nav_AddressInput_nBestList, PTT), "-> Nav_EnterZIP PROCESS_SLOTINPUT FB_NBEST_LISTEN\n");
    EXPECT_EQ(unit.slotsOf(dialog::Nav_EnterZIP).getNumberOfItemsInSlot(SLOT_ZIP_MAIN), 2u);
}

// The button belongs to the screen that is shown after the address input was opened.
TEST_F(Address, acceptsTheDestinationOnTheScreenThatComesUp)
{
    unit.screen = HMI_GC_MAP;
    // Answers to the same request are used up in the order given. The first one belongs to opening
    // the address input from the map, the second, below, to pressing the button there.
    unit.answer(request::HMI_GraphicalContext_Execute, {.results = {int(HMI_GC_DEST_ENTRY_SCREEN)}});
    unit.answer(request::Nav_AddressInput_ECEUS_GetAddressPart, {.results = {Text("Ulm")}});
    // The check has to name the new screen, HMI_GC_DEST_ENTRY_SCREEN. Asking about the map, where
    // the dialog started, would look for the button in the wrong place.
    unit.answer(request::HMI_Check_Button_Visible_And_Enabled, {.results = {true, true}});
    unit.answer(request::HMI_GraphicalContext_Execute, {.results = {int(HMI_GC_GUIDANCE_MAP)}});
    EXPECT_EQ(run(dialog::Nav_AcceptDestination, ENTERED_BY_INTENT), R"(
  -> Nav_AcceptDestination PRE_ACTION
  HMI_GraphicalContext_Get = HMI_GC_MAP, 0, 0
  -> OPEN_ADDRESS_INPUT
  HMI_GraphicalContext_Execute HMI_GC_NAV_MENU, 6537, 0 = HMI_GC_DEST_ENTRY_SCREEN
  HMI_GraphicalContext_WaitForChange_Timeout 2 ! 2
  HMI_GraphicalContext_Get = HMI_GC_DEST_ENTRY_SCREEN, 0, 0
  -> FB_ADDRESS_GET_PART
  Nav_AddressInput_ECEUS_GetAddressPart 2 = u"Ulm"
  Nav_AddressInput_ECEUS_GetAddressPart 6
  HMI_Check_Button_Visible_And_Enabled HMI_GC_DEST_ENTRY_SCREEN, 1675, 0 = true, true
  HMI_GraphicalContext_Execute HMI_GC_DEST_ENTRY_SCREEN, 1675, 0 = HMI_GC_GUIDANCE_MAP
  HMI_GraphicalContext_WaitForChange_Timeout 2 ! 2
  -> Nav_RouteGuidanceOn PRE_ACTION
)");

    // Without such a screen there is no button to press.
    unit.screen = HMI_GC_MAP;
    // Opening the input leaves the driver on the map this time.
    unit.answer(request::HMI_GraphicalContext_Execute, {.results = {int(HMI_GC_MAP)}});
    unit.answer(request::Nav_AddressInput_ECEUS_GetAddressPart, {.results = {Text("Ulm")}});
    // A usable button is offered all the same. The record ends without a check, which shows that
    // the screen and not the state of the button decides.
    unit.answer(request::HMI_Check_Button_Visible_And_Enabled, {.results = {true, true}});
    EXPECT_TRUE(
        run(dialog::Nav_AcceptDestination, PRE_ACTION).ends_with("GetAddressPart 6\n  -> Nav_RouteGuidanceOn PRE_ACTION\n"));
}
