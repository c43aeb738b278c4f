#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// No phone is connected. Shows the driver where to change that.
class CDLGSTATE_VoZ_Connections_Bluetooth_NoConnection : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override { return sendToDevices(step, block); }
};
DIALOG_STATE(VoZ_Connections_Bluetooth_NoConnection)
} // namespace Speech
