#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Stands for both dialogs of route learning.
class CDLGSTATE_Nav_RouteLearning : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Nav_RouteLearning)
} // namespace Speech
