#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Groups the dialogs that store a TV station. It answers nothing itself.
class CDLGSTATE_Ent_TV_StoreTVStation : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Ent_TV_StoreTVStation)
} // namespace Speech
