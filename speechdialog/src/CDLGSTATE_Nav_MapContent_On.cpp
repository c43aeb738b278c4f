/*
 * Shows a layer on the map, or opens the screen of layers and asks which one. A spoken option goes
 * from the intent entry to the slot handler, which finds its setting in the table and leaves it in
 * m_layer for the default handler to switch on. The pre-action is the way in for callers without
 * an option, such as the map's control bar.
 */
#include "speechdialog/common/map.h"

namespace Speech
{
using namespace block::Nav_MapContent_On;

namespace
{
// One of the three region codings is enough.
bool asia() { return coded(CODING_NAV_REGION_CN) || coded(CODING_NAV_REGION_JPKR) || coded(CODING_NAV_REGION_JPKR_2); }

// This and the next setting switch the same layer; they differ only in the confirmation that is
// spoken.
constexpr Setting trafficInAsia{LAYER_TRAFFIC, TXT_MAP_TRAFFIC_ON};
constexpr Setting traffic{LAYER_TRAFFIC, phrase::Nav_TrafficEvents_On};

// Traffic has three rows here. A car coded for CN matches the first and gets LAYER_TRAFFIC with
// the Asian confirmation, one coded for ECEUS gets the same layer with the other sentence, and
// CODING_TRAFFIC_2 stands for a layer of its own. Satellite pictures are offered unless their
// status is set.
constexpr SettingOption menu[] = {
    {command::Nav_MapContent_ITSParkingLot, nullptr, {LAYER_PARKING_LOTS, TXT_PARKING_LOTS_ON}},
    {command::Nav_MapContent_OnlineSideroadParking,
     has<CODING_NAV_REGION_ECEUS>,
     {LAYER_SIDE_ROAD_PARKING, TXT_SIDE_ROAD_PARKING_ON}},
    {command::Nav_MapContent_POI, nullptr, {LAYER_PLACES, TXT_MAP_PLACES_ON}},
    {command::Nav_MapContent_RangeView, has<CODING_RANGE_VIEW>, {LAYER_RANGE_VIEW, TXT_RANGE_VIEW_ON}},
    {command::Nav_MapContent_SatellitePics,
     [] { return !status(res_HU_TALVIRON); },
     {LAYER_SATELLITE_PICTURES, TXT_SATELLITE_PICTURES_ON}},
    {command::Nav_MapContent_Weather, nullptr, {LAYER_WEATHER, TXT_MAP_WEATHER_ON}},
    {command::Nav_TrafficInfo_ShowFlowAndEventInMap, asia, trafficInAsia},
    {command::Nav_TrafficInfo_ShowFlowAndEventInMap, has<CODING_NAV_REGION_ECEUS>, traffic},
    {command::Nav_TrafficInfo_ShowFlowAndEventInMap, has<CODING_TRAFFIC_2>, {LAYER_TRAFFIC_2, TXT_MAP_TRAFFIC_ON}},
};
constexpr MapLayers layers{.onOff = ON, .menu = menu};
} // namespace

// Shows a layer on the map, or asks which one.
class CDLGSTATE_Nav_MapContent_On : public CDLGSTATE_DEFAULT
{
    Setting m_layer;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                takeOption();
                return to(PROCESS_SLOTINPUT);
            }
        }
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        // Listens again without setting the screen or repeating the question.
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(PRE_ACTION, LISTEN);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, OPEN_SCREEN)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_MAP_CONTENT, 0, 0);
                PROMPT(TXT_WHICH_MAP_CONTENT);
                // Listening is a block of its own so that push-to-talk can enter it directly.
                return again(LISTEN);
            }
            BLOCK(LISTEN) return listen(mapCommands(TXT_WHICH_MAP_CONTENT));
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_MAPCONTENT_TRAFFIC)
            {
                // Chooses by asia() alone: every other region gets the general confirmation, even
                // if the condition of its table row would not hold.
                m_layer = asia() ? trafficInAsia : traffic;
                return to(DEFAULT);
            }
            BLOCK(FB_ENTRY, FB_MAPCONTENT_SELECTED) SHARED(chooseMapLayer, layers, m_layer);
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        // The same shared flow as for switching off; ON comes from layers, so the two dialogs
        // differ in their tables and not in their steps.
        return switchMapLayer(step, block, layers, m_layer);
    }
};
DIALOG_STATE(Nav_MapContent_On)
} // namespace Speech
