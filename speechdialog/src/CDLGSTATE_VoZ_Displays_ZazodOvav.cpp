#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Stands for the light ring of the controller. It has no answers of its own.
class CDLGSTATE_VoZ_Displays_ZazodOvav : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(VoZ_Displays_ZazodOvav)
} // namespace Speech
