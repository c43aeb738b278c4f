// Places that the driver names or chooses, and what he has stored.

#include "dialogs.h"

using namespace Speech;
using headunit::Answer;

namespace
{
// These pairs answer HMI_Check_Button_Visible_And_Enabled with visible first and enabled second.
// So disabled is a button that is shown but cannot be used, and hidden is one that is not shown at
// all.
const Answer yes{.results = {true}}, usable{.results = {true, true}}, disabled{.results = {true, false}},
    hidden{.results = {false, false}};

// Shares the vehicle, the recognised slots and the back end statuses among the tests about places.
// A test sets up the unit, runs one dialog state by hand and then compares the record or its
// outcome. GoogleTest builds a new fixture for every test, but the cases of a loop share one unit,
// so whatever a case leaves behind is there for the next one unless it is reset.
class Places : public Dialogs
{
protected:
    // Tests that call vehicle() or assign unit.codings lose these two and have to name
    // CODING_NAVIGATION again themselves.
    Places() { unit.codings = {CODING_NAVIGATION, CODING_NAV_REGION_ECEUS}; }

    // Replaces the vehicle instead of adding to it. The variants hold the dyn_ variables of the
    // dialogs as well as the res_ statuses, so a call also wipes what earlier runs have stored
    // there. Single statuses must therefore be set after the call, not before it.
    void vehicle(const std::set<unsigned>& codings, const std::set<unsigned>& statuses = {})
    {
        unit.codings = codings;
        unit.variants.clear();
        for (const unsigned status : statuses) unit.variants[status] = 1;
    }
    // Slots belong to one dialog, so values meant for two dialogs have to be given to both. What
    // the recogniser left there before is cleared first, otherwise a slot that this case does not
    // name would keep the value of the last case.
    void heard(dialog::Id dialog, const SlotValues& values)
    {
        unit.slotsOf(dialog).recogniserSlots().clear();
        for (const auto& [slot, value] : values) unit.slotsOf(dialog).setSlot(slot, value);
    }
};

// For the tests in which the speech back end is to be reachable. vehicle() sets each of these to
// 1.
const std::set<unsigned> backEnd = {res_Speech_Backend_NLU_Available, res_Speech_Backend_Active,
                                    res_Speech_Backend_Available, res_LastRecognitionResult_OffboardServerStatus};
} // namespace

// As much is said of the address as tells the place from the next one. A name that is in the address is not said twice.
TEST_F(Places, areToldApartByTheirAddress)
{
    // Languages 1 and 16 get the same places in two cases below, and only the order within the
    // address differs: "5 Main Street, Ulm" for 1 and "Ulm, Main Street 5" for 16.
    constexpr int LANGUAGE_16 = 16;
    // Each slot holds one value per place, in the order of the list: the first is Cafe in West,
    // the second is Bar in East. City, street and number are equal, so only the district tells the
    // two addresses apart, and the question says "Ulm, West" without the street.
    const SlotValues sameStreet = {{SLOT_RECOG_POI, {{"Cafe", "Bar"}}},
                                   {SLOT_CITY_MAIN, {{"Ulm", "Ulm"}}},
                                   {SLOT_DISTRICT_MAIN, {{"West", "East"}}},
                                   {SLOT_STREET_MAIN, {{"Main Street", "Main Street"}}},
                                   {SLOT_HOUSENUMBER_MAIN, {{"5", "5"}}}};
    // The changes are there first, and insert keeps entries whose key is already present, so a
    // changed slot wins and sameStreet only fills in the rest. Inserting the other way round would
    // lose the changes.
    const auto with = [&](SlotValues changes)
    {
        changes.insert(sameStreet.begin(), sameStreet.end());
        return changes;
    };
    // One case gives the same two places to two dialogs and lists the three texts expected for the
    // first place. Values of the main slots are expected between <3> and </>, those of the SECOND
    // slots without them. With CODING_NAV_REGION_ECEUS the name comes before the address, in the
    // other cases after it.
    const struct
    {
        SlotValues heard;
        // CODING_NAVIGATION is left out here because the loop adds it to every case.
        std::set<unsigned> codings;
        int language;
        // Says what separates the first place from the second. With house numbers 5 and 7 it needs
        // the whole address, "5 Main Street, Ulm". With both places in West the district is no
        // help either, and "Ulm" is all that is said besides the name.
        const char* question;
        const char* details; // of the first one alone
        // Mostly the city and the name. If the name itself is "Main Street 5", the name is dropped
        // and the full address is spoken instead.
        const char* distance;
    } cases[] = {
        {sameStreet, {}, 1, "<3>Ulm, West</> <3>Cafe</>", "<3>Ulm, Main Street 5</> <3>Cafe</>", "<3>Ulm</> <3>Cafe</>"},
        {with({{SLOT_HOUSENUMBER_MAIN, {{"5", "7"}}}}),
         {CODING_NAV_REGION_ECEUS, CODING_NAV_ADDRESS_NBEST},
         1,
         "<3>Cafe</> <3>5 Main Street, Ulm</>",
         "<3>Cafe</> <3>5 Main Street, Ulm</>",
         "<3>Cafe</> <3>Ulm</>"},
        {with({{SLOT_HOUSENUMBER_MAIN, {{"5", "7"}}}}),
         {CODING_NAV_REGION_ECEUS, CODING_NAV_ADDRESS_NBEST},
         LANGUAGE_16,
         "<3>Cafe</> <3>Ulm, Main Street 5</>",
         "<3>Cafe</> <3>Ulm, Main Street 5</>",
         "<3>Cafe</> <3>Ulm</>"},
        {with({{SLOT_DISTRICT_MAIN, {{"West", "West"}}}}),
         {},
         1,
         "<3>Ulm</> <3>Cafe</>",
         "<3>Ulm, Main Street 5</> <3>Cafe</>",
         "<3>Ulm</> <3>Cafe</>"},
        {with({{SLOT_RECOG_POI, {{"Ulm", "Bar"}}}}), {}, 1, "<3>Ulm, West</> ", "<3>Ulm, Main Street 5</> ", "<3>Ulm</> "},
        {with({{SLOT_RECOG_POI, {{"Main Street 5", "Bar"}}}}),
         {},
         1,
         "<3>Ulm, Main Street 5</> ",
         "<3>Ulm, Main Street 5</> ",
         "<3>Ulm, Main Street 5</> "},
        // What sounds right is spoken as it is.
        {with({{SLOT_RECOG_POI_SECOND, {{"kafe", ""}}}, {SLOT_CITY_SECOND, {{"oolm", "oolm"}}}}),
         {CODING_NAV_REGION_ECEUS},
         1,
         "kafe oolm",
         "kafe oolm",
         "kafe oolm"},
        // Only the name sounds right: it is said in place of the district, but the street is said on the details.
        {with({{SLOT_RECOG_POI, {{"West", "Bar"}}}, {SLOT_RECOG_POI_SECOND, {{"vest", ""}}}}),
         {CODING_NAV_REGION_ECEUS},
         1,
         "vest <3>Ulm</>",
         " <3>Ulm, Main Street 5</>",
         "vest <3>Ulm</>"},
        // In China the details are announced by the name alone.
        {sameStreet, {CODING_NAV_REGION_CN}, 1, "<3>Ulm, West</> <3>Cafe</>", " <3>Cafe</>", "<3>Ulm</> <3>Cafe</>"},
    };
    // The closing quote is part of the search, so the whole value has to match and not just its
    // beginning. That is why the blank left over next to a dropped name or address counts, as in
    // "<3>Ulm, West</> ".
    const auto says = [](const std::string& record, const std::string& placeholder, const std::string& value)
    { return has('"' + placeholder + "\", u\"" + value + '"', record); };

    for (const auto& [values, codings, language, question, details, distance] : cases)
    {
        // The assignment drops the codings of the case before, including CODING_NAVIGATION, which
        // therefore has to be inserted afterwards.
        unit.codings = codings;
        unit.codings.insert(CODING_NAVIGATION);
        unit.language = language;
        heard(dialog::Nav_POI_Show, values);
        std::string record = run(dialog::Nav_POI_Show, PRE_ACTION);
        EXPECT_TRUE(says(record, "sds_entry_one", question)) << question << record;
        // The confirmation answers the question that the run above has just asked, so no other
        // dialog may be run in between.
        record = hear(intent::Gen_Confirm);
        EXPECT_TRUE(says(record, "sds_entry", details)) << details << record;

        // The distance dialog has slots of its own and does not see those given to Nav_POI_Show.
        heard(dialog::Nav_InquireDistanceToLocation, values);
        // The first result picks the text of the unit: 4 leads to TXT_DISTANCE_UNIT_4, which is
        // checked below.
        unit.answer(request::Nav_Distance_Convert, {.results = {4, Text("3")}});
        record = run(dialog::Nav_InquireDistanceToLocation, PRE_ACTION);
        EXPECT_TRUE(says(record, "sds_location", distance)) << distance << record;
        EXPECT_TRUE(has("TXT_DISTANCE_UNIT_4", record));
    }
}

// The same dialog passes the driver on according to what he has said, to the codings and to the
// statuses. Nav_SetDestinationByContact, for example, leads from Nav_POI_Navigate to
// Nav_DestInput_MixedNBest, but with CODING_NAV_DEST_INPUT to Nav_POI_Show.
TEST_F(Places, goToTheSearchThatKnowsThem)
{
    const struct
    {
        dialog::Id dialog;
        // May be empty, as in the last case. Then the statuses alone decide, and the online search
        // is entered with DEFAULT instead of ENTERED_BY_INTENT.
        std::vector<headunit::Meaning> meanings;
        std::set<unsigned> codings, statuses;
        const char* leadsTo;
    } cases[] = {
        {dialog::Nav_POI_Show,
         {{intent::Nav_SetDestinationByPOICategorySlot}},
         {},
         {},
         "-> Nav_POI_Asia ENTERED_BY_INTENT FB_POI_ASIA_FROM_RESULT_2"},
        {dialog::Nav_POI_Show,
         {{intent::Nav_SetDestinationByPOIConstraintSlot}},
         {},
         {},
         "-> Nav_POI_Asia ENTERED_BY_INTENT FB_POI_ASIA_FROM_RESULT_1"},
        {dialog::Nav_POI_Show,
         {{intent::Nav_SetDestinationByPOI, {{SLOT_RECOG_POI_ONLINE_TEXT, {{"Opera"}}}}}},
         {},
         {},
         "-> Nav_POI_Online ENTERED_BY_INTENT"},
        {dialog::Nav_POI_Navigate,
         {{intent::Phone_ShowContactSlot}},
         {},
         {},
         "-> Com_Contacts_Show ENTERED_BY_INTENT FB_ACTIVATE_RECOG_SLOTS"},
        {dialog::Nav_POI_Navigate,
         {{intent::Nav_SetDestinationByHomeAddress}},
         {},
         {},
         "-> Nav_DestInput_MixedNBest ENTERED_BY_INTENT"},
        {dialog::Nav_POI_Navigate,
         {{intent::Nav_SetDestinationByContact}},
         {},
         {},
         "-> Nav_DestInput_MixedNBest ENTERED_BY_INTENT"},
        {dialog::Nav_POI_Navigate,
         {{intent::Nav_SetDestinationByContact}},
         {CODING_NAV_DEST_INPUT},
         {},
         "-> Nav_POI_Show ENTERED_BY_INTENT"},
        {dialog::Nav_POI_Navigate,
         {},
         {},
         {res_Nav_POI_OnlineSearch_Available, res_GoogleSearch_By_OneShot, res_Speech_Backend_Available},
         "-> Nav_POI_Online DEFAULT"},
    };
    for (const auto& [dialog, meanings, codings, statuses, leadsTo] : cases)
    {
        vehicle(codings, statuses);
        unit.codings.insert(CODING_NAVIGATION);
        unit.screen = HMI_GC_CONTACTS;
        // Answers by the name of the request and only this one. For the others it returns nullopt,
        // which means that it has no answer to give.
        unit.improvise = [](const std::string& request) -> std::optional<Answer>
        {
            if (request == "System_NavigateToContact_HasValidContact") return yes;
            return std::nullopt;
        };
        // Begins a new interaction, so that what the last case said does not count for this one.
        unit.start(dialog::DEFAULT, PTT);
        std::vector<headunit::Meaning> said = meanings;
        // The meaning under test comes second in the utterance, behind Gen_Cancel. The dialog that
        // is run by hand afterwards still has to find it, since the first two cases differ in
        // nothing but that meaning.
        said.insert(said.begin(), {intent::Gen_Cancel});
        unit.say(said);
        EXPECT_EQ(outcome(run(dialog, ENTERED_BY_INTENT)), leadsTo);
    }
}

TEST_F(Places, textsGoToTheSearchOfTheMarket)
{
    const unsigned available = res_Nav_POI_OnlineSearch_Available;
    // With CODING_NAV_DEST_INPUT alone, the text goes to Nav_POI_Asia if the online search is not
    // available, and stays in Nav_POI_Online if it is. CODING_FREE_TEXT_SEARCH alone does the same
    // with Nav_FreeSearch. With both codings the text goes to Nav_FreeSearch although the online
    // search is available.
    const struct
    {
        std::set<unsigned> codings, statuses;
        // An empty string means that the text is not passed on and Nav_POI_Online searches by
        // itself.
        const char* leadsTo;
    } cases[] = {
        {{CODING_NAV_DEST_INPUT, CODING_FREE_TEXT_SEARCH}, {available}, "-> Nav_FreeSearch PRE_ACTION"},
        {{CODING_NAV_DEST_INPUT}, {}, "-> Nav_POI_Asia PRE_ACTION"},
        {{CODING_NAV_DEST_INPUT}, {available}, ""},
        {{CODING_FREE_TEXT_SEARCH}, {}, "-> Nav_FreeSearch PRE_ACTION"},
        {{CODING_FREE_TEXT_SEARCH}, {available}, ""},
        {{}, {}, ""},
    };
    for (const auto& [codings, statuses, leadsTo] : cases)
    {
        vehicle(codings, statuses);
        heard(dialog::Nav_POI_Online, {{SLOT_RECOG_ONLINE_SEARCH_TEXT, {{"Opera"}}}});
        // The error is prepared only where the search is expected to run, so that no unused answer
        // waits for a later case. Code 55 shows up in the record as "! 55", and the driver still
        // gets his TXT_SHORT_ACK.
        if (!*leadsTo) unit.answer(request::Nav_POI_OnlineSearch, {.code = 55});
        // The text is used up by this run. The second run at the end of the loop gets no new one,
        // and its outcome has to begin with a prompt, even in the cases that were passed on here.
        const std::string record = run(dialog::Nav_POI_Online, ENTERED_BY_INTENT);
        if (*leadsTo)
            EXPECT_EQ(outcome(record), leadsTo);
        else
            EXPECT_TRUE(has("Nav_POI_OnlineSearch u\"Opera\" ! 55\n  System_Prompt_Execute TXT_SHORT_ACK", record));
        // It is not searched once more when nothing is heard.
        EXPECT_EQ(outcome(run(dialog::Nav_POI_Online, ENTERED_BY_INTENT)).find("System_Prompt_Execute"), 0);
    }
}

// A text is dictated to the speech back end, and searched online.
TEST_F(Places, textsNeedTheBackEnd)
{
    // Everything the two ways of searching need. The cases take out one status at a time, so that
    // a changed outcome can be put down to that status.
    const std::set<unsigned> online = {res_Nav_POI_OnlineSearch_Available, res_POI_Online_OffboardServerStatus,
                                       res_Speech_Backend_Active, res_Speech_Backend_Available},
                             dictation = {res_OFFICE_DICATION_SUPPORTED_BY_SPEECH, res_Speech_Backend_Active,
                                          res_Speech_Backend_Available};
    // Takes the set by value, so erasing changes a copy, and the full sets stay complete for the
    // cases that follow.
    const auto without = [](std::set<unsigned> all, unsigned one)
    {
        all.erase(one);
        return all;
    };
    // For each dialog the first case has all it needs and ends in a help text, which means that it
    // listens. The others lack one thing or add a coding. Without res_Speech_Backend_Active, for
    // example, both dialogs send the driver to VoZ_Settings_Backend_ActivateBeforeUse.
    const struct
    {
        dialog::Id dialog;
        std::set<unsigned> codings, statuses;
        const char* outcome;
    } cases[] = {
        {dialog::Nav_POI_Online, {CODING_SPEECH_BACKEND}, online, "  help TXT_SEARCH_WHAT"},
        {dialog::Nav_POI_Online,
         {CODING_SPEECH_BACKEND},
         without(online, res_Nav_POI_OnlineSearch_Available),
         "-> Apps_OnlineSearch PRE_ACTION"},
        {dialog::Nav_POI_Online,
         {CODING_SPEECH_BACKEND},
         without(online, res_POI_Online_OffboardServerStatus),
         "System_Prompt_Execute TXT_NOT_AVAILABLE_HERE, 0, 0, false"},
        {dialog::Nav_POI_Online, {}, online, "System_Prompt_Execute TXT_FUNCTION_NOT_AVAILABLE, 0, 0, true"},
        {dialog::Nav_POI_Online,
         {CODING_SPEECH_BACKEND},
         without(online, res_Speech_Backend_Active),
         "-> VoZ_Settings_Backend_ActivateBeforeUse PRE_ACTION"},
        {dialog::Nav_FreeSearch,
         {CODING_SPEECH_BACKEND},
         dictation,
         "  help TXT_HELP_FREE_TEXT_1, TXT_HELP_FREE_TEXT_2, TXT_HELP_FREE_TEXT_3"},
        {dialog::Nav_FreeSearch,
         {CODING_SPEECH_BACKEND, CODING_SPEECH_VARIANT_64}, // only in Chinese
         dictation,
         "System_Prompt_Execute TXT_SHORT_ACK, 0, 0, true"},
        {dialog::Nav_FreeSearch, {}, dictation, "System_Prompt_Execute TXT_SHORT_ACK, 0, 0, false"},
        {dialog::Nav_FreeSearch,
         {CODING_SPEECH_BACKEND},
         without(dictation, res_OFFICE_DICATION_SUPPORTED_BY_SPEECH),
         "System_Prompt_Execute TXT_SHORT_ACK, 0, 0, true"},
        {dialog::Nav_FreeSearch,
         {CODING_SPEECH_BACKEND},
         without(dictation, res_Speech_Backend_Available),
         "-> VoZ_Settings_Backend_ActivateBeforeUse PRE_ACTION"},
        {dialog::Nav_FreeSearch,
         {CODING_SPEECH_BACKEND},
         without(dictation, res_Speech_Backend_Active),
         "-> VoZ_Settings_Backend_ActivateBeforeUse PRE_ACTION"},
    };
    // The last field is bound as expected, because a variable called outcome would hide the
    // function outcome() that the loop calls. The loops further down do the same.
    for (const auto& [dialog, codings, statuses, expected] : cases)
    {
        vehicle(codings, statuses);
        // vehicle() has replaced all codings, so those common to all the cases are added after it.
        unit.codings.insert({CODING_NAVIGATION, CODING_FREE_TEXT_SEARCH});
        EXPECT_EQ(outcome(run(dialog, PRE_ACTION)), expected);
    }
}

// What has been found by its text is a destination. The screen tells what is to be decided.
TEST_F(Places, textsLeadToTheScreenThatComesUp)
{
    const std::pair<int, const char*> cases[] = {
        {HMI_GC_OVERWRITE_TRIP_POPUP, "-> Nav_Popup_OverwriteTrip DEFAULT"},
        {HMI_GC_GUIDANCE_MAP, "-> Nav_RouteGuidanceOn PRE_ACTION FB_GUIDANCE_START_QUESTION"},
        {HMI_GC_DESTINATION_DETAILS, "-> Nav_Finespec_Destination PRE_ACTION"},
        {HMI_GC_NAV_AFTER_DEST, "System_Prompt_Execute TXT_GUIDANCE_STARTED, 0, 0, true"},
    };
    for (const auto& [screen, expected] : cases)
    {
        // The screen comes from the answer to the wait and not from unit.screen. An answer is used
        // up by one request, so every case prepares its own.
        unit.answer(request::HMI_GraphicalContext_WaitForState, {.results = {screen}});
        EXPECT_EQ(outcome(run(dialog::Nav_FreeSearch, POST_ACTION)), expected);
    }
}

// After push-to-talk on a list or on details, another place could be named as well. Whoever coughs stays where he is.
TEST_F(Places, areNotForgottenWhenTheDriverIsNotUnderstood)
{
    // One failed attempt. The answer has to be given anew each time because the request uses it
    // up.
    const auto fail = [&]
    {
        unit.answer(request::System_IntentGroup_Active, yes);
        return outcome(run(dialog::Nav_POI_Show, NOTHING_UNDERSTOOD));
    };
    vehicle({CODING_NAVIGATION, CODING_SPEECH_BACKEND}, backEnd);
    // The same three failures are expected on both screens. The second round begins with
    // ASRFailure again, so push-to-talk has started the count afresh.
    for (const int screen : {HMI_GC_POI_RESULT_LIST, HMI_GC_POI_DETAILS})
    {
        unit.screen = screen;
        run(dialog::Nav_POI_Show, PTT);
        EXPECT_EQ(fail(), "-> ASRFailure DEFAULT");
        EXPECT_EQ(fail(), "-> ASRFailure DEFAULT");
        // The first two failures are handed to ASRFailure. With the third one Nav_POI_Show speaks
        // itself and passes nobody on.
        EXPECT_EQ(fail(), "System_Prompt_Execute TXT_NOT_UNDERSTOOD, 0, 0, true");
    }

    // "Drive to a place": which one?
    unit.answer(request::System_IntentGroup_Active, yes);
    EXPECT_TRUE(has("TXT_POI_SEARCH_PROMPT", outcome(run(dialog::Nav_POI_Show, ENTERED_BY_INTENT))));
    // After a question the first failure already leads to another dialog than it does on a list:
    // ASRFailure_Fallback instead of ASRFailure.
    EXPECT_EQ(fail(), "-> ASRFailure_Fallback PRE_ACTION");
}

// Within one interaction, the driver leaves the places that he is offered for a search that names none yet.
TEST_F(Places, areAskedForAnew)
{
    // Neither of them carries the name of a place, so the dialog has to ask for one instead of
    // going back to the places that were offered.
    const headunit::Meaning cases[] = {
        {intent::Nav_MapContent_On, {{SLOT_RECOG_ENTRY_ID, {{"5003"}}}}}, // places, away from the map
        {intent::Nav_AddSelectedAddressToRoute},
    };
    for (const headunit::Meaning& search : cases)
    {
        vehicle({CODING_NAVIGATION, CODING_NAV_REGION_ECEUS, CODING_SPEECH_BACKEND}, backEnd);
        // Has to follow vehicle(), which clears the variants.
        unit.variants[res_NAVI_GUIDANCE_IS_ACTIVE] = 1;
        unit.improvise = [](const std::string& request) -> std::optional<Answer>
        {
            if (request == "Nav_AddressInput_ECEUS_IsFullword_Possible") return yes;
            return std::nullopt;
        };
        unit.start(dialog::DEFAULT, PTT);
        // Two names for one slot, so there is more than one place to offer and the driver has
        // something to leave.
        unit.say({{intent::Nav_SetDestinationByPOI, {{SLOT_RECOG_POI, {{"Bar", "Cafe"}}}}}});
        // Empties the record. The prompt looked for below must come from the second utterance and
        // not from the first.
        unit.takeRecord();
        unit.say({search});
        EXPECT_TRUE(has("TXT_POI_SEARCH_PROMPT", unit.takeRecord()));
    }
}

// "Navigate to" counts for the place that is asked for then, but not once the driver has left for the main menu.
TEST_F(Places, areNotDrivenToAfterTheMainMenu)
{
    vehicle({CODING_NAVIGATION, CODING_SPEECH_BACKEND}, backEnd);
    unit.start(dialog::DEFAULT, PTT);
    unit.answer(request::System_IntentGroup_Active, yes);
    unit.say(intent::Nav_SetDestinationByPOI);
    // ASSERT ends the test here if the variable was not set, since the rest would then pass
    // without proving that the main menu makes a difference.
    ASSERT_EQ(unit.variants[dyn_Nav_OnlinePOI_SetasDestination], 1);
    unit.say(intent::Gen_MainMenu);
    // Prepared before the second search, which waits for a screen and is to find the details of
    // the place.
    unit.answer(request::HMI_GraphicalContext_WaitForState, {.results = {HMI_GC_POI_DETAILS}});
    unit.takeRecord();
    // Carries a name this time, so the place is found at once. Had the earlier wish to drive
    // survived, guidance would be the next step. Expected is that the details are offered.
    unit.say(intent::Nav_SetDestinationByPOISlot, {{SLOT_RECOG_POI, {{"Opera"}}}});
    EXPECT_TRUE(has("-> OFFER_DETAILS", unit.record())) << unit.record();
}

TEST_F(Places, areLeftByHandWithoutAWord)
{
    // On the first three screens the outcome is no more than the reading of the screen: no prompt
    // and no other dialog follows. The details still bring their help, and the popup has a dialog
    // of its own.
    const std::pair<int, const char*> cases[] = {
        {HMI_GC_MAP, "HMI_GraphicalContext_Get"},
        {HMI_GC_COM_MENU, "HMI_GraphicalContext_Get"},
        {HMI_GC_CONTACT_DETAILS, "HMI_GraphicalContext_Get"},
        {HMI_GC_POI_DETAILS, "help TXT_HELP_POI_DETAILS"},
        {HMI_GC_GUIDANCE_QUESTION_POPUP, "-> Nav_Popup_GuidanceQuestion PRE_ACTION"},
    };
    for (const auto& [screen, expected] : cases)
    {
        unit.screen = screen;
        const std::string record = run(dialog::Nav_POI_Show, CONTROL);
        // Searches within the outcome instead of comparing all of it, because the request is
        // recorded together with the screen it returned.
        EXPECT_TRUE(has(expected, outcome(record))) << record;
    }
}

TEST_F(Places, areSearchedInTheMenuThatIsOpen)
{
    // On HMI_GC_ADD_DESTINATION the dialog presses the button itself and only acknowledges. From
    // the other two screens it hands over to another dialog.
    const struct
    {
        int screen;
        const char* outcome;
    } cases[] = {
        {HMI_GC_NEW_DESTINATION, "-> Nav_Selection PROCESS_SLOTINPUT FB_NAV_SELECTION_FROM_POI"},
        {HMI_GC_ADD_DESTINATION, "System_Prompt_Execute TXT_SHORT_ACK, 0, 0, true"},
        {HMI_GC_MAP, "-> Nav_POI_Show PRE_ACTION FB_POI_SHOW_ENTRY"},
    };
    vehicle({CODING_NAVIGATION, CODING_SPEECH_BACKEND}, backEnd);
    for (const auto& [screen, expected] : cases)
    {
        unit.screen = screen;
        const std::string record = run(dialog::Nav_POI_StartEntry, PRE_ACTION);
        EXPECT_EQ(outcome(record), expected);
        // Compares two truth values, so it checks both directions: the button must be pressed on
        // HMI_GC_ADD_DESTINATION and must not be pressed on the other screens.
        EXPECT_EQ(has("Execute HMI_GC_ADD_DESTINATION, 6058, 0", record), screen == HMI_GC_ADD_DESTINATION);
    }
}

TEST_F(Places, areSearchedWhereTheDriverWantsToIfThatIsPossible)
{
    const char* const searches = "-> Nav_POI_Asia_Resultlist PRE_ACTION";
    // The constraint 2 needs the button along the route and 3 the one at the destination, while 1
    // works with both hidden. So 2 with a disabled first button ends in TXT_GUIDANCE_NOT_ACTIVE,
    // and 3 with a disabled second one in TXT_NO_DESTINATION. The constraints 4 and 5 start no
    // search even if both buttons are usable.
    const struct
    {
        int where;
        Answer alongRoute, atDestination;
        int screen;
        const char* outcome;
        // The number expected in the request for the category. It stays 0 where no search starts,
        // and also in the last case, where the search starts from the categories without a
        // constraint. With 0 on the map it becomes 1.
        int searched = 0; // where
    } cases[] = {
        {1, hidden, hidden, HMI_GC_MAP, searches, 1},
        {2, usable, hidden, HMI_GC_MAP, searches, 2},
        {2, disabled, usable, HMI_GC_MAP, "System_Prompt_Execute TXT_GUIDANCE_NOT_ACTIVE, 0, 0, true"},
        {3, usable, usable, HMI_GC_MAP, searches, 3},
        {3, usable, disabled, HMI_GC_MAP, "System_Prompt_Execute TXT_NO_DESTINATION, 0, 0, true"},
        {4, usable, usable, HMI_GC_MAP, "System_Prompt_Execute TXT_SHORT_ACK, 0, 0, true"},
        {5, usable, usable, HMI_GC_MAP, "System_Prompt_Execute TXT_FUNCTION_NOT_AVAILABLE, 0, 0, true"},
        {0, hidden, hidden, HMI_GC_MAP, searches, 1},
        {0, usable, usable, HMI_GC_POI_CATEGORIES, searches},
    };
    unit.codings.insert(CODING_NAV_DEST_INPUT);
    for (const auto& [where, alongRoute, atDestination, screen, expected, searched] : cases)
    {
        unit.screen = screen;
        // The state slot is separate from the recogniser slots that heard() clears, so it is
        // emptied here on its own.
        unit.setStateSlot(SLOT_POI_CONSTRAINT, {});
        heard(dialog::Nav_POI_Asia,
              {{SLOT_RECOG_POI_CATEGORY, {{"Hotels"}}}, {SLOT_RECOG_POI_CONSTRAINT, {{std::to_string(where).c_str()}}}});
        // Both answers belong to the same request and are taken in the order in which they are
        // given: the route first, then the destination. Swapping the two lines would swap the
        // meaning of the columns.
        unit.answer(request::HMI_Check_Button_Visible_And_Enabled, alongRoute);
        unit.answer(request::HMI_Check_Button_Visible_And_Enabled, atDestination);
        const std::string record = run(dialog::Nav_POI_Asia, ENTERED_BY_INTENT);
        EXPECT_EQ(outcome(record), expected) << where;
        // The comparison with searches is one of pointers. It holds because the cases use that
        // very variable. The same text written out in a case need not have the same address, and
        // the check could then expect no search.
        EXPECT_EQ(has("Category_Set u\"Hotels\", u\"\", " + std::to_string(searched) + ", 0", record), expected == searches);
        // It does not count for the next category.
        EXPECT_EQ(unit.slotsOf(dialog::Nav_POI_Asia).getNumberOfItemsInSlot(SLOT_POI_CONSTRAINT), 0) << where;
    }
}

TEST_F(Places, aSubcategoryOrACategoryMayBeMissing)
{
    unit.codings.insert(CODING_NAV_DEST_INPUT);
    unit.answer(request::Nav_POI_Asia_Category_Set, yes);
    // Only the category is given, so the question is for the subcategory.
    heard(dialog::Nav_POI_Asia, {{SLOT_RECOG_POI_CATEGORY, {{"Hotels"}}}});
    EXPECT_TRUE(has("TXT_WHICH_SUBCATEGORY", run(dialog::Nav_POI_Asia, PROCESS_SLOTINPUT)));
    // While the question is open, a subcategory on its own comes back to the dialog that asked for
    // it.
    EXPECT_EQ(headunit::describe(unit.targetOf(intent::Nav_SetDestinationByPOISubCategorySlot)),
              "Nav_POI_Asia PROCESS_SLOTINPUT");

    // The first answer is used up. The slots are not filled again, so this time the category
    // itself is missing and is asked for.
    unit.answer(request::Nav_POI_Asia_Category_Set, yes);
    EXPECT_TRUE(has("TXT_WHICH_CATEGORY", run(dialog::Nav_POI_Asia, PROCESS_SLOTINPUT)));
    EXPECT_TRUE(has("HMI_PressBackButton", hear(intent::Gen_Back)));
}

TEST_F(Places, showTheirOnlyWebPageAtOnce)
{
    unit.variants[res_IS_POI_WEBLINK_DISPLAYABLE] = 1;
    // With a single link there is nothing to choose, so it is opened without a question. With none
    // the driver is told so.
    const struct
    {
        int links;
        const char* outcome;
    } cases[] = {{0, "System_Prompt_Execute TXT_NO_WEB_LINKS, 0, 0, true"},
                 {1, "System_Prompt_Execute TXT_WEB_LINK_OPENED, 0, 0, true"}};
    for (const auto& [links, expected] : cases)
    {
        unit.answer(request::Nav_POI_WebLink_List, {.results = {links}});
        EXPECT_EQ(outcome(run(dialog::Nav_POI_Webpage, PRE_ACTION)), expected);
    }
}

TEST_F(Places, aSingleRecommendationIsAQuestion)
{
    // What was heard decides how the recommendation is worded. A name gives TXT_RECOMMENDED_PLACE
    // with the place, a city alone gives TXT_RECOMMENDED_ADDRESS with the address.
    const struct
    {
        SlotValues heard;
        const char* recommends;
    } cases[] = {
        {{{SLOT_RECOG_POI, {{"Opera"}}}}, "TXT_RECOMMENDED_PLACE, 0, 0, true, \"sds_poi\", u\"<3>Opera</>\""},
        {{{SLOT_CITY_MAIN, {{"Ulm"}}}}, "TXT_RECOMMENDED_ADDRESS, 0, 0, true, \"sds_address\", u\"<3>Ulm</>\""},
    };
    for (const auto& [values, recommends] : cases)
    {
        unit.start(dialog::DEFAULT, PTT);
        unit.say({{intent::Gen_Cancel}, {intent::Nav_SetDestinationByPOI, values}});
        EXPECT_TRUE(has(recommends, run(dialog::Nav_LastDestinations_Recommendation, PRE_ACTION)));
        // Both answers are given after the same run. The refusal presses the back button but
        // leaves the confirmation below with its meaning.
        EXPECT_EQ(outcome(hear(intent::Gen_Negate)), "HMI_PressBackButton");
        EXPECT_EQ(outcome(hear(intent::Gen_Confirm)), "-> Nav_RouteGuidanceOn PRE_ACTION");
    }
}

// The recommendation speaks of the list on display, not of what was looked for before.
TEST_F(Places, thoseListedAreRecommended)
{
    vehicle({CODING_NAVIGATION, CODING_NAV_REGION_ECEUS}, {});
    // The two searches use different intents and have no place in common, so the recommendation
    // shows which of them it was taken from.
    const std::pair<intent::Id, std::vector<Text>> searches[] = {
        {intent::Nav_SetDestinationByPOI, {"Opera", "Opera Cafe"}},
        {intent::Nav_SetDestinationByPOISlot, {"Museum", "Muse Inn"}},
    };
    for (const auto& [said, places] : searches)
    {
        // Every search is an interaction of its own, and the museums come last. They are the list
        // on display.
        unit.start(dialog::DEFAULT, PTT);
        unit.say(said, {{SLOT_RECOG_POI, {places}}});
    }
    // Tells the dialog that a list is open. From it the first entry, Museum, is expected and not
    // Opera from the search before.
    unit.screen = HMI_GC_POI_RESULT_LIST;
    unit.start(dialog::Nav_LastDestinations_Recommendation, PRE_ACTION);
    const std::string recommends = unit.takeRecord();
    EXPECT_TRUE(has("\"sds_poi\", u\"<3>Museum</>\"", recommends)) << recommends;
    EXPECT_TRUE(has("\"sds_entry\", u\"<3>Museum</> ", hear(intent::Gen_Confirm)));
}

TEST_F(Places, storedOnesAreOpenedFromWhereTheDriverIs)
{
    // The way to the list depends on the screen and the codings. From the map,
    // Nav_LastDestinations goes through HMI_GC_NAV_MENU, but with CODING_NAV_DEST_INPUT through
    // HMI_GC_NEW_DESTINATION. Where the open screen has the button itself, as
    // HMI_GC_ADD_DESTINATION does, it is pressed there.
    const struct
    {
        dialog::Id dialog;
        std::set<unsigned> codings;
        int screen;
        const char* presses;
    } cases[] = {
        {dialog::Nav_LastDestinations, {}, HMI_GC_NEW_DESTINATION, "HMI_GC_NEW_DESTINATION, 614, 0"},
        {dialog::Nav_LastDestinations, {}, HMI_GC_ADD_DESTINATION, "HMI_GC_ADD_DESTINATION, 6056, 0"},
        {dialog::Nav_LastDestinations, {}, HMI_GC_MAP, "HMI_GC_NAV_MENU, 6538, 0"},
        {dialog::Nav_LastDestinations, {CODING_NAV_REGION_ECEUS}, HMI_GC_JOURNEYS, "HMI_GC_JOURNEYS, 690, 0"},
        {dialog::Nav_LastDestinations, {CODING_NAV_DEST_INPUT}, HMI_GC_MAP, "HMI_GC_NEW_DESTINATION, 1256, 0"},
        {dialog::Nav_LastChargingStations, {CODING_CHARGING}, HMI_GC_MAP, "HMI_GC_NEW_DESTINATION, 1986, 0"},
        {dialog::Nav_LastChargingStations, {CODING_CHARGING}, HMI_GC_ADD_DESTINATION, "HMI_GC_ADD_DESTINATION, 6061, 0"},
        {dialog::Nav_LastChargingStations, {CODING_CHARGING, CODING_NAV_DEST_INPUT}, HMI_GC_MAP, "HMI_GC_HISTORY, 673, 0"},
        {dialog::Nav_EditMemopoints, {CODING_NAV_DEST_INPUT}, HMI_GC_MAP, "HMI_GC_NEW_DESTINATION, 2407, 0"},
    };
    for (const auto& [dialog, codings, screen, presses] : cases)
    {
        vehicle(codings);
        // Added after vehicle(), which has just replaced the codings by those of the case.
        unit.codings.insert(CODING_NAVIGATION);
        unit.screen = screen;
        const std::string record = run(dialog, PRE_ACTION);
        EXPECT_TRUE(has(std::string("HMI_GraphicalContext_Execute ") + presses, record)) << presses << record;
    }
}

TEST_F(Places, historyHasAButtonForEachPart)
{
    // The buttons do not follow the order of the parts: 1 belongs to 676, 2 to 674 and 3 to 675.
    // They cannot be worked out by adding the part to a first number.
    const std::pair<int, const char*> cases[] = {{1, "HISTORY, 676, 1"}, {2, "HISTORY, 674, 1"}, {3, "HISTORY, 675, 1"}};
    for (const auto& [part, presses] : cases)
    {
        // The part is the second result. It is asked for in the run, before the driver confirms,
        // so the answer has to be ready by then.
        unit.answer(request::Nav_LastDestination_ListCount, {.results = {1, part}});
        run(dialog::Nav_History, DEFAULT);
        EXPECT_TRUE(has(presses, hear(intent::Gen_Confirm))) << part;
    }
}

TEST_F(Places, areSavedAsMemoPoints)
{
    constexpr int POSITION = 1086, WHILE_DRIVING = 1080, WHILE_DRIVING_2 = 1703;
    // On HMI_GC_DESTINATION_DETAILS a place that is not guidable is refused, while POSITION is
    // saved even so. With the speed lock on, the prompt depends on which of the two screens for
    // driving comes up.
    const struct
    {
        int screen;
        bool guidable, locked;
        // 0 means that the dialog stops before another screen is due.
        int leadsTo;
        const char* tells;
    } cases[] = {
        {HMI_GC_MAP, true, false, 0, "TXT_NOT_ON_THIS_SCREEN"},
        {HMI_GC_DESTINATION_DETAILS, false, false, 0, "TXT_NOT_GUIDABLE"},
        {HMI_GC_DESTINATION_DETAILS, true, false, HMI_GC_DESTINATION_DETAILS, "Nav_SaveMemopoint"},
        {HMI_GC_DESTINATION_DETAILS, true, true, WHILE_DRIVING, "TXT_SHORT_ACK"},
        {HMI_GC_DESTINATION_DETAILS, true, true, WHILE_DRIVING_2, "TXT_MEMO_POINT_WHILE_DRIVING"},
        {POSITION, false, false, POSITION, "Nav_SaveMemopoint"},
    };
    unit.codings.insert(CODING_NAV_DEST_INPUT);
    for (const auto& [screen, guidable, locked, leadsTo, tells] : cases)
    {
        unit.screen = screen;
        // Written in every case, also when false, so that the true of the case before does not
        // remain.
        unit.variants[res_NAVI_DESTINATION_IS_GUIDABLE] = guidable;
        // The speed lock matters only for a guidable destination that gets as far as being saved.
        // In the other cases no answer is prepared, since none of them is expected to ask.
        if (guidable && leadsTo) unit.answer(request::HMI_Speedlock_Active, {.results = {locked}});
        if (leadsTo) leadTo(leadsTo);
        EXPECT_EQ(outcome(run(dialog::Nav_SaveMemopoint, PRE_ACTION)),
                  std::string("System_Prompt_Execute ") + tells + ", 0, 0, true");
    }
}
