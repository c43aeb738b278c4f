#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Stands for answering messages. It has no answers of its own.
class CDLGSTATE_Com_AnswerMessage : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Com_AnswerMessage)
} // namespace Speech
