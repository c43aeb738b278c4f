/*
 * Zooms the map out through the same three helpers as Nav_Map_ZoomIn, each of which returns the
 * command for the next move. The direction lies in the request passed to zoomMap, and onDefault
 * closes with the text that matches it.
 */
#include "speechdialog/common/map.h"

namespace Speech
{
using namespace block::Nav_Map_ZoomOut;

// Zooms out.
class CDLGSTATE_Nav_Map_ZoomOut : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        return takeMapToZoom(step, block);
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        return findMapToZoom(step, block);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        return zoomMap(step, block, request::Nav_MapZoom_Out);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, CONFIRM) CLOSE(TXT_ZOOMED_OUT);
    }
};
DIALOG_STATE(Nav_Map_ZoomOut)
} // namespace Speech
