#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Stands for dictation. It has no answers of its own.
class CDLGSTATE_Com_Dictation : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Com_Dictation)
} // namespace Speech
