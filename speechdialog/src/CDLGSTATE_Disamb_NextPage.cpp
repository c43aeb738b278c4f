#include "speechdialog/common/list_paging.h"

namespace Speech
{
// "Next page"
class CDLGSTATE_Disamb_NextPage : public CDLGSTATE_DEFAULT
{
    static constexpr ListPaging paging{
        .forward = true,
        .turned = FB_PAGE_TURNED_NEXT,
        .flagSet = TXT_NEXT_PAGE_FLAG_SET,
        .flagClear = TXT_NEXT_PAGE_FLAG_CLEAR,
        .trafficMessage = FB_TRAFFIC_NEXT,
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
        FLOW(step) BLOCK(FB_ENTRY, FB_PAGE_TURN_NEXT, FB_PAGE_TURNED_NEXT) SHARED(turnPage, paging);
    }
};
DIALOG_STATE(Disamb_NextPage)
} // namespace Speech
