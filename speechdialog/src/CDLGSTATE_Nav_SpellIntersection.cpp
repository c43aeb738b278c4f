/*
 * Opens the input for spelling an intersection and listens for letters, provided that map data is
 * there and the navigation allows spelling at this point. The entry marks the input as spelled,
 * the checks follow, and a shared routine opens the input for the level it is given.
 */
#include "speechdialog/common/address.h"

namespace Speech
{
using namespace block::Nav_SpellIntersection;

// The intersection of a destination, spelled. What is spelled goes on in Nav_EnterIntersection.
class CDLGSTATE_Nav_SpellIntersection : public CDLGSTATE_DEFAULT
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

    // Opens the input of an intersection, if it can be spelled already.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool possible;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ADDRESS_ECEUS_SPELLING)
            {
                // Comes before the question whether spelling is possible, so missing map data is
                // dealt with on its own.
                REQUIRE_MAP_DATA();
                FETCH((possible), Nav_AddressInput_ECEUS_IsSpelling_Possible, INTERSECTION);
                if (possible) return again(FB_SPELL_REGION_CHECK);
                // Unlike for a city, no higher level is looked up and offered first: the dialog
                // simply closes.
                CLOSE(TXT_NOT_POSSIBLE_NOW);
            }
            BLOCK(SPELLING_INPUT_BLOCKS) SHARED(openSpellingInput, INTERSECTION);
        }
    }

    // Asks for the intersection, letter by letter.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_VOICEPAD_CLEAR)
            {
                // Emptied in a block of its own, ahead of the prompt, so SPELL_PROMPT can also be
                // entered alone to repeat the question.
                VOICE_PAD();
                return again(SPELL_PROMPT);
            }
            BLOCK(SPELL_PROMPT)
            {
                PROMPT(TXT_SPELL_INTERSECTION);
                GENERIC_START();
                return again(LISTEN);
            }
            BLOCK(LISTEN)
            {
                // Only the spelling group is listened for, without the basic commands.
                return listen(
                    {.groups = {{group::NAVIGATION_INTERSECTION_SPELL, 100}}, .help = {{1, TXT_HELP_SPELL_INTERSECTION}}});
            }
        }
    }
};
DIALOG_STATE(Nav_SpellIntersection)
} // namespace Speech
