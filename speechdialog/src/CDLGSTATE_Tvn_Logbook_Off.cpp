#include "speechdialog/common/logbook.h"

namespace Speech
{
// Switches the logbook off.
class CDLGSTATE_Tvn_Logbook_Off : public CDLGSTATE_DEFAULT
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
            BLOCK(FB_ENTRY, FB_LOGBOOK_SERVICE_CHECK)
            {
                REQUIRE(status(res_SERVICES_TOL_ISSUPPORTED));
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override { return switchLogbook(step, block, OFF); }
};
DIALOG_STATE(Tvn_Logbook_Off)
} // namespace Speech
