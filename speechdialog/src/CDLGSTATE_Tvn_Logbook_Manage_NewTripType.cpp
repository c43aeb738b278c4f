#include "speechdialog/common/logbook.h"

namespace Speech
{
// A type of trip that the logbook does not know yet, dictated.
class CDLGSTATE_Tvn_Logbook_Manage_NewTripType : public CDLGSTATE_DEFAULT
{
    static constexpr LogbookName name{
        .kept = SLOT_LOGBOOK_TRIPTYPE,
        .button = 3256,
        .question = phrase::Apps_Logbook_SelectJourneyType,
        .open = FB_LOGBOOK_TRIPTYPE_OPEN,
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        return enterName(step, block, name);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override { return askForName(step, block, name); }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override { return createName(step, block, name); }
};
DIALOG_STATE(Tvn_Logbook_Manage_NewTripType)
} // namespace Speech
