/*
 * Settles what a spoken destination means when it fits a place, an address or a contact.
 * onEnteredByIntent sorts out the kinds and passes a single kind to its own dialog; contacts
 * beside another kind lead to onPreAction, which builds one list of all. onProcessSlotInput then
 * puts the entry into words, onDefault asks about it or takes a line or name, and onPostAction
 * announces it and follows the screen. The methods share SLOT_LIST_LINE, which counts within the
 * kind, and m_askAboutEntry, which decides whether a prepared entry is asked about or announced.
 */
#include "speechdialog/common/contacts.h"
#include "speechdialog/common/places.h"
#include "speechdialog/common/whole_address.h"

namespace Speech
{
using namespace block::Nav_DestInput_MixedNBest;

namespace
{
using Types::Utilities::AddPhoneticsTags;
using Types::Utilities::AddPromptTags;

// The values index both kinds[] and Counts, so their order must stay that of the rows in kinds[].
enum Kind : int
{
    PLACES,
    CONTACTS,
    ADDRESSES,
};
using Counts = int[3]; // one for each kind

// The list shows the entries in groups, one for each kind. Each kind also has a list of its own.
constexpr struct
{
    // Goes with HMI_GC_MIXED_LIST when an entry of the whole list is picked; the line beside it
    // counts within the group, not from the top of the list.
    int group;
    int ownList; // screen
    int entry;   // in its own list
    int names;   // vocabulary
    EFunctionBlocks take;
} kinds[] = {
    {8077, HMI_GC_MIXED_POI_SUBLIST, 8229, 8077, FB_MIXED_TAKE_POI},
    {8078, HMI_GC_MIXED_CONTACT_SUBLIST, 8231, 8231, FB_MIXED_TAKE_CONTACT},
    {8079, HMI_GC_MIXED_ADDRESS_SUBLIST, 8233, 8233, FB_MIXED_TAKE_ADDRESS},
};

// The whole list is heard like that of the addresses.
Kind kindListedOn(int screen)
{
    // Each screen but the own lists of places and contacts gives ADDRESSES, so the result alone
    // does not tell the list of addresses from the whole list. onDefault compares the screen with
    // ownList to find out.
    if (screen == kinds[PLACES].ownList) return PLACES;
    return screen == kinds[CONTACTS].ownList ? CONTACTS : ADDRESSES;
}

// Finds the kind of a line in the whole list, and the entry's line among its kind. The places come first, then the contacts.
// Without places, the addresses come first.
Kind kindAt(int& line, const Counts& counts)
{
    const Kind first = counts[PLACES] > 0 ? PLACES : ADDRESSES;
    if (line <= counts[first]) return first;
    line -= counts[first];
    if (first == ADDRESSES || line <= counts[CONTACTS]) return CONTACTS;
    line -= counts[CONTACTS];
    return ADDRESSES;
}
} // namespace

// A sentence can mean places, contacts and addresses. Where contacts are among several kinds, the driver chooses from a list
// of all.
class CDLGSTATE_Nav_DestInput_MixedNBest : public CDLGSTATE_DEFAULT
{
    static constexpr int ADDRESS_TYPE = 1824; // screen

    bool m_hasPlaces = false;
    bool m_askAboutEntry = false; // before it is taken
    Text m_entry;                 // the one in hand, as it is spoken

    Kind firstKind() const { return m_hasPlaces ? PLACES : ADDRESSES; }
    CSpeechDlgCmd entryPrepared() const { return to(m_askAboutEntry ? DEFAULT : POST_ACTION); }

    // A place by its name and where it is.
    Text spokenPlace(int line, int language, bool isCategory) const
    {
        const NamedPlace place = heardPlace(m_slots, line, language);

        Text written, second; // both begin with a blank, which parts them from a name before
        const auto add = [&](const Text& part, const Text& partSecond)
        {
            if (part.empty()) return;
            written = spaced({written, part});
            second = spaced({second, partSecond});
        };
        add(place.city, place.citySecond);
        // The street is preferred, and the district is spoken only without one. A district named
        // like the city is dropped, so a place in Bonn, district Bonn, does not name Bonn twice.
        if (!place.street.empty())
            add(place.street, place.streetSecond);
        else if (place.district != place.city)
            add(place.district, place.districtSecond);

        const Text& where = second.empty() ? written : second;
        const Text name = spokenName(place, isCategory);

        // The region decides the order: name before place for ECEUS, place before name otherwise.
        // In the second case nothing is put between the two.
        Text all = coded(CODING_NAV_REGION_ECEUS) ? name : where;
        return all += coded(CODING_NAV_REGION_ECEUS) ? where : name;
    }

    // An address as it sounds, if the recogniser knows that of any part.
    Text spokenAddress(int line, int language) const
    {
        const auto sound = [&](ESlot slot)
        {
            // An empty text stays without tags, so that the test of the joined sounds below can
            // tell when no part has one.
            const Text second = text(slot, line);
            return second.empty() ? second : AddPhoneticsTags(second);
        };
        const Text sounds = inSpokenOrder({.city = sound(SLOT_CITY_SECOND),
                                           .street = sound(SLOT_STREET_SECOND),
                                           .housenumber = sound(SLOT_HOUSENUMBER_SECOND),
                                           .state = sound(SLOT_STATE_SECOND)},
                                          language);
        if (!sounds.empty()) return sounds;
        return AddPromptTags(inSpokenOrder({.city = text(SLOT_CITY_MAIN, line),
                                            .street = text(SLOT_STREET_MAIN, line),
                                            .housenumber = text(SLOT_HOUSENUMBER_MAIN, line),
                                            .state = text(SLOT_STATE_MAIN, line)},
                                           language),
                             SPOKEN_PLACE);
    }

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        // Goes straight back to listening for a line or a name, without the question about the
        // first entry. Yes and no are not among the intents listed there.
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT) return to(DEFAULT, FB_NBEST_LISTEN);
    }

    // Finds out which kinds of destination the driver can have meant. A single kind has a dialog of its own.
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static bool placeSaid, addressSaid, contactSaid, homeSaid, contactValid, hasAddresses, hasContacts;
        static int ownCard;
        static Text ownName;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, WHICH_KINDS)
            {
                // These are set on some paths only, and they outlast the call, so without the
                // reset a result of an earlier sentence would count again. The other flags are
                // fetched before they are read.
                m_hasPlaces = addressSaid = hasAddresses = hasContacts = false;
                FETCH((placeSaid), System_WasIntentRecognized, intent::Nav_SetDestinationByPOI);
                if (placeSaid)
                {
                    HEAR(intent::Nav_SetDestinationByPOI);
                    m_hasPlaces = count(SLOT_RECOG_POI) > 0;
                }
                // Addresses are looked for only when no place was found, so m_hasPlaces and
                // hasAddresses are never true together.
                if (!m_hasPlaces)
                {
                    FETCH((addressSaid), System_WasIntentRecognized, intent::Nav_SetDestinationByAddress);
                    if (addressSaid)
                    {
                        HEAR(intent::Nav_SetDestinationByAddress);
                        hasAddresses =
                            count(coded(CODING_NAV_ADDRESS_NBEST) ? SLOT_STATE_MAIN : SLOT_RECOG_ONESHOT_ADDRESS) > 0;
                    }
                }
                FETCH((homeSaid), System_WasIntentRecognized, intent::Nav_SetDestinationByHomeAddress);
                if (homeSaid) FETCH((ownCard), Com_Contacts_Home_GetContactID);
                if (homeSaid && ownCard) // His own card becomes one of the contacts heard.
                {
                    FETCH((contactSaid), System_WasIntentRecognized, intent::Nav_SetDestinationByContact);
                    // Values left from an earlier sentence must go before the card is added.
                    // Contacts heard in this sentence stay, and the card joins them.
                    if (!contactSaid) REQUEST(System_Intent_ClearAllSlots, intent::Nav_SetDestinationByContact);
                    REQUEST(System_Intent_RecogSlotValue_Add, intent::Nav_SetDestinationByContact, SLOT_RECOG_CONTACT,
                            ownCard);
                    FETCH_CONTACT((ownName), Com_Contacts_GetContactName, ownCard);
                    REQUEST(System_Intent_RecogSlotValue_Add, intent::Nav_SetDestinationByContact, SLOT_RECOG_CONTACT_WORDS,
                            ownName);
                }
                // Fetched here in any case: without a home intent contactSaid still has the value
                // of an earlier sentence, and with one it dates from before the card was added.
                FETCH((contactSaid), System_WasIntentRecognized, intent::Nav_SetDestinationByContact);
                FETCH((contactValid), System_NavigateToContact_HasValidContact);
                if (contactSaid && contactValid)
                {
                    HEAR(intent::Nav_SetDestinationByContact);
                    hasContacts = count(SLOT_RECOG_CONTACT) > 0;
                }

                // The order of these tests matters. Contacts beside a found place or address lead
                // to the list, and a single kind goes to its own dialog. Contacts alone go on
                // directly unless a place was said too, which leaves a doubt that the question at
                // the end settles.
                if (hasContacts && (m_hasPlaces || hasAddresses)) return to(PRE_ACTION);
                if (m_hasPlaces) return to(dialog::Nav_POI_Navigate, ENTERED_BY_INTENT, FB_ACTIVATE_RECOG_SLOTS);
                if (hasAddresses) return to(dialog::Nav_SetDestinationByAddress, ENTERED_BY_INTENT, FB_ACTIVATE_RECOG_SLOTS);
                if (hasContacts && !placeSaid)
                    return to(dialog::Com_Contacts_Navigate, ENTERED_BY_INTENT, FB_ACTIVATE_RECOG_SLOTS);
                if (!hasContacts)
                {
                    if (placeSaid) return to(dialog::Nav_POI_Navigate, ENTERED_BY_INTENT, FB_POI_AS_DESTINATION);
                    if (addressSaid) return to(dialog::Nav_SetDestinationByAddress, PRE_ACTION);
                    CLOSE(TXT_NOT_POSSIBLE_NOW);
                }

                // The place that was said as well is unknown.
                PROMPT(TXT_CONTACT_MEANT_QUESTION);
                return listen({
                    .intents = {{intent::Gen_Confirm,
                                 to(dialog::Com_Contacts_Navigate, ENTERED_BY_INTENT, FB_ACTIVATE_RECOG_SLOTS)},
                                {intent::Gen_Negate, to(dialog::Nav_Set_Destination, PRE_ACTION)}},
                    .groups = {{group::QUESTION_FOR_YES_OR_NO, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_CONTACT_MEANT_QUESTION}},
                });
            }
        }
    }

    // Shows the list and asks about its first entry.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CREATE_LIST)
            {
                REQUEST(Nav_OneShot_CreateMixedNBestList);
                VOICE_PAD(TXT_PAD_SELECT_LINE, TXT_PAD_YES, TXT_PAD_CORRECT);
                set(SLOT_LIST_LINE, 1);
                m_askAboutEntry = true;
                return to(PROCESS_SLOTINPUT, kinds[firstKind()].take);
            }
        }
    }

    // Prepares the entry in hand: its kind's intent has the values, and the driver hears what it is.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        static int language;
        static bool isCategory;
        static Text name;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MIXED_TAKE_POI)
            {
                HEAR(intent::Nav_SetDestinationByPOI);
                FETCH((language), HMI_Language_Get);
                FETCH((isCategory), Nav_POI_Check_Category_Type, text(SLOT_RECOG_POI_CATEGORY, number(SLOT_LIST_LINE)));
                m_entry = spokenPlace(number(SLOT_LIST_LINE), language, isCategory);
                return entryPrepared();
            }
            BLOCK(FB_MIXED_TAKE_ADDRESS)
            {
                HEAR(intent::Nav_SetDestinationByAddress);
                FETCH((language), HMI_Language_Get);
                m_entry = spokenAddress(number(SLOT_LIST_LINE), language);
                return entryPrepared();
            }
            BLOCK(FB_MIXED_TAKE_CONTACT)
            {
                HEAR(intent::Nav_SetDestinationByContact);
                // The contact on the chosen line is put into the single SLOT_CONTACT, from which
                // the name below is fetched. The address type is cleared, as it may belong to a
                // contact chosen before.
                copy(SLOT_RECOG_CONTACT, SLOT_CONTACT, number(SLOT_LIST_LINE));
                clear(SLOT_ADDRESS_TYPE);
                FETCH_CONTACT((name), Com_Contacts_GetContactName, number(SLOT_CONTACT));
                m_entry = spoken(name);
                // m_askAboutEntry is not looked at, as the question concerns the first entry alone
                // and that is never a contact.
                return to(POST_ACTION);
            }
        }
    }

    // Asks about the entry, then for a line or a name.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen, line, total;
        static Counts counts;
        static Kind kind;
        static bool wholeList;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, ASK_ABOUT_FIRST)
            {
                PROMPT(TXT_SINGLE_CANDIDATE_QUESTION, "sds_entry_one", m_entry);

                return listen({
                    .intents = {{intent::Gen_Correct, to(dialog::Start_Main_Selection, PRE_ACTION, FB_BACK_TO_MAIN)},
                                {intent::Gen_NewEntry, to(dialog::Start_Main_Selection, PRE_ACTION, FB_BACK_TO_MAIN)},
                                {intent::Gen_Confirm, again(FB_SINGLE_CANDIDATE_TAKE)},
                                {intent::Gen_Negate, again(FB_NBEST_TEXTS)},
                                {LINE_NUMBER_MEDIUM, again(FB_MIXED_LINE_NUMBER)},
                                {intent::Gen_SelectNbestEntry, again(FB_NBEST_TAKE_NAMED)}},
                    .search = Search::destination,
                    .groups = {{group::NBEST_LIST, 100},
                               {group::NAVIGATION_DESTINPUT_MIXEDNBEST, 100},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_NBEST_2}},
                });
            }
            BLOCK(FB_SINGLE_CANDIDATE_TAKE)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_MIXED_LIST, kinds[firstKind()].group, 1);
                // Without this, the entry prepared once more would lead back to the question
                // instead of to onPostAction.
                m_askAboutEntry = false;
                set(SLOT_LIST_LINE, 1);
                return to(PROCESS_SLOTINPUT, kinds[firstKind()].take);
            }

            BLOCK(FB_NBEST_TEXTS)
            {
                // The key for yes is gone, since no entry is in question any longer. A line beyond
                // the end of the list also leads back here.
                VOICE_PAD(TXT_PAD_SELECT_LINE, TXT_PAD_CORRECT);
                PROMPT(status(res_HU_TALVIRON) ? TXT_SELECT_ENTRY_REQUEST : TXT_NBEST_QUESTION);
                return again(FB_NBEST_LISTEN);
            }
            BLOCK(FB_NBEST_LISTEN)
            {
                // The screen is read before each listening, as the list of a single kind may be
                // open by now, and the names that can be said follow it. On the whole list
                // kindListedOn gives ADDRESSES, so the vocabulary is 8233.
                FETCH_SCREEN(screen);
                REQUEST(Nav_OneShot_ActivateSublistVocabularyForMixedNBestList, kinds[kindListedOn(screen)].names);
                return listen({
                    .intents = {{intent::Gen_Correct, to(dialog::Start_Main_Selection, PRE_ACTION, FB_BACK_TO_MAIN)},
                                {intent::Gen_NewEntry, to(dialog::Start_Main_Selection, PRE_ACTION, FB_BACK_TO_MAIN)},
                                {intent::Gen_SelectEntryByName, again(FB_NBEST_TAKE_NAMED)},
                                {LINE_NUMBER_MEDIUM, again(FB_MIXED_LINE_NUMBER)}},
                    .search = Search::destination,
                    .groups = {{group::SELECT_NBEST_ENTRY, 100},
                               {group::NAVIGATION_DESTINPUT_MIXEDNBEST, 100},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_NBEST_1}},
                });
            }

            BLOCK(FB_NBEST_TAKE_NAMED, FB_MIXED_LINE_NUMBER)
            {
                m_askAboutEntry = false;
                line = block == FB_NBEST_TAKE_NAMED ? number(SLOT_RECOG_ENTRY_ID) : takeLineNumber();
                FETCH_SCREEN(screen);
                kind = kindListedOn(screen);
                // On the whole list kind is ADDRESSES for now, but the screen is not the address
                // list, which marks the case; kindAt finds the true kind below. On an own list the
                // two screens are equal.
                wholeList = screen != kinds[kind].ownList;
                if (wholeList)
                {
                    FETCH((counts[PLACES], counts[CONTACTS], counts[ADDRESSES]), Nav_DestInput_MixedNBestEntries_Get);
                    total = counts[PLACES] + counts[CONTACTS] + counts[ADDRESSES];
                }
                else
                {
                    FETCH((counts[PLACES], counts[CONTACTS], counts[ADDRESSES]),
                          Nav_DestInput_MixedNBestEntries_SecondLevel_Get);
                    total = counts[kind];
                }
                if (line > total)
                {
                    PROMPT(TXT_LINE_NOT_IN_LIST, "sds_entry_number", total);
                    return again(FB_NBEST_TEXTS);
                }
                line = std::max(1, line);
                if (wholeList)
                {
                    kind = kindAt(line, counts);
                    ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_MIXED_LIST, kinds[kind].group, line);
                }
                else
                    ACCOMPLISH(HMI_GraphicalContext_Execute, kinds[kind].ownList, kinds[kind].entry, line);
                set(SLOT_LIST_LINE, line);
                return to(PROCESS_SLOTINPUT, kinds[kind].take);
            }
        }
    }

    // Announces the entry and goes on by the screen that it has opened.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen, contact, ownCard;
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, ANNOUNCE_CHOICE)
            {
                PROMPT(TXT_ENTRY_CHOSEN, "sds_entry", m_entry);

                // The screen that follows the choice decides the way from here. One that is added
                // to this list needs a branch before the test for HMI_GC_CONTACT_DETAILS, or it is
                // treated as route guidance that is on.
                FETCH((screen), HMI_GraphicalContext_WaitForState, HMI_GC_WAIT, HMI_GC_POI_DETAILS, HMI_GC_MAP,
                      HMI_GC_GUIDANCE_QUESTION_POPUP, HMI_GC_NAV_AFTER_DEST, HMI_GC_DEST_ENTRY_SCREEN,
                      HMI_GC_DEST_ENTRY_SCREEN_2, 1819, HMI_GC_CONTACT_DETAILS, HMI_GC_OVERWRITE_TRIP_POPUP,
                      HMI_GC_GUIDANCE_MAP, HMI_GC_DESTINATION_DETAILS, 1587, ADDRESS_TYPE);
                if (screen == HMI_GC_WAIT) FINISH_QUIETLY();
                if (screen == HMI_GC_DEST_ENTRY_SCREEN)
                {
                    REQUEST(Gen_Timer_Wait, 1);
                    FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_DEST_ENTRY_SCREEN,
                          BUTTON_GUIDE_TO_ADDRESS, 0);
                    // A button that is hidden or disabled is not pressed, and screen keeps its
                    // value. The test below then closes the dialog, as it does when the press
                    // leads anywhere but to the ambiguous addresses.
                    if (visible && enabled)
                        FETCH_DONE((screen), HMI_GraphicalContext_Execute, HMI_GC_DEST_ENTRY_SCREEN, BUTTON_GUIDE_TO_ADDRESS,
                                   0);
                    if (screen != HMI_GC_DEST_AMBIGUOUS) CLOSE(TXT_ADDRESS_TAKEN);
                    clear(SLOT_LIST_LINE);
                    return to(dialog::Nav_Address_DestAmbiguous, PRE_ACTION);
                }
                if (isOneOf(screen, 1587, HMI_GC_DEST_ENTRY_SCREEN_2, HMI_GC_DEST_ENTRY_CN, 1934, 2238))
                    CLOSE(TXT_ADDRESS_TAKEN);
                if (screen == ADDRESS_TYPE) return to(dialog::Com_Contacts_Navigate, DEFAULT, FB_CONTACT_NAVIGATE_PROMPT);
                if (screen == HMI_GC_GUIDANCE_QUESTION_POPUP) return to(dialog::Nav_Popup_GuidanceQuestion, PRE_ACTION);
                if (screen != HMI_GC_CONTACT_DETAILS) return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION);

                FETCH((contact), Com_Contacts_GetCurrentlySelectedContact);
                FETCH((ownCard), Com_Contacts_Home_GetContactID);
                clear(SLOT_ADDRESS_TYPE);
                if (contact == ownCard) set(SLOT_ADDRESS_TYPE, HOME_ADDRESS);
                setFlag(dyn_Com_Contactbook_AddHomeAddress, 0);
                setFlag(dyn_Com_Contactbook_AskNavigateContact, 1);
                // The menu in Nav_DestInput_AddDest sets this flag to 1; it is cleared before the
                // contacts dialog takes over.
                setFlag(dyn_Nav_OnlinePOI_SetasViaDestination, 0);
                set(SLOT_CONTACT, contact);
                return to(dialog::Com_Contacts_Navigate, DEFAULT);
            }
        }
    }
};
DIALOG_STATE(Nav_DestInput_MixedNBest)
} // namespace Speech
