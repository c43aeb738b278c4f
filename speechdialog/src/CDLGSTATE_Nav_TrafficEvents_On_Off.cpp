#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Stands for both dialogs of the traffic events.
class CDLGSTATE_Nav_TrafficEvents_On_Off : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Nav_TrafficEvents_On_Off)
} // namespace Speech
