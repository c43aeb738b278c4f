/*
 * Shows the last charging stations, unless a place heard in the same utterance calls for a search.
 * The intent entry makes that choice, the pre-action tests the codings and opens the list in the
 * way the car offers, and the default handler announces it.
 */
#include "speechdialog/common/destination_menus.h"

namespace Speech
{
using namespace block::Nav_LastChargingStations;

// The last charging stations. A place that was heard as well is searched instead.
class CDLGSTATE_Nav_LastChargingStations : public CDLGSTATE_DEFAULT
{
    static constexpr int STATIONS = 679; // part of the history

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static bool placeSaid;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                FETCH((placeSaid), System_WasIntentRecognized, intent::Nav_SetDestinationByPOI);
                // Stands ahead of the test below, which counts a slot of the heard place.
                if (placeSaid) HEAR(intent::Nav_SetDestinationByPOI);
                // A place intent without a place name leads to the search only in a car without
                // the charging coding, where the pre-action could not go on. With that coding and
                // a count of 0, the last stations are shown.
                if (placeSaid && (count(SLOT_RECOG_POI) > 0 || !coded(CODING_CHARGING)))
                    return to(dialog::Nav_POI_Navigate, ENTERED_BY_INTENT, FB_ACTIVATE_RECOG_SLOTS);
                return to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                REQUIRE(coded(CODING_CHARGING));
                // Cars with this coding find the stations as a part of their history; the others
                // go on to the destination input.
                if (coded(CODING_NAV_DEST_INPUT)) CHOOSE_FROM_HISTORY(STATIONS, phrase::Nav_LastChargingstations);
                FETCH_SCREEN(screen);
                OPEN_DESTINATION_INPUT(screen, CHARGING_STATIONS);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, LIST_SHOWN)
            {
                PROMPT(phrase::Nav_LastChargingstations);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Nav_LastChargingStations)
} // namespace Speech
