/*
 * Requests that the sound be turned on again and confirms it, provided that one status is not set.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Ent_Unmute;

// Gives the entertainment its sound back.
class CDLGSTATE_Ent_Unmute : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, UNMUTE)
            {
                // Stands before the request, so nothing is changed while this status is set.
                REQUIRE(!status(res_HU_TALVIRON));
                REQUEST(Ent_Gen_Mute_Unmute, 1);
                // The confirmation follows the request.
                CLOSE(phrase::Ent_Unmute);
            }
        }
    }
};
DIALOG_STATE(Ent_Unmute)
} // namespace Speech
