/*
 * Opens the sport display in a vehicle that is coded for it and confirms it aloud, after
 * onPreAction has checked the conditions.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// The sport instruments.
class CDLGSTATE_VoZ_Kinora_InstrumentsOfSport : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                // Both conditions are tested here and not again in onDefault, so a jump straight
                // to DEFAULT would open the screen without them.
                REQUIRE(coded(CODING_SPORT_DISPLAY));
                if (inEntertainmentMode()) CLOSE(TXT_NOT_POSSIBLE_NOW);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_SPORT_DISPLAY_OPEN)
            {
                // Requested before the closing prompt, which ends the dialogue.
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_SPORT_DISPLAY, 0, 0);
                CLOSE(TXT_SPORT_DISPLAY);
            }
        }
    }
};
DIALOG_STATE(VoZ_Kinora_InstrumentsOfSport)
} // namespace Speech
