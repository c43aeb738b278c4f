/*
 * Picks one of two category searches by asking whether HMI_GC_SDARS is in the parent list of the
 * screen; the answer leads into one of two chains of blocks in onPreAction. In both chains the
 * request for the screen comes before the prompt, so that a list is not announced before it has
 * been asked for. With CODING_NAV_DEST_INPUT set, the second chain hands over to
 * dialog::Nav_POI_Asia and opens no list itself.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Category;

// Search by category: among the stations of satellite radio, or else among the points of interest.
class CDLGSTATE_Category : public CDLGSTATE_DEFAULT
{
    enum
    {
        SDARS_CATEGORIES_BUTTON = 6770,
        POI_CATEGORIES_BUTTON = 1678,
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool onSdars;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SEARCH)
            {
                FETCH((onSdars), HMI_GraphicalContext_InParentList, HMI_GC_SDARS);
                if (onSdars) return again(OPEN_SDARS_CATEGORIES);
                return again(FB_NAV_AVAILABILITY_CHECK);
            }
            BLOCK(OPEN_SDARS_CATEGORIES)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_SDARS, SDARS_CATEGORIES_BUTTON, 0);
                return again(SAY_SDARS_CATEGORIES);
            }
            BLOCK(SAY_SDARS_CATEGORIES)
            {
                PROMPT(TXT_SDARS_CATEGORIES);
                ACKNOWLEDGE();
            }
            BLOCK(FB_NAV_AVAILABILITY_CHECK)
            {
                // Either coding is enough to get past this point. The next block tells them apart,
                // so a coding added here needs a look at the choice there too.
                REQUIRE(coded(CODING_NAV_REGION_ECEUS) || coded(CODING_NAV_DEST_INPUT));
                return again(OPEN_POI_CATEGORIES);
            }
            BLOCK(OPEN_POI_CATEGORIES)
            {
                if (coded(CODING_NAV_DEST_INPUT)) return toAsk(dialog::Nav_POI_Asia);
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_POI_SEARCH, POI_CATEGORIES_BUTTON, 0);
                return again(SAY_POI_CATEGORIES);
            }
            BLOCK(SAY_POI_CATEGORIES)
            {
                PROMPT(TXT_CATEGORY_SEARCH);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Category)
} // namespace Speech
