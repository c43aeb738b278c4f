#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Stands for deleting what was dictated. It has no answers of its own.
class CDLGSTATE_Com_Dictate_DeleteAllInputs : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Com_Dictate_DeleteAllInputs)
} // namespace Speech
