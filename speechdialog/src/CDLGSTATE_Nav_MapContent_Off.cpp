/*
 * Takes a layer off the map by voice. A table ties each command to a condition and to a setting,
 * which is the layer and its confirmation. The intent entry takes the spoken option, the slot
 * handler finds its setting and leaves it in m_layer, and the default handler switches that layer
 * off.
 */
#include "speechdialog/common/map.h"

namespace Speech
{
namespace
{
constexpr Setting traffic{LAYER_TRAFFIC, TXT_MAP_TRAFFIC_OFF};

// A nullptr stands for a command without a condition. Traffic has two rows, because its condition
// decides between LAYER_TRAFFIC and LAYER_TRAFFIC_2; add a variant as a further row with its own
// condition.
constexpr SettingOption menu[] = {
    {command::Nav_MapContent_ITSParkingLot, has<CODING_TRAFFIC_2>, {LAYER_PARKING_LOTS, TXT_PARKING_LOTS_OFF}},
    {command::Nav_MapContent_OnlineSideroadParking,
     has<CODING_NAV_REGION_ECEUS>,
     {LAYER_SIDE_ROAD_PARKING, TXT_SIDE_ROAD_PARKING_OFF}},
    {command::Nav_MapContent_POI, nullptr, {LAYER_PLACES, TXT_MAP_PLACES_OFF}},
    {command::Nav_MapContent_RangeView, has<CODING_RANGE_VIEW>, {LAYER_RANGE_VIEW, TXT_RANGE_VIEW_OFF}},
    {command::Nav_MapContent_SatellitePics,
     [] { return !status(res_HU_TALVIRON); },
     {LAYER_SATELLITE_PICTURES, TXT_SATELLITE_PICTURES_OFF}},
    {command::Nav_MapContent_Weather, nullptr, {LAYER_WEATHER, TXT_MAP_WEATHER_OFF}},
    {command::Nav_TrafficInfo_ShowFlowAndEventInMap, trafficIsLayer, traffic},
    {command::Nav_TrafficInfo_ShowFlowAndEventInMap, has<CODING_TRAFFIC_2>, {LAYER_TRAFFIC_2, TXT_MAP_TRAFFIC_OFF}},
};
constexpr MapLayers layers{.onOff = OFF, .menu = menu};
} // namespace

// Takes a layer off the map.
class CDLGSTATE_Nav_MapContent_Off : public CDLGSTATE_DEFAULT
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

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            // Entered by name for traffic: it sets the layer without a spoken option and without
            // the conditions of the table.
            BLOCK(FB_MAPCONTENT_TRAFFIC)
            {
                m_layer = traffic;
                return to(DEFAULT);
            }
            BLOCK(FB_ENTRY, FB_MAPCONTENT_SELECTED) SHARED(chooseMapLayer, layers, m_layer);
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        // Step and block are handed on, so the shared function runs as the flow of this handler.
        // It relies on m_layer, which the slot handler must have set.
        return switchMapLayer(step, block, layers, m_layer);
    }
};
DIALOG_STATE(Nav_MapContent_Off)
} // namespace Speech
