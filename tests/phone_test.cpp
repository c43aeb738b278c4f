// Calling contacts and numbers: what the conversations do not reach.

#include "dialogs.h"

using namespace Speech;
using headunit::Answer;

namespace
{
// The tests prepare three things and then run a dialog: slots kept from earlier steps with keep(),
// slots just heard in the container of the dialog itself, and answers to the requests that the
// dialog will send. Answers to the same request are used in the order they were given, so their
// number and order have to follow the steps of the dialog.
class Phone : public Dialogs
{
protected:
    Phone() { unit.codings.insert(CODING_PHONE); }

    // It writes through Com_Contacts_Call, but other dialogs see these values as well:
    // Com_Contacts_Show and Com_Relations_Set are tested with slots kept here. An empty value is
    // stored as an empty text and serves to forget a slot.
    void keep(ESlot slot, const char* value) { unit.slotsOf(dialog::Com_Contacts_Call).setSlot(slot, {{value}}); }
    // The contact has so many numbers of the types 1 to 4.
    void hasNumbers(int first, int second, int third, int fourth)
    {
        // The total comes first, then the types 2, 3 and 4, and type 1 comes last: hasNumbers(3,
        // 0, 1, 0) answers with 4, 0, 1, 0, 3. One call answers one request.
        unit.answer(request::Com_Contacts_NBest_PhoneList_PhoneNumberCounts_Get,
                    {.results = {first + second + third + fourth, second, third, fourth, first}});
    }
    // An empty part is found in any record; saysWhyACallFails relies on that for the call that
    // succeeds.
    static bool holds(const std::string& record, const std::string& part) { return record.find(part) != std::string::npos; }
};
} // namespace

// The question names the types that the contact has, and becomes a general one if he has all four.
// How many numbers there are of a type makes no difference. The voice pad shows two types, in
// these rows preferred in the order 3, 2, 4, 1: of the types 1, 3 and 4 it shows 3 and 4.
TEST_F(Phone, asksForTheTypeOfANumber)
{
    const struct
    {
        int numbers[4];
        const char *toCall, *toWrite;
        int first, second; // on the voice pad
    } cases[] = {
        {{0, 2, 0, 1}, "CALL_TYPE_2_4", "WRITE_TYPE_2_4", 2, 4},
        {{3, 0, 1, 0}, "CALL_TYPE_1_3", "WRITE_TYPE_1_3", 3, 1},
        {{1, 0, 2, 1}, "CALL_TYPE_1_3_4", "WRITE_TYPE_1_3_4", 3, 4},
        {{1, 1, 1, 1}, "WHICH_NUMBER_TYPE", "WHICH_NUMBER_TYPE_TO_WRITE", 3, 2},
    };
    for (const auto& [numbers, toCall, toWrite, first, second] : cases)
        for (const bool writes : {false, true})
        {
            // The counts are given anew for each run, since the run before has used them up.
            hasNumbers(numbers[0], numbers[1], numbers[2], numbers[3]);
            const std::string record =
                run(writes ? dialog::Com_Contacts_SelectNumber_ForSMS : dialog::Com_Contacts_Call, DEFAULT);
            const std::string pad = "int(TXT_PAD_NUMBER_TYPE_";
            // Both types have to stand next to each other and end the line, so a swapped order or
            // a third type would fail.
            EXPECT_TRUE(holds(record, pad + std::to_string(first) + "), " + pad + std::to_string(second) + "), 0, 0\n"))
                << record;
            EXPECT_TRUE(holds(record, "Execute int(TXT_" + std::string(writes ? toWrite : toCall) + "), 0, 0, true\n"))
                << record;
        }

    // Numbers of no type at all: the question about the last contact is not asked again.
    unit.answer(request::Com_Contacts_NBest_PhoneList_PhoneNumberCounts_Get, {.results = {2, 0, 0, 0, 0}});
    // The total is 2 though no type has any, which hasNumbers() cannot express because it adds up
    // the types. The fragment TYPE_1 would be found in a question such as CALL_TYPE_1_3 as well as
    // in the text for the pad.
    EXPECT_FALSE(holds(run(dialog::Com_Contacts_Call, DEFAULT), "TYPE_1"));
}

// Calling and writing have to find the number in the same way, so both dialogs go through the same
// steps.
TEST_F(Phone, findsTheNumberByAPartOfIt)
{
    for (const auto dialog : {dialog::Com_Contacts_Call, dialog::Com_Contacts_SelectNumber_ForSMS})
    {
        hasNumbers(1, 2, 0, 0);
        run(dialog, DEFAULT);
        // The dialog asks for the counts again when it hears a line, so they are given once more,
        // unchanged.
        hasNumbers(1, 2, 0, 0);
        hear(intent::Gen_SelectEntryByLineNumberShortSlot, {{SLOT_RECOG_LINE_NUMBER, {{"9"}}}}); // there is none

        // "The one with 00"
        hasNumbers(1, 2, 0, 0);
        // The second count is the one after filtering: of three numbers a single one of type 2 is
        // left. With only one left there is nothing to ask, and the dialog goes on to POST_ACTION.
        hasNumbers(0, 1, 0, 0);
        const std::string record = hear(intent::Phone_DialByContact_PhoneNumber, {{SLOT_RECOG_NUMBER_PREFIX, {{"00"}}}});
        // The type in the filter is 0, as none was said; only the digits narrow the list.
        EXPECT_TRUE(holds(record, "FilterType 1974, 0, u\"00\", u\"\"")) << record;
        EXPECT_TRUE(holds(record, " POST_ACTION\n")) << record;
        // The kept digits are shared by both dialogs. Left in place, they would filter the list of
        // the second one from its start.
        keep(SLOT_NUMBER_PREFIX, "");
    }
}

// The list shows his mobile numbers with 01: line 2 is among them, however unsure the type was.
TEST_F(Phone, takesALineOfTheListOnDisplay)
{
    keep(SLOT_NUMBER_TYPE, "2");
    keep(SLOT_NUMBER_PREFIX, "01");
    keep(SLOT_TYPE_QUERY, "1");
    // The same counts are given three times, so that repeated requests see the same one and two
    // numbers.
    for (int filtered = 0; filtered < 3; ++filtered) hasNumbers(1, 2, 0, 0);
    run(dialog::Com_Contacts_Call, DEFAULT);
    const std::string record = hear(intent::Gen_SelectEntryByLineNumberShortSlot, {{SLOT_RECOG_LINE_NUMBER, {{"2"}}}});
    EXPECT_TRUE(holds(record, "FilterType 1974, 2, u\"01\", u\"\"")) << record;
}

TEST_F(Phone, findsTheListThatALineIsOn)
{
    const struct
    {
        int screen;
        ESlot heard;
        int numbers;
        const char* leadsTo;
    } cases[] = {
        {HMI_GC_PHONE_LIST, SLOT_RECOG_NUMBER_LINE, 0, "-> Com_Contacts_Call DEFAULT FB_SELECT_BY_LINE_NUMBER"},
        {HMI_GC_MESSAGE_PHONE_LIST, SLOT_RECOG_NUMBER_LINE, 0,
         "-> Com_Contacts_SelectNumber_ForSMS DEFAULT FB_SELECT_BY_LINE_NUMBER"},
        {HMI_GC_CONTACT_DETAILS, SLOT_RECOG_LINE_NUMBER, 2, "-> Com_Contacts_Call DEFAULT FB_SELECT_BY_LINE_NUMBER"},
        {HMI_GC_CONTACT_DETAILS, SLOT_RECOG_LINE_NUMBER, 1, "-> Com_Contacts_Call PRE_ACTION FB_CALL_NUMBER_ENTRY_PROMPT"},
        {HMI_GC_CONTACT_DETAILS, SLOT_RECOG_NUMBER_LINE, 0, "-> Com_Contacts_Call DEFAULT FB_NUMBER_CONTACT_DETAILS"},
        {HMI_GC_CONTACT_DETAILS, SLOT_RECOG_NUMBER_PREFIX, 2, "-> Com_Contacts_Call PRE_ACTION"},
        {HMI_GC_MAP, SLOT_RECOG_NUMBER_LINE, 0, "System_Prompt_Execute TXT_NOT_POSSIBLE_NOW, 0, 0, true"},
    };
    for (const auto& [screen, heard, numbers, leadsTo] : cases)
    {
        unit.screen = screen;
        // All three slots are written, the others as empty, so that nothing heard in an earlier
        // row is left over.
        for (const ESlot slot : {SLOT_RECOG_LINE_NUMBER, SLOT_RECOG_NUMBER_LINE, SLOT_RECOG_NUMBER_PREFIX})
            unit.slotsOf(dialog::Com_Contacts_Call_NumberByEntry).setSlot(slot, slot == heard ? Slot{{"2"}} : Slot{});
        // Only these rows ask for the count. An answer that nobody fetches would wait and be taken
        // by a later row.
        if (screen == HMI_GC_CONTACT_DETAILS && heard != SLOT_RECOG_NUMBER_PREFIX)
            unit.answer(request::Com_Contacts_GetPhoneNumberCount, {.results = {numbers}});
        EXPECT_EQ(outcome(run(dialog::Com_Contacts_Call_NumberByEntry, ENTERED_BY_INTENT)), leadsTo);
        // What follows concerns only the rows that go on to choose by a line.
        if (!std::string(leadsTo).ends_with("FB_SELECT_BY_LINE_NUMBER")) continue;

        // The kept line is emptied first, so the 2 found below can only come from what was heard
        // in this row.
        keep(SLOT_NUMBER_LINE, "");
        const bool writes = screen == HMI_GC_MESSAGE_PHONE_LIST;
        EXPECT_TRUE(holds(run(writes ? dialog::Com_Contacts_SelectNumber_ForSMS : dialog::Com_Contacts_Call, DEFAULT,
                              FB_SELECT_BY_LINE_NUMBER),
                          "SLOT_NUMBER_LINE := \"2\""));
    }
}

// The four combinations show that the question comes only if the type is unsure and the dialogs
// are not brief. The two expectations at the end are exact opposites, so a run either asks or
// calls, and never does both.
TEST_F(Phone, asksFirstIfTheTypeIsUnsure)
{
    for (const bool unsure : {false, true})
        for (const bool brief : {false, true})
        {
            keep(SLOT_CONTACT, "7");
            keep(SLOT_NUMBER_TYPE, "2");
            // A 1 marks the type as unsure; an empty text means that it was said clearly.
            keep(SLOT_TYPE_QUERY, unsure ? "1" : "");
            unit.variants[res_SPEECHMODE_SHORT_ACTIVE] = brief;
            // Both answers have to describe the same contact: three numbers, of which two are of
            // type 1 and one is of type 2.
            unit.answer(request::Com_Contacts_GetPhoneNumberCount, {.results = {3}});
            hasNumbers(2, 1, 0, 0);
            const std::string record = run(dialog::Com_Contacts_Call, PRE_ACTION, FB_CALL_FROM_CONTACTS);
            EXPECT_EQ(holds(record, "TXT_ASKED_NUMBER_TYPE_2"), unsure && !brief) << record;
            EXPECT_EQ(holds(record, "TXT_CALLING_TYPE_2"), !unsure || brief) << record;
        }
}

// The driver wants type 2, but the contact has a single number, and that is of type 1. The dialog
// may not simply call it; it proposes it first.
TEST_F(Phone, proposesAnotherType)
{
    keep(SLOT_CONTACT, "7");
    keep(SLOT_NUMBER_TYPE, "2");
    // The order counts: the first request is answered with 1 and the second with 0, before the
    // counts by type show what there is instead.
    for (const int numbers : {1, 0}) unit.answer(request::Com_Contacts_GetPhoneNumberCount, {.results = {numbers}});
    hasNumbers(1, 0, 0, 0);
    EXPECT_TRUE(holds(run(dialog::Com_Contacts_Call, PRE_ACTION), "TXT_ONLY_NUMBER_TYPE_1"));
    // The call has to use the proposed type 1, not the 2 that is still kept from before.
    EXPECT_TRUE(holds(hear(intent::Gen_Confirm), "StartCall 7, 1, 0"));
}

// Both runs get no numbers at all. Only the digits kept from before decide whether the contact has
// no number, or none that fits.
TEST_F(Phone, writesToAContactWithoutAFittingNumber)
{
    for (const bool partSaid : {false, true})
    {
        keep(SLOT_NUMBER_PREFIX, partSaid ? "0199" : "");
        hasNumbers(0, 0, 0, 0);
        const std::string record = run(dialog::Com_Contacts_SelectNumber_ForSMS, DEFAULT);
        EXPECT_TRUE(holds(record, partSaid ? "TXT_NO_FITTING_NUMBER" : "TXT_CONTACT_WITHOUT_NUMBER")) << record;
    }
}

// In all three rows contact 7 is still kept while the new search has found nobody. The dialog has
// to ask again and may not fall back on 7.
TEST_F(Phone, asksForTheRightContactAgain)
{
    const struct
    {
        DialogState state;
        unsigned block;
        bool givesRelation;
        const char* question;
    } cases[] = {
        {PROCESS_SLOTINPUT, FB_NEW_SEARCH, true, "TXT_WHO_HAS_RELATION"}, // "correct" is about Anna, not about the sister
        {DEFAULT, FB_CORRECTION_CLEAR, false, "TXT_WHICH_CONTACT"},       // "new entry", after "show my sister"
        {PRE_ACTION, FB_TAKE_RECOG_SLOT, false, "TXT_WHICH_CONTACT"},     // a name that nobody has, while Anna is shown
    };
    for (const auto& [state, block, givesRelation, question] : cases)
    {
        // Two rows keep a relation, but only the first may speak of it: the second shows that a
        // kept relation alone is not enough for the question about it.
        keep(SLOT_RELATION, block == FB_TAKE_RECOG_SLOT ? "" : "2");
        keep(SLOT_CONTACT, "7");
        unit.slotsOf(dialog::Com_Contacts_Show).setSlot(SLOT_RECOG_CONTACT, {{"0"}});
        unit.variants[dyn_Com_Contactbook_AskSetRelation] = givesRelation;
        const std::string record = run(dialog::Com_Contacts_Show, state, block);
        EXPECT_TRUE(holds(record, question)) << record;
        // The name of the relation has to be missing wherever the variant is not set, and not just
        // be left out of the question.
        EXPECT_EQ(holds(record, "u\"TXT_RELATION_2\""), givesRelation) << record;
    }
}

// The contact is already open on the screen, so the dialog goes straight on to the dictation. It
// does not even ask for his name.
TEST_F(Phone, writesToWhomTheDriverHasChosenByHand)
{
    unit.screen = HMI_GC_SMS;
    unit.variants[dyn_Com_Contactbook_AskSendMessage] = 1;
    const std::string record = run(dialog::Com_Contacts_Show, CONTROL);
    EXPECT_FALSE(holds(record, "GetContactName")) << record;
    EXPECT_TRUE(record.ends_with("-> Com_Dictate_Message DEFAULT\n")) << record;
}

TEST_F(Phone, callsOnlyWhomTheDriverHasChosenByHand)
{
    // These are the ids that the requests answer with; Anna is also the 7 among the contacts heard
    // below.
    constexpr unsigned CARL = 12, ANNA = 7;
    const struct
    {
        int screen;
        unsigned selected;
        const char* outcome;
    } cases[] = {
        {HMI_GC_CONTACT_DETAILS, ANNA, "-> Com_Contacts_Call PRE_ACTION FB_CALL_FROM_CONTACTS"},
        {HMI_GC_PHONE_LIST, ANNA, "-> Com_Contacts_Call PRE_ACTION FB_CALL_FROM_CONTACTS"},
        {HMI_GC_CONTACT_DETAILS, CARL, "help TXT_HELP_CALL_CONTACT"}, // He has only gone back.
        {HMI_GC_PHONE_LIST, CARL, "-> Com_Contacts_Call DEFAULT"},
        {HMI_GC_CALL_CONTACT_LIST, 0, "HMI_GraphicalContext_Get"}, // still on the list
        {HMI_GC_MAP, 0, "HMI_GraphicalContext_Get"},
    };
    // The name is the same for both on purpose, so only the id can tell the dialog whether the
    // selection has changed.
    const auto select = [&](unsigned contact) {
        unit.answer(request::Com_Contacts_GetCurrentlySelectedContact, {.results = {contact, Text("Carl or Anna")}});
    };
    for (const auto& [screen, selected, expected] : cases)
    {
        // Carl is on the screen. "Call Anna": there are two, and their list covers him.
        unit.variants[dyn_Com_Contactbook_AskCallContact] = 1;
        keep(SLOT_LIST_SCREEN, std::to_string(HMI_GC_CALL_CONTACT_LIST).c_str());
        // Two contacts fit what was heard, so the dialog has to show a list instead of calling.
        unit.slotsOf(dialog::Com_Contacts_Show).setSlot(SLOT_RECOG_CONTACT, {{"7", "8"}});
        // Carl is the selection before the list opens. The dialog needs this to notice later
        // whether the driver has picked somebody else or has only gone back.
        select(CARL);
        // Only a preparation: it leads to the list, and the step under test is the CONTROL run
        // below.
        runOn(HMI_GC_CONTACT_DETAILS, dialog::Com_Contacts_Show, PROCESS_SLOTINPUT);

        // A 0 stands for a row in which nobody is selected; no answer is given then.
        if (selected) select(selected);
        // The parts are searched the other way round here: the question is whether the expected
        // outcome is a help text. Only that row shows the contact again and needs the count of his
        // numbers.
        if (has("HELP", expected)) unit.answer(request::Com_Contacts_GetPhoneNumberCount, {.results = {1}});
        const std::string record = runOn(screen, dialog::Com_Contacts_Show, CONTROL);
        EXPECT_TRUE(has(expected, outcome(record))) << record;
        // Whatever the driver has done by hand, the dialog may not start a search of its own.
        EXPECT_FALSE(holds(record, "NBest")) << record;
    }

    // "Who is your sister?" He opens her by hand.
    unit.screen = HMI_GC_CONTACT_DETAILS;
    unit.variants[dyn_Com_Contactbook_AskSetRelation] = 1;
    unit.slotsOf(dialog::Com_Contacts_Show).setSlot(SLOT_RECOG_CONTACT, {});
    keep(SLOT_RELATION, "2");
    EXPECT_TRUE(holds(run(dialog::Com_Contacts_Show, CONTROL), "-> Com_Relations_Set DEFAULT"));
}

// Contact 7 and relation 3 are left over from before and may not decide anything. In the first row
// the relation 2 was heard and nobody has it, so the answer is about that; in the second nothing
// was heard, and the dialog asks for the contact.
TEST_F(Phone, searchesAnewWhateverWasOnDisplay)
{
    const struct
    {
        DialogState state;
        unsigned block;
        const char *relationHeard, *question;
    } cases[] = {
        {ENTERED_BY_INTENT, FB_ENTRY, "2", "TXT_NOBODY_HAS_RELATION"}, // "show my sister"
        {PRE_ACTION, FB_CONTACTS_FROM_ACTIVATION_BUTTON, "", "TXT_WHICH_CONTACT"},
    };
    SlotContainer& heard = unit.slotsOf(dialog::Com_Contacts_Show);
    for (const auto& [state, block, relationHeard, question] : cases)
    {
        keep(SLOT_CONTACT, "7");
        keep(SLOT_RELATION, "3");
        heard.setSlot(SLOT_RECOG_RELATION, {{relationHeard}});
        const std::string record = run(dialog::Com_Contacts_Show, state, block);
        EXPECT_TRUE(holds(record, question)) << record;
    }

    // "Address book" on a list of whom to call: the next contact is a destination.
    keep(SLOT_CONTACT, "7");
    unit.variants[dyn_Com_Contactbook_AskCallContact] = 1;
    // Opening the address book ends the plan to call somebody: it clears the variant, and the next
    // run asks for a contact although 7 was kept.
    run(dialog::Usecase_Check_AddressBook, PRE_ACTION);
    EXPECT_EQ(unit.variants[dyn_Com_Contactbook_AskCallContact], 0);
    EXPECT_TRUE(holds(run(dialog::Com_Contacts_Show, PRE_ACTION), "TXT_WHICH_CONTACT"));
}

// The result of the request decides two things separately: what is said, and whether the display
// goes over to the call. The results 42, 45 and 51 are errors and leave all the same; 6 and 40
// stay.
TEST_F(Phone, saysWhyACallFails)
{
    const struct
    {
        int result;
        const char* said;
        bool leaves; // the display to the call
    } cases[] = {
        {1, "", true},
        {6, "TXT_CONTACT_RESULT_6", false},
        {40, "TXT_NOT_POSSIBLE_NOW", false},
        {42, "TXT_CALL_FAILED", true},
        {45, "TXT_CONTACT_RESULT_45", true},
        {51, "TXT_CALL_FAILED", true},
    };
    for (const auto& [result, said, leaves] : cases)
    {
        keep(SLOT_CONTACT, "7");
        unit.answer(request::Com_Contacts_StartCall, {.code = result});
        // POST_ACTION is the state that starts the call, so the questions before it are skipped.
        const std::string record = run(dialog::Com_Contacts_Call, POST_ACTION);
        EXPECT_TRUE(holds(record, said)) << record;
        EXPECT_EQ(holds(record, "HMI_ShowTalkingHeadInKombi false"), leaves) << record;

        unit.answer(request::Com_DialNumber_StartCall, {.code = result});
        // A dialled number is stricter than a contact: it leaves only with result 1. With 42, for
        // example, the contact leaves and the number stays.
        EXPECT_EQ(holds(run(dialog::Com_DialNumber_Call, POST_ACTION), "HMI_ShowTalkingHeadInKombi false"), result == 1);
    }
}

// The request for the driver's own card fails here, but that may only matter to "call home". A
// call that names somebody else goes on to look for the contact.
TEST_F(Phone, callsAnnaWithoutACardOfTheDriver)
{
    unit.answer(request::Com_Contacts_Home_GetContactID, {.code = 6});
    unit.answer(request::System_WasIntentRecognized, {.results = {true}});
    EXPECT_TRUE(run(dialog::Com_Contacts_Call, ENTERED_BY_INTENT).ends_with("-> Com_Contacts_Show PRE_ACTION\n"));

    // "Call home" does not call whoever is on display.
    for (const int result : {6, 40})
    {
        unit.answer(request::Com_Contacts_Home_GetContactID, {.code = result});
        // Both results are told as TXT_CONTACT_RESULT_6, unlike a failed start of a call, where 40
        // is told as TXT_NOT_POSSIBLE_NOW.
        EXPECT_EQ(outcome(run(dialog::Com_Contacts_Home_Call_Home, PRE_ACTION)),
                  "System_Prompt_Execute TXT_CONTACT_RESULT_6, 0, 0, true");
    }
}

// "Call" on the dial pad dials what stands in the speller, but if digits were said along with it
// they go into the speller first. The run without digits has to come first, since the heard slot
// is not emptied again.
TEST_F(Phone, dialsNewDigitsNotTheOldNumber)
{
    unit.screen = HMI_GC_DIAL_PAD;
    for (const bool digits : {false, true})
    {
        if (digits) unit.slotsOf(dialog::Com_DialNumber_Call).setSlot(SLOT_RECOG_DIGITS, {{"089"}});
        unit.answer(request::System_WasIntentRecognized, {.results = {true}}); // "call"
        // Only the run without digits reads the number from the speller, so only that one gets an
        // answer.
        if (!digits) unit.answer(request::Com_DialNumber_GetNumberFromSpeller, {.results = {Text("112")}});
        EXPECT_TRUE(holds(run(dialog::Com_DialNumber_Call, ENTERED_BY_INTENT),
                          digits ? "AddNumberToSpeller u\"089\", 1009" : "Com_DialNumber_StartCall"));
    }
}

// "Dial Anna's number", and then the number
TEST_F(Phone, dialsDigitsThatAreNobodys)
{
    SlotContainer& heard = unit.slotsOf(dialog::Com_DialNumber_Call);
    heard.setSlot(SLOT_RECOG_CONTACT_NAME, {{"Anna"}});
    // This run takes up the name. The slot with Anna is not emptied afterwards, so the second run
    // hears the digits while the name is still there, and may not ask about her any more.
    run(dialog::Com_DialNumber_Call, PRE_ACTION);
    heard.setSlot(SLOT_RECOG_DIGITS, {{"089"}});
    EXPECT_FALSE(holds(run(dialog::Com_DialNumber_Call, PROCESS_SLOTINPUT), "TXT_CALL_HEARD_CONTACT_QUESTION"));
}

TEST_F(Phone, callsNoLineThatIsNotMeant)
{
    for (const auto refusal : {intent::Gen_Negate, intent::Gen_NewEntry})
    {
        unit.slotsOf(dialog::Com_Calls).setSlot(SLOT_RECOG_LINE_NUMBER, {{"2"}});
        unit.answer(request::System_WasIntentRecognized, {.results = {true}}); // a name
        // Brings up the question that the refusal answers; its record does not matter.
        run(dialog::Com_Calls, PROCESS_SLOTINPUT);
        const std::string record = hear(refusal);
        EXPECT_TRUE(holds(record, "-> Com_Calls DEFAULT FB_LIST_HELP_TEXTS\n")) << record;
    }
}

// "Navigate to Anna's second address", but then "line 1"
TEST_F(Phone, navigatesToTheAddressThatWasSaidLast)
{
    // The block is given by its number, and the second run starts there, after a further number
    // has been heard.
    constexpr unsigned NUMBER_HEARD = 997;
    SlotContainer& heard = unit.slotsOf(dialog::Com_Contacts_Navigate);
    unit.codings.insert(CODING_NAVIGATION);
    heard.setSlot(SLOT_RECOG_ADDRESS_NUMBER, {{"2"}});
    run(dialog::Com_Contacts_Navigate, ENTERED_BY_INTENT);
    heard.setSlot(SLOT_RECOG_LINE_NUMBER, {{"1"}});
    // The slot with the address number 2 is still filled at this point. The check has to end with
    // 1, the line that was said last.
    const std::string record = run(dialog::Com_Contacts_Navigate, PROCESS_SLOTINPUT, NUMBER_HEARD);
    EXPECT_TRUE(holds(record, "Com_Contacts_Check_AddressValid 0, 0, 1")) << record;
}

// Otherwise guidance to it would not start.
TEST_F(Phone, doesNotTakeAContactsAddressForTheDriversHome)
{
    constexpr unsigned ADD_ADDRESS = 1006;
    unit.variants[dyn_Com_Contactbook_AddHomeAddress] = 1; // he has begun to enter that
    // The block that adds an address to a contact has to clear the variant itself.
    run(dialog::Com_Contacts_Navigate, DEFAULT, ADD_ADDRESS);
    EXPECT_EQ(unit.variants[dyn_Com_Contactbook_AddHomeAddress], 0);
}

// Without a relation the dialog may not go on to DEFAULT, even though a contact is selected.
TEST_F(Phone, storesARelationBeforeItIsConfirmed)
{
    unit.screen = HMI_GC_CONTACT_DETAILS;
    for (const char* relation : {"", "2"})
    {
        keep(SLOT_RELATION, relation);
        unit.answer(request::Com_Contacts_GetCurrentlySelectedContact, {.results = {7u, Text("Anna")}});
        // The first character tells an empty text from "2": it is 0 for the empty one, and then
        // the step to DEFAULT must be missing.
        EXPECT_EQ(holds(run(dialog::Com_Relations_Set, CONTROL), "-> Com_Relations_Set DEFAULT"), *relation != 0);
    }
}

// What is said depends on which slots are filled. With a last name the prefix goes before the
// suffix, so 2 and 22 together give the prefix. Without a last name no form of address can be
// said, and the relation is confirmed although both are kept.
TEST_F(Phone, confirmsARelationOrAFormOfAddress)
{
    keep(SLOT_RELATION, "3");
    const struct
    {
        const char *lastName, *prefix, *suffix, *said;
    } cases[] = {
        {"Wang", "2", "22",
         R"(TXT_RELATION_PREFIX_SET, 0, 0, true, "sds_prefix", u"TXT_PREFIX_FORM_2", "sds_lastname", u"Wang")"},
        {"Wang", "", "22",
         R"(TXT_RELATION_SUFFIX_SET, 0, 0, true, "sds_suffix", u"TXT_SUFFIX_FORM_22", "sds_lastname", u"Wang")"},
        {"", "2", "22",
         R"(TXT_RELATION_SET, 0, 0, true, "sds_contactname", u"<2>Anna</>", "sds_relation", u"TXT_RELATION_3")"},
    };
    for (const auto& [lastName, prefix, suffix, said] : cases)
    {
        keep(SLOT_CONTACT_LAST_NAME, lastName);
        keep(SLOT_RELATION_PREFIX, prefix);
        keep(SLOT_RELATION_SUFFIX, suffix);
        // The name is given for all rows, but only the last one says it.
        unit.answer(request::Com_Contacts_GetContactName, {.results = {Text("Anna")}});
        const std::string record = run(dialog::Com_Relations_Set, POST_ACTION);
        EXPECT_TRUE(holds(record, said)) << record;
    }
}

// Each row starts right at the block or state that sends the failing request, so no earlier step
// can end the dialog before it.
TEST_F(Phone, confirmsOnlyWhatHasSucceeded)
{
    const struct
    {
        request::Name failing;
        dialog::Id dialog;
        DialogState state;
        unsigned block;
    } cases[] = {
        {request::Com_Contacts_Relation_Reset_All, dialog::Com_Relations_Reset_All, DEFAULT, FB_ENTRY},
        {request::Com_Contacts_EditingView_SaveContact, dialog::Com_Contacts_Navigate, DEFAULT,
         block::Com_Contacts_Navigate::SAVE},
        {request::Com_Contacts_StartGuidance, dialog::Com_Contacts_Navigate, POST_ACTION,
         block::Com_Contacts_Navigate::START},
    };
    keep(SLOT_CONTACT, "7");
    for (const auto& [failing, dialog, state, block] : cases)
    {
        unit.answer(failing, {.code = 40});
        EXPECT_TRUE(toldFailure(run(dialog, state, block))) << failing.text;
    }
}

// A relation may belong to several contacts, and then all of them have to be named.
TEST_F(Phone, tellsWhoHasWhichRelation)
{
    // The dialog asks for the relations one after the other, and the answers are used in the same
    // order. So the third answer belongs to relation 3, and the others say that nobody has the
    // relation.
    for (int relation = 1; relation <= 14; ++relation)
        unit.answer(request::Com_Contacts_Relation_Get,
                    relation == 3 ? Answer{.slots = {{SLOT_RECOG_CONTACT, {{"7", "8"}}}}} : Answer{});
    // The names follow the order of the contacts in the slot: Anna for 7, then Bob for 8.
    unit.answer(request::Com_Contacts_GetContactName, {.results = {Text("Anna")}});
    unit.answer(request::Com_Contacts_GetContactName, {.results = {Text("Bob")}});
    const std::string record = run(dialog::Com_Relations_Inquire, DEFAULT);
    EXPECT_TRUE(holds(record, "\"<2>Anna</>\", \"sds_relation\", u\"TXT_RELATION_3\"")) << record;
    EXPECT_TRUE(holds(record, "\"<2>Bob</>\", \"sds_relation\", u\"TXT_RELATION_3\"")) << record;
    EXPECT_FALSE(holds(record, "TXT_NO_RELATIONS")) << record;
    // The answers are used up by now, so the second run finds no relation at all and says so.
    EXPECT_EQ(outcome(run(dialog::Com_Relations_Inquire, DEFAULT)), "System_Prompt_Execute TXT_NO_RELATIONS, 0, 0, true");
}
