/*
 * Takes the city of a destination by voice and leads on to the next part of the address.
 * onPreAction opens the input in one of two ways, for ECEUS or for Chinese addresses, and makes
 * sure that the level above the city is filled before onDefault asks. What is heard goes to
 * onProcessSlotInput, where a candidate is chosen, and onPostAction enters and announces it. A
 * city chosen by hand comes through onControl and joins at FB_CITY_DONE.
 */
#include "speechdialog/common/address.h"

namespace Speech
{
// The city of a destination.
class CDLGSTATE_Nav_EnterCity : public CDLGSTATE_DEFAULT
{
    // Tells the shared address steps which slots and which spelling dialog belong to the city;
    // chooseEntry and ANNOUNCE_ENTRY both work on it.
    AddressEntry m_city{.main = SLOT_CITY_MAIN,
                        .second = SLOT_CITY_SECOND,
                        .chosen = SLOT_CITY,
                        .spelling = dialog::Nav_SpellCity,
                        .dropsEmpty = true};

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PROCESS_SLOTINPUT);
    }

    // Opens the input of a city, if everything above it is entered and a city can be said.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static Text province, levelAbove;
        static bool possible;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_CITY_REGION_CHECK)
            {
                if (coded(CODING_NAV_REGION_ECEUS)) return again(FB_ADDRESS_ECEUS_SWITCH_2);
                if (chineseAddresses()) return again(FB_ADDRESS_CN_SWITCH);
                CLOSE(TXT_NOT_POSSIBLE_NOW);
            }

            BLOCK(FB_ADDRESS_CN_SWITCH)
            {
                SWITCH_INPUT(Nav_AddressInput_CN_SwitchToDestinationInput, CITY);
                return again(FB_ADDRESS_LANGUAGE_HINT);
            }
            BLOCK(FB_ADDRESS_LANGUAGE_HINT)
            {
                REFUSE_BRITISH_ENGLISH();
                return again(FB_ADDRESS_CN_PROVINCE);
            }
            BLOCK(FB_ADDRESS_CN_PROVINCE)
            {
                // The province has to be known before a city is asked for. If it is empty, the
                // driver is sent to enter it first.
                FETCH((province), Nav_AddressInput_GetAddressPart_CN, PROVINCE);
                if (!province.empty()) return again(FB_CITY_CN_FULLWORD);
                return enterFirst(dyn_Navi_Enterfirst_Province);
            }
            BLOCK(FB_CITY_CN_FULLWORD)
            {
                // Here a city that cannot be said ends the dialog, whereas the ECEUS way below
                // falls back on spelling.
                FETCH((possible), Nav_AddressInput_IsFullWord_Possible_CN, CITY);
                if (possible) return to(DEFAULT);
                CLOSE(TXT_CITY_NOT_BY_VOICE);
            }

            BLOCK(FB_ADDRESS_ECEUS_SWITCH_2)
            {
                SWITCH_INPUT(Nav_AddressInput_ECEUS_SwitchToDestinationInput, CITY);
                return again(FB_CITY_COUNTRY_CHECK);
            }
            BLOCK(FB_CITY_COUNTRY_CHECK)
            {
                // With the state missing, the driver is sent to enter that first instead of being
                // asked for a city.
                FETCH((levelAbove), Nav_AddressInput_ECEUS_GetAddressPart, LEVEL_ABOVE_CITY);
                return stateMissing(levelAbove) ? enterStateFirst() : again(FB_ADDRESS_ECEUS_FULLWORD_2);
            }
            BLOCK(FB_ADDRESS_ECEUS_FULLWORD_2)
            {
                FETCH((possible), Nav_AddressInput_ECEUS_IsFullword_Possible, CITY);
                if (possible) return to(DEFAULT);
                // The short speech mode leaves out the announcement, but the spelling starts all
                // the same.
                if (!status(res_SPEECHMODE_SHORT_ACTIVE)) PROMPT(TXT_SPELL_THE_CITY);
                return to(dialog::Nav_SpellCity, PRE_ACTION);
            }
        }
    }

    // Asks for the city.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_VOICEPAD_CLEAR)
            {
                VOICE_PAD();
                return again(FB_CITY_PROMPT);
            }
            BLOCK(FB_CITY_PROMPT)
            {
                if (!flag(dyn_Navi_Enterfirst_City))
                    PROMPT(TXT_WHICH_CITY);
                else
                {
                    // The flag holds for one question: it is cleared once the wording for a city
                    // that must come first has been used, so the next question is the plain one
                    // again.
                    PROMPT(TXT_WHICH_CITY_FIRST);
                    setFlag(dyn_Navi_Enterfirst_City, 0);
                    setFlag(dyn_Nav_Destinput_Spelling, 0);
                }
                GENERIC_START();
                return again(FB_CITY_LISTEN);
            }
            BLOCK(FB_CITY_LISTEN)
            {
                // The third value is the condition of a help text; the plain text needs both
                // variants to be absent.
                const bool variant66 = coded(CODING_SPEECH_VARIANT_66), variant68 = coded(CODING_SPEECH_VARIANT_68);
                return listen({
                    .groups = {{group::NAVIGATION_ADDRESS_CITY, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_CITY, !variant66 && !variant68},
                             {1, TXT_HELP_CITY_66, variant66},
                             {1, TXT_HELP_CITY_68, variant68}},
                });
            }
        }
    }

    // Chooses among the cities heard.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE_NAVIGATION();
                return again(FB_NBEST_PREPARE);
            }
            BLOCK(ADDRESS_ENTRY_BLOCKS) SHARED(chooseEntry, m_city);
        }
    }

    // Enters the chosen city and goes on with the street, or with the district where addresses have one.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool districtPossible;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_CITY_SELECT)
            {
                SELECT_ENTRY();
                return again(FB_ANNOUNCE_SELECTED_ENTRY);
            }
            BLOCK(FB_ANNOUNCE_SELECTED_ENTRY)
            {
                ANNOUNCE_ENTRY(m_city);
                return again(FB_CITY_DONE);
            }
            BLOCK(FB_CITY_DONE)
            {
                // Reached after the announcement, and also from onControl when the city was picked
                // by hand, which skips the steps that enter and announce it.
                setFlag(dyn_Navi_City_Just_Entered, 1);
                // Districts are considered only with one of these two codings; otherwise the
                // street follows at once. With such a coding but no district that can be said, the
                // street follows too.
                if (!coded(20916) && !coded(20849)) return to(dialog::Nav_EnterStreet, PRE_ACTION);
                FETCH((districtPossible), Nav_AddressInput_IsFullWord_Possible_CN, DISTRICT);
                return to(districtPossible ? dialog::Nav_EnterDistrict : dialog::Nav_EnterStreet, PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onControl(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK) FOLLOW_BY_HAND(to(POST_ACTION, FB_CITY_DONE));
    }
};
DIALOG_STATE(Nav_EnterCity)
} // namespace Speech
