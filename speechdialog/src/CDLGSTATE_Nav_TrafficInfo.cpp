#include "speechdialog/common/map.h"
#include "speechdialog/common/options.h"

namespace Speech
{
using namespace block::Nav_TrafficInfo;

namespace
{
// The views that open behind a button
constexpr struct
{
    command::Id command;
    bool (*possible)();
    MenuEntry entry;
} views[] = {
    {command::Nav_MapInfo_TrafficInfo_Delay, nullptr, {HMI_GC_MAP_CONTROL_BAR, 877, TXT_TRAFFIC_DELAY}},
    {command::Nav_MapInfo_TrafficInfo_FlowMaps, nullptr, {HMI_GC_TRAFFIC_MESSAGES, 3170, TXT_TRAFFIC_FLOW_MAPS}},
    {command::Nav_MapInfo_TrafficInfo_RecommendedBypass,
     [] { return status(res_TIDetourAvailable) || status(res_OnlineRouteProposal); },
     {HMI_GC_TRAFFIC_MESSAGES, 2260, TXT_RECOMMENDED_BYPASS}},
};
} // namespace

// Opens a view of the traffic, or asks which one.
class CDLGSTATE_Nav_TrafficInfo : public CDLGSTATE_DEFAULT
{
    MenuEntry m_view;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(PRE_ACTION, LISTEN);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int messages;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                return count(SLOT_RECOG_TRAFFIC_VIEW) ? to(PROCESS_SLOTINPUT) : again(ASK_WHICH);
            }
            BLOCK(ASK_WHICH)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_TRAFFIC_MESSAGES, 0, 0);
                ASK_FOR((messages), Nav_TrafficInfoDetails_MessageCount_Get);
                if (resultCode() == RESULT_NO_MESSAGES) CLOSE(phrase::Nav_InquireTrafficInfo);
                if (resultCode() == RESULT_MESSAGES_NOT_READY) CLOSE(TXT_NOT_READY);
                CHECK();
                if (messages == 0) CLOSE(phrase::Nav_InquireTrafficInfo);
                PROMPT(TXT_WHICH_TRAFFIC_VIEW);
                return again(LISTEN);
            }
            BLOCK(LISTEN) return listen(mapCommands(TXT_WHICH_TRAFFIC_VIEW));
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TAKE_VIEW)
            {
                takeOption();
                if (option() == command::Nav_MapInfo_TrafficInfo_Overview)
                {
                    clear(SLOT_LIST_LINE); // of an earlier list: no message has been chosen yet
                    return to(dialog::Nav_TrafficInfo_Details, PRE_ACTION);
                }
                if (const auto* view = offered(views, option()))
                {
                    m_view = view->entry;
                    return to(DEFAULT);
                }
                if (isListed(views, option())) CLOSE(TXT_NO_RECOMMENDED_BYPASS);
                return to(PRE_ACTION, ASK_WHICH);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_BUTTON_CHECK)
            {
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, m_view.screen, m_view.button, 0);
                REQUIRE(enabled);
                REQUEST(HMI_GraphicalContext_Execute, m_view.screen, m_view.button, 0);
                PROMPT(m_view.confirmation);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Nav_TrafficInfo)
} // namespace Speech
