#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Stands for both dialogs of the traffic flow.
class CDLGSTATE_Nav_TrafficFlow_OnOff : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Nav_TrafficFlow_OnOff)
} // namespace Speech
