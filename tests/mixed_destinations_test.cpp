// The list of places, contacts and addresses that one sentence can mean.

#include "dialogs.h"

using namespace Speech;
using headunit::Answer;
using headunit::Meaning;

namespace
{
// Meanings with a slot carry candidates, here just their numbers or names. The two called unknown
// have an intent but no candidate, and that difference decides several cases below. The contact
// has three candidates, so its third is "6".
const Meaning place{intent::Nav_SetDestinationByPOI, {{SLOT_RECOG_POI, {{"Harbour", "Harbour Inn"}}}}},
    unknownPlace{intent::Nav_SetDestinationByPOI},
    address{intent::Nav_SetDestinationByAddress, {{SLOT_RECOG_ONESHOT_ADDRESS, {{"1", "2"}}}}},
    unknownAddress{intent::Nav_SetDestinationByAddress},
    contact{intent::Nav_SetDestinationByContact, {{SLOT_RECOG_CONTACT, {{"4", "5", "6"}}}}},
    home{intent::Nav_SetDestinationByHomeAddress};

class MixedDestinations : public Dialogs
{
protected:
    MixedDestinations()
    {
        unit.codings = {CODING_NAVIGATION, CODING_NAV_REGION_ECEUS};
        // Captures this, so ownCard and entries are read when a request comes in. A test can
        // therefore change them after construction and the next request sees the new values.
        unit.improvise = [this](const std::string& request) -> std::optional<Answer>
        {
            if (request == "System_NavigateToContact_HasValidContact") return Answer{.results = {true}};
            if (request == "Com_Contacts_Home_GetContactID") return Answer{.results = {ownCard}};
            // Matched by prefix: whichever request begins this way gets the same three counts.
            if (request.starts_with("Nav_DestInput_MixedNBestEntries")) return Answer{.results = entries};
            // No value means that the request is not answered here.
            return std::nullopt;
        };
    }

    // Says something that is left to the dialog, whatever it can mean besides.
    void say(std::vector<Meaning> meanings)
    {
        // Cancel goes in front, so the meanings under test are alternatives to it. The vector is
        // taken by value, which leaves the caller's list as it was.
        meanings.insert(meanings.begin(), {intent::Gen_Cancel});
        unit.start(dialog::DEFAULT, PTT);
        unit.say(meanings);
    }
    std::string mean(const std::vector<Meaning>& meanings)
    {
        say(meanings);
        return run(dialog::Nav_DestInput_MixedNBest, ENTERED_BY_INTENT);
    }
    // Puts the same text into the slot for a line number and the slot for an entry, so that one
    // helper serves selection by line as well as by name.
    std::string hearLine(const char* line, intent::Id said = intent::Gen_SelectEntryByLineNumberMediumSlot)
    {
        return hear(said, {{SLOT_RECOG_LINE_NUMBER, {{line}}}, {SLOT_RECOG_ENTRY_ID, {{line}}}});
    }

    int ownCard = 5;
    // Counts of places, contacts and addresses, in this order.
    std::vector<SDC_Params::Value> entries = {0, 0, 0};
};
} // namespace

// A contact, or home while there is an own card, leads to a question as soon as it competes with
// another kind. Place and address together go straight to the place. A meaning without candidates
// gives way to an address that has one, but beside a contact it still causes a question.
TEST_F(MixedDestinations, areListedOnlyIfContactsAreAmongThem)
{
    const struct
    {
        std::vector<Meaning> meanings;
        const char* end;
    } cases[] = {
        {{place, contact}, "TXT_SINGLE_CANDIDATE_QUESTION"},
        {{address, home}, "TXT_SINGLE_CANDIDATE_QUESTION"},
        {{place, address}, "-> Nav_POI_Navigate ENTERED_BY_INTENT FB_ACTIVATE_RECOG_SLOTS\n"},
        {{unknownPlace, address}, "-> Nav_SetDestinationByAddress ENTERED_BY_INTENT FB_ACTIVATE_RECOG_SLOTS\n"},
        {{contact}, "-> Com_Contacts_Navigate ENTERED_BY_INTENT FB_ACTIVATE_RECOG_SLOTS\n"},
        {{unknownPlace, contact}, "TXT_CONTACT_MEANT_QUESTION"},
        {{unknownPlace}, "-> Nav_POI_Navigate ENTERED_BY_INTENT FB_POI_AS_DESTINATION\n"},
        {{unknownAddress}, "-> Nav_SetDestinationByAddress PRE_ACTION\n"},
    };
    for (const auto& [meanings, end] : cases)
    {
        const std::string record = mean(meanings);
        EXPECT_TRUE(has(end, record)) << record;
    }
    ownCard = 0; // Nothing but the address is left of what was heard.
    // The same two meanings led to the single candidate question above, when the own card was 5.
    // With 0 home drops out, and the address is entered as if it had been heard alone.
    EXPECT_TRUE(has("-> Nav_SetDestinationByAddress ENTERED_BY_INTENT FB_ACTIVATE_RECOG_SLOTS\n", mean({address, home})));
}

// In Japan and Korea, contacts are no destinations, and home is a memo point.
TEST_F(MixedDestinations, nothingElseStandsInTheWayHome)
{
    // Replaces the codings of the fixture altogether, so the region set there no longer applies.
    unit.codings = {CODING_NAVIGATION, CODING_NAV_REGION_JPKR, CODING_NAV_DEST_INPUT};
    const std::tuple<intent::Id, Meaning, const char*> cases[] = {
        {intent::Nav_SetDestinationByHomeAddress, contact, "HMI_GraphicalContext_Set HMI_GC_MEMO_POINTS"},
        {intent::Nav_SetDestinationByHomeAddress, place, "HMI_GraphicalContext_Set HMI_GC_MEMO_POINTS"},
        {intent::Nav_SetDestinationByOfficeAddress, contact, "Com_Contacts_GetAddressNumberCount 5, 1"},
    };
    for (const auto& [said, otherwise, leads] : cases)
    {
        unit.start(dialog::DEFAULT, PTT);
        // Discards what the start has recorded, so that only the effects of the sentence are
        // searched below.
        unit.takeRecord();
        // The way home or to the office is the first meaning and has no slots. The other one has
        // candidates and still must not win.
        unit.say({{said}, otherwise});
        EXPECT_TRUE(has(leads, unit.record())) << unit.record();
    }
}

// The driver counts through what he sees: the whole list, or that of one kind.
TEST_F(MixedDestinations, areTakenByLineOrName)
{
    const std::string beyond = "TXT_LINE_NOT_IN_LIST, 0, 0, true, \"sds_entry_number\", ";
    const struct
    {
        int screen;
        std::vector<SDC_Params::Value> entries; // places, contacts, addresses
        const char* line;
        // The blank at the end closes the number, so that entry 2 is not mistaken for 20.
        std::string taken;
    } cases[] = {
        {HMI_GC_MIXED_LIST, {2, 3, 0}, "2", "Execute HMI_GC_MIXED_LIST, 8077, 2 "},
        {HMI_GC_MIXED_LIST, {2, 3, 0}, "3", "Execute HMI_GC_MIXED_LIST, 8078, 1 "},
        {HMI_GC_MIXED_LIST, {2, 3, 0}, "6", beyond + "5\n"},
        {HMI_GC_MIXED_LIST, {2, 0, 1}, "3", "Execute HMI_GC_MIXED_LIST, 8079, 1 "},
        {HMI_GC_MIXED_LIST, {0, 3, 2}, "2", "Execute HMI_GC_MIXED_LIST, 8079, 2 "},
        {HMI_GC_MIXED_LIST, {0, 3, 2}, "3", "Execute HMI_GC_MIXED_LIST, 8078, 1 "},
        {HMI_GC_MIXED_LIST, {0, 3, 2}, "0", "Execute HMI_GC_MIXED_LIST, 8079, 1 "},
        {HMI_GC_MIXED_CONTACT_SUBLIST, {9, 3, 9}, "3", "Execute HMI_GC_MIXED_CONTACT_SUBLIST, 8231, 3 "},
        {HMI_GC_MIXED_CONTACT_SUBLIST, {9, 3, 9}, "4", beyond + "3\n"},
    };
    mean({place, contact});
    for (const auto& [screen, counts, line, taken] : cases)
        for (const bool byName : {false, true})
        {
            run(dialog::Nav_DestInput_MixedNBest, PTT);
            // Screen and counts change only after the dialog has run, so the right entry is found
            // only if they are looked up when the line is heard.
            unit.screen = screen;
            entries = counts;
            const std::string record =
                hearLine(line, byName ? intent::Gen_SelectEntryByName : intent::Gen_SelectEntryByLineNumberMediumSlot);
            EXPECT_TRUE(has(taken, record)) << record;
        }

    // "Line" alone means the first one, whatever line was said before.
    hearLine("4");
    // Screen and counts are still those of the last case, the sublist with three contacts. The 4
    // just said was beyond it and must not be used again.
    EXPECT_TRUE(has("_SUBLIST, 8231, 1 ", hear(intent::Gen_SelectEntryByLineNumberMedium)));
}

// A place is spoken as name, city, house number and street. If its name is also that of the city,
// as with "Troy", it is said once. An address starts with the street. With a phonetic form of the
// city, only that is expected, without the street.
TEST_F(MixedDestinations, areAnnouncedAsTheySound)
{
    const struct
    {
        intent::Id intent;
        unsigned take;
        SlotValues second; // what was heard of the second candidate
        int language;
        const char* spoken;
    } cases[] = {
        {intent::Nav_SetDestinationByPOI,
         FB_MIXED_TAKE_POI,
         {{SLOT_RECOG_POI, {{"Inn"}}},
          {SLOT_CITY_MAIN, {{"Troy"}}},
          {SLOT_STREET_MAIN, {{"Main Street"}}},
          {SLOT_HOUSENUMBER_MAIN, {{"7"}}}},
         3,
         "<3>Inn</> Troy 7 Main Street"},
        {intent::Nav_SetDestinationByPOI,
         FB_MIXED_TAKE_POI,
         {{SLOT_RECOG_POI, {{"Troy"}}}, {SLOT_CITY_MAIN, {{"Troy"}}}, {SLOT_DISTRICT_MAIN, {{"Lansing"}}}},
         3,
         " Troy Lansing"},
        {intent::Nav_SetDestinationByAddress,
         FB_MIXED_TAKE_ADDRESS,
         {{SLOT_CITY_MAIN, {{"Troy"}}}, {SLOT_STREET_MAIN, {{"Main Street"}}}, {SLOT_STATE_MAIN, {{"Ohio"}}}},
         3,
         "<3> Main Street Troy Ohio</>"},
        {intent::Nav_SetDestinationByAddress,
         FB_MIXED_TAKE_ADDRESS,
         {{SLOT_CITY_SECOND, {{"troi"}}}, {SLOT_STREET_MAIN, {{"Main Street"}}}},
         16,
         "<phonetic>troi</>"},
    };
    unit.codings.insert(CODING_NAV_ADDRESS_NBEST);
    // Copies each case, because the slots are changed below while the table is constant.
    for (auto [intent, take, heard, language, spoken] : cases)
    {
        for (auto& [slot, value] : heard) value.items.insert(value.items.begin(), "Elsewhere");
        unit.language = language;
        say({{intent, heard}});
        unit.setStateSlot(SLOT_LIST_LINE, {{"2"}});
        const std::string record = run(dialog::Nav_DestInput_MixedNBest, PROCESS_SLOTINPUT, take);
        // The quotes on both sides make this the whole text, so even the leading blank of " Troy
        // Lansing" counts.
        EXPECT_TRUE(has(std::string("u\"") + spoken + "\"", record)) << record;
    }
}

// The screen may ask for the type of address next. Whoever speaks for it has to know the contact.
TEST_F(MixedDestinations, aContactIsHandedOn)
{
    mean({place, contact});
    unit.setStateSlot(SLOT_LIST_LINE, {{"3"}});
    // A type left from before. It must be emptied on the way, or it would be applied to the
    // contact that is handed on.
    unit.setStateSlot(SLOT_ADDRESS_TYPE, {{"1"}});
    unit.answer(request::HMI_GraphicalContext_WaitForState, {.results = {1824}});
    const std::string taken = run(dialog::Nav_DestInput_MixedNBest, PROCESS_SLOTINPUT, FB_MIXED_TAKE_CONTACT);
    EXPECT_TRUE(has("SLOT_CONTACT := \"6\"\n  SLOT_ADDRESS_TYPE := nothing\n", taken));
    // The change of dialog has to come last, after the contact is stored.
    EXPECT_TRUE(taken.ends_with("-> Com_Contacts_Navigate DEFAULT FB_CONTACT_NAVIGATE_PROMPT\n")) << taken;
}
