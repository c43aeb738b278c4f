#include "logbook.h"

namespace Speech
{
// The type of the trip, from the list.
class CDLGSTATE_Tvn_Logbook_Manage_Select_TripType : public CDLGSTATE_DEFAULT
{
    static constexpr LogbookName name{
        .heard = SLOT_RECOG_LOGBOOK_TRIPTYPE,
        .name = SLOT_LOGBOOK_TRIPTYPE,
        .button = 3256,
        .question = phrase::Apps_Logbook_SelectJourneyType,
        .open = FB_LOGBOOK_TRIPTYPE_OPEN,
        .list = group::APPS_LOGBOOK_MANAGE_JOURNEYTYPE,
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
DIALOG_STATE(Tvn_Logbook_Manage_Select_TripType)
} // namespace Speech
