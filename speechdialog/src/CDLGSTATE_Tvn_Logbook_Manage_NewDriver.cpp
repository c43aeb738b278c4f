#include "speechdialog/common/logbook.h"

namespace Speech
{
// A driver whom the logbook does not know yet, dictated.
class CDLGSTATE_Tvn_Logbook_Manage_NewDriver : public CDLGSTATE_DEFAULT
{
    static constexpr LogbookName name{
        .kept = SLOT_LOGBOOK_DRIVER,
        .button = 3255,
        .question = phrase::Apps_Logbook_SelectDriver,
        .open = FB_LOGBOOK_DRIVER_OPEN,
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        return enterName(step, block, name);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override { return askForName(step, block, name); }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override { return createName(step, block, name); }
};
DIALOG_STATE(Tvn_Logbook_Manage_NewDriver)
} // namespace Speech
