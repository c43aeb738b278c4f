#include "speechdialog/common/logbook.h"

namespace Speech
{
// The current trip in the logbook. Asks whether the driver wants to change it, and listens for what.
class CDLGSTATE_Tvn_Logbook_Manage : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT) return to(DEFAULT, FB_LOGBOOK_MANAGE_LISTEN);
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
                REQUIRE_RECORDED_TRIP();
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_LOGBOOK_MENU, BUTTON_MANAGE_TRIP, 0);
                PROMPT(TXT_TRIP_OPENED);
                PROMPT(phrase::Apps_Logbook_ModifyData);
                return listen({
                    .intents = {{intent::Gen_Confirm, to(dialog::Tvn_Logbook_Manage_ModifyData, DEFAULT)},
                                {intent::Gen_Negate, to(dialog::Cancel, DEFAULT)}},
                    .groups = {{group::APPS_LOGBOOK_MANAGE, 50},
                               {group::QUESTION_FOR_YES_OR_NO, 100},
                               {group::BASIC_COMMANDS, 1},
                               {group::APPS_LOGBOOK, 50}},
                    .help = {{1, TXT_HELP_TRIP}},
                });
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                PROMPT(TXT_WHAT_ABOUT_TRIP);
                return again(FB_LOGBOOK_MANAGE_LISTEN);
            }
            BLOCK(FB_LOGBOOK_MANAGE_LISTEN)
            {
                return listen({
                    .intents = {{intent::Gen_NewEntry, again(FB_ENTRY)}},
                    .groups = {{group::APPS_LOGBOOK_MANAGE, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_TRIP}},
                });
            }
        }
    }
};
DIALOG_STATE(Tvn_Logbook_Manage)
} // namespace Speech
