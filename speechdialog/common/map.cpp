/*
 * Carries out spoken changes to the map: layers, traffic and zoom. chooseMapLayer stores the
 * setting it finds in chosen, and switchMapLayer reads it from there later, so the caller's object
 * has to outlive the change of state. For the zoom, takeMapToZoom or findMapToZoom leaves the area
 * in SLOT_SCREEN_AREA, which has to be set before zoomMap puts it into its request.
 */
#include "map.h"

namespace Speech
{
Listening mapCommands(TextId question)
{
    // search stays unsaid, so the recogniser keeps what it was told last about searching.
    return {
        .groups = {{group::NAVIGATION_MAP, 100}, {group::BASIC_COMMANDS, 50}},
        .help = {{1, question}},
    };
}

// Places and the weather can also lead elsewhere.
CSpeechDlgCmd CDLGSTATE_DEFAULT::chooseMapLayer(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps,
                                                const MapLayers& layers, Setting& chosen)
{
    static bool searches;
    static int screen;
    FLOW(step, hostSteps)
    {
        BLOCK(FB_ENTRY, FB_MAPCONTENT_SELECTED)
        {
            if (option() == command::Nav_MapContent_POI)
            {
                // Only switching on can be mistaken for a search: if the intent for entering a
                // place was recognised too, the search wins over the layer.
                if (layers.onOff == ON)
                {
                    FETCH((searches), System_WasIntentRecognized, intent::Nav_StartPOIEntry);
                    if (searches) return to(dialog::Nav_POI_StartEntry, ENTERED_BY_INTENT);
                }
                FETCH_SCREEN(screen);
                // Away from these four map screens, places lead to a dialog of their own, and the
                // coding decides which. On one of them, the option falls through to the menu
                // lookup below like other layers.
                if (!isOneOf(screen, HMI_GC_MAP_CONTROL_BAR, HMI_GC_MAP, HMI_GC_MAP_CONTENT, HMI_GC_MAP_DIRECTION))
                {
                    if (coded(CODING_NAV_DEST_INPUT)) return to(dialog::Nav_POI_StartEntry, PRE_ACTION);
                    return toAsk(dialog::Nav_POI_Show, PRE_ACTION, FB_NAV_AVAILABILITY_CHECK);
                }
            }
            // Has to come before the menu lookup, so that weather without a provisioned layer
            // opens the weather app instead of being treated as a layer.
            if (option() == command::Nav_MapContent_Weather && !status(res_NAVI_MAP_CONTENT_WEATHER_PROVISIONING))
                return to(dialog::Apps_Weather, PRE_ACTION);

            if (const auto* layer = offered(layers.menu, option()))
            {
                chosen = layer->setting;
                return to(DEFAULT);
            }
            // Reached only when offered() found nothing. An option that the menu lists all the
            // same is refused here; one that it does not list goes on to Nav_MapContent_On.
            REQUIRE(!isListed(layers.menu, option()));
            return to(dialog::Nav_MapContent_On, PRE_ACTION);
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::switchMapLayer(unsigned short& step, EFunctionBlocks block, const MapLayers& layers,
                                                const Setting& chosen)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_MAPCONTENT_SET)
        {
            REQUEST(Nav_MapContent, chosen.value, layers.onOff);
            PROMPT(chosen.confirmation);
            FINISH_MAP_CHANGE();
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::switchTraffic(unsigned short& step, EFunctionBlocks block, const TrafficDisplay& display)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK, FB_TRAFFIC_EVENTS_CODING)
        {
            // Where traffic is a layer, the layer dialogs do the work through
            // FB_MAPCONTENT_TRAFFIC, and neither the request nor the prompt below is used.
            if (display.isLayer())
                return to(display.onOff == ON ? dialog::Nav_MapContent_On : dialog::Nav_MapContent_Off, PROCESS_SLOTINPUT,
                          FB_MAPCONTENT_TRAFFIC);
            REQUIRE(coded(CODING_TRAFFIC) || coded(CODING_TRAFFIC_2));
            REQUEST(Nav_TrafficSetting, display.onOff, display.kind);
            PROMPT(display.confirmation);
            // FINISH_MAP_CHANGE ends the work for traffic events, so only the traffic flow goes on
            // to bring up the map.
            if (display.kind == TRAFFIC_EVENTS) FINISH_MAP_CHANGE();
            TRY(HMI_GraphicalContext_Set, HMI_GC_MAP, 0, 0);
            FINISH();
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::takeMapToZoom(unsigned short& step, EFunctionBlocks block)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_ZOOM_LEVEL_SLOT)
        {
            // Without a spoken area, PROCESS_SLOTINPUT takes over and SLOT_SCREEN_AREA is left as
            // it is.
            if (!count(SLOT_RECOG_SCREEN_AREA)) return to(PROCESS_SLOTINPUT);
            move(SLOT_RECOG_SCREEN_AREA, SLOT_SCREEN_AREA);
            return to(PRE_ACTION);
        }
    }
}

// The driver has not said which map: the one on the split screen, if it shows one, or else the whole one.
CSpeechDlgCmd CDLGSTATE_DEFAULT::findMapToZoom(unsigned short& step, EFunctionBlocks block)
{
    static int screen, onSplitscreen;
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_CONTROL_CONTEXT_CHECK)
        {
            FETCH((screen, onSplitscreen), HMI_GraphicalContext_Get);
            // Tested first, so a map on the split screen is zoomed even when the main screen shows
            // HMI_GC_MAP as well.
            if (onSplitscreen == CONTENT_MAP)
            {
                set(SLOT_SCREEN_AREA, AREA_SPLITSCREEN);
                return to(PRE_ACTION);
            }
            // AREA_MAIN needs the map on the main screen, so it is brought up first unless it is
            // there already.
            if (screen != HMI_GC_MAP) REQUEST(HMI_GraphicalContext_Set, HMI_GC_MAP, 0, 0);
            set(SLOT_SCREEN_AREA, AREA_MAIN);
            return to(PRE_ACTION);
        }
    }
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::zoomMap(unsigned short& step, EFunctionBlocks block, request::Name zoom)
{
    FLOW(step)
    {
        BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
        {
            REQUIRE(coded(CODING_NAVIGATION));
            REQUEST(Gen_Timer_Wait, 1);
            // The request's name is a parameter here, so the request is built with makeRequest
            // instead of being written out in REQUEST.
            SEND(makeRequest(zoom, number(SLOT_SCREEN_AREA)));
            return to(DEFAULT);
        }
    }
}
} // namespace Speech
