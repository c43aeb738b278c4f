#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Groups the dialogs that switch the random order. It answers nothing itself.
class CDLGSTATE_Ent_MusicShuffle : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Ent_MusicShuffle)
} // namespace Speech
