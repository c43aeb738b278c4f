/*
 * Takes a whole Chinese address, on its own or handed over by the general address dialog.
 * onPreAction counts the candidates and either goes on to choose among them or has the driver
 * asked. A single candidate is taken at once, several are offered; the chosen one is copied into
 * the plain slots, selected in the navigation and read back. The first part still missing is then
 * left to another dialog. The count in m_addresses is made in onPreAction and not repeated later,
 * and its spokenAs must match the kind of text in the slots.
 */
#include "speechdialog/common/whole_address.h"

namespace Speech
{
using namespace block::Nav_SetDestinationByAddress_CN;

// A whole Chinese address in one sentence.
class CDLGSTATE_Nav_SetDestinationByAddress_CN : public CDLGSTATE_DEFAULT
{
    // Besides count and offered text it carries spokenAs, which takeAddress() sets for the prompt
    // in SELECT_ADDRESS.
    Candidates m_addresses{.correction = FB_NEW_SEARCH, .search = Search::destination};
    int m_retries = 0;
    bool m_housenumberSaid = false;

    // A sentence can begin at any level of the address. The highest one has the candidates.
    int countAddresses() const
    {
        // The order matters, as the first slot with content decides. With nothing from the state
        // level, 3 whole addresses and 5 entries from the street level the result is 3, not 8 or
        // 5.
        for (const ESlot heard : {SLOT_RECOG_ONESHOT_FROM_STATE, SLOT_RECOG_ONESHOT_ADDRESS,
                                  SLOT_RECOG_ONESHOT_FROM_DISTRICT, SLOT_RECOG_ONESHOT_FROM_STREET})
            if (count(heard) > 0) return count(heard);
        // Reached when no other level was heard, so a house number said alone still counts. The
        // result is 0 if that is missing too.
        return count(SLOT_HOUSENUMBER_MAIN);
    }

    // Some cities are provinces too; those are named once.
    static Text spoken(const Text& province, const Text& city, const Text& district, const Text& street,
                       const Text& housenumber)
    {
        // If province and city are the same text, the city is passed as empty and the name is
        // heard once. Both texts empty are equal as well, which changes nothing.
        return spaced({province, city == province ? Text() : city, district, street, housenumber});
    }

    // Copies candidate number index, counted from 1, to the plain slots, and leaves its number in
    // SLOT_LIST_LINE for SELECT_ADDRESS.
    CSpeechDlgCmd takeAddress(int index)
    {
        set(SLOT_LIST_LINE, index);
        if (count(SLOT_CITY_SECOND) > 0) // a city by itself
        {
            copy(SLOT_CITY_SECOND, SLOT_CITY, index);
            // Only the city is known in this case. Parts left from an earlier address would
            // otherwise be read out with it, and an old house number would count as said.
            clear(SLOT_STATE_PROVINCE, SLOT_DISTRICT, SLOT_STREET, SLOT_HOUSENUMBER);
            m_addresses.spokenAs = SPOKEN_SECOND_TEXT;
        }
        else
        {
            copy(SLOT_STATE_MAIN, SLOT_STATE_PROVINCE, index);
            copy(SLOT_CITY_MAIN, SLOT_CITY, index);
            copy(SLOT_DISTRICT_MAIN, SLOT_DISTRICT, index);
            copy(SLOT_STREET_MAIN, SLOT_STREET, index);
            copy(SLOT_HOUSENUMBER_MAIN, SLOT_HOUSENUMBER, index);
            m_addresses.spokenAs = SPOKEN_PLACE;
        }
        // Comes last, because the branches above still read the recogniser's slots.
        for (const ESlot slot : wholeAddressSlots) clear(slot);
        return to(POST_ACTION);
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ONESHOT_TEXT_ENTRY) return to(PRE_ACTION);
    }

    // Goes on with what was heard. If that is nothing, the driver is asked for an address, but the province comes first.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool possible;
        static Text province;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, OPEN_INPUT)
            {
                // Whether a whole address can be entered decides everything here: if so and
                // something was heard, the candidates are dealt with at once. The input is
                // switched only if nothing was heard.
                FETCH((possible), Nav_AddressInput_IsFullWord_Possible_CN, WHOLE_ADDRESS);
                m_addresses.count = countAddresses();
                if (possible && m_addresses.count > 0) return to(PROCESS_SLOTINPUT);
                if (possible)
                    SWITCH_INPUT(Nav_AddressInput_CN_SwitchToDestinationInput,
                                 flag(dyn_SpeechLanguage_CN) ? PROVINCE : CITY);

                FETCH((province), Nav_AddressInput_GetAddressPart_CN, PROVINCE);
                // With the Chinese speech language the question is asked even without a province,
                // since onDefault has a prompt for that case. In other languages a missing
                // province is entered first.
                if (!province.empty() || flag(dyn_SpeechLanguage_CN)) return to(DEFAULT);
                return enterFirst(dyn_Navi_Enterfirst_Province);
            }
        }
    }

    // Asks for an address, if it can be said as a whole.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static bool possible, districtPossible;
        static Text province;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, ASK_FOR_ADDRESS)
            {
                FETCH((possible), Nav_AddressInput_IsFullWord_Possible_CN, WHOLE_ADDRESS);
                // Without whole addresses the next best start is the district, and if that cannot
                // be said either, the city.
                if (!possible)
                {
                    FETCH((districtPossible), Nav_AddressInput_IsFullWord_Possible_CN, DISTRICT);
                    return to(districtPossible ? dialog::Nav_EnterDistrict : dialog::Nav_EnterCity, PRE_ACTION);
                }
                if (flag(dyn_SpeechLanguage_CN)) PREFER_BACKEND();
                FETCH((province), Nav_AddressInput_GetAddressPart_CN, PROVINCE);
                // The variant without a province is used only if both conditions hold; a known
                // province or another speech language gets the ordinary prompt.
                PROMPT(province.empty() && flag(dyn_SpeechLanguage_CN) ? TXT_ADDRESS_CN_START_NO_PROVINCE
                                                                       : TXT_ADDRESS_CN_START);
                return again(FB_ADDRESS_ONESHOT_LISTEN);
            }
            BLOCK(FB_ADDRESS_ONESHOT_LISTEN) return listen(wholeAddress());
        }
    }

    CSpeechDlgCmd onNothingUnderstood(unsigned short& step, EFunctionBlocks block) override
    {
        static bool addressAsked;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NOTHING_UNDERSTOOD_GROUP)
            {
                FETCH((addressAsked), System_IntentGroup_Active, group::NAVIGATION_ADDRESS);
                ASK_ADDRESS_AGAIN(addressAsked, m_retries,
                                  coded(CODING_SPEECH_VARIANT_68) ? TXT_SAY_ADDRESS_68 : TXT_SAY_ADDRESS);
            }
        }
    }

    // Chooses among the addresses heard.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ADDRESS_NBEST_SWITCH)
            {
                // Emptied before the switch to the list, which fills them anew. An old text in
                // SLOT_CITY_SECOND would make the next address look like a city by itself, both
                // below and in takeAddress().
                clear(SLOT_CITY_SECOND, SLOT_DISTRICT_SECOND, SLOT_STREET_SECOND, SLOT_HOUSENUMBER_SECOND);
                KEEP(keptAddressSlots, dialog::Nav_SetDestinationByAddress_CN);
                REQUEST(Nav_AddressInput_CN_SwitchToNbestList); // brings the second texts of cities heard by themselves
                // This count comes from onPreAction. The single candidate is taken without a
                // question, while FB_NEW_SEARCH stays open as the correction.
                if (m_addresses.count == 1)
                {
                    expectCorrection(m_addresses);
                    return takeAddress(1);
                }

                // Must be asked after the switch to the list, which brings this text. It selects
                // both the words offered and the way they are spoken; for a whole address the
                // first candidate is put together from its parts.
                const bool cityOnly = !text(SLOT_CITY_SECOND).empty();
                m_addresses.spokenAs = cityOnly ? SPOKEN_SECOND_TEXT : SPOKEN_PLACE;
                m_addresses.offered = cityOnly
                                          ? text(SLOT_CITY_SECOND)
                                          : spoken(text(SLOT_STATE_MAIN), text(SLOT_CITY_MAIN), text(SLOT_DISTRICT_MAIN),
                                                   text(SLOT_STREET_MAIN), text(SLOT_HOUSENUMBER_MAIN));
                return again(FB_RESULT_VOICEPAD_TEXTS);
            }
            BLOCK(FB_SINGLE_CANDIDATE_TAKE) return takeAddress(1);
            BLOCK(FB_NBEST_TAKE_INDEXED) return takeAddress(m_addresses.index);
            BLOCK(ADDRESS_PURPOSE_BLOCKS)
            {
                // block tells which purpose was said; after that the named candidate is taken as
                // usual.
                setAddressPurpose(block);
                return again(FB_NBEST_TAKE_NAMED);
            }
            BLOCK(FB_NEW_SEARCH)
            {
                clear(SLOT_CITY, SLOT_DISTRICT, SLOT_STREET, SLOT_HOUSENUMBER);
                for (const ESlot slot : wholeAddressSlots) clear(slot);
                return to(dialog::Start_Main_Selection, PRE_ACTION, FB_BACK_TO_MAIN);
            }
            BLOCK(FB_RESULT_VOICEPAD_TEXTS, CANDIDATE_BLOCKS) SHARED(chooseCandidate, m_addresses);
        }
    }

    // Enters the chosen address and goes on with the first part that is missing.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static Text address, city, postcode, district, street, housenumber, intersection;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SELECT_ADDRESS)
            {
                // Needs the line set by takeAddress(). The parts are later read from the
                // navigation, so the selection has to come before FB_ADDRESS_NEXT_PART.
                REQUEST(Nav_AddressInput_CN_SelectEntry, number(SLOT_LIST_LINE));

                m_housenumberSaid = !text(SLOT_HOUSENUMBER).empty();
                address = spoken(text(SLOT_STATE_PROVINCE), text(SLOT_CITY), text(SLOT_DISTRICT), text(SLOT_STREET),
                                 text(SLOT_HOUSENUMBER));
                // Uses the manner of speaking stored with the candidate, since a city by itself
                // came from the second text and the other addresses from the main ones.
                if (!address.empty()) PROMPT_AS(m_addresses.spokenAs, TXT_ENTRY_CHOSEN, "sds_entry", address);
                return again(FB_ADDRESS_NEXT_PART);
            }
            BLOCK(FB_ADDRESS_NEXT_PART)
            {
                REQUIRE_CITY(city, postcode, Nav_AddressInput_GetAddressPart_CN, to(dialog::Nav_EnterCity, PRE_ACTION));

                // The variable is static and would keep the district of an earlier address where
                // the coding prevents the fetch. Emptied, it sends such a car to the city dialog
                // at FB_CITY_DONE.
                district = {};
                if (coded(CODING_NAV_REGION_CN)) FETCH((district), Nav_AddressInput_GetAddressPart_CN, DISTRICT);
                if (district.empty())
                {
                    setFlag(dyn_Navi_City_Just_Entered, 1);
                    return to(dialog::Nav_EnterCity, POST_ACTION, FB_CITY_DONE);
                }

                FETCH((street), Nav_AddressInput_GetAddressPart_CN, STREET);
                if (street.empty())
                {
                    setFlag(dyn_Navi_City_Just_Entered, 1);
                    return to(dialog::Nav_EnterStreet, PRE_ACTION);
                }

                FETCH((housenumber), Nav_AddressInput_GetAddressPart_CN, HOUSENUMBER);
                FETCH((intersection), Nav_AddressInput_GetAddressPart_CN, INTERSECTION);
                // Either of the two completes the address. Otherwise the house number is asked
                // for, after a word to the driver if one was said but did not arrive in the
                // navigation.
                if (!housenumber.empty() || !intersection.empty()) return to(dialog::Nav_Finespec_Destination, PRE_ACTION);
                if (m_housenumberSaid) PROMPT(TXT_NO_SUCH_HOUSENUMBER);
                setFlag(dyn_Navi_Street_Just_Entered, 1);
                return to(dialog::Nav_EnterHousenumber, PRE_ACTION);
            }
        }
    }

    // On the list of addresses
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PTT_RESTART)
            {
                // Slot list and dialog must be the same as for KEEP in onProcessSlotInput.
                // Listening resumes on the open list with the earlier count.
                FETCH_KEPT(keptAddressSlots, dialog::Nav_SetDestinationByAddress_CN);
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
                forgetHeard();
                // Goes past SELECT_ADDRESS, so that no old list line is selected over the driver's
                // own entry.
                FOLLOW_BY_HAND_ON(to(POST_ACTION, FB_ADDRESS_NEXT_PART), HMI_GC_DEST_ENTRY_CN);
            }
        }
    }
};
DIALOG_STATE(Nav_SetDestinationByAddress_CN)
} // namespace Speech
