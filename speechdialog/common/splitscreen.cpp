#include "splitscreen.h"
#include "settings.h"

namespace Speech
{
namespace
{
// The options of the map on the split screen
constexpr struct
{
    command::Id command;
    bool (*possible)();
    int option;
    int switchedOn, switchedOff; // texts
} mapOptions[] = {
    {command::Splitscreen_Content_TrafficOnMap,
     [] { return coded(CODING_TRAFFIC_2) || (coded(CODING_TRAFFIC) && coded(CODING_NAV_DEST_INPUT)); }, 9318,
     TXT_SPLITSCREEN_TRAFFIC_ON, TXT_SPLITSCREEN_TRAFFIC_OFF},
    {command::Splitscreen_MapOption_AutoScale, nullptr, 4286, TXT_SPLITSCREEN_AUTO_SCALE_ON, phrase::Nav_MapAutoScale_Off},
    {command::Splitscreen_MapOption_RangeView, has<CODING_RANGE_VIEW>, 4284, TXT_RANGE_VIEW_ON, TXT_RANGE_VIEW_OFF},
    {command::Splitscreen_MapOption_TrafficEvents, [] { return coded(CODING_TRAFFIC) && !coded(CODING_NAV_DEST_INPUT); },
     6144, TXT_SPLITSCREEN_TRAFFIC_EVENTS_ON, TXT_SPLITSCREEN_TRAFFIC_EVENTS_OFF},
    {command::Splitscreen_MapOption_TrafficFlow, [] { return coded(CODING_TRAFFIC) && coded(CODING_TRAFFIC_2); }, 4285,
     TXT_SPLITSCREEN_TRAFFIC_FLOW_ON, TXT_SPLITSCREEN_TRAFFIC_FLOW_OFF},
};
} // namespace

Listening splitscreenContents()
{
    return {
        .groups = {{group::SPLITSCREEN_CONTENT, 100}, {group::BASIC_COMMANDS, 50}},
        .help = {{1, TXT_WHICH_SPLITSCREEN_CONTENT}},
    };
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::askForMapOption(unsigned short& step, EFunctionBlocks block)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
        {
            if (count(SLOT_RECOG_ENTRY_ID)) return to(PROCESS_SLOTINPUT);
            REQUIRE_SPLITSCREEN(HMI_Splitscreen_Activation, true);
            REQUEST(HMI_GraphicalContext_Set, HMI_GC_SPLITSCREEN, 0, 0, 0);
            if (draw(2) == 1)
                VOICE_PAD(TXT_SPLITSCREEN_TIME, TXT_SPLITSCREEN_MAP_DIRECTION_2);
            else
                VOICE_PAD(TXT_SPLITSCREEN_MAP_DIRECTION_1, TXT_PAD_SPLITSCREEN);
            PROMPT(TXT_WHICH_SPLITSCREEN_CONTENT);
            return listen(splitscreenContents());
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::chooseMapOption(unsigned short& step, EFunctionBlocks block, OnOff onOff, Setting& chosen)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_MAP_OPTION_SLOT)
        {
            takeOption();
            if (const auto* named = offered(mapOptions, option()); named && !status(res_HU_TALVIRON))
            {
                chosen = {named->option, onOff == ON ? named->switchedOn : named->switchedOff};
                return to(DEFAULT, FB_MAP_OPTION_SET);
            }
            REQUIRE(!isListed(mapOptions, option()));
            return to(PRE_ACTION);
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::switchMapOption(unsigned short& step, EFunctionBlocks block, OnOff onOff,
                                                 const Setting& chosen)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_MAP_OPTION_SET)
        {
            REQUEST(HMI_SplitScreen_MapOption, onOff, chosen.value);
            CLOSE(chosen.confirmation);
        }
    }
}
} // namespace Speech
