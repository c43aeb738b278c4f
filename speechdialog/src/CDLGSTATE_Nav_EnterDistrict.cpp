/*
 * Takes the district of a Chinese destination by voice and passes it to the navigation's address
 * input. onPreAction checks region, province and city before the question may be asked, onDefault
 * asks and listens, onProcessSlotInput settles on one entry through m_district, and onPostAction
 * selects that entry and moves on to Nav_EnterStreet. Within a method, again names the next block,
 * while to changes the phase or the dialog. The flag dyn_Navi_City_Just_Entered links the dialogs:
 * it picks the prompt here, is cleared, and is set once more for the street.
 */
#include "speechdialog/common/address.h"

namespace Speech
{
using namespace block::Nav_EnterDistrict;

// The district of a Chinese destination.
class CDLGSTATE_Nav_EnterDistrict : public CDLGSTATE_DEFAULT
{
    // Ties the shared chooseEntry and ANNOUNCE_ENTRY to the slots of this dialog. No spelling
    // dialog is named, unlike for the street.
    AddressEntry m_district{
        .main = SLOT_DISTRICT_MAIN, .second = SLOT_DISTRICT_SECOND, .chosen = SLOT_DISTRICT, .dropsEmpty = true};

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        // The utterance that led here is evaluated at once, so neither the checks of onPreAction
        // nor the question of onDefault is run first.
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PROCESS_SLOTINPUT);
    }

    // Opens the input of a district, if everything above it is entered and a district can be said.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        // Static, so the values outlast a return from the method. They also keep their old content
        // until the next fetch, which is why each block fetches before it tests.
        static Text province, city, postcode;
        static bool possible;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, REGION_CHECK)
            {
                // Tested before the REQUIRE below, so that this region is closed with a text of
                // its own.
                if (coded(CODING_NAV_REGION_CN_2)) CLOSE(TXT_NOT_AVAILABLE_HERE);
                REQUIRE(coded(CODING_NAV_REGION_CN));
                return again(FB_ADDRESS_CN_SWITCH_2);
            }
            BLOCK(FB_ADDRESS_CN_SWITCH_2)
            {
                SWITCH_INPUT(Nav_AddressInput_CN_SwitchToDestinationInput, DISTRICT);
                return again(FB_ADDRESS_LANGUAGE_HINT);
            }
            BLOCK(FB_ADDRESS_LANGUAGE_HINT)
            {
                REFUSE_BRITISH_ENGLISH();
                return again(FB_ADDRESS_CN_PROVINCE);
            }
            BLOCK(FB_ADDRESS_CN_PROVINCE)
            {
                // The parts are checked from the top down. With province and city both missing,
                // the user is sent to the province first and the city is not looked at yet.
                FETCH((province), Nav_AddressInput_GetAddressPart_CN, PROVINCE);
                if (!province.empty()) return again(FB_ADDRESS_GET_PART);
                return enterFirst(dyn_Navi_Enterfirst_Province);
            }
            BLOCK(FB_ADDRESS_GET_PART)
            {
                REQUIRE_CITY(city, postcode, Nav_AddressInput_GetAddressPart_CN, enterFirst(dyn_Navi_Enterfirst_City));
                return again(FULLWORD);
            }
            BLOCK(FULLWORD)
            {
                // Asked last, when the input has been switched to DISTRICT and the parts above it
                // are known to be there.
                FETCH((possible), Nav_AddressInput_IsFullWord_Possible_CN, DISTRICT);
                if (possible) return to(DEFAULT);
                CLOSE(TXT_NOT_POSSIBLE_NOW);
            }
        }
    }

    // Asks for the district.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_VOICEPAD_CLEAR)
            {
                VOICE_PAD();
                return again(FB_DISTRICT_PROMPT);
            }
            BLOCK(FB_DISTRICT_PROMPT)
            {
                if (flag(dyn_Navi_City_Just_Entered))
                {
                    // Cleared so that the prompt is used once. If both flags are set, this branch
                    // wins and leaves dyn_Navi_Enterfirst_District as it is.
                    setFlag(dyn_Navi_City_Just_Entered, 0);
                    PROMPT(TXT_DISTRICT_AFTER_CITY);
                }
                else if (flag(dyn_Navi_Enterfirst_District))
                {
                    PROMPT(TXT_WHICH_DISTRICT_FIRST);
                    setFlag(dyn_Navi_Enterfirst_District, 0);
                }
                else
                    PROMPT(TXT_WHICH_DISTRICT);
                GENERIC_START();
                return again(FB_DISTRICT_LISTEN);
            }
            BLOCK(FB_DISTRICT_LISTEN)
            {
                return listen({
                    .groups = {{group::BASIC_COMMANDS, 50}, {group::NAVIGATION_ADDRESS_DISTRICT, 100}},
                    .help = {{1, TXT_HELP_DISTRICT}, {2, TXT_DISTRICT_AFTER_CITY}},
                });
            }
        }
    }

    // Chooses among the districts heard.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE_NAVIGATION();
                return again(FB_NBEST_PREPARE);
            }
            BLOCK(ADDRESS_ENTRY_BLOCKS) SHARED(chooseEntry, m_district);
        }
    }

    // Enters the chosen district and goes on with the street.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DISTRICT_SELECT)
            {
                // The navigation is given a list line, not a name, so SLOT_LIST_LINE has to be
                // filled before this phase starts.
                REQUEST(Nav_AddressInput_CN_SelectEntry, number(SLOT_LIST_LINE));
                return again(FB_ANNOUNCE_SELECTED_ENTRY);
            }
            BLOCK(FB_ANNOUNCE_SELECTED_ENTRY)
            {
                ANNOUNCE_ENTRY(m_district);
                return again(FB_DISTRICT_DONE);
            }
            BLOCK(FB_DISTRICT_DONE)
            {
                // Set again although onDefault cleared it: Nav_EnterStreet tests the same flag
                // and, with CODING_NAV_REGION_CN, then plays TXT_STREET_AFTER_CITY_CN.
                setFlag(dyn_Navi_City_Just_Entered, 1);
                return to(dialog::Nav_EnterStreet, PRE_ACTION);
            }
        }
    }

    // Joins onPostAction at its last block: selecting and announcing are skipped, but the flag for
    // the street prompt is still set.
    CSpeechDlgCmd onControl(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK) FOLLOW_BY_HAND(to(POST_ACTION, FB_DISTRICT_DONE));
    }
};
DIALOG_STATE(Nav_EnterDistrict)
} // namespace Speech
