/*
 * Takes the country of a destination by voice and goes on with the rest of the address. By the
 * coding, onEnteredByIntent keeps what was heard or hands it to the input of a state. A start
 * without spoken values runs through onPreAction, which switches the input, and onDefault, which
 * asks. onProcessSlotInput chooses among the candidates, and onPostAction enters the line found in
 * SLOT_LIST_LINE and announces it.
 */
#include "speechdialog/common/address.h"

namespace Speech
{
// The country of a destination.
class CDLGSTATE_Nav_EnterCountry : public CDLGSTATE_DEFAULT
{
    // No spelling dialog is named here, unlike for the city; onPreAction closes when a country
    // cannot be said.
    AddressEntry m_country{.main = SLOT_COUNTRY_MAIN, .second = SLOT_COUNTRY_SECOND, .chosen = SLOT_COUNTRY};

public:
    // What was said may be a country or a state; the vehicle's market decides.
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE_NAVIGATION();
                return again(FB_ADDRESS_COUNTRY_CODING);
            }
            BLOCK(FB_ADDRESS_COUNTRY_CODING)
            {
                if (coded(CODING_NAV_COUNTRY_FIRST)) return to(PROCESS_SLOTINPUT);
                // The values heard must be handed over before the jump, as the state's dialog
                // starts right at its PROCESS_SLOTINPUT and not at its question.
                handOverCountry(m_slots);
                return to(dialog::Nav_EnterStateProvince, PROCESS_SLOTINPUT);
            }
        }
    }

    // Opens the input of a country, if one can be said.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool possible;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ADDRESS_COUNTRY_SWITCH)
            {
                if (coded(CODING_NAV_REGION_CN_2)) CLOSE(TXT_NOT_AVAILABLE_HERE);
                // The country is entered on the same level that Nav_EnterCity checks for a state,
                // hence LEVEL_ABOVE_CITY.
                SWITCH_INPUT(Nav_AddressInput_ECEUS_SwitchToDestinationInput, LEVEL_ABOVE_CITY);
                return again(FB_COUNTRY_FULLWORD);
            }
            BLOCK(FB_COUNTRY_FULLWORD)
            {
                FETCH((possible), Nav_AddressInput_ECEUS_IsFullword_Possible, LEVEL_ABOVE_CITY);
                if (possible) return to(DEFAULT);
                CLOSE(TXT_NOT_POSSIBLE_NOW);
            }
        }
    }

    // Asks for the country.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_VOICEPAD_CLEAR)
            {
                VOICE_PAD();
                return again(FB_COUNTRY_PROMPT);
            }
            BLOCK(FB_COUNTRY_PROMPT)
            {
                // The flag is cleared after one use, so the wording for a country that must come
                // first is not repeated at the next question.
                if (flag(dyn_Navi_Enterfirst_Country))
                {
                    PROMPT(TXT_WHICH_COUNTRY_FIRST);
                    setFlag(dyn_Navi_Enterfirst_Country, 0);
                }
                else
                    PROMPT(TXT_WHICH_COUNTRY);
                return again(FB_COUNTRY_LISTEN);
            }
            BLOCK(FB_COUNTRY_LISTEN)
            {
                const bool variant66 = coded(CODING_SPEECH_VARIANT_66);
                return listen({
                    .groups = {{group::NAVIGATION_ADDRESS_COUNTRY, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_COUNTRY}, {2, TXT_HELP_COUNTRY_2, !variant66}, {3, TXT_HELP_COUNTRY_3, variant66}},
                });
            }
        }
    }

    // Chooses among the countries heard.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        // Starts with the shared steps directly, as onEnteredByIntent has already checked the
        // navigation.
        FLOW(step) BLOCK(FB_ENTRY, ADDRESS_ENTRY_BLOCKS) SHARED(chooseEntry, m_country);
    }

    // Enters the chosen country and goes on with the rest of the address, in one go where that is possible.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool wholeAddressPossible;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_COUNTRY_SELECT)
            {
                REQUEST(Nav_AddressInput_ECEUS_SelectEntry, number(SLOT_LIST_LINE));
                return again(FB_ANNOUNCE_SELECTED_ENTRY);
            }
            BLOCK(FB_ANNOUNCE_SELECTED_ENTRY)
            {
                ANNOUNCE_ENTRY(m_country);
                return again(FB_COUNTRY_DONE);
            }
            BLOCK(FB_COUNTRY_DONE)
            {
                // Outside ECEUS the dialog for the whole address follows without a check. Within
                // it the check decides: if the whole address can be said, the same dialog follows,
                // otherwise the input goes on part by part with the city.
                if (!coded(CODING_NAV_REGION_ECEUS)) return to(dialog::Nav_SetDestinationByAddress, PRE_ACTION);
                FETCH((wholeAddressPossible), Nav_AddressInput_ECEUS_IsFullword_Possible, WHOLE_ADDRESS);
                return to(wholeAddressPossible ? dialog::Nav_SetDestinationByAddress : dialog::Nav_EnterCity, PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onControl(unsigned short& step, EFunctionBlocks block) override
    {
        // A country set by hand leads to the address dialog directly, past the check in
        // FB_COUNTRY_DONE.
        FLOW(step) BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
        FOLLOW_BY_HAND(to(dialog::Nav_SetDestinationByAddress, PRE_ACTION));
    }
};
DIALOG_STATE(Nav_EnterCountry)
} // namespace Speech
