#include "speechdialog/common/address.h"

namespace Speech
{
using namespace block::Nav_SpellStreet;

// The street of a destination, spelled. What is spelled goes on in Nav_EnterStreet.
class CDLGSTATE_Nav_SpellStreet : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_2)
            {
                setFlag(dyn_Nav_Destinput_Spelling, 1);
                return to(PRE_ACTION);
            }
        }
    }

    // Opens the input of a street, if it can be spelled already. If not, guidance to what is entered may be possible.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool possible, visible, enabled;
        static Text district, city, postcode;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ADDRESS_ECEUS_SPELLING)
            {
                REQUIRE_MAP_DATA();
                FETCH((possible), Nav_AddressInput_ECEUS_IsSpelling_Possible, STREET);
                if (possible) return again(FB_SPELL_REGION_CHECK);
                return again(NOT_POSSIBLE);
            }
            BLOCK(NOT_POSSIBLE)
            {
                if (chineseAddresses())
                {
                    FETCH((district), Nav_AddressInput_GetAddressPart_CN, DISTRICT);
                    if (!district.empty()) return again(GUIDANCE_BUTTON_CHECK);
                    return enterFirst(dyn_Navi_Enterfirst_District);
                }
                REQUIRE_CITY(city, postcode, Nav_AddressInput_ECEUS_GetAddressPart, enterFirst(dyn_Navi_Enterfirst_Town));
                return again(GUIDANCE_BUTTON_CHECK);
            }
            BLOCK(GUIDANCE_BUTTON_CHECK)
            {
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_DEST_ENTRY_SCREEN,
                      BUTTON_GUIDE_TO_ADDRESS, 0);
                if (visible && enabled) return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION, FB_GUIDANCE_START_QUESTION);
                CLOSE(TXT_NOT_POSSIBLE_NOW);
            }
            BLOCK(SPELLING_INPUT_BLOCKS) SHARED(openSpellingInput, STREET);
        }
    }

    // Asks for the street, letter by letter.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_VOICEPAD_CLEAR)
            {
                VOICE_PAD();
                return again(FB_STREET_PROMPT);
            }
            BLOCK(FB_STREET_PROMPT)
            {
                PROMPT(TXT_SPELL_STREET);
                GENERIC_START();
                return again(FB_STREET_LISTEN);
            }
            BLOCK(FB_STREET_LISTEN)
            {
                return listen({.groups = {{group::NAVIGATION_STREET_SPELL, 100}}, .help = {{1, TXT_HELP_SPELL_STREET}}});
            }
        }
    }
};
DIALOG_STATE(Nav_SpellStreet)
} // namespace Speech
