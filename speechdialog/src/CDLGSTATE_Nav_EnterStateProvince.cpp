/*
 * Takes the state or province of a destination by voice and decides how the rest of the address is
 * asked for. An utterance may be handed to Nav_EnterCountry before anything is evaluated here,
 * depending on the coding. Otherwise onPreAction opens the input, onDefault asks,
 * onProcessSlotInput settles on an entry through m_state and onPostAction selects it. From there
 * the way leads to the Chinese address dialog, to one for the whole address, or to the city,
 * depending on coding, language and what the navigation can recognise.
 */
#include "speechdialog/common/address.h"

namespace Speech
{
// The state of a destination, or its province in China.
class CDLGSTATE_Nav_EnterStateProvince : public CDLGSTATE_DEFAULT
{
    // The chosen slot is also read and filled in onPostAction, so it serves the dialogs that
    // follow as well as the choice.
    AddressEntry m_state{.main = SLOT_STATE_MAIN, .second = SLOT_STATE_SECOND, .chosen = SLOT_STATE_PROVINCE};

public:
    // What was said may be a country or a state; the vehicle's market decides.
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                // Checked here because this way in does not pass through onPreAction, and
                // onProcessSlotInput has no check of its own.
                REQUIRE_NAVIGATION();
                return again(FB_ADDRESS_COUNTRY_CODING);
            }
            BLOCK(FB_ADDRESS_COUNTRY_CODING)
            {
                if (!coded(CODING_NAV_COUNTRY_FIRST)) return to(PROCESS_SLOTINPUT);
                // The slots have to be handed over before the change of dialog, since
                // Nav_EnterCountry starts at PROCESS_SLOTINPUT and evaluates them without asking
                // again.
                handOverState(m_slots);
                return to(dialog::Nav_EnterCountry, PROCESS_SLOTINPUT);
            }
        }
    }

    // Opens the input of a state or province, if one can be said.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        // Static, so the answer outlasts a return from the method. Both chains overwrite it before
        // they test it.
        static bool possible;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_STATE_PROVINCE_REGION_CHECK)
            {
                // Chinese addresses branch off first, so CODING_NAV_ADDRESS_NBEST is demanded only
                // of the others.
                if (chineseAddresses()) return again(FB_ADDRESS_CN_SWITCH);
                REQUIRE(coded(CODING_NAV_ADDRESS_NBEST));
                return again(FB_STATE_PROVINCE_ECEUS_SWITCH);
            }

            BLOCK(FB_ADDRESS_CN_SWITCH)
            {
                SWITCH_INPUT(Nav_AddressInput_CN_SwitchToDestinationInput, PROVINCE);
                return again(FB_ADDRESS_LANGUAGE_HINT);
            }
            BLOCK(FB_ADDRESS_LANGUAGE_HINT)
            {
                REFUSE_BRITISH_ENGLISH();
                return again(FB_STATE_PROVINCE_CN_FULLWORD);
            }
            BLOCK(FB_STATE_PROVINCE_CN_FULLWORD)
            {
                // Unlike in the district dialog, no higher part is fetched first: the province is
                // where a Chinese address begins, so only its own input is checked.
                FETCH((possible), Nav_AddressInput_IsFullWord_Possible_CN, PROVINCE);
                if (possible) return to(DEFAULT);
                CLOSE(TXT_NOT_POSSIBLE_NOW);
            }

            BLOCK(FB_STATE_PROVINCE_ECEUS_SWITCH)
            {
                // Outside China the input is called LEVEL_ABOVE_CITY. The query below and the
                // read-back in onPostAction use the same level and must be changed together with
                // it.
                SWITCH_INPUT(Nav_AddressInput_ECEUS_SwitchToDestinationInput, LEVEL_ABOVE_CITY);
                return again(FB_STATE_PROVINCE_ECEUS_FULLWORD);
            }
            BLOCK(FB_STATE_PROVINCE_ECEUS_FULLWORD)
            {
                FETCH((possible), Nav_AddressInput_ECEUS_IsFullword_Possible, LEVEL_ABOVE_CITY);
                if (possible) return to(DEFAULT);
                CLOSE(TXT_NOT_POSSIBLE_NOW);
            }
        }
    }

    // Asks for the state; outside China it is asked for as a country is.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_VOICEPAD_CLEAR)
            {
                VOICE_PAD();
                return again(FB_STATE_PROVINCE_PROMPT);
            }
            BLOCK(FB_STATE_PROVINCE_PROMPT)
            {
                // The coding decides the wording: with it a country is asked for, without it a
                // province. Each side has its own flag for the case that another dialog sent the
                // user here to fill a gap.
                if (coded(CODING_NAV_ADDRESS_NBEST))
                {
                    if (flag(dyn_Navi_Enterfirst_Country))
                    {
                        PROMPT(TXT_WHICH_COUNTRY_FIRST);
                        // Cleared once the prompt has used it, so a later question in this dialog
                        // is the plain TXT_WHICH_COUNTRY.
                        setFlag(dyn_Navi_Enterfirst_Country, 0);
                    }
                    else
                        PROMPT(TXT_WHICH_COUNTRY);
                }
                else if (flag(dyn_Navi_Enterfirst_Province))
                {
                    PROMPT(TXT_WHICH_PROVINCE_FIRST);
                    setFlag(dyn_Navi_Enterfirst_Province, 0);
                }
                else
                    PROMPT(TXT_WHICH_PROVINCE);
                return again(FB_STATE_PROVINCE_LISTEN);
            }
            BLOCK(FB_STATE_PROVINCE_LISTEN)
            {
                return listen({
                    .groups = {{group::NAVIGATION_ADDRESS_STATE, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_STATE}},
                });
            }
        }
    }

    // Chooses among the states heard.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        // FB_ENTRY shares the code of the choice, so there is no check in front of it as in the
        // district and street dialogs.
        FLOW(step) BLOCK(FB_ENTRY, ADDRESS_ENTRY_BLOCKS) SHARED(chooseEntry, m_state);
    }

    // Enters the chosen state and goes on with the rest of the address, in one go where the language allows it.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        // Static, so that what was fetched is still there if the method returns and is called
        // again before it is used.
        static Text state;
        static int language;
        static bool wholeAddressPossible;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ADDRESS_SELECT_ENTRY)
            {
                SELECT_ENTRY();
                // The slot can still be empty after the selection. The navigation is then asked
                // which state it has taken, which works only after SELECT_ENTRY. A slot that is
                // already filled is left alone.
                if (text(SLOT_STATE_PROVINCE).empty() && coded(CODING_NAV_ADDRESS_NBEST))
                {
                    FETCH((state), Nav_AddressInput_ECEUS_GetAddressPart, LEVEL_ABOVE_CITY);
                    set(SLOT_STATE_PROVINCE, state); // The rest of the address belongs to it.
                }
                return again(FB_ANNOUNCE_SELECTED_ENTRY);
            }
            BLOCK(FB_ANNOUNCE_SELECTED_ENTRY)
            {
                ANNOUNCE_ENTRY(m_state);
                return again(FB_ADDRESS_PART_DONE);
            }
            BLOCK(FB_ADDRESS_PART_DONE)
            {
                FETCH((language), HMI_Language_Get);
                if (!coded(CODING_NAV_ADDRESS_NBEST)) return to(dialog::Nav_SetDestinationByAddress_CN, PRE_ACTION);
                // Only these three language numbers lead to the check for a whole address.
                // Language 3 goes on to FB_WHOLE_ADDRESS_CHECK, while language 4 goes straight to
                // Nav_EnterCity. A further language has to be added here.
                if (language == 3 || language == 16 || language == 15) return again(FB_WHOLE_ADDRESS_CHECK);
                return to(dialog::Nav_EnterCity, PRE_ACTION);
            }
            BLOCK(FB_WHOLE_ADDRESS_CHECK)
            {
                FETCH((wholeAddressPossible), Nav_AddressInput_ECEUS_IsFullword_Possible, WHOLE_ADDRESS);
                // The language alone is not enough; the navigation must also be able to recognise
                // WHOLE_ADDRESS now. If not, the address is asked for part by part, beginning with
                // the city.
                return to(wholeAddressPossible ? dialog::Nav_SetDestinationByAddress : dialog::Nav_EnterCity, PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onControl(unsigned short& step, EFunctionBlocks block) override
    {
        // Joins behind selecting and announcing, where the next dialog is chosen, so the same
        // rules of coding and language apply as after a spoken entry.
        FLOW(step) BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK) FOLLOW_BY_HAND(to(POST_ACTION, FB_ADDRESS_PART_DONE));
    }
};
DIALOG_STATE(Nav_EnterStateProvince)
} // namespace Speech
