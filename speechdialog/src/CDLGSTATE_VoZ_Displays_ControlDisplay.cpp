#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Stands for the control display. It has no answers of its own.
class CDLGSTATE_VoZ_Displays_ControlDisplay : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(VoZ_Displays_ControlDisplay)
} // namespace Speech
