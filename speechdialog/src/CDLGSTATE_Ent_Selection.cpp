#include "CDLGSTATE_DEFAULT.h"
#include "speechdialog/common/menus.h"

namespace Speech
{
// The entertainment menu.
class CDLGSTATE_Ent_Selection : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                PREFER_HELP_PAGE(FB_HELP_PAGE_MEDIA);
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_ENT_MENU, 0, 0);
                VOICE_PAD(TXT_FM_RADIO, coded(CODING_MEDIA) ? TXT_PAD_MEDIA : TXT_PAD_MEDIA_NO_COLLECTION);
                PROMPT(phrase::Ent_ShowMediaMenu);
                if (!status(res_SPEECHMODE_SHORT_ACTIVE)) PROMPT(TXT_MEDIA_SOURCE_QUESTION);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENT_SOURCE_LISTEN) return listen(entertainmentMenu());
    }
};
DIALOG_STATE(Ent_Selection)
} // namespace Speech
