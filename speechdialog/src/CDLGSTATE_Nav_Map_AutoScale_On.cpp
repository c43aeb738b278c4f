/*
 * Switches automatic map scale on, provided that guidance and the car's coding allow it.
 * onPreAction makes the guidance check and only then hands over to onDefault, which checks the
 * coding, sends the request, speaks the confirmation and finishes the map change.
 */
#include "speechdialog/common/map.h"

namespace Speech
{
using namespace block::Nav_Map_AutoScale_On;

// Lets the map choose its scale by itself during guidance.
class CDLGSTATE_Nav_Map_AutoScale_On : public CDLGSTATE_DEFAULT
{
    enum
    {
        AUTO_SCALE = 4212,
        AUTO_SCALE_WITH_MANEUVER_ZOOM = 6926,
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_GUIDANCE)
            {
                REQUIRE_GUIDANCE();
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SWITCH_ON)
            {
                REQUIRE(coded(CODING_MAP_AUTO_SCALE));
                // The content to switch on depends on a second coding: with CODING_MANEUVER_ZOOM
                // it is 6926, without it 4212. Only one of them is sent.
                REQUEST(Nav_MapContent, coded(CODING_MANEUVER_ZOOM) ? AUTO_SCALE_WITH_MANEUVER_ZOOM : AUTO_SCALE, ON);
                PROMPT(phrase::Nav_MapAutoScale_On);
                FINISH_MAP_CHANGE();
            }
        }
    }
};
DIALOG_STATE(Nav_Map_AutoScale_On)
} // namespace Speech
