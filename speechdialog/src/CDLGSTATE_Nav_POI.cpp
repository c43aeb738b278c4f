#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Stands for all dialogs about places, and has no answers of its own.
class CDLGSTATE_Nav_POI : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Nav_POI)
} // namespace Speech
