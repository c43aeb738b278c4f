#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Stands for a dialog of an app. It has no answers of its own.
class CDLGSTATE_ThirdParty_Subdialog : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(ThirdParty_Subdialog)
} // namespace Speech
