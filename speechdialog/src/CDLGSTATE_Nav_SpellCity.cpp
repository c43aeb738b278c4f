/*
 * Opens the input for spelling a city and listens for letters. If spelling is not possible yet, it
 * finds out whether a higher level of the address is missing and sends the driver there first;
 * only when that is not the reason does it close. A shared routine, also given the level, does the
 * opening.
 */
#include "speechdialog/common/address.h"

namespace Speech
{
using namespace block::Nav_SpellCity;

// The city of a destination, spelled. What is spelled goes on in Nav_EnterCity.
class CDLGSTATE_Nav_SpellCity : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_2)
            {
                // Set before anything is checked, so it stays 1 even if spelling turns out not to
                // be possible.
                setFlag(dyn_Nav_Destinput_Spelling, 1);
                return to(PRE_ACTION);
            }
        }
    }

    // Opens the input of a city, if it can be spelled already.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool possible;
        static Text province, levelAbove;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, POSSIBLE_CHECK)
            {
                FETCH((possible), Nav_AddressInput_ECEUS_IsSpelling_Possible, CITY);
                // This block is not written out here; it is left to the shared blocks at the end
                // of the method.
                if (possible) return again(FB_SPELL_REGION_CHECK);
                return again(NOT_POSSIBLE);
            }
            BLOCK(NOT_POSSIBLE)
            {
                // Chinese addresses need a province first, others a state where stateMissing()
                // says so. The two are fetched by different requests, so the market must be known
                // before asking.
                if (chineseAddresses())
                {
                    FETCH((province), Nav_AddressInput_GetAddressPart_CN, PROVINCE);
                    if (province.empty()) return enterFirst(dyn_Navi_Enterfirst_Province);
                }
                else
                {
                    FETCH((levelAbove), Nav_AddressInput_ECEUS_GetAddressPart, LEVEL_ABOVE_CITY);
                    if (stateMissing(levelAbove)) return enterStateFirst();
                }
                // Reached only when the higher level is not what is missing, so there is nothing
                // the driver could be asked to enter first.
                CLOSE(TXT_NOT_POSSIBLE_NOW);
            }
            BLOCK(SPELLING_INPUT_BLOCKS) SHARED(openSpellingInput, CITY);
        }
    }

    // Asks for the city, letter by letter.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_VOICEPAD_CLEAR)
            {
                // Empties the pad, so that proposals of an earlier dialog do not stay beside the
                // question for letters.
                VOICE_PAD();
                return again(SPELL_PROMPT);
            }
            BLOCK(SPELL_PROMPT)
            {
                PROMPT(TXT_SPELL_CITY);
                GENERIC_START();
                return again(FB_CITY_LISTEN);
            }
            BLOCK(FB_CITY_LISTEN)
            {
                return listen(
                    {.groups = {{group::NAVIGATION_CITY_SPELL, 100}},
                     .help = {{1, coded(CODING_SPEECH_VARIANT_66) ? TXT_HELP_SPELL_CITY_66 : TXT_HELP_SPELL_CITY}}});
            }
        }
    }
};
DIALOG_STATE(Nav_SpellCity)
} // namespace Speech
