#include "speechdialog/common/logbook.h"

namespace Speech
{
// The business partner whom the trip leads to, from the list.
class CDLGSTATE_Tvn_Logbook_Manage_Select_BusinessPartner : public CDLGSTATE_DEFAULT
{
    static constexpr LogbookName name{
        .kept = SLOT_LOGBOOK_PARTNER,
        .button = 3257,
        .question = phrase::Apps_Logbook_BusinessPartner,
        .open = FB_LOGBOOK_PARTNER_OPEN,
        .list = group::APPS_LOGBOOK_MANAGE_BUSINESSPARTNER,
        .heard = SLOT_RECOG_LOGBOOK_PARTNER,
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
DIALOG_STATE(Tvn_Logbook_Manage_Select_BusinessPartner)
} // namespace Speech
