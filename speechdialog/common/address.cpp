/*
 * Steers the entry of a navigation address: which part is asked for next, which candidate is taken
 * for it, and how spelling is opened. enterFirst, enterStateFirst and addressComplete answer with
 * the transition to the next dialog, the first two after setting the flags that go with it.
 * chooseEntry and openSpellingInput are flows that run inside a dialog's handler, moving from
 * block to block; chooseEntry ends in takeEntry once a candidate is settled, which leaves the
 * result in the entry's chosen slot.
 */
#include "address.h"

namespace Speech
{
// The flag passed in must be one of those in the table, because the lookup at the end relies on
// finding it.
CSpeechDlgCmd enterFirst(Flag missing)
{
    constexpr struct
    {
        Flag missing;
        dialog::Id dialog;
    } parts[] = {{dyn_Navi_Enterfirst_City, dialog::Nav_EnterCity},
                 {dyn_Navi_Enterfirst_Town, dialog::Nav_EnterCity}, // before a street
                 {dyn_Navi_Enterfirst_Country, dialog::Nav_EnterCountry},
                 {dyn_Navi_Enterfirst_street, dialog::Nav_EnterStreet},
                 {dyn_Navi_Enterfirst_District, dialog::Nav_EnterDistrict},
                 {dyn_Navi_Enterfirst_Province, dialog::Nav_EnterStateProvince}};
    // Raises the flag of the missing part and lowers the others. For dyn_Navi_Enterfirst_Town,
    // Town becomes 1 and City 0, although both lead to Nav_EnterCity.
    for (const auto& part : parts) setFlag(part.missing, part.missing == missing);
    return {std::ranges::find(parts, missing, [](const auto& part) { return part.missing; })->dialog, PRE_ACTION, FB_ENTRY};
}

namespace
{
// Passes what was heard as one kind of part to another dialog as the kind it expects. The copy has
// to come before the clearing, which empties both slots here.
void handOver(SlotContainer& slots, ESlot heard, dialog::Id dialog, ESlot expected)
{
    slots.setSlotValueFromRecogSlot(heard, expected, 0);
    slots.copySlotValuesToState(dialog, expected);
    slots.clearSlot(heard);
    slots.clearSlot(expected);
}
} // namespace

// What was heard as a country becomes the state in the state dialog, main and second text alike;
// handOverState goes the opposite way.
void handOverCountry(SlotContainer& slots)
{
    handOver(slots, SLOT_COUNTRY_MAIN, dialog::Nav_EnterStateProvince, SLOT_STATE_MAIN);
    handOver(slots, SLOT_COUNTRY_SECOND, dialog::Nav_EnterStateProvince, SLOT_STATE_SECOND);
}

void handOverState(SlotContainer& slots)
{
    handOver(slots, SLOT_STATE_MAIN, dialog::Nav_EnterCountry, SLOT_COUNTRY_MAIN);
    handOver(slots, SLOT_STATE_SECOND, dialog::Nav_EnterCountry, SLOT_COUNTRY_SECOND);
}

// True when nothing is entered above the city, or when the entry merely names one of these
// countries. Case is ignored and the country's text loses its dots, so "A.b." there matches "ab"
// here.
bool stateMissing(const Text& levelAboveCity)
{
    using namespace Types::Utilities;
    constexpr TextId countriesWithStates[] = {TXT_COUNTRY_WITH_STATES_1, TXT_COUNTRY_WITH_STATES_2,
                                              TXT_COUNTRY_WITH_STATES_3, TXT_COUNTRY_WITH_STATES_4};

    const Text entered = StringUpper(levelAboveCity);
    return entered.empty() ||
           std::ranges::any_of(countriesWithStates, [&](TextId country)
                               { return entered == StringUpper(StringReplace(Database::getText(country), ".", "")); });
}

CSpeechDlgCmd enterStateFirst()
{
    setFlag(dyn_Navi_Enterfirst_Province, 1);
    setFlag(dyn_Navi_Enterfirst_City, 0);
    setFlag(dyn_Navi_Enterfirst_Country, 1);
    setFlag(dyn_Navi_Enterfirst_street, 0);
    // Where the country comes first, its dialog starts at PRE_ACTION; otherwise the state dialog
    // runs the same event that is running now.
    if (coded(CODING_NAV_COUNTRY_FIRST)) return {dialog::Nav_EnterCountry, PRE_ACTION, FB_ENTRY};
    return {dialog::Nav_EnterStateProvince, STATUS_CURRENT, FB_ENTRY};
}

CSpeechDlgCmd addressComplete()
{
    if (coded(CODING_NAV_REGION_CN)) return {dialog::Nav_Finespec_Destination, PRE_ACTION, FB_ENTRY};
    return {dialog::Nav_RouteGuidanceOn, PRE_ACTION, FB_GUIDANCE_START_QUESTION};
}

// Keeps a candidate as the entered part.
CSpeechDlgCmd CDLGSTATE_DEFAULT::takeEntry(AddressEntry& entry, int index)
{
    // A candidate's second text takes precedence over its main one, and the way it is spoken has
    // to follow that choice.
    const bool second = !text(entry.second, index).empty();
    entry.candidates.spokenAs = second ? SPOKEN_SECOND_TEXT : entry.mainSpokenAs;
    set(SLOT_LIST_LINE, index);
    copy(second ? entry.second : entry.main, entry.chosen, index);
    // Must follow the copy, which still reads the candidates from these slots.
    clear(entry.main, entry.second);
    return to(POST_ACTION);
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::chooseEntry(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps,
                                             AddressEntry& entry)
{
    FLOW(step, hostSteps)
    {
        BLOCK(FB_ENTRY, FB_NBEST_PREPARE) // The only candidate is taken at once; of several, the best one is asked about.
        {
            // Only countries have a second text then.
            if (coded(CODING_NAV_DEST_INPUT) && entry.main != SLOT_COUNTRY_MAIN) clear(entry.second);
            KEEP(entry.main, dialog::Nav_AddressInput_nBestList);
            if (entry.dropsEmpty) REQUEST(Gen_Search_Result_Filter, entry.main, "", true);
            // Counted after the filter request, so the branches below go by the filtered list.
            entry.candidates.count = count(entry.main);
            if (entry.candidates.count == 0) return to(PRE_ACTION);
            if (!coded(CODING_NAV_REGION_CN))
                REQUEST(Nav_AddressInput_ECEUS_SwitchToNbestList);
            else
                REQUEST(Nav_AddressInput_CN_SwitchToNbestList);
            if (entry.candidates.count == 1)
            {
                expectCorrection(entry.candidates);
                return takeEntry(entry, 1);
            }

            // Offers the second text if there is one, the same preference that takeEntry applies
            // later.
            entry.candidates.spokenAs = text(entry.second).empty() ? entry.mainSpokenAs : SPOKEN_SECOND_TEXT;
            entry.candidates.offered = entry.spoken(text(text(entry.second).empty() ? entry.main : entry.second));
            return again(FB_NBEST_VOICEPAD_TEXTS);
        }
        BLOCK(FB_SINGLE_CANDIDATE_TAKE) return takeEntry(entry, 1);
        BLOCK(FB_NBEST_TAKE_INDEXED) return takeEntry(entry, entry.candidates.index);
        // Drops the chosen value along with the candidates, then starts over: in the spelling
        // dialog if the entry has one and the flag is on, otherwise in this dialog.
        BLOCK(FB_CORRECTION_CLEAR)
        {
            clear(entry.chosen, entry.main, entry.second);
            if (entry.spelling && flag(dyn_Nav_Destinput_Spelling)) return to(entry.spelling, PRE_ACTION);
            return to(PRE_ACTION);
        }
        BLOCK(FB_NBEST_VOICEPAD_TEXTS, CANDIDATE_BLOCKS) SHARED(chooseCandidate, entry.candidates);
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::openSpellingInput(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps,
                                                   int part)
{
    FLOW(step, hostSteps)
    {
        // The regions are tried in this order, and the first match decides the block; with no
        // match the flow closes with a message.
        BLOCK(FB_SPELL_REGION_CHECK)
        {
            if (coded(CODING_NAV_REGION_ECEUS)) return again(FB_SPELL_ECEUS_SWITCH);
            if (coded(CODING_NAV_REGION_CN)) return again(FB_SPELL_CN_SWITCH);
            if (japaneseAddresses()) return again(FB_SPELL_JP_SWITCH);
            CLOSE(TXT_NOT_POSSIBLE_NOW);
        }
        BLOCK(FB_SPELL_ECEUS_SWITCH)
        {
            SWITCH_INPUT(Nav_AddressInput_ECEUS_SwitchToDestinationInput, part);
            return to(DEFAULT);
        }
        BLOCK(FB_SPELL_CN_SWITCH)
        {
            SWITCH_INPUT(Nav_AddressInput_CN_SwitchToDestinationInput, part);
            return to(DEFAULT);
        }
        BLOCK(FB_SPELL_JP_SWITCH)
        {
            // Unlike the other two regions, this request does not carry the part.
            SWITCH_INPUT(Nav_AddressInput_JP_SwitchToDestinationInput);
            return to(DEFAULT);
        }
    }
}
} // namespace Speech
