#include "speechdialog/common/menus.h"
#include "speechdialog/common/options.h"

namespace Speech
{
// The menu of the online services, or an entry of it that the driver has named.
class CDLGSTATE_Tvn_Selection : public CDLGSTATE_DEFAULT
{
    static constexpr int ENTRY_MESSAGES = 6308;

    MenuEntry m_entry;

    CSpeechDlgCmd open(const MenuEntry& entry)
    {
        m_entry = entry;
        return to(DEFAULT);
    }
    CSpeechDlgCmd openMenu()
    {
        return open({.screen = HMI_GC_ONLINE_MENU, .confirmation = int(phrase::Apps_ShowTravonetMenu), .listens = true});
    }

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT, FB_ONLINE_MENU_LISTEN);
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT) return count(SLOT_RECOG_ENTRY_ID) ? to(PROCESS_SLOTINPUT) : openMenu();
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                takeOption();
                if (option() == command::Com_ACall)
                {
                    REQUIRE(coded(CODING_SPEECH_BACKEND));
                    if (!status(res_SERVICES_ACALL_CANACTIVATE) || !status(res_SERVICES_ACALL_ISAVAILABLE) ||
                        status(res_TELEPHONE_AT_LEAST_ONE_ACTIVE_CALL))
                        CLOSE(TXT_NOT_POSSIBLE_NOW);
                    return open({.screen = HMI_GC_A_CALL, .confirmation = TXT_A_CALL});
                }
                if (option() == command::Com_Travonet_Messages)
                {
                    REQUIRE_ENTRY(HMI_GC_ONLINE_MENU, ENTRY_MESSAGES);
                    REQUEST(HMI_MenuEntry_Activate, HMI_GC_ONLINE_MENU, ENTRY_MESSAGES);
                    PROMPT(TXT_ONLINE_MESSAGES);
                    ACKNOWLEDGE();
                }
                return openMenu();
            }
            BLOCK(FB_ONLINE_SELECTION_FROM_CONFIG)
            return open({.screen = HMI_GC_PERSONAL_ONLINE_MENU, .confirmation = TXT_PAD_PERSONALIZE_MENU});
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ONLINE_MENU_OPEN)
            {
                REQUEST(HMI_GraphicalContext_Set, m_entry.screen, 0, 0);
                CLOSE_UNLESS_LISTENING(m_entry);
                return again(FB_ONLINE_MENU_LISTEN);
            }
            BLOCK(FB_ONLINE_MENU_LISTEN) return listen(onlineMenu());
        }
    }
};
DIALOG_STATE(Tvn_Selection)
} // namespace Speech
