#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Bluetooth is switched off. Shows the driver where to change that.
class CDLGSTATE_VoZ_Connections_Bluetooth_ActivateBeforeUse : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override { return sendToDevices(step, block); }
};
DIALOG_STATE(VoZ_Connections_Bluetooth_ActivateBeforeUse)
} // namespace Speech
