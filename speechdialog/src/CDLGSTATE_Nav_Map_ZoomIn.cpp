/*
 * Zooms the map in by handing step and block to helpers that Nav_Map_ZoomOut uses as well. Only
 * the request given to zoomMap and the closing text set the two dialogs apart, so a change to a
 * helper touches both.
 */
#include "speechdialog/common/map.h"

namespace Speech
{
using namespace block::Nav_Map_ZoomIn;

// Zooms in.
class CDLGSTATE_Nav_Map_ZoomIn : public CDLGSTATE_DEFAULT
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
        return zoomMap(step, block, request::Nav_MapZoom_In);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, CONFIRM) CLOSE(TXT_ZOOMED_IN);
    }
};
DIALOG_STATE(Nav_Map_ZoomIn)
} // namespace Speech
