/*
 * Gives every intent listed in intents.def its constructor, which passes the entry's target and
 * display text to describe; a target of none or a text of 0 leaves that setting untouched.
 */
#include "intents.h"

namespace Speech
{
namespace
{
void describe(CSpeechIntent& intent, dialog::Id target, unsigned displayText)
{
    if (target != dialog::none) intent.setDefaultTargetState({target, ENTERED_BY_INTENT, FB_ENTRY});
    if (displayText) intent.setRecogDispText(displayText);
}
} // namespace

#define INTENT(id, name, target, text)                                                                                      \
    CSpeechIntent_##name::CSpeechIntent_##name() { describe(*this, dialog::target, text); }
#include "vocabulary/intents.def"
} // namespace Speech
