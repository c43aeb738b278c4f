#include "logbook.h"

namespace Speech
{
// The business partner whom the trip leads to, from the list.
class CDLGSTATE_Tvn_Logbook_Manage_Select_BusinessPartner : public CDLGSTATE_DEFAULT
{
    static constexpr LogbookName name{
        .heard = SLOT_RECOG_LOGBOOK_PARTNER,
        .name = SLOT_LOGBOOK_PARTNER,
        .button = 3257,
        .question = phrase::Apps_Logbook_BusinessPartner,
        .open = FB_LOGBOOK_PARTNER_OPEN,
        .list = group::APPS_LOGBOOK_MANAGE_BUSINESSPARTNER,
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_LOGBOOK_SELECTION_SLOT)
            return count(SLOT_RECOG_ENTRY_ID) ? to(PROCESS_SLOTINPUT) : to(PRE_ACTION);
        }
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
