#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Leaves the entry of a destination to the people of the vehicle's assistance service.
class CDLGSTATE_Nav_QORAssistAddressEntry : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen, menu, entry;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION));

                FETCH_SCREEN(screen);
                if (screen == HMI_GC_NEW_DESTINATION || screen == HMI_GC_ADD_DESTINATION)
                    return to(dialog::Tvn_ConciergeService, PRE_ACTION);
                return again(FB_ASSIST_MENU_ENTRY);
            }
            BLOCK(FB_ASSIST_MENU_ENTRY)
            {
                FETCH_SCREEN(screen);
                menu = screen == HMI_GC_ONLINE_MENU ? HMI_GC_ONLINE_MENU : HMI_GC_COM_MENU;
                entry = screen == HMI_GC_ONLINE_MENU ? 6306 : 521;
                REQUIRE_ENTRY(menu, entry);
                ACTIVATE(menu, entry);
                PROMPT(phrase::Car_ShowQORAssist);
                return again(FB_ASSIST_QUESTION);
            }
            BLOCK(FB_ASSIST_QUESTION)
            {
                PROMPT(TXT_WHAT_TO_DO);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ASSIST_LISTEN)
            {
                return listen({
                    .intents = {{intent::Gen_NewEntry, to(PRE_ACTION, FB_ASSIST_QUESTION)}},
                    .groups = {{group::COM_QORASSISTANCE, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_WHAT_TO_DO}},
                });
            }
        }
    }
};
DIALOG_STATE(Nav_QORAssistAddressEntry)
} // namespace Speech
