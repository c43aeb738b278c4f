#include "speechdialog/common/logbook.h"

namespace Speech
{
// The purpose of the trip, dictated.
class CDLGSTATE_Tvn_Logbook_Manage_Select_Purpose : public CDLGSTATE_DEFAULT
{
    static constexpr LogbookName name{
        .kept = SLOT_LOGBOOK_PURPOSE,
        .button = 3258,
        .question = phrase::Apps_Logbook_Purpose,
        .open = FB_LOGBOOK_PURPOSE_OPEN,
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        return enterName(step, block, name);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override { return askForName(step, block, name); }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override { return selectName(step, block, name); }
};
DIALOG_STATE(Tvn_Logbook_Manage_Select_Purpose)
} // namespace Speech
