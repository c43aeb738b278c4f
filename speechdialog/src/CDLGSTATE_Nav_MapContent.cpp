#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Stands for both dialogs of the map's layers.
class CDLGSTATE_Nav_MapContent : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Nav_MapContent)
} // namespace Speech
