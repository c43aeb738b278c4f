#include "speechdialog/common/phone.h"

namespace Speech
{
using namespace block::Tvn_ConciergeService;

// Calls the concierge service. Among the online messages, the driver wants to see those of the concierge.
class CDLGSTATE_Tvn_ConciergeService : public CDLGSTATE_DEFAULT
{
    static constexpr int MESSAGES_OF_CONCIERGE = 3;
    static constexpr int ENTRY_CONCIERGE = 1119; // of HMI_GC_ONLINE_MENU

    int m_screen = 0, m_button = 0;

    static int conciergeButtonOf(int screen)
    {
        switch (screen)
        {
            case HMI_GC_NEW_DESTINATION: return coded(CODING_NAV_REGION_ECEUS) ? 4232 : 7666;
            case HMI_GC_ADD_DESTINATION: return 6062;
            default: return 0;
        }
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool inMessages;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                FETCH((inMessages), HMI_GraphicalContext_InParentList, HMI_GC_QOR_MESSAGES_LIST);
                if (!inMessages) return again(FB_CONCIERGE_CHECK);
                set(SLOT_MESSAGE_TYPE, MESSAGES_OF_CONCIERGE);
                return to(dialog::Com_Messages_QORMessages_Filter, DEFAULT, FB_MESSAGE_FILTER_PROMPT);
            }
            BLOCK(FB_CONCIERGE_CHECK)
            {
                if (!status(res_SERVICES_AKD_CONCIERGE_ISAVAILABLE)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                FETCH_SCREEN(m_screen);
                m_button = conciergeButtonOf(m_screen);
                return m_button ? to(DEFAULT) : to(DEFAULT, ACTIVATE_ENTRY);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                START_CALL(HMI_GraphicalContext_Execute, m_screen, m_button, 0);
                return to(POST_ACTION);
            }
            BLOCK(ACTIVATE_ENTRY)
            {
                START_CALL(HMI_MenuEntry_Activate, HMI_GC_ONLINE_MENU, ENTRY_CONCIERGE);
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                PROMPT(phrase::Phone_ConciergeService);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Tvn_ConciergeService)
} // namespace Speech
