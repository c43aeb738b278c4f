// Whole addresses, and the menus and commands from which a destination is entered.

#include "dialogs.h"

using namespace Speech;
using headunit::Answer;

namespace
{
// Two results answer the check of a button or a menu entry: first whether it is visible, then
// whether it is enabled.
const Answer yes{.results = {true}}, usable{.results = {true, true}}, disabled{.results = {true, false}},
    hidden{.results = {false, true}};

// Prepares vehicles, recognised texts and the parts of an address that the input already holds,
// for dialogs that deal with whole addresses.
class Destinations : public Dialogs
{
protected:
    Destinations() { unit.codings = {CODING_NAVIGATION, CODING_NAV_REGION_ECEUS}; }

    void vehicle(const std::set<unsigned>& codings, const std::set<unsigned>& statuses = {})
    {
        // Drops the codings and all statuses from before, including flags that a dialog has set,
        // so each case in a table starts from the same point.
        unit.codings = codings;
        unit.variants.clear();
        for (const unsigned status : statuses) unit.variants[status] = 1;
    }
    void heard(dialog::Id dialog, ESlot slot, std::vector<Text> items)
    {
        unit.slotsOf(dialog).setSlot(slot, {std::move(items)});
    }
    void address(const std::vector<Text>& parts, request::Name getPart = request::Nav_AddressInput_ECEUS_GetAddressPart)
    {
        // One answer is used up per question, so the parts have to stand in the order in which the
        // dialog asks for them. An empty text is a part not entered yet.
        for (const Text& part : parts) unit.answer(getPart, {.results = {part}});
    }
};
} // namespace

// A sentence can be understood in several ways at once. A place found beside the address wins, a
// home address or a valid contact leads to a mixed list, and otherwise the address stands alone.
TEST_F(Destinations, anAddressMayBeSomethingElse)
{
    using intents = std::vector<headunit::Meaning>;
    const headunit::Meaning address{intent::Nav_SetDestinationByAddress}, contact{intent::Nav_SetDestinationByContact},
        home{intent::Nav_SetDestinationByHomeAddress}, place{intent::Nav_SetDestinationByPOI},
        placeSlot{intent::Nav_SetDestinationByPOISlot};
    const struct
    {
        intents said;
        // Added to the two codings that each case starts with. Either coding used here switches
        // the mixed list off, so the address is taken although a contact or the home address would
        // fit.
        std::set<unsigned> besides;
        // The fourth and fifth case differ in this value alone: with a valid contact there is a
        // list to choose from, without one there is just the address.
        bool contactValid;
        const char* leadsTo;
    } cases[] = {
        {{address, placeSlot, place}, {}, true, "-> Nav_POI_Navigate ENTERED_BY_INTENT FB_NAVIGATE_TO_RECOGNISED\n"},
        {{address, placeSlot, home}, {}, true, "-> Nav_POI_Navigate ENTERED_BY_INTENT FB_POI_NAVIGATE_SLOTS\n"},
        {{address, home}, {}, false, "-> Nav_DestInput_MixedNBest ENTERED_BY_INTENT\n"},
        {{address, contact}, {}, true, "-> Nav_DestInput_MixedNBest ENTERED_BY_INTENT\n"},
        {{address, contact}, {}, false, "-> Nav_SetDestinationByAddress PRE_ACTION\n"},
        {{address, contact}, {CODING_NAV_DEST_INPUT}, true, "-> Nav_SetDestinationByAddress PRE_ACTION\n"},
        {{address, home}, {CODING_NAV_ADDRESS_NBEST}, true, "-> Nav_SetDestinationByAddress PRE_ACTION\n"},
    };
    for (const auto& [said, besides, contactValid, leadsTo] : cases)
    {
        unit.codings = {CODING_NAVIGATION, CODING_NAV_REGION_ECEUS};
        unit.codings.insert(besides.begin(), besides.end());
        // Steps in for one request and returns nothing for the others, which leaves those to be
        // answered in the usual way.
        unit.improvise = [&, valid = contactValid](const std::string& request) -> std::optional<Answer>
        {
            if (request != "System_NavigateToContact_HasValidContact") return std::nullopt;
            return Answer{.results = {valid}};
        };
        unit.start(dialog::DEFAULT, PTT);
        // The slot is filled after the start, and the record is emptied before the driver speaks,
        // so what is examined below is the reaction to the sentence alone.
        heard(dialog::Nav_SetDestinationByAddress, SLOT_CITY_MAIN, {"Ulm"});
        unit.takeRecord();
        unit.say(said);
        const std::string record = unit.takeRecord();
        EXPECT_TRUE(has(leadsTo, record)) << record;
        if (has("Mixed", leadsTo))
        {
            // What was left to another dialog is no address any more.
            EXPECT_EQ(unit.slotsOf(dialog::Nav_SetDestinationByAddress).getNumberOfItemsInSlot(SLOT_CITY_MAIN), 0u);
        }
    }
}

TEST_F(Destinations, aWholeAddressGoesOnWithTheFirstMissingPart)
{
    const struct
    {
        // Each list stops where the dialog stops asking. Two empty answers are enough to miss the
        // city, while a postcode makes up for it and the question moves on to the street. An
        // intersection makes up for the house number, so guidance can start.
        std::vector<Text> entered; // city, postcode, street, house number, intersection
        const char* leadsTo;
    } cases[] = {
        {{"", ""}, "-> Nav_EnterCity PRE_ACTION"},
        {{"", "89073", ""}, "-> Nav_EnterStreet PRE_ACTION"},
        {{"Ulm", "", "Main Street", "", ""}, "-> Nav_EnterHousenumber PRE_ACTION"},
        {{"Ulm", "", "Main Street", "", "Mill Lane"}, "-> Nav_RouteGuidanceOn PRE_ACTION"},
    };
    for (const auto& [entered, leadsTo] : cases)
    {
        address(entered);
        EXPECT_EQ(outcome(run(dialog::Nav_SetDestinationByAddress, POST_ACTION, FB_ADDRESS_NEXT_PART)), leadsTo);
    }
}

// Only the driver's own house number can be unknown, not the one of his last address.
TEST_F(Destinations, aHousenumberIsForgottenByHand)
{
    const struct
    {
        dialog::Id dialog;
        int screen;
        request::Name getPart;
        std::vector<Text> entered;
    } cases[] = {
        {dialog::Nav_SetDestinationByAddress,
         HMI_GC_DEST_ENTRY_SCREEN,
         request::Nav_AddressInput_ECEUS_GetAddressPart,
         {"Ulm", "", "Main Street", "", ""}},
        {dialog::Nav_SetDestinationByAddress_CN,
         HMI_GC_DEST_ENTRY_CN,
         request::Nav_AddressInput_GetAddressPart_CN,
         {"Shenzhen", "", "Futian", "Main Street", "", ""}},
    };
    // Added to the European coding, so that both dialogs can run in the same vehicle.
    unit.codings.insert(CODING_NAV_REGION_CN);
    for (const auto& [dialog, screen, getPart, entered] : cases)
    {
        // The driver has said 7, but the input holds an address without a house number. The number
        // was thus not accepted, and the dialog has to say so.
        unit.setStateSlot(SLOT_HOUSENUMBER, {{"7"}});
        address(entered, getPart);
        EXPECT_TRUE(has("TXT_NO_SUCH_HOUSENUMBER", run(dialog, POST_ACTION)));
        // The 7 is set again, and this time the address breaks off at its first parts, before a
        // house number matters. It must not live on from here into the next address.
        unit.setStateSlot(SLOT_HOUSENUMBER, {{"7"}});
        address({"", ""}, getPart);
        run(dialog, POST_ACTION);

        unit.screen = screen;
        address(entered, getPart);
        // The same parts as in the first step, but entered by hand. The house number is still
        // asked for, now without the complaint about an unknown one.
        const std::string byHand = run(dialog, CONTROL);
        EXPECT_TRUE(has("Nav_EnterHousenumber", byHand) && !has("TXT_NO_SUCH_HOUSENUMBER", byHand)) << byHand;
    }
}

TEST_F(Destinations, theHousenumberComesFirstInAmerica)
{
    unit.codings.insert(CODING_NAV_ADDRESS_NBEST);
    // The order of the parts depends on the language: with 3 the number stands before the street
    // and the city follows, with 16 the city comes first and the number last.
    for (const auto& [language, question] :
         {std::pair{3, "7 <3>Main Street</> <phonetic>ulm</> <3>Ohio</>"}, {16, "<phonetic>ulm</> <3>Main Street</> 7"}})
    {
        unit.language = language;
        // Both languages get two items here, which makes two candidate addresses. For 16 they do
        // not go into the state slot, so no state is read out in that sentence.
        heard(dialog::Nav_SetDestinationByAddress, language == 16 ? SLOT_RECOG_ONESHOT_ADDRESS : SLOT_STATE_MAIN,
              {"Ohio", "Iowa"});
        // A text from the second slot is read out as phonetic, one from a main slot inside the <3>
        // mark. That is why "ulm" is marked differently from "Main Street".
        heard(dialog::Nav_SetDestinationByAddress, SLOT_CITY_SECOND, {"ulm", ""});
        heard(dialog::Nav_SetDestinationByAddress, SLOT_STREET_MAIN, {"Main Street", ""});
        heard(dialog::Nav_SetDestinationByAddress, SLOT_HOUSENUMBER_MAIN, {"7", ""});
        const std::string asked = run(dialog::Nav_SetDestinationByAddress, PROCESS_SLOTINPUT);
        EXPECT_TRUE(has(std::string("u\"") + question + "\"", asked)) << asked;
    }
    // The second address has no house number. That of an earlier place is not its own.
    unit.setStateSlot(SLOT_HOUSENUMBER, {{"99"}});
    heard(dialog::Nav_SetDestinationByAddress, SLOT_HOUSENUMBER_MAIN, {"7"});
    EXPECT_FALSE(has("99", hear(intent::Gen_SelectEntryByLineNumberMediumSlot, {{SLOT_RECOG_LINE_NUMBER, {{"2"}}}})));
}

// The parts of the addresses on the list are no parts of another one that the driver says instead.
TEST_F(Destinations, anAddressSaidOnTheListIsNew)
{
    // The country is answered before each sentence, so that the address is not held up by a
    // question about it.
    const auto say = [&](SlotValues heard)
    {
        unit.answer(request::Nav_AddressInput_ECEUS_GetAddressPart, {.results = {Text("Germany")}});
        unit.say({{intent::Nav_SetDestinationByAddressSlot, std::move(heard)}});
        return unit.takeRecord();
    };
    unit.start(dialog::DEFAULT, PTT);
    // The first candidate is read out with its house number, and the dialog now keeps two
    // addresses of which each has a 7.
    EXPECT_TRUE(has("u\"<3>Ulm</> 7\"", say({{SLOT_RECOG_ONESHOT_ADDRESS, {{"1", "2"}}},
                                             {SLOT_CITY_MAIN, {{"Ulm", "Uhl"}}},
                                             {SLOT_HOUSENUMBER_MAIN, {{"7", "7"}}}})));
    // Push-to-talk while the list is up, followed by new cities without a house number. The
    // closing quote right after Olm shows that the old 7 was not added.
    unit.start(dialog::Nav_SetDestinationByAddress, PTT);
    EXPECT_TRUE(
        has("u\"<3>Olm</>\"", say({{SLOT_RECOG_ONESHOT_ADDRESS, {{"1", "2"}}}, {SLOT_CITY_MAIN, {{"Olm", "Elm"}}}})));
    // A sentence without any part of an address has to open the entry afresh instead of asking
    // about Olm or Ulm once more.
    unit.answer(request::Nav_AddressInput_ECEUS_IsFullword_Possible, yes);
    EXPECT_TRUE(has("TXT_ADDRESS_ONESHOT_START", say({})));
}

// Asked for the country of an address, the driver goes back and begins anew.
TEST_F(Destinations, anAddressThatWaitsForItsCountryIsNotTakenForANewOne)
{
    // Nothing is prepared for the country here, so the sentence with Ulm stops at that question
    // and the address is left waiting.
    unit.screen = HMI_GC_DEST_ENTRY_SCREEN;
    unit.start(dialog::DEFAULT, PTT);
    unit.say(
        {{intent::Nav_SetDestinationByAddressSlot, {{SLOT_RECOG_ONESHOT_ADDRESS, {{"1"}}}, {SLOT_CITY_MAIN, {{"Ulm"}}}}}});
    unit.say({{intent::Gen_Back}});
    unit.takeRecord();
    // From now on the country is known. An address still waiting could therefore go on, and it
    // would show if Ulm had been kept after the driver went back.
    unit.answer(request::Nav_AddressInput_ECEUS_GetAddressPart, {.results = {Text("Germany")}});
    unit.answer(request::Nav_AddressInput_ECEUS_IsFullword_Possible, yes);
    // The bare intent has no parts with it. The start prompt proves that the dialog treats it as a
    // new address.
    unit.say({{intent::Nav_SetDestinationByAddress}});
    EXPECT_TRUE(has("TXT_ADDRESS_ONESHOT_START", unit.takeRecord()));
}

TEST_F(Destinations, theBackEndTakesAddressesWhereItCan)
{
    // All four statuses together make the back end take the address. The other two sets are copies
    // with one difference each.
    const std::set<unsigned> backEnd = {res_Speech_Backend_NLU_Available, res_Speech_Backend_Active,
                                        res_Speech_Backend_Available, res_LastRecognitionResult_OffboardServerStatus};
    auto unreachable = backEnd, forHome = backEnd;
    unreachable.erase(res_Speech_Backend_Available);
    forHome.insert(dyn_Com_Contactbook_AddHomeAddress);
    const struct
    {
        std::set<unsigned> statuses;
        // The back end hands over to the list of places. In the two other cases the dialog listens
        // by itself and ends with its own help text.
        const char* end;
    } cases[] = {
        {backEnd, "-> Nav_POI_Show PRE_ACTION FB_POI_SHOW_ENTRY\n"},
        {unreachable, "    help TXT_SAY_ADDRESS\n"},
        {forHome, "    help TXT_SAY_ADDRESS\n"},
    };
    for (const auto& [statuses, end] : cases)
    {
        vehicle({CODING_NAVIGATION, CODING_NAV_REGION_ECEUS, CODING_SPEECH_BACKEND}, statuses);
        unit.answer(request::Nav_AddressInput_ECEUS_IsFullword_Possible, yes);
        const std::string asked = run(dialog::Nav_SetDestinationByAddress, DEFAULT);
        EXPECT_TRUE(asked.ends_with(end)) << asked;
        // The driver hears about the fallback when the back end cannot be reached. For a home
        // address the back end is passed over on purpose, so the prompt must not be heard there.
        EXPECT_EQ(has("TXT_ADDRESS_BACKEND_FALLBACK", asked), statuses == unreachable);
    }
}

TEST_F(Destinations, anAddressNotUnderstoodIsAskedForOnceMore)
{
    for (const auto dialog : {dialog::Nav_SetDestinationByAddress, dialog::Nav_SetDestinationByAddress_CN})
    {
        // The dialog has not listened for an address yet, so the general failure dialog takes over
        // at once.
        EXPECT_EQ(outcome(run(dialog, NOTHING_UNDERSTOOD)), "-> ASRFailure DEFAULT");
        // After this the first failure belongs to the address: the dialog repeats what can be said
        // and listens again. The second failure goes to the fallback.
        run(dialog, DEFAULT, FB_ADDRESS_ONESHOT_LISTEN);
        const std::string retry = run(dialog, NOTHING_UNDERSTOOD);
        EXPECT_TRUE(has("TXT_SAY_ADDRESS", retry) && has("listens", retry)) << retry;
        EXPECT_EQ(outcome(run(dialog, NOTHING_UNDERSTOOD)), "-> ASRFailure_Fallback PRE_ACTION");
        unit.takeRecord();
        // Without this the second dialog of the loop would begin while an address is still being
        // listened for, and its first failure would not go to the general dialog.
        run(dialog::Nav_DestInput_NewDest, DEFAULT); // listens for something else
    }
}

TEST_F(Destinations, aJapaneseAddressThatStaysUnclearEnds)
{
    // Each call is one more failure in a row. Nothing is reset between them, so the order of the
    // expectations is part of the test.
    const auto mumble = [&] { return run(dialog::Nav_Set_DestinationByAddress_JP, NOTHING_UNDERSTOOD); };
    run(dialog::Nav_Set_DestinationByAddress_JP, DEFAULT);
    EXPECT_TRUE(has("TXT_JP_ADDRESS_START", mumble()));

    // The driver has broken off after the prefecture.
    unit.answer(request::Nav_AddressInput_JP_Address_Get, {.results = {Text("Tokyo"), 1}});
    hear(intent::Nav_SetDestinationByAddressSlot, {{SLOT_STATE_MAIN, {{"Tokyo"}}}, {SLOT_RECOG_MORE_FOLLOWS, {{"1"}}}});
    // The first failure after the break repeats what was understood, Tokyo, and asks for the next
    // level with the long prompt.
    EXPECT_TRUE(has("\"sds_entry\", u\"Tokyo\"\n  -> Nav_Set_DestinationByAddress_JP POST_ACTION "
                    "FB_ADDRESS_JP_LEVEL_PROMPT\n  System_Prompt_Execute TXT_JP_LEVEL_PROMPT_LONG",
                    mumble()));
    const std::string second = mumble();
    // The comma after the name excludes the long prompt, whose name begins the same way. The
    // second failure asks briefly and no longer repeats Tokyo.
    EXPECT_TRUE(has("TXT_JP_LEVEL_PROMPT,", second) && !has("Tokyo", second)) << second;
    EXPECT_EQ(mumble(), "\n  System_Prompt_Execute TXT_NOT_UNDERSTOOD, 0, 0, true\n  FINISHED\n");
}

// A sentence that was broken off has no bearing on the next one, even if none of its candidates was chosen.
TEST_F(Destinations, aJapaneseSentenceIsBrokenOffOnce)
{
    run(dialog::Nav_Set_DestinationByAddress_JP, DEFAULT);
    // Two cities make this a question about the first one. The district is shown with its second
    // text, "ao yama", which counts before "Aoyama".
    EXPECT_TRUE(
        has("u\"Minami ao yama\"", hear(intent::Nav_SetDestinationByAddressSlot, {{SLOT_CITY_MAIN, {{"Minami", "Minato"}}},
                                                                                  {SLOT_DISTRICT_MAIN, {{"Aoyama"}}},
                                                                                  {SLOT_DISTRICT_SECOND, {{"ao yama"}}},
                                                                                  {SLOT_RECOG_MORE_FOLLOWS, {{"1"}}}})));
    // The question about the candidates is open, so this failure goes to the general dialog. The
    // prompt for the next level, as in the test above, would mean that the broken-off sentence
    // still counts.
    EXPECT_EQ(outcome(run(dialog::Nav_Set_DestinationByAddress_JP, NOTHING_UNDERSTOOD)), "-> ASRFailure DEFAULT");
    unit.answer(request::Nav_AddressInput_JP_Address_Get, {.results = {Text("Tokyo"), 1}});
    // Taking a candidate now finishes like a complete entry, although the sentence it came from
    // had more to follow.
    EXPECT_TRUE(has("TXT_ENTRY_CHOSEN", hear(intent::Gen_Confirm)));
}

TEST_F(Destinations, anAddressSaidInTheMenuBeginsAnew)
{
    for (const auto menu : {dialog::Nav_DestInput_NewDest, dialog::Nav_DestInput_AddDest})
    {
        // Leaves the intent for an address bound to the Japanese dialog, which is the state that
        // the menu has to undo.
        run(dialog::Nav_Set_DestinationByAddress_JP, DEFAULT); // takes addresses itself
        run(menu, DEFAULT);
        // The target is read after the menu has begun to listen. It must be the general address
        // dialog for both menus, whatever listened before.
        EXPECT_EQ(unit.targetOf(intent::Nav_SetDestinationByAddressSlot).dialogId(), dialog::Nav_SetDestinationByAddress);
    }
}

TEST_F(Destinations, pushToTalkProposesTheNextPartsOfTheAddress)
{
    const std::set<unsigned> america{CODING_NAV_REGION_ECEUS, CODING_NAV_ADDRESS_NBEST}, china{CODING_NAV_REGION_CN};
    const struct
    {
        std::set<unsigned> codings;
        std::vector<Text> entered; // country, city, street, house number; or province, district, city, street, house number
        // The end of the record line after System_VoicePad_Text_Set, six values in all. With just
        // Ohio entered, the pad offers the country again and then the city, which comes next.
        const char* pad;
    } cases[] = {
        {america, {"", "", "", ""}, "int(Nav_EnterCountry), 0, 0, 0, 0, 0\n"},
        {america, {"Ohio", "", "", ""}, "int(Nav_EnterCountry), int(Nav_EnterCity), 0, 0, 0, int(TXT_SAY_ADDRESS_66)\n"},
        {america,
         {"Ohio", "Troy", "Main Street", ""},
         "int(Nav_EnterCity), int(Nav_EnterStreet), 0, 0, 0, int(Nav_AcceptDestination)\n"},
        {china, {"", "", "", "", ""}, "int(Nav_EnterCity), int(Nav_EnterDistrict), 0, 0, 0, int(TXT_PAD_ADDRESS)\n"},
        {china,
         {"Guangdong", "", "Shenzhen", "", ""},
         "int(Nav_EnterDistrict), int(Nav_EnterStreet), 0, 0, 0, int(TXT_PAD_ADDRESS)\n"},
        {china,
         {"Guangdong", "Futian", "Shenzhen", "Main Street", ""},
         "int(Nav_EnterHousenumber), int(TXT_PAD_START_GUIDANCE), 0, 0, 0, int(Nav_AcceptDestination)\n"},
    };
    for (const auto& [codings, entered, pad] : cases)
    {
        // Guidance is active in each case, and flags from the case before are cleared along with
        // the codings.
        vehicle(codings, {res_NAVI_GUIDANCE_IS_ACTIVE});
        // The two markets ask for the parts through different requests. Answers prepared under the
        // wrong name would never be used, and the address would look empty.
        const bool chinese = codings == china;
        unit.answer(chinese ? request::Nav_AddressInput_IsFullWord_Possible_CN
                            : request::Nav_AddressInput_ECEUS_IsFullword_Possible,
                    yes);
        address(entered,
                chinese ? request::Nav_AddressInput_GetAddressPart_CN : request::Nav_AddressInput_ECEUS_GetAddressPart);
        const std::string shown = run(dialog::Nav_Set_Destination, PTT);
        EXPECT_TRUE(has(std::string("System_VoicePad_Text_Set ") + pad, shown)) << shown;
    }
    // For this market the pad is left alone altogether, not set to empty values.
    vehicle({CODING_NAV_REGION_JPKR_2});
    EXPECT_FALSE(has("System_VoicePad_Text_Set", run(dialog::Nav_Set_Destination, PTT)));
}

// Each command of the menu either goes to another dialog, is confirmed on the spot or is refused,
// depending on the codings and on the screen.
TEST_F(Destinations, theNavigationMenuServesItsEntries)
{
    const std::string notAvailable = "System_Prompt_Execute TXT_FUNCTION_NOT_AVAILABLE, 0, 0, true\n  FINISHED\n";
    // The name of the entry is spoken first, then a short acknowledgement, and the dialog ends.
    const auto confirmed = [](const std::string& text)
    {
        return "System_Prompt_Execute " + text +
               ", 0, 0, true\n  System_Prompt_Execute TXT_SHORT_ACK, 0, 0, true\n  FINISHED\n";
    };
    const struct
    {
        command::Id command;
        std::set<unsigned> codings;
        // Matters for the phone number: on the map it leads to dialling, on the screen for a new
        // destination it is refused unless the vehicle has the coding for it.
        int screen;
        std::string end;
    } cases[] = {
        {command::Nav_Map_CarPlay, {}, HMI_GC_MAP, "-> Gen_CarPlay DEFAULT FB_CARPLAY_MAPS\n"},
        {command::Nav_MapSettings, {}, HMI_GC_MAP, "-> Nav_Settings PRE_ACTION\n"},
        {command::Nav_MapSettings, {CODING_NAV_DEST_INPUT}, HMI_GC_MAP, confirmed("int(TXT_MAP_SETTINGS)")},
        {command::Nav_Journeys_LastTrip, {}, HMI_GC_MAP, confirmed("TXT_LAST_TRIP")},
        {command::Nav_NewDest_AreaJP, {}, HMI_GC_MAP, notAvailable},
        {command::Nav_NewDest_AreaJP,
         {CODING_NAV_REGION_JPKR},
         HMI_GC_MAP,
         "-> Nav_Set_DestinationByAddress_JP PRE_ACTION\n"},
        {command::Nav_NewDest_History_LastStartingPoints, {}, HMI_GC_MAP, notAvailable},
        {command::Nav_NewDest_History_LastStartingPoints, {CODING_NAV_DEST_INPUT}, HMI_GC_MAP, "-> Nav_History DEFAULT\n"},
        {command::Nav_NewDest_PhoneNumber, {}, HMI_GC_MAP, "-> Com_DialNumber_Call PRE_ACTION\n"},
        {command::Nav_NewDest_PhoneNumber, {}, HMI_GC_NEW_DESTINATION, notAvailable},
        {command::Nav_NewDest_PhoneNumber,
         {CODING_NAV_PHONE_NUMBER_DEST},
         HMI_GC_NEW_DESTINATION,
         confirmed("TXT_PHONE_NUMBER_ENTRY")},
        {command::Nav_MixednBest_POI_Heading, {}, HMI_GC_MAP, "-> Nav_POI_Navigate ENTERED_BY_INTENT\n"},
        {command::Nav_FineSpec_ShowInformation, {}, HMI_GC_MAP, "-> Nav_ShowMenu PRE_ACTION\n"}, // not an entry of this menu
    };
    unit.improvise = [](const std::string& request) -> std::optional<Answer>
    {
        // Every button is usable in this test, so a refusal comes from the codings or the screen
        // and not from a hidden button.
        if (request != "HMI_Check_Button_Visible_And_Enabled") return std::nullopt;
        return usable;
    };
    for (const auto& [command, codings, screen, end] : cases)
    {
        unit.codings = codings;
        unit.codings.insert(CODING_NAVIGATION);
        unit.screen = screen;
        // The menu reads the command as text from the slot, just as the recogniser would deliver
        // it.
        heard(dialog::Nav_Selection, SLOT_RECOG_ENTRY_ID, {Text(std::to_string(command).c_str())});
        const std::string served = run(dialog::Nav_Selection, ENTERED_BY_INTENT);
        // The line break in front makes the expected text start at the beginning of a line, so it
        // cannot match the tail of a longer one.
        EXPECT_TRUE(served.ends_with("\n  " + end)) << served;
    }
}

// What "add to the route" means depends on where the driver is. Without a destination there is
// nothing to add to, so an address is asked for, and without guidance some screens refuse.
TEST_F(Destinations, addToRouteGoesByTheScreen)
{
    const std::string enterAddress = "-> Nav_SetDestinationByAddress PRE_ACTION\n";
    const std::string noDestination = "System_Prompt_Execute TXT_NO_DESTINATION, 0, 0, true\n  " + enterAddress;
    const std::string notActive = "System_Prompt_Execute TXT_GUIDANCE_NOT_ACTIVE, 0, 0, true\n  FINISHED\n";
    const std::string added = "System_Prompt_Execute TXT_ADDED_TO_ROUTE, 0, 0, true\n  FINISHED\n";
    constexpr auto guided = res_NAVI_GUIDANCE_IS_ACTIVE, guidable = res_NAVI_DESTINATION_IS_GUIDABLE,
                   routeEmpty = res_NAVI_DEST_NODESTINATION;
    const struct
    {
        int screen;
        std::set<unsigned> statuses;
        // No value means that no check of a button is prepared. On the guidance map a usable
        // button is pressed, a hidden one gives a refusal and a disabled one leads to the dialog
        // for adding a destination.
        std::optional<Answer> button;
        // May cover several lines. On the guidance map with an empty route it begins with the
        // request for the screen, which shows that no prompt comes between that and the address
        // input.
        std::string end;
    } cases[] = {
        {HMI_GC_NAV_MENU, {}, {}, notActive},
        {HMI_GC_NAV_MENU, {guided, routeEmpty}, {}, noDestination},
        {HMI_GC_NAV_MENU, {guided}, usable, "-> Nav_DestInput_AddDest PRE_ACTION\n"},
        {HMI_GC_CAR_MENU, {guided}, {}, "-> Nav_DestInput_AddDest PRE_ACTION\n"},
        {HMI_GC_GUIDANCE_MAP,
         {routeEmpty},
         {},
         "HMI_GraphicalContext_Get = "
         "HMI_GC_GUIDANCE_MAP, 0, 0\n  " +
             enterAddress},
        {HMI_GC_GUIDANCE_MAP, {}, usable, added},
        {HMI_GC_GUIDANCE_MAP, {}, hidden, "System_Prompt_Execute TXT_NOT_POSSIBLE_NOW, 0, 0, true\n  FINISHED\n"},
        {HMI_GC_GUIDANCE_MAP, {}, disabled, "-> Nav_DestInput_AddDest PRE_ACTION\n"},
        {HMI_GC_GUIDANCE_QUESTION_POPUP, {}, disabled, "-> Nav_RouteGuidanceOn PRE_ACTION\n"},
        {HMI_GC_DESTINATION_DETAILS, {}, {}, noDestination},
        {HMI_GC_DESTINATION_DETAILS, {guidable, routeEmpty}, {}, "-> Nav_RouteGuidanceOn PRE_ACTION\n"},
        {HMI_GC_DESTINATION_DETAILS, {guidable}, usable, added},
        {HMI_GC_POI_DETAILS, {routeEmpty}, {}, notActive},
        {HMI_GC_POI_DETAILS, {guidable, routeEmpty}, {}, noDestination},
        {HMI_GC_POI_RESULT_LIST, {}, {}, added},
        {HMI_GC_DEST_ENTRY_SCREEN, {}, {}, "-> Nav_EnterCity PRE_ACTION\n"},
    };
    for (const auto& [screen, statuses, button, end] : cases)
    {
        vehicle({CODING_NAVIGATION, CODING_NAV_REGION_ECEUS}, statuses);
        run(dialog::DEFAULT, PTT); // the driver asks for it
        // Set after the start, so that the first dialog does not see it.
        unit.screen = screen;
        if (button) unit.answer(request::HMI_Check_Button_Visible_And_Enabled, *button);
        // The addition is confirmed when the screen for it comes up. The other cases get no such
        // answer, as they are not expected to add anything.
        if (end == added) unit.answer(request::HMI_GraphicalContext_Execute, {.results = {HMI_GC_ADDED_TO_ROUTE}});
        const std::string record = run(dialog::Nav_AddSelectedAddressToRoute, PRE_ACTION);
        EXPECT_TRUE(record.ends_with("\n  " + end)) << record;
    }
}

// The card of the driver holds two addresses at most. With one there is room and the entry begins,
// with two the card is shown instead, and a failed request is reported by its own prompt.
TEST_F(Destinations, theHomeAddressNeedsRoomOnTheOwnCard)
{
    const struct
    {
        Answer addresses;
        const char* end;
    } cases[] = {
        {{.code = 6}, "System_Prompt_Execute TXT_CONTACT_RESULT_6, 0, 0, true\n  FINISHED\n"},
        {{.code = 45}, "System_Prompt_Execute TXT_CONTACT_RESULT_45, 0, 0, true\n  FINISHED\n"},
        {{.results = {2}},
         "System_Prompt_Execute TXT_TWO_ADDRESSES_ALREADY, 0, 0, true\n  Com_Contacts_ShowDetails 5\n"
         "  FINISHED\n"},
        {{.results = {1}}, "dyn_Com_Contactbook_AddHomeAddress := 1\n  -> Nav_SetDestinationByAddress PRE_ACTION\n"},
    };
    for (const auto& [addresses, end] : cases)
    {
        // A type left over from an earlier request. It has to be cleared however the dialog ends,
        // also when the request fails, or it would be applied to the next address.
        unit.setStateSlot(SLOT_ADDRESS_TYPE, {{"2"}});
        // The same 5 comes back in Com_Contacts_ShowDetails, so the card shown is the one whose
        // addresses were counted.
        unit.answer(request::Com_Contacts_Home_GetContactID, {.results = {5}});
        unit.answer(request::Com_Contacts_GetAddressNumberCount, addresses);
        const std::string record = run(dialog::Nav_AddHomeAddress, PRE_ACTION);
        EXPECT_TRUE(record.ends_with(std::string("\n  ") + end)) << record;
        EXPECT_TRUE(has("SLOT_ADDRESS_TYPE := nothing", record));
    }
}

TEST_F(Destinations, aPhoneNumberLeadsToTheChosenLine)
{
    unit.codings.insert(CODING_NAV_DEST_INPUT);
    // No digits are in the slot yet, so the dialog asks for them.
    EXPECT_TRUE(has("TXT_WHICH_PHONE_NUMBER", run(dialog::Nav_SetDestinationByPhonenumber, ENTERED_BY_INTENT)));
    // The same entry with digits puts them into the speller, as text, which keeps the leading zero
    // of "0731".
    heard(dialog::Nav_SetDestinationByPhonenumber, SLOT_RECOG_DIGITS, {"0731"});
    EXPECT_TRUE(
        has("Com_DialNumber_AddNumberToSpeller u\"0731\"", run(dialog::Nav_SetDestinationByPhonenumber, ENTERED_BY_INTENT)));
    // The third value is the line. A 3 is passed on as it is, and a 0, which names no line,
    // becomes 1. The space at the end of the pattern makes sure that the number stops there.
    for (const auto& [said, line] : {std::pair{"3", "1020, 2298, 3 "}, {"0", "1020, 2298, 1 "}})
        EXPECT_TRUE(has(line, hear(intent::Gen_SelectEntryByLineNumberMediumSlot, {{SLOT_RECOG_LINE_NUMBER, {{said}}}})));
}

TEST_F(Destinations, assistanceIsCalledFromItsMenu)
{
    const auto ask = [&](int screen, const Answer& entry)
    {
        unit.screen = screen;
        // The answer must be prepared before the dialog runs, because the entry is checked before
        // it is activated.
        unit.answer(request::HMI_MenuEntry_CheckAvailable, entry);
        return run(dialog::Nav_QORAssistAddressEntry, ENTERED_BY_INTENT);
    };
    // The online menu has an entry of its own, 6306. From the map the entry 521 of the
    // communication menu is checked instead.
    EXPECT_TRUE(has("HMI_MenuEntry_Activate HMI_GC_ONLINE_MENU, 6306\n", ask(HMI_GC_ONLINE_MENU, usable)));
    // Visible but disabled means not possible now. The hidden entry in the next expectation is
    // reported as a function that the vehicle does not have.
    EXPECT_TRUE(has("HMI_MenuEntry_CheckAvailable HMI_GC_COM_MENU, 521 = true, false\n"
                    "  System_Prompt_Execute TXT_NOT_POSSIBLE_NOW",
                    ask(HMI_GC_MAP, disabled)));
    EXPECT_TRUE(has("TXT_FUNCTION_NOT_AVAILABLE", ask(HMI_GC_MAP, hidden)));
    // While a destination is being added, the dialog hands over to the concierge service, and no
    // answer for a menu entry is prepared.
    unit.screen = HMI_GC_ADD_DESTINATION;
    EXPECT_EQ(outcome(run(dialog::Nav_QORAssistAddressEntry, ENTERED_BY_INTENT)), "-> Tvn_ConciergeService PRE_ACTION");
}
