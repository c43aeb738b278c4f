#pragma once
#include "settings.h"
#include "splitscreen.h"
#include <span>

// What the dialogs share that change the map.

namespace Speech
{
// What can be said about the map. The question that the driver has been asked is the help, too.
Listening mapCommands(TextId question);

// The layers that can be switched on, or those that can be switched off. The dialog of one gives these blocks of its handler
// to CDLGSTATE_DEFAULT::chooseMapLayer and keeps FB_MAPCONTENT_TRAFFIC, by which others switch the traffic:
//
//     BLOCK(FB_ENTRY, FB_MAPCONTENT_SELECTED) SHARED(chooseMapLayer, layers, m_layer);
struct MapLayers
{
    OnOff onOff;
    std::span<const SettingOption> menu;
};

enum MapLayer : int
{
    LAYER_RANGE_VIEW = 947,
    LAYER_WEATHER = 950,
    LAYER_SATELLITE_PICTURES = 951,
    LAYER_PLACES = 1422,
    LAYER_TRAFFIC = 1746,
    LAYER_PARKING_LOTS = 7279,
    LAYER_SIDE_ROAD_PARKING = 8050,
    LAYER_TRAFFIC_2 = 9327,
};

enum TrafficKind : int
{
    TRAFFIC_FLOW = 948,
    TRAFFIC_EVENTS = 949,
};

// In some regions, traffic information is a layer.
inline bool trafficIsLayer() { return coded(CODING_NAV_REGION_CN) || coded(CODING_NAV_REGION_JPKR); }

// How a kind of it is switched on the map
struct TrafficDisplay
{
    OnOff onOff;
    TrafficKind kind;
    TextId confirmation;
    bool (*isLayer)() = trafficIsLayer;
};
} // namespace Speech

// Ends the dialog's work when something has changed on the map. On the screen for its content, the focus moves to the right.
#define FINISH_MAP_CHANGE()                                                                                                 \
    do                                                                                                                      \
    {                                                                                                                       \
        static int screen;                                                                                                  \
        ASK_FOR((screen), HMI_GraphicalContext_Get);                                                                        \
        if (screen == HMI_GC_MAP_CONTENT) TRY(HMI_ShiftRight);                                                              \
        FINISH();                                                                                                           \
    } while (false)
