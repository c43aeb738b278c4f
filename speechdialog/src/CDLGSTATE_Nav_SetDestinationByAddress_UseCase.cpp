#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Groups the dialogs that take a whole address. It answers nothing itself.
class CDLGSTATE_Nav_SetDestinationByAddress_UseCase : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Nav_SetDestinationByAddress_UseCase)
} // namespace Speech
