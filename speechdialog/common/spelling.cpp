#include "spelling.h"

namespace Speech
{
CSpeechDlgCmd CDLGSTATE_DEFAULT::openSpellingInput(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps,
                                                   int part)
{
    FLOW(step, hostSteps)
    {
        BLOCK(FB_SPELL_REGION_CHECK)
        {
            if (coded(CODING_NAV_REGION_ECEUS)) return again(FB_SPELL_ECEUS_SWITCH);
            if (coded(CODING_NAV_REGION_CN)) return again(FB_SPELL_CN_SWITCH);
            if (coded(CODING_NAV_REGION_JPKR) || coded(CODING_NAV_REGION_JPKR_2)) return again(FB_SPELL_JP_SWITCH);
            CLOSE(TXT_NOT_POSSIBLE_NOW);
        }
        BLOCK(FB_SPELL_ECEUS_SWITCH)
        {
            SWITCH_INPUT(Nav_AddressInput_ECEUS_SwitchToDestinationInput, part);
            return to(DEFAULT);
        }
        BLOCK(FB_SPELL_CN_SWITCH)
        {
            SWITCH_INPUT(Nav_AddressInput_CN_SwitchToDestinationInput, part);
            return to(DEFAULT);
        }
        BLOCK(FB_SPELL_JP_SWITCH)
        {
            SWITCH_INPUT(Nav_AddressInput_JP_SwitchToDestinationInput);
            return to(DEFAULT);
        }
    }
    STEPS_ARE(SPELLING_INPUT_STEPS);
}
} // namespace Speech
