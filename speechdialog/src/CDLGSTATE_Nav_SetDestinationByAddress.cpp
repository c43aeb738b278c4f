/*
 * Takes a destination address said as a whole, from the recogniser's slots to a finished
 * navigation input. A spoken request is first sorted by market and meaning; what stays here has
 * its input opened, is asked for if nothing was heard, and is then counted. A single candidate is
 * taken at once, several are offered as a list. The chosen line moves from the recogniser's slots
 * into the plain ones, is selected in the navigation, and the remaining parts are asked for by
 * other dialogs. The handlers share the slots and m_addresses, so the count must be set before the
 * list opens and the list line before the entry is selected.
 */
#include "speechdialog/common/whole_address.h"

namespace Speech
{
using namespace block::Nav_SetDestinationByAddress;

// A whole address in one sentence. Other markets have dialogs of their own, to which this one hands on what was heard.
class CDLGSTATE_Nav_SetDestinationByAddress : public CDLGSTATE_DEFAULT
{
    enum
    {
        ADD_ADDRESS = 6057, // button
    };

    // Shared with chooseCandidate and expectCorrection. The count is written by the two counting
    // blocks of onProcessSlotInput and read in FB_ADDRESS_NBEST_LANGUAGE, so that block must not
    // be entered without one of them.
    Candidates m_addresses{.correction = FB_NEW_SEARCH, .search = Search::destination};
    // saidInOneSentence() and stateCanBeSaid() read this member, so HMI_Language_Get has to be
    // fetched before they are called. FB_ADDRESS_NBEST_SWITCH does not fetch it and relies on an
    // earlier fetch, such as the one in onPreAction.
    int m_language = 0;
    int m_retries = 0;
    // Remembers that a house number was heard after its slot has been cleared, so that
    // FB_ADDRESS_NEXT_PART can tell a number the navigation did not accept from one that was never
    // said.
    bool m_housenumberSaid = false;
    bool m_byHand = false; // The driver has gone on by hand: the address on the screen may be an earlier one.

    // North American addresses begin with the state, in a sentence of its own if the driver likes. In two of the languages
    // they are said in one, as everywhere else.
    bool saidInOneSentence() const { return coded(CODING_NAV_ADDRESS_NBEST) && isOneOf(m_language, 15, 16); }

    // Lets onDefault ask for an address although the navigation reports that a whole one is not
    // possible yet. With the n-best coding, language 3 and no country set this is true; with
    // language 15, or once a country is there, it is false.
    bool stateCanBeSaid(const Text& country) const
    {
        return coded(CODING_NAV_ADDRESS_NBEST) && m_language == 3 && country.empty();
    }

    // A part of an address as it is spoken: as it sounds, where the recogniser knows that. A part that is missing is tagged
    // as well, and heard as nothing.
    Text spoken(ESlot second, ESlot main, int index = 1) const
    {
        const Text sound = text(second, index);
        return sound.empty() ? Types::Utilities::AddPromptTags(text(main, index), SPOKEN_PLACE)
                             : Types::Utilities::AddPhoneticsTags(sound);
    }
    // Returns a truly empty text for a missing part, where spoken() would return tags around
    // nothing. The list offer needs this to see that no city or street was said.
    Text spokenIfHeard(ESlot second, ESlot main) const
    {
        return text(second).empty() && text(main).empty() ? Text() : spoken(second, main);
    }

    // Moves candidate number index, counted from 1, out of the recogniser's slots. SLOT_LIST_LINE
    // carries the same number to SELECT_ADDRESS, which selects that line in the navigation.
    CSpeechDlgCmd takeAddress(int index)
    {
        set(SLOT_LIST_LINE, index);
        set(SLOT_STATE_PROVINCE, spoken(SLOT_STATE_SECOND, SLOT_STATE_MAIN, index));
        set(SLOT_CITY, spoken(SLOT_CITY_SECOND, SLOT_CITY_MAIN, index));
        set(SLOT_STREET, spoken(SLOT_STREET_SECOND, SLOT_STREET_MAIN, index));
        // Copied without tags, unlike the other parts, because onPostAction tests this slot for
        // being empty to learn whether a house number was said.
        copy(SLOT_HOUSENUMBER_MAIN, SLOT_HOUSENUMBER, index);
        // The recogniser's slots may go only now that their texts have been copied.
        // SLOT_RECOG_MORE_FOLLOWS is left alone, since SELECT_ADDRESS still has to read it.
        clear(SLOT_STATE_SECOND, SLOT_STATE_MAIN, SLOT_CITY_SECOND, SLOT_CITY_MAIN, SLOT_STREET_SECOND, SLOT_STREET_MAIN,
              SLOT_HOUSENUMBER_MAIN, SLOT_RECOG_ONESHOT_ADDRESS);
        return to(POST_ACTION);
    }

    // Gives the heard slots to the dialog of another market and removes them here. All copies are
    // made before the first slot is cleared. Whatever a caller wants to know about these slots it
    // must read beforehand.
    void handOver(dialog::Id market, std::span<const ESlot> heard)
    {
        for (const ESlot slot : heard) m_slots.copySlotValuesToState(market, slot);
        for (const ESlot slot : heard) clear(slot);
    }

public:
    // Hands on what the driver has said, by the market and by what it can mean besides an address.
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        // Static, so that an answer fetched in one call is still there when the handler is entered
        // again at a later step.
        static bool nothingHeard, place, placeSlot, contact, mixed;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE_NAVIGATION();
                if (japaneseAddresses())
                {
                    // Worked out before handOver() empties the slots; afterwards it would look as
                    // if nothing had been said.
                    nothingHeard = !count(SLOT_STATE_MAIN) && !count(SLOT_CITY_MAIN) && !count(SLOT_DISTRICT_MAIN) &&
                                   !count(SLOT_RECOG_JP_ADDRESS);
                    handOver(dialog::Nav_Set_DestinationByAddress_JP, japaneseAddressSlots);
                    clear(SLOT_LIST_VARIANT, SLOT_JP_ADDRESS);
                    REQUEST(Nav_AddressInput_JP_Address_Clear);
                    SWITCH_INPUT(Nav_AddressInput_JP_SwitchToDestinationInput, nothingHeard);
                    // Without the UK flag the Japanese dialog takes over, asking from its start if
                    // nothing was heard and otherwise going on with what it was given. With the
                    // flag set the driver gets a spoken hint instead.
                    if (!flag(dyn_SpeechLanguage_UK))
                        return to(dialog::Nav_Set_DestinationByAddress_JP, nothingHeard ? DEFAULT : ENTERED_BY_INTENT);
                    PROMPT(TXT_ADDRESS_HINT_UK);
                    ACKNOWLEDGE();
                }
                // Adapts the recognition result before its slots are handed to the Chinese dialog
                // or counted here. The Japanese branch above has already dealt with its own slots.
                REQUEST(Nav_AddressInput_nBestList_Adapt_RecogResult);
                if (coded(CODING_NAV_REGION_CN))
                {
                    handOver(dialog::Nav_SetDestinationByAddress_CN, wholeAddressSlots);
                    return to(dialog::Nav_SetDestinationByAddress_CN, ENTERED_BY_INTENT);
                }

                FETCH((place), System_WasIntentRecognized, intent::Nav_SetDestinationByPOI);
                FETCH((placeSlot), System_WasIntentRecognized, intent::Nav_SetDestinationByPOISlot);
                // The sentence was about a place, so all slots are dropped before the change of
                // dialog. If both intents were recognised, place decides and the other dialog
                // starts at FB_NAVIGATE_TO_RECOGNISED.
                if (place || placeSlot)
                {
                    REQUEST(System_ClearAllSlots);
                    return to(dialog::Nav_POI_Navigate, ENTERED_BY_INTENT,
                              place ? FB_NAVIGATE_TO_RECOGNISED : FB_POI_NAVIGATE_SLOTS);
                }
                // With this coding the checks for home address and contact below are skipped
                // altogether.
                if (coded(CODING_NAV_ADDRESS_NBEST)) return to(PRE_ACTION);

                // The driver's home or a contact: the mixed list finds out what it is.
                FETCH((mixed), System_WasIntentRecognized, intent::Nav_SetDestinationByHomeAddress);
                if (!mixed)
                {
                    FETCH((contact), System_WasIntentRecognized, intent::Nav_SetDestinationByContact);
                    // mixed is false at this point and stays so unless the contact turns out to be
                    // a valid one. With CODING_NAV_DEST_INPUT that question is not asked, so a
                    // contact intent alone goes on as an ordinary address.
                    if (contact && !coded(CODING_NAV_DEST_INPUT)) FETCH((mixed), System_NavigateToContact_HasValidContact);
                }
                if (!mixed) return to(PRE_ACTION);
                forgetHeard(); // The list has what is meant.
                return to(dialog::Nav_DestInput_MixedNBest, ENTERED_BY_INTENT);
            }

            // Another dialog has found out that an address was meant.
            BLOCK(FB_ACTIVATE_RECOG_SLOTS, FB_ADDRESS_FROM_POI_NAVIGATE)
            {
                // Both entries do the same apart from the intent. block still tells which of them
                // was used.
                HEAR(block == FB_ACTIVATE_RECOG_SLOTS ? intent::Nav_SetDestinationByAddress
                                                      : intent::Nav_SetDestinationByAddressSlot);
                return to(PRE_ACTION);
            }
        }
    }

    // Opens the input of a whole address, and asks for the country first where that is missing.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static Text country;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, OPEN_INPUT)
            {
                // Sorts by market once more, because this action can also be entered without
                // passing through onEnteredByIntent.
                if (japaneseAddresses()) return to(dialog::Nav_Set_DestinationByAddress_JP, PRE_ACTION);
                if (coded(CODING_NAV_REGION_CN)) return to(dialog::Nav_SetDestinationByAddress_CN, PRE_ACTION);
                REQUIRE(coded(CODING_NAV_REGION_ECEUS));
                if (flag(dyn_Nav_OnlinePOI_SetasViaDestination))
                {
                    ACCOMPLISH(HMI_GraphicalContext_Set, HMI_GC_ADD_DESTINATION, 0, 0);
                    ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_ADD_DESTINATION, ADD_ADDRESS, 0,
                               HMI_GC_DEST_ENTRY_SCREEN, HMI_GC_DEST_ENTRY_SCREEN_2);
                    // The flag counts for one opening only. Left set, the next address would press
                    // the button for adding a destination again.
                    setFlag(dyn_Nav_OnlinePOI_SetasViaDestination, 0);
                }
                SWITCH_INPUT(Nav_AddressInput_ECEUS_SwitchToDestinationInput, WHOLE_ADDRESS);

                FETCH((m_language), HMI_Language_Get);
                if (coded(CODING_NAV_ADDRESS_NBEST) && !saidInOneSentence())
                {
                    // The state may have come in an earlier sentence: takeAddress() filled
                    // SLOT_STATE_PROVINCE and SELECT_ADDRESS leaves it standing. If the new
                    // sentence brought no state and nothing more is to follow, it holds the rest
                    // of the address, and FB_ADDRESS_NBEST_SWITCH counts
                    // SLOT_RECOG_ONESHOT_ADDRESS. Otherwise FB_ENTRY counts the states.
                    const bool restOfAddress = !text(SLOT_STATE_PROVINCE).empty() && text(SLOT_STATE_MAIN).empty() &&
                                               !number(SLOT_RECOG_MORE_FOLLOWS);
                    return to(PROCESS_SLOTINPUT, restOfAddress ? FB_ADDRESS_NBEST_SWITCH : FB_ENTRY);
                }

                FETCH((country), Nav_AddressInput_ECEUS_GetAddressPart, LEVEL_ABOVE_CITY);
                // FB_ENTRY would count SLOT_STATE_MAIN for a driver who does not use the
                // one-sentence form, so all others go to the block that counts whole addresses
                // directly.
                if (!country.empty()) return to(PROCESS_SLOTINPUT, saidInOneSentence() ? FB_ENTRY : FB_ADDRESS_NBEST_SWITCH);
                // Exactly one of the three flags is left set, so that the country dialog is
                // entered with the country as the first part.
                setFlag(dyn_Navi_Enterfirst_City, 0);
                setFlag(dyn_Navi_Enterfirst_Country, 1);
                setFlag(dyn_Navi_Enterfirst_street, 0);
                return to(dialog::Nav_EnterCountry, DEFAULT);
            }
        }
    }

    // Asks for an address, if it can be said as a whole.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static bool possible;
        static Text country;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, ASK_FOR_ADDRESS)
            {
                FETCH((possible), Nav_AddressInput_ECEUS_IsFullword_Possible, WHOLE_ADDRESS);
                FETCH((country), Nav_AddressInput_ECEUS_GetAddressPart, LEVEL_ABOVE_CITY);
                FETCH((m_language), HMI_Language_Get);
                // Neither a whole address nor a state can be said now, so the parts are entered
                // one by one, beginning with the city.
                if (!possible && !stateCanBeSaid(country)) return to(dialog::Nav_EnterCity, PRE_ACTION);

                // The address of a contact is none that the back end could search.
                if (!flag(dyn_Com_Contactbook_AskNavigateContact) && !flag(dyn_Com_Contactbook_AddHomeAddress))
                    PREFER_BACKEND();
                // A new question starts with a full set of retries; onNothingUnderstood passes
                // this counter on when it asks again.
                m_retries = 0;
                if (flag(dyn_Sys_Play_GenericStart_Prompt)) REQUEST(System_VoicePad_Show);
                PROMPT(coded(CODING_NAV_ADDRESS_NBEST) ? TXT_SAY_ADDRESS_66 : TXT_ADDRESS_ONESHOT_START);
                GENERIC_START();
                return again(FB_ADDRESS_ONESHOT_LISTEN);
            }
            BLOCK(FB_ADDRESS_ONESHOT_LISTEN) return listen(wholeAddress());
            // Listens for the rest of an address whose first part has been selected.
            // SELECT_ADDRESS comes straight here, past the prompt and the checks above.
            BLOCK(FB_ADDRESS_FROM_FILE_LISTEN) return listen({.groups = {{group::NAV_ONESHOT_FROM_FILE, 100}}});
        }
    }

    CSpeechDlgCmd onNothingUnderstood(unsigned short& step, EFunctionBlocks block) override
    {
        static bool addressAsked, restAsked;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NOTHING_UNDERSTOOD_GROUP)
            {
                FETCH((addressAsked), System_IntentGroup_Active, group::NAVIGATION_ADDRESS);
                // This is the group FB_ADDRESS_FROM_FILE_LISTEN listens with, so a failure while
                // the rest is being said is asked again like one for the whole address.
                FETCH((restAsked), System_IntentGroup_Active, group::NAV_ONESHOT_FROM_FILE);
                ASK_ADDRESS_AGAIN(addressAsked || restAsked, m_retries,
                                  coded(CODING_NAV_ADDRESS_NBEST) ? TXT_SAY_ADDRESS_66 : TXT_SAY_ADDRESS);
            }
        }
    }

    // Chooses among the addresses heard.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, COUNT_ADDRESSES)
            {
                FETCH((m_language), HMI_Language_Get);
                // The language has to be fetched first, as it decides which slot is counted: whole
                // addresses for the one-sentence form, otherwise states. Three states heard give a
                // count of 3 even if no street was said.
                m_addresses.count = count(saidInOneSentence() ? SLOT_RECOG_ONESHOT_ADDRESS : SLOT_STATE_MAIN);
                if (m_addresses.count == 0) return to(DEFAULT);
                return again(FB_ADDRESS_NBEST_LANGUAGE);
            }
            BLOCK(FB_ADDRESS_NBEST_SWITCH)
            {
                m_addresses.count = count(SLOT_RECOG_ONESHOT_ADDRESS);
                if (m_addresses.count > 0) return again(FB_ADDRESS_NBEST_LANGUAGE);
                // No rest of an address was heard. Where the state is said by itself it is already
                // known, so the city comes next; elsewhere the whole address is asked for again.
                if (coded(CODING_NAV_ADDRESS_NBEST) && !saidInOneSentence()) return to(dialog::Nav_EnterCity, PRE_ACTION);
                return to(DEFAULT);
            }
            BLOCK(FB_ADDRESS_NBEST_LANGUAGE)
            {
                // Saves the candidates before takeAddress() can clear them. onPTT fetches them
                // with the same slot list and the same dialog, and these must stay in step.
                KEEP(keptAddressSlots, dialog::Nav_SetDestinationByAddress);
                REQUEST(Nav_AddressInput_ECEUS_SwitchToNbestList);
                // A single candidate is taken without a question, but the driver can still object,
                // which leads to the correction block FB_NEW_SEARCH.
                if (m_addresses.count == 1)
                {
                    expectCorrection(m_addresses);
                    return takeAddress(1);
                }

                FETCH((m_language), HMI_Language_Get);
                // Only the first candidate is read out, since every text here is taken at its
                // default index. inSpokenOrder() arranges the parts by language, hence the fetch
                // just before.
                m_addresses.offered = inSpokenOrder({.city = spokenIfHeard(SLOT_CITY_SECOND, SLOT_CITY_MAIN),
                                                     .street = spokenIfHeard(SLOT_STREET_SECOND, SLOT_STREET_MAIN),
                                                     .housenumber = text(SLOT_HOUSENUMBER_MAIN),
                                                     .state = spoken(SLOT_STATE_SECOND, SLOT_STATE_MAIN)},
                                                    m_language);
                return again(FB_RESULT_VOICEPAD_TEXTS);
            }
            BLOCK(FB_SINGLE_CANDIDATE_TAKE) return takeAddress(1);
            BLOCK(FB_NBEST_TAKE_INDEXED) return takeAddress(m_addresses.index);
            BLOCK(ADDRESS_PURPOSE_BLOCKS)
            {
                // block names the purpose that was said, so it is evaluated before moving on to
                // take the named candidate.
                setAddressPurpose(block);
                return again(FB_NBEST_TAKE_NAMED);
            }
            BLOCK(FB_NEW_SEARCH)
            {
                // Here the state goes as well. If it stayed, a later address could be mistaken by
                // onPreAction for the rest of this one.
                clear(SLOT_STATE_PROVINCE, SLOT_CITY, SLOT_STREET, SLOT_HOUSENUMBER);
                forgetHeard();
                return to(dialog::Start_Main_Selection, PRE_ACTION, FB_BACK_TO_MAIN);
            }
            BLOCK(FB_RESULT_VOICEPAD_TEXTS, CANDIDATE_BLOCKS) SHARED(chooseCandidate, m_addresses);
        }
    }

    // Enters the chosen address and goes on with the first part that is missing.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static Text address, city, postcode, street, housenumber, intersection;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SELECT_ADDRESS)
            {
                // From here on the navigation holds the address. The blocks below ask it for the
                // parts instead of trusting the slots.
                REQUEST(Nav_AddressInput_ECEUS_SelectEntry, number(SLOT_LIST_LINE));
                clear(SLOT_RECOG_ONESHOT_ADDRESS, SLOT_RECOG_ONESHOT_FROM_STREET);

                FETCH((m_language), HMI_Language_Get);
                address = inSpokenOrder({.city = text(SLOT_CITY),
                                         .street = text(SLOT_STREET),
                                         .housenumber = text(SLOT_HOUSENUMBER),
                                         .state = text(SLOT_STATE_PROVINCE)},
                                        m_language);
                m_housenumberSaid = !text(SLOT_HOUSENUMBER).empty();
                m_byHand = false;
                // The spoken text and m_housenumberSaid are taken from these slots first.
                // SLOT_STATE_PROVINCE is kept on purpose: onPreAction recognises the rest of an
                // address by it.
                clear(SLOT_CITY, SLOT_STREET, SLOT_HOUSENUMBER);
                if (!address.empty()) PROMPT(TXT_ENTRY_CHOSEN, "sds_entry", address);

                // Read before the slot is cleared. If 1, the driver is listened to again without a
                // prompt; any other value goes on to the missing parts.
                const bool moreFollows = coded(CODING_NAV_ADDRESS_NBEST) && number(SLOT_RECOG_MORE_FOLLOWS) == 1;
                clear(SLOT_RECOG_MORE_FOLLOWS);
                return moreFollows ? to(DEFAULT, FB_ADDRESS_FROM_FILE_LISTEN) : again(FB_ADDRESS_NEXT_PART);
            }
            // Reads the parts from the navigation, so it serves a spoken address and one entered
            // by hand alike. It leaves at the first part that is missing: city, then street, then
            // house number.
            BLOCK(FB_ADDRESS_NEXT_PART)
            {
                REQUIRE_CITY(city, postcode, Nav_AddressInput_ECEUS_GetAddressPart, to(dialog::Nav_EnterCity, PRE_ACTION));

                FETCH((street), Nav_AddressInput_ECEUS_GetAddressPart, STREET);
                if (street.empty())
                {
                    setFlag(dyn_Navi_City_Just_Entered, 1);
                    return to(dialog::Nav_EnterStreet, PRE_ACTION);
                }

                FETCH((housenumber), Nav_AddressInput_ECEUS_GetAddressPart, HOUSENUMBER);
                FETCH((intersection), Nav_AddressInput_ECEUS_GetAddressPart, INTERSECTION);
                // An intersection completes the address just as a house number does; only when
                // both are missing is the number asked for.
                if (housenumber.empty() && intersection.empty())
                {
                    if (m_housenumberSaid) PROMPT(TXT_NO_SUCH_HOUSENUMBER);
                    setFlag(dyn_Navi_Street_Just_Entered, 1);
                    return to(dialog::Nav_EnterHousenumber, PRE_ACTION);
                }
                if (m_byHand) return addressComplete(); // asks first
                return to(coded(CODING_NAV_REGION_CN) ? dialog::Nav_Finespec_Destination : dialog::Nav_RouteGuidanceOn,
                          PRE_ACTION);
            }
        }
    }

    // On the list of addresses
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT)
            {
                // Brings back what KEEP saved and listens on the list again. The candidates are
                // not counted anew, so m_addresses has to be unchanged since the list was opened.
                FETCH_KEPT(keptAddressSlots, dialog::Nav_SetDestinationByAddress);
                return to(PROCESS_SLOTINPUT, FB_NBEST_LISTEN);
            }
        }
    }

    CSpeechDlgCmd onControl(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                m_housenumberSaid = false; // in the address that comes next
                m_byHand = true;
                forgetHeard();
                // Skips SELECT_ADDRESS, because no list line was chosen by voice and selecting one
                // would replace what the driver entered.
                FOLLOW_BY_HAND_ON(to(POST_ACTION, FB_ADDRESS_NEXT_PART), HMI_GC_DEST_ENTRY_SCREEN,
                                  HMI_GC_DEST_ENTRY_SCREEN_2);
            }
        }
    }
};
DIALOG_STATE(Nav_SetDestinationByAddress)
} // namespace Speech
