#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Push-to-talk on a speller that takes no speech: the driver can still say everything else.
class CDLGSTATE_Speller_Non_Supported : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Speller_Non_Supported)
} // namespace Speech
