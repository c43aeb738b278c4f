#include "speechdialog/common/list_paging.h"

namespace Speech
{
// "Previous page"
class CDLGSTATE_Disamb_PreviousPage : public CDLGSTATE_DEFAULT
{
    static constexpr ListPaging paging{
        .forward = false,
        .turned = FB_PAGE_TURNED_PREVIOUS,
        .flagSet = TXT_PREVIOUS_PAGE_FLAG_SET,
        .flagClear = TXT_PREVIOUS_PAGE_FLAG_CLEAR,
        .trafficMessage = FB_TRAFFIC_PREVIOUS,
    };

public:
    // The voice pad of the dialog that shows the list stays.
    CSpeechDlgCmd onPopupSet(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_POPUP_CLOSED) return EType::NO_TRANSITION;
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) SHARED(takePageCommand, paging);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PAGE_TURN_PREVIOUS, FB_PAGE_TURNED_PREVIOUS) SHARED(turnPage, paging);
    }
};
DIALOG_STATE(Disamb_PreviousPage)
} // namespace Speech
