/*
 * Takes the city of a destination by its postcode and then leads on to the street or the district.
 * onPreAction tests whether a postcode can be entered now and switches the navigation's input to
 * it, by one path for China and by another for the other regions. onDefault asks and listens,
 * onProcessSlotInput settles on one entry of m_zip, and onPostAction selects that entry, says it
 * and opens the next dialog. onControl joins the end of this path when the entry is made by hand.
 */
#include "speechdialog/common/address.h"

namespace Speech
{
// The postcode of a destination, which stands for its city.
class CDLGSTATE_Nav_EnterZIP : public CDLGSTATE_DEFAULT
{
    // Shared by onProcessSlotInput, which chooses, and onPostAction, which announces, so that both
    // speak of the same entry in the same way.
    AddressEntry m_zip{.main = SLOT_ZIP_MAIN,
                       .second = SLOT_ZIP_SECOND,
                       .chosen = SLOT_ZIP,
                       .mainSpokenAs = SPOKEN_PLAIN,
                       .spoken = Types::Utilities::SpellZIPCode};

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            // This way leads past onPreAction and its switch to postcode input, so the coding and
            // the map data are tested here as well.
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_2)
            {
                REQUIRE(!coded(CODING_NAV_DEST_INPUT));
                REQUIRE_MAP_DATA();
                return to(PROCESS_SLOTINPUT);
            }
        }
    }

    // Opens the input of a postcode, if the country is entered and a postcode can be said.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        // Static, because the values have to outlast a single call of the method.
        static Text country;
        static bool possible;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ADDRESS_REGION_CHECK)
            {
                REQUIRE(!coded(CODING_NAV_DEST_INPUT));
                return again(coded(CODING_NAV_REGION_CN) ? FB_ADDRESS_CN_SWITCH_2 : FB_ADDRESS_ECEUS_SWITCH);
            }

            BLOCK(FB_ADDRESS_CN_SWITCH_2)
            {
                SWITCH_INPUT(Nav_AddressInput_CN_SwitchToDestinationInput, POSTCODE);
                return again(FB_ADDRESS_LANGUAGE_HINT);
            }
            // Within this class only the path for China leads here. The other path tests the
            // country and the spelling instead.
            BLOCK(FB_ADDRESS_LANGUAGE_HINT)
            {
                REFUSE_BRITISH_ENGLISH();
                return to(DEFAULT);
            }

            BLOCK(FB_ADDRESS_ECEUS_SWITCH)
            {
                SWITCH_INPUT(Nav_AddressInput_ECEUS_SwitchToDestinationInput, POSTCODE);
                return again(FB_ADDRESS_ECEUS_GET_PART);
            }
            // The level above the city is the country. If it is empty, the driver is sent to enter
            // the country first; if it is filled, the spelling test follows.
            BLOCK(FB_ADDRESS_ECEUS_GET_PART)
            {
                FETCH((country), Nav_AddressInput_ECEUS_GetAddressPart, LEVEL_ABOVE_CITY);
                if (!country.empty()) return again(FB_ADDRESS_ECEUS_SPELLING);
                return enterFirst(dyn_Navi_Enterfirst_Country);
            }
            // The country comes before this test. If the navigation can't take a postcode now, the
            // dialog ends with a message and onDefault never asks.
            BLOCK(FB_ADDRESS_ECEUS_SPELLING)
            {
                FETCH((possible), Nav_AddressInput_ECEUS_IsSpelling_Possible, POSTCODE);
                if (possible) return to(DEFAULT);
                CLOSE(TXT_NOT_POSSIBLE_NOW);
            }
        }
    }

    // Asks for the postcode.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_VOICEPAD_CLEAR)
            {
                VOICE_PAD();
                return again(FB_ZIP_PROMPT);
            }
            BLOCK(FB_ZIP_PROMPT)
            {
                PROMPT(TXT_WHICH_ZIP);
                GENERIC_START();
                return again(FB_ZIP_LISTEN);
            }
            BLOCK(FB_ZIP_LISTEN)
            {
                // The second help text depends on the coding of the vehicle, the first does not.
                return listen({
                    .groups = {{group::BASIC_COMMANDS, 50}, {group::NAVIGATION_ADDRESS_ZIP, 100}},
                    .help = {{1, TXT_HELP_ZIP}, {2, TXT_HELP_ZIP_66, coded(CODING_SPEECH_VARIANT_66)}},
                });
            }
        }
    }

    // Chooses among the postcodes heard.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                return again(FB_NBEST_PREPARE);
            }
            // FB_NBEST_PREPARE has no block of its own in this method; it is one of those that
            // chooseEntry handles for m_zip.
            BLOCK(ADDRESS_ENTRY_BLOCKS) SHARED(chooseEntry, m_zip);
        }
    }

    // Enters the chosen postcode and goes on as after a city.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static Text district;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ZIP_SELECT)
            {
                SELECT_ENTRY();
                return again(FB_ANNOUNCE_SELECTED_ENTRY);
            }
            BLOCK(FB_ANNOUNCE_SELECTED_ENTRY)
            {
                ANNOUNCE_ENTRY(m_zip);
                return again(FB_ADDRESS_PART_DONE);
            }
            // Spoken entry and entry by hand meet here, so the flag is set for both before another
            // dialog opens. Outside China the street is next, with no look at the district.
            BLOCK(FB_ADDRESS_PART_DONE)
            {
                setFlag(dyn_Navi_City_Just_Entered, 1);
                return coded(CODING_NAV_REGION_CN) ? again(FB_ZIP_DISTRICT_CHECK) : to(dialog::Nav_EnterStreet, PRE_ACTION);
            }
            // A district that is already known is not asked for again: an empty text leads to
            // Nav_EnterDistrict, a filled one to Nav_EnterStreet.
            BLOCK(FB_ZIP_DISTRICT_CHECK)
            {
                FETCH((district), Nav_AddressInput_GetAddressPart_CN, DISTRICT);
                return to(district.empty() ? dialog::Nav_EnterDistrict : dialog::Nav_EnterStreet, PRE_ACTION);
            }
        }
    }

    // Joins behind the selection and the announcement, which are needed only for a spoken entry.
    CSpeechDlgCmd onControl(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK) FOLLOW_BY_HAND(to(POST_ACTION, FB_ADDRESS_PART_DONE));
    }
};
DIALOG_STATE(Nav_EnterZIP)
} // namespace Speech
