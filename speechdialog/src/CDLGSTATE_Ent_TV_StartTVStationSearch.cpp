/*
 * Starts the station search by executing a button of the TV screen, after pre-action has checked
 * that the car is coded for it.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Ent_TV_StartTVStationSearch;

// Searches for the TV stations that can be received.
class CDLGSTATE_Ent_TV_StartTVStationSearch : public CDLGSTATE_DEFAULT
{
    // Belongs to HMI_GC_TV and is used together with that screen.
    static constexpr int SEARCH_BUTTON = 2720;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_CODING)
            {
                // The check is made only here, so a dialog that entered at default would skip it.
                REQUIRE(coded(CODING_TV_STATION_SEARCH));
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SEARCH)
            {
                // The closing text comes after the button has been executed.
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_TV, SEARCH_BUTTON, 0);
                CLOSE(TXT_TV_STATION_SEARCH);
            }
        }
    }
};
DIALOG_STATE(Ent_TV_StartTVStationSearch)
} // namespace Speech
