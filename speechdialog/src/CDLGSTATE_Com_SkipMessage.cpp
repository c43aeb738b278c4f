#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Stands for skipping messages. It has no answers of its own.
class CDLGSTATE_Com_SkipMessage : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Com_SkipMessage)
} // namespace Speech
