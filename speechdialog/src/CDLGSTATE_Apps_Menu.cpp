#include "speechdialog/common/apps.h"

namespace Speech
{
// Starts the app that the driver has named.
class CDLGSTATE_Apps_Menu : public CDLGSTATE_DEFAULT
{
    static constexpr int STREAMVALE = 131;

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                return listen({
                    .groups = {{group::APPS_MENU, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_WHICH_APP}},
                });
            }
        }
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                move(SLOT_RECOG_APP_ID, SLOT_APP_ID);
                move(SLOT_RECOG_APP_TEXT, SLOT_APP_TEXT);
                move(SLOT_RECOG_APP_NAME, SLOT_APP_NAME);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                if (number(SLOT_APP_ID) == STREAMVALE || text(SLOT_APP_NAME) == "Stream Vale")
                    return to(dialog::Ent_Streamvale, PRE_ACTION);
                REQUEST(Xcap_Apps_Action, number(SLOT_APP_ID), text(SLOT_APP_NAME));

                if (!text(SLOT_APP_NAME).empty()) CLOSE_WITH_APP(text(SLOT_APP_NAME));
                if (!text(SLOT_APP_TEXT).empty()) CLOSE_WITH_APP(text(SLOT_APP_TEXT));
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_ONLINE_MENU, 0, 0);
                CLOSE(phrase::Apps_ShowTravonetMenu);
            }
        }
    }
};
DIALOG_STATE(Apps_Menu)
} // namespace Speech
