#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Ent_CDSave_Cancel;

// Stops copying the disc.
class CDLGSTATE_Ent_CDSave_Cancel : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, STOP)
            {
                if (!status(res_CD_SAVING_RUNNING)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                REQUEST(Ent_SaveCD_Abort);
                CLOSE(TXT_CD_SAVING_STOPPED);
            }
        }
    }
};
DIALOG_STATE(Ent_CDSave_Cancel)
} // namespace Speech
