/*
 * Finds the starting point for a search without a named place. Entry by intent leads straight to
 * PRE_ACTION, which decides by the coding, the current screen and the back end, and then hands
 * over to another dialog or opens the input itself.
 */
#include "speechdialog/common/destination_menus.h"
#include "speechdialog/common/places.h"

namespace Speech
{
// Starts a search for places, none of which is named yet.
class CDLGSTATE_Nav_POI_StartEntry : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                // Comes before REQUIRE_NAVIGATION(), so that check is not made on this way.
                if (coded(CODING_NAV_DEST_INPUT)) return toAsk(dialog::Nav_POI_Asia);
                REQUIRE_NAVIGATION();
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_ADD_DESTINATION)
                {
                    OPEN_DESTINATION_INPUT(screen, PLACES);
                    PROMPT(TXT_POI_ENTRY);
                    ACKNOWLEDGE();
                }
                // FB_POI_SHOW_ENTRY skips the checks at the start of Nav_POI_Show, as both have
                // just been made here.
                if (screen != HMI_GC_NEW_DESTINATION && backEndKnowsPlaces())
                    return to(dialog::Nav_POI_Show, PRE_ACTION, FB_POI_SHOW_ENTRY);
                return to(dialog::Nav_Selection, PROCESS_SLOTINPUT, FB_NAV_SELECTION_FROM_POI);
            }
        }
    }
};
DIALOG_STATE(Nav_POI_StartEntry)
} // namespace Speech
