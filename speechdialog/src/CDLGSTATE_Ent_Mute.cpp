/*
 * Mutes at once where res_HU_TALVIRON is not set. Where it is set, the mute intent is taken out of
 * the recognizer's result, and the dialog hands on to the next intent if one is left.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Ent_Mute;

// Silences the entertainment. Where the vehicle cannot, something else that was heard may be meant.
class CDLGSTATE_Ent_Mute : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static int resultType, otherwise;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                if (!status(res_HU_TALVIRON)) return to(DEFAULT);
                REQUEST(System_RemoveIntentFromResult, intent::Ent_Mute);
                FETCH((resultType, otherwise), System_Recognizer_Result);
                // A value below 1 means that no other intent is left. Default is then entered with
                // the status still set, and its REQUIRE turns the request down.
                if (otherwise < 1) return to(DEFAULT);
                HAND_ON(otherwise);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, MUTE)
            {
                REQUIRE(!status(res_HU_TALVIRON));
                REQUEST(Ent_Gen_Mute_Unmute, 2);
                CLOSE(phrase::Ent_Mute);
            }
        }
    }
};
DIALOG_STATE(Ent_Mute)
} // namespace Speech
