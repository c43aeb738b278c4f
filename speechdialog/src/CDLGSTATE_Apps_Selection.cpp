#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Stands for the choice of an app. It has no answers of its own.
class CDLGSTATE_Apps_Selection : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Apps_Selection)
} // namespace Speech
