#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Groups the dialogs of a satellite radio channel. It answers nothing itself.
class CDLGSTATE_Ent_SDARS_Channel : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Ent_SDARS_Channel)
} // namespace Speech
