#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Stands for reading out messages. It has no answers of its own.
class CDLGSTATE_Com_ReadOutMessages : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Com_ReadOutMessages)
} // namespace Speech
