#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Groups the dialogs that play a stored station. It answers nothing itself.
class CDLGSTATE_Ent_Presets_PlayStation : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Ent_Presets_PlayStation)
} // namespace Speech
