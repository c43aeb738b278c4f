/*
 * Takes the street of a destination by voice and leads on to the house number. onPreAction asks
 * first whether a street can be said and looks for a missing higher part only if it can't;
 * onDefault words the question by the flags that other dialogs left behind. onProcessSlotInput
 * settles on an entry through m_street, and onPostAction selects it and sets
 * dyn_Navi_Street_Just_Entered for the next prompt. Its block HOUSENUMBER_NEXT is also entered
 * from outside, by Nav_EnterHousenumber when a number is unknown.
 */
#include "speechdialog/common/address.h"

namespace Speech
{
using namespace block::Nav_EnterStreet;

// The street of a destination.
class CDLGSTATE_Nav_EnterStreet : public CDLGSTATE_DEFAULT
{
    // Names the dialog for spelling, to which onPreAction also turns outside China, and sets
    // dropsEmpty as the district does.
    AddressEntry m_street{.main = SLOT_STREET_MAIN,
                          .second = SLOT_STREET_SECOND,
                          .chosen = SLOT_STREET,
                          .spelling = dialog::Nav_SpellStreet,
                          .dropsEmpty = true};

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        // Starts with the slots of the utterance; the question and the checks in onPreAction are
        // passed over.
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PROCESS_SLOTINPUT);
    }

    // Opens the input of a street, if a street can be said and everything above it is entered.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        // Static, so the parts outlast a return from the method. They are only looked at for being
        // present; the street itself is never kept here.
        static Text district, city, postcode;
        static bool possible;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ADDRESS_REGION_CHECK)
            {
                // Picks the chain once, by region. The two use different calls to the navigation
                // and do not meet again before DEFAULT.
                return again(chineseAddresses() ? FB_ADDRESS_CN_SWITCH_2 : FB_ADDRESS_ECEUS_SWITCH);
            }

            BLOCK(FB_ADDRESS_CN_SWITCH_2)
            {
                SWITCH_INPUT(Nav_AddressInput_CN_SwitchToDestinationInput, STREET);
                return again(FB_ADDRESS_LANGUAGE_HINT);
            }
            BLOCK(FB_ADDRESS_LANGUAGE_HINT)
            {
                REFUSE_BRITISH_ENGLISH();
                return again(CN_FULLWORD);
            }
            BLOCK(CN_FULLWORD)
            {
                FETCH((possible), Nav_AddressInput_IsFullWord_Possible_CN, STREET);
                // A street that can be said is enough to go on, and the district is then not
                // looked at. It is fetched only to find the reason for a refusal.
                return possible ? to(DEFAULT) : again(CN_DISTRICT);
            }
            BLOCK(CN_DISTRICT)
            {
                FETCH((district), Nav_AddressInput_GetAddressPart_CN, DISTRICT);
                // The district is there and a street still can't be said, so nothing is left for
                // the user to fill in. Without a district, the user is sent to enter it first.
                if (!district.empty()) CLOSE(TXT_NOT_POSSIBLE_NOW);
                return enterFirst(dyn_Navi_Enterfirst_District);
            }

            BLOCK(FB_ADDRESS_ECEUS_SWITCH)
            {
                SWITCH_INPUT(Nav_AddressInput_ECEUS_SwitchToDestinationInput, STREET);
                return again(FB_ADDRESS_ECEUS_FULLWORD);
            }
            BLOCK(FB_ADDRESS_ECEUS_FULLWORD)
            {
                FETCH((possible), Nav_AddressInput_ECEUS_IsFullword_Possible, STREET);
                if (possible) return to(DEFAULT);
                // Runs only when no full word is possible. A missing city is asked for first
                // through enterFirst; if the city is there, the street can still be spelled.
                REQUIRE_CITY(city, postcode, Nav_AddressInput_ECEUS_GetAddressPart, enterFirst(dyn_Navi_Enterfirst_Town));
                return to(dialog::Nav_SpellStreet, PRE_ACTION);
            }
        }
    }

    // Asks for the street; after a city, guidance could start as well.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        // Filled only in the branch outside China that follows a city, and read nowhere else.
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_VOICEPAD_CLEAR)
            {
                VOICE_PAD();
                return again(FB_STREET_PROMPT);
            }
            BLOCK(FB_STREET_PROMPT)
            {
                // Set by the district dialog as well when it is done, so in China this branch also
                // follows a district. It comes before dyn_Navi_Enterfirst_street, which stays
                // untouched if both are set.
                if (flag(dyn_Navi_City_Just_Entered))
                {
                    if (coded(CODING_NAV_REGION_CN))
                        PROMPT(TXT_STREET_AFTER_CITY_CN);
                    else
                    {
                        // Has to run before the test of enabled, which would otherwise still hold
                        // the value of an earlier prompt.
                        CHECK_START_BUTTON(visible, enabled);
                        if (enabled)
                            PROMPT(TXT_STREET_OR_GUIDANCE);
                        else
                            PROMPT(TXT_STREET_AFTER_CITY);
                    }
                    setFlag(dyn_Navi_City_Just_Entered, 0);
                }
                else if (flag(dyn_Navi_Enterfirst_street))
                {
                    PROMPT(TXT_WHICH_STREET_FIRST);
                    // Nav_EnterHousenumber and Nav_EnterIntersection pass this flag to enterFirst
                    // when the street is missing. It is cleared here so that the hint is given
                    // once.
                    setFlag(dyn_Navi_Enterfirst_street, 0);
                }
                else if (coded(CODING_NAV_REGION_CN))
                    PROMPT(TXT_WHICH_STREET_CN);
                else
                    PROMPT(TXT_WHICH_STREET);

                // The spelling flag is cleared only together with the generic start. If that is
                // not wanted, dyn_Nav_Destinput_Spelling keeps its value.
                if (flag(dyn_Sys_Play_GenericStart_Prompt))
                {
                    GENERIC_START();
                    setFlag(dyn_Nav_Destinput_Spelling, 0);
                }
                return again(FB_STREET_LISTEN);
            }
            BLOCK(FB_STREET_LISTEN)
            {
                // The conditions choose between texts of the same number. With neither coding set,
                // TXT_HELP_STREET and TXT_STREET_AFTER_CITY are offered.
                const bool variant66 = coded(CODING_SPEECH_VARIANT_66), china = coded(CODING_NAV_REGION_CN);
                return listen({
                    .groups = {{group::BASIC_COMMANDS, 50}, {group::NAVIGATION_ADDRESS_STREET, 100}},
                    .help = {{1, TXT_HELP_STREET, !variant66 && !china},
                             {1, TXT_HELP_STREET_66, variant66},
                             {2, TXT_STREET_AFTER_CITY, !china},
                             {2, TXT_STREET_AFTER_CITY_CN, china}},
                });
            }
        }
    }

    // Chooses among the streets heard.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                // Comes before the shared blocks, since the way in by an utterance has not checked
                // the navigation yet.
                REQUIRE_NAVIGATION();
                return again(FB_NBEST_PREPARE);
            }
            BLOCK(ADDRESS_ENTRY_BLOCKS) SHARED(chooseEntry, m_street);
        }
    }

    // Enters the chosen street and goes on with the house number.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_STREET_SELECT)
            {
                SELECT_ENTRY();
                return again(FB_ANNOUNCE_SELECTED_ENTRY);
            }
            BLOCK(FB_ANNOUNCE_SELECTED_ENTRY)
            {
                ANNOUNCE_ENTRY(m_street);
                // Set here and not in the next block, so that only a street just selected by voice
                // gets the prompt that follows a street. Entering at HOUSENUMBER_NEXT leaves the
                // flag alone.
                setFlag(dyn_Navi_Street_Just_Entered, 1);
                return again(HOUSENUMBER_NEXT);
            }
            // In China this leads further to Nav_EnterIntersection, because Nav_EnterHousenumber
            // passes its PRE_ACTION on. The region needs no test here.
            BLOCK(HOUSENUMBER_NEXT) return to(dialog::Nav_EnterHousenumber, PRE_ACTION);
        }
    }

    CSpeechDlgCmd onControl(unsigned short& step, EFunctionBlocks block) override
    {
        // The street is already in the navigation on this way, so only the step to the house
        // number is left to do.
        FLOW(step) BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK) FOLLOW_BY_HAND(to(POST_ACTION, HOUSENUMBER_NEXT));
    }
};
DIALOG_STATE(Nav_EnterStreet)
} // namespace Speech
