#include "speechdialog/common/logbook.h"

namespace Speech
{
using namespace block::Tvn_Logbook_DeleteAllData;

// Deletes the whole logbook, if the driver is sure.
class CDLGSTATE_Tvn_Logbook_DeleteAllData : public CDLGSTATE_DEFAULT
{
    enum
    {
        // HMI_GC_LOGBOOK_MENU
        BUTTON_DELETE_ALL = 3252,
        // HMI_GC_DELETE_LOGBOOK
        BUTTON_DELETE = 3294,
        BUTTON_KEEP = 3295,
    };

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(DEFAULT, LISTEN);
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                REQUIRE_READY_LOGBOOK();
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
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_LOGBOOK_MENU, BUTTON_DELETE_ALL, 0);
                return again(FB_POPUP_QUESTION_PROMPT);
            }
            BLOCK(FB_POPUP_QUESTION_PROMPT)
            {
                PROMPT(TXT_DELETE_LOGBOOK_QUESTION);
                return again(LISTEN);
            }
            BLOCK(LISTEN)
            {
                return listen({
                    .intents = {{intent::Gen_Confirm, to(POST_ACTION)},
                                {intent::Gen_Negate, to(POST_ACTION, KEEP)},
                                {intent::Gen_Cancel, to(POST_ACTION, KEEP)},
                                {intent::Gen_NewEntry, again(FB_POPUP_QUESTION_PROMPT)}},
                    .groups = {{group::QUESTION_FOR_YES_OR_NO, 100}, {group::BASIC_COMMANDS, 50}, {group::APPS_LOGBOOK, 50}},
                    .help = {{1, TXT_DELETE_LOGBOOK_QUESTION}},
                });
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_DELETE_LOGBOOK, BUTTON_DELETE, 0);
                CLOSE(TXT_LOGBOOK_DELETED);
            }
            BLOCK(KEEP)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_DELETE_LOGBOOK, BUTTON_KEEP, 0);
                CLOSE(TXT_CANCEL);
            }
        }
    }
};
DIALOG_STATE(Tvn_Logbook_DeleteAllData)
} // namespace Speech
