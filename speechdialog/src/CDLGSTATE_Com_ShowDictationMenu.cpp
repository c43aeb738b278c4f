#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Stands for the menu of dictation. It has no answers of its own.
class CDLGSTATE_Com_ShowDictationMenu : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Com_ShowDictationMenu)
} // namespace Speech
