/*
 * Closes the movable map: the intent entry leads straight to the default handler, which requests
 * the closing and then confirms it. Neither coding nor screen is tested here on the way.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Nav_InteractiveMap_Off;

// Closes the map that the driver can move.
class CDLGSTATE_Nav_InteractiveMap_Off : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CLOSE_MAP)
            {
                REQUEST(Nav_InteractiveMap_Close);
                CLOSE(phrase::Nav_InteractiveMap_Off);
            }
        }
    }
};
DIALOG_STATE(Nav_InteractiveMap_Off)
} // namespace Speech
