#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Stands for the dialogs of the navigation's announcements.
class CDLGSTATE_Nav_SpeechGuidance : public CDLGSTATE_DEFAULT
{
};
DIALOG_STATE(Nav_SpeechGuidance)
} // namespace Speech
