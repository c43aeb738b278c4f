#include "speechdialog/common/logbook.h"

namespace Speech
{
// The driver of the trip, from the list.
class CDLGSTATE_Tvn_Logbook_Manage_Select_Driver : public CDLGSTATE_DEFAULT
{
    static constexpr LogbookName name{
        .kept = SLOT_LOGBOOK_DRIVER,
        .button = 3255,
        .question = phrase::Apps_Logbook_SelectDriver,
        .open = FB_LOGBOOK_DRIVER_OPEN,
        .list = group::APPS_LOGBOOK_MANAGE_DRIVER,
        .heard = SLOT_RECOG_LOGBOOK_DRIVER,
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        return enterName(step, block, name);
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        return takeListedName(step, block, name);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override { return askForName(step, block, name); }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override { return selectName(step, block, name); }
};
DIALOG_STATE(Tvn_Logbook_Manage_Select_Driver)
} // namespace Speech
