/*
 * Takes the house number of a destination by voice and checks that the navigation really accepted
 * it. onPreAction sends Chinese addresses to Nav_EnterIntersection and otherwise makes sure that a
 * street is present and a number can be spoken; onDefault asks, onProcessSlotInput settles on an
 * entry, and onPostAction selects it and reads it back. A number that reads back empty leads
 * through Nav_EnterStreet into this dialog again. dyn_Navi_Street_Just_Entered, set by the street
 * dialog, chooses the first prompt and is cleared after it.
 */
#include "speechdialog/common/address.h"

namespace Speech
{
using namespace block::Nav_EnterHousenumber;

// The house number of a destination.
class CDLGSTATE_Nav_EnterHousenumber : public CDLGSTATE_DEFAULT
{
    // Neither a spelling dialog nor dropsEmpty is given here, in contrast to the street, so both
    // keep their defaults in the shared entry code.
    AddressEntry m_housenumber{.main = SLOT_HOUSENUMBER_MAIN, .second = SLOT_HOUSENUMBER_SECOND, .chosen = SLOT_HOUSENUMBER};

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        // Goes straight to the slots of the utterance. The street is therefore not checked on this
        // way in, as it would be in onPreAction.
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PROCESS_SLOTINPUT);
    }

    // Opens the input of a house number, if the street is entered and a house number can be said. In China an intersection
    // takes its place.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static Text street;
        // Static storage keeps the result when the method returns and is called again. The full
        // word and the spelling check share this one variable, each overwriting it before testing
        // it.
        static bool possible;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ADDRESS_REGION_CHECK)
            {
                // The whole phase is handed over, so Nav_EnterIntersection does its own switch of
                // the input and its own check of the street.
                if (chineseAddresses()) return to(dialog::Nav_EnterIntersection, PRE_ACTION);
                return again(FB_ADDRESS_ECEUS_SWITCH);
            }

            BLOCK(FB_ADDRESS_CN_SWITCH)
            {
                SWITCH_INPUT(Nav_AddressInput_CN_SwitchToDestinationInput, HOUSENUMBER);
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
                if (!street.empty()) return again(FB_ADDRESS_CN_FULLWORD);
                return enterFirst(dyn_Navi_Enterfirst_street);
            }
            BLOCK(FB_ADDRESS_CN_FULLWORD)
            {
                FETCH((possible), Nav_AddressInput_IsFullWord_Possible_CN, HOUSENUMBER);
                if (possible) return to(DEFAULT);
                CLOSE(TXT_NOT_POSSIBLE_NOW);
            }

            BLOCK(FB_ADDRESS_ECEUS_SWITCH)
            {
                SWITCH_INPUT(Nav_AddressInput_ECEUS_SwitchToDestinationInput, HOUSENUMBER);
                return again(ECEUS_STREET);
            }
            BLOCK(ECEUS_STREET)
            {
                // The street has to come first: without one, enterFirst gets the flag that makes
                // Nav_EnterStreet play TXT_WHICH_STREET_FIRST.
                FETCH((street), Nav_AddressInput_ECEUS_GetAddressPart, STREET);
                if (!street.empty()) return again(FB_ADDRESS_ECEUS_FULLWORD);
                return enterFirst(dyn_Navi_Enterfirst_street);
            }
            BLOCK(FB_ADDRESS_ECEUS_FULLWORD)
            {
                FETCH((possible), Nav_AddressInput_ECEUS_IsFullword_Possible, HOUSENUMBER);
                // Not being possible as a full word is no refusal yet. With full word false and
                // spelling true, the next block still opens the question; only when both are false
                // is the number given up.
                return possible ? to(DEFAULT) : again(FB_ADDRESS_ECEUS_SPELLING);
            }
            BLOCK(FB_ADDRESS_ECEUS_SPELLING)
            {
                FETCH((possible), Nav_AddressInput_ECEUS_IsSpelling_Possible, HOUSENUMBER);
                if (possible) return to(DEFAULT);
                // A number that can't be spoken doesn't spoil the destination: after the hint the
                // address counts as complete with the street alone.
                PROMPT(TXT_HOUSENUMBER_NOT_BY_VOICE);
                return addressComplete();
            }
        }
    }

    // Asks for the house number; after a street, guidance could start as well.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_VOICEPAD_CLEAR)
            {
                VOICE_PAD();
                return again(FB_HOUSENUMBER_PROMPT);
            }
            BLOCK(FB_HOUSENUMBER_PROMPT)
            {
                // Read before the branches because guidance is offered only if the start button is
                // both visible and enabled; visible but disabled gives
                // TXT_HOUSENUMBER_AFTER_STREET.
                CHECK_START_BUTTON(visible, enabled);
                if (flag(dyn_Navi_Street_Just_Entered))
                {
                    if (coded(CODING_NAV_REGION_CN))
                        PROMPT(TXT_HOUSENUMBER_AFTER_STREET_CN);
                    else if (visible && enabled)
                        PROMPT(TXT_HOUSENUMBER_OR_GUIDANCE);
                    else
                        PROMPT(TXT_HOUSENUMBER_AFTER_STREET);
                    // Used up by one prompt. When the dialog is entered again after an unknown
                    // number, the plain question is asked instead.
                    setFlag(dyn_Navi_Street_Just_Entered, 0);
                }
                else if (coded(CODING_NAV_REGION_CN))
                    PROMPT(TXT_WHICH_DETAIL_CN);
                else
                    PROMPT(TXT_WHICH_HOUSENUMBER);
                GENERIC_START();
                return again(FB_HOUSENUMBER_LISTEN);
            }
            BLOCK(FB_HOUSENUMBER_LISTEN)
            {
                return listen({
                    .groups = {{group::BASIC_COMMANDS, 50}, {group::NAVIGATION_ADDRESS_HOUSENUMBER, 100}},
                    .help = {{1, TXT_WHICH_HOUSENUMBER}, {2, TXT_HELP_HOUSENUMBER_66, coded(CODING_SPEECH_VARIANT_66)}},
                });
            }
        }
    }

    // Chooses among the house numbers heard.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                // Checked before the choice begins; FB_NBEST_PREPARE is then the first of the
                // shared blocks below to run.
                REQUIRE_MAP_DATA();
                return again(FB_NBEST_PREPARE);
            }
            BLOCK(ADDRESS_ENTRY_BLOCKS) SHARED(chooseEntry, m_housenumber);
        }
    }

    // Enters the chosen house number. The address is complete then, unless the navigation does not know the number.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static Text entered;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_HOUSENUMBER_SELECT)
            {
                SELECT_ENTRY();
                return again(FB_ANNOUNCE_SELECTED_ENTRY);
            }
            BLOCK(FB_ANNOUNCE_SELECTED_ENTRY)
            {
                ANNOUNCE_ENTRY(m_housenumber);
                // Cleared only after the announcement, which works with m_housenumber and so with
                // this slot. From here on, what the navigation reads back decides, not what was
                // heard.
                clear(SLOT_HOUSENUMBER);
                return again(FB_HOUSENUMBER_CHECK);
            }
            BLOCK(FB_HOUSENUMBER_CHECK)
            {
                if (!coded(CODING_NAV_REGION_CN))
                    FETCH((entered), Nav_AddressInput_ECEUS_GetAddressPart, HOUSENUMBER);
                else
                    FETCH((entered), Nav_AddressInput_GetAddressPart_CN, HOUSENUMBER);
                // Example: the number is selected, but HOUSENUMBER reads back empty. The next
                // block then plays TXT_NO_SUCH_HOUSENUMBER instead of completing the address.
                return entered.empty() ? again(FB_HOUSENUMBER_MISSING) : addressComplete();
            }
            BLOCK(FB_HOUSENUMBER_MISSING)
            {
                PROMPT(TXT_NO_SUCH_HOUSENUMBER);
                // Enters the street dialog behind its selection, at the block that leads to
                // Nav_EnterHousenumber again. The street stays as it is and
                // dyn_Navi_Street_Just_Entered is not set anew. The block needs its full name
                // because it belongs to the other dialog.
                return to(dialog::Nav_EnterStreet, POST_ACTION, block::Nav_EnterStreet::HOUSENUMBER_NEXT);
            }
        }
    }

    CSpeechDlgCmd onControl(unsigned short& step, EFunctionBlocks block) override
    {
        // Resumes at the check, not at the end, so a number that was not taken over is noticed on
        // this way too.
        FLOW(step) BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK) FOLLOW_BY_HAND(to(POST_ACTION, FB_HOUSENUMBER_CHECK));
    }
};
DIALOG_STATE(Nav_EnterHousenumber)
} // namespace Speech
