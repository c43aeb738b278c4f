/*
 * Takes the crossing street of a destination by voice, or in China a house number in its place,
 * and completes the address with it. onPreAction follows one of two chains of blocks, Chinese or
 * other, which both switch the input, demand a street and ask what can be spoken. They differ at
 * the end: the Chinese chain closes with a text, the other moves on to Nav_SpellIntersection.
 * After the question, onProcessSlotInput settles on an entry through m_intersection and
 * onPostAction selects and announces it.
 */
#include "speechdialog/common/address.h"

namespace Speech
{
// The street that crosses the one entered before. In China it may be a house number.
class CDLGSTATE_Nav_EnterIntersection : public CDLGSTATE_DEFAULT
{
    // Besides the slots, this names the dialog for spelling, the same one that onPreAction turns
    // to when nothing can be said as a full word.
    AddressEntry m_intersection{.main = SLOT_INTERSECTION_MAIN,
                                .second = SLOT_INTERSECTION_SECOND,
                                .chosen = SLOT_INTERSECTION,
                                .spelling = dialog::Nav_SpellIntersection};

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        // What was said is evaluated directly, without the question and without the check for a
        // street in onPreAction.
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PROCESS_SLOTINPUT);
    }

    // Opens the input of an intersection, if the street is entered and an intersection or a house number can be said.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static Text street;
        // Static, so both answers survive a return between the two fetches; they are combined only
        // after the second one.
        static bool intersectionPossible, housenumberPossible;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_INTERSECTION_REGION_CHECK)
            {
                // The only place where the two chains part. The blocks of one never lead into the
                // other, so a change to the checks usually has to be made in both.
                return again(chineseAddresses() ? FB_ADDRESS_CN_SWITCH : FB_ADDRESS_ECEUS_SWITCH_2);
            }

            BLOCK(FB_ADDRESS_CN_SWITCH)
            {
                SWITCH_INPUT(Nav_AddressInput_CN_SwitchToDestinationInput, INTERSECTION);
                return again(FB_ADDRESS_LANGUAGE_HINT);
            }
            BLOCK(FB_ADDRESS_LANGUAGE_HINT)
            {
                REFUSE_BRITISH_ENGLISH();
                return again(FB_ADDRESS_CN_GET_PART);
            }
            BLOCK(FB_ADDRESS_CN_GET_PART)
            {
                FETCH((street), Nav_AddressInput_GetAddressPart_CN, STREET);
                // An intersection needs a street to cross. Without one, enterFirst gets the flag
                // that Nav_EnterStreet tests for its prompt TXT_WHICH_STREET_FIRST.
                if (!street.empty()) return again(FB_ADDRESS_CN_FULLWORD);
                return enterFirst(dyn_Navi_Enterfirst_street);
            }
            BLOCK(FB_ADDRESS_CN_FULLWORD)
            {
                FETCH((intersectionPossible), Nav_AddressInput_IsFullWord_Possible_CN, INTERSECTION);
                FETCH((housenumberPossible), Nav_AddressInput_IsFullWord_Possible_CN, HOUSENUMBER);
                // One of the two is enough, since the question covers both. With intersection
                // false and house number true the dialog still opens; only with both false does it
                // close.
                if (intersectionPossible || housenumberPossible) return to(DEFAULT);
                CLOSE(TXT_NOT_POSSIBLE_NOW);
            }

            BLOCK(FB_ADDRESS_ECEUS_SWITCH_2)
            {
                // Has to come before the queries below, which ask about the input that was
                // switched to INTERSECTION.
                SWITCH_INPUT(Nav_AddressInput_ECEUS_SwitchToDestinationInput, INTERSECTION);
                return again(FB_ADDRESS_ECEUS_GET_STREET);
            }
            BLOCK(FB_ADDRESS_ECEUS_GET_STREET)
            {
                FETCH((street), Nav_AddressInput_ECEUS_GetAddressPart, STREET);
                if (!street.empty()) return again(FB_ADDRESS_ECEUS_FULLWORD_2);
                return enterFirst(dyn_Navi_Enterfirst_street);
            }
            BLOCK(FB_ADDRESS_ECEUS_FULLWORD_2)
            {
                FETCH((intersectionPossible), Nav_AddressInput_ECEUS_IsFullword_Possible, INTERSECTION);
                FETCH((housenumberPossible), Nav_AddressInput_ECEUS_IsFullword_Possible, HOUSENUMBER);
                if (intersectionPossible || housenumberPossible) return to(DEFAULT);
                // Reached only if neither can be said as a full word. Outside China this is no
                // dead end, as the street can still be spelled.
                return to(dialog::Nav_SpellIntersection, PRE_ACTION);
            }
        }
    }

    // Asks for the intersection.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_VOICEPAD_CLEAR)
            {
                VOICE_PAD();
                return again(FB_INTERSECTION_PROMPT);
            }
            BLOCK(FB_INTERSECTION_PROMPT)
            {
                // China is tested first, so it wins over CODING_SPEECH_VARIANT_66 if both are
                // coded, and its text asks for a detail in place of an intersection.
                if (coded(CODING_NAV_REGION_CN))
                    PROMPT(TXT_WHICH_DETAIL_CN);
                else if (coded(CODING_SPEECH_VARIANT_66))
                    PROMPT(TXT_WHICH_INTERSECTION_66);
                else
                    PROMPT(TXT_WHICH_INTERSECTION);
                GENERIC_START();
                return again(FB_INTERSECTION_LISTEN);
            }
            BLOCK(FB_INTERSECTION_LISTEN)
            {
                // Taken once for the help list, where each entry carries its own condition. With
                // neither coding set, only TXT_WHICH_INTERSECTION remains.
                const bool variant66 = coded(CODING_SPEECH_VARIANT_66), china = coded(CODING_NAV_REGION_CN);
                return listen({
                    .groups = {{group::NAVIGATION_ADDRESS_INTERSECTION, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_WHICH_INTERSECTION, !variant66 && !china},
                             {1, TXT_WHICH_INTERSECTION_66, variant66},
                             {1, TXT_WHICH_DETAIL_CN, china}},
                });
            }
        }
    }

    // Chooses among the intersections heard.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                // The map data is required before the choice starts at FB_NBEST_PREPARE, one of
                // the shared blocks below.
                REQUIRE_MAP_DATA();
                return again(FB_NBEST_PREPARE);
            }
            BLOCK(ADDRESS_ENTRY_BLOCKS) SHARED(chooseEntry, m_intersection);
        }
    }

    // Enters the chosen intersection; the address is complete then.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_INTERSECTION_SELECT)
            {
                // Selecting comes before announcing, so that the entry is set in the navigation
                // before the user hears it confirmed.
                SELECT_ENTRY();
                return again(FB_ANNOUNCE_SELECTED_ENTRY);
            }
            BLOCK(FB_ANNOUNCE_SELECTED_ENTRY)
            {
                ANNOUNCE_ENTRY(m_intersection);
                // Ends the spelling mode of the destination input, so that the flag does not carry
                // over into the next entry.
                setFlag(dyn_Nav_Destinput_Spelling, 0);
                return again(FB_INTERSECTION_DONE);
            }
            BLOCK(FB_INTERSECTION_DONE) return addressComplete();
        }
    }

    CSpeechDlgCmd onControl(unsigned short& step, EFunctionBlocks block) override
    {
        // Completes the address at once. No further part follows an intersection, so there is no
        // later block to join, as there is in the district and street dialogs.
        FLOW(step) BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK) FOLLOW_BY_HAND(addressComplete());
    }
};
DIALOG_STATE(Nav_EnterIntersection)
} // namespace Speech
