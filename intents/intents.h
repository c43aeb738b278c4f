#pragma once
#include "platform/SpeechTypes.h"
#include "speechdialogmanager/src/export.h"

namespace Speech
{
// An intent holds no logic: its class says where it leads by default and what is shown for it.
inline void describeIntent(CSpeechIntent& intent, dialog::Id target, unsigned displayText)
{
    if (target != dialog::none) intent.setDefaultTargetState({target, ENTERED_BY_INTENT, FB_ENTRY});
    if (displayText) intent.setRecogDispText(displayText);
}

#define INTENT(id, name, target, text)                                                                                      \
    class SPEECH_EXPORT CSpeechIntent_##name : public CSpeechIntent                                                         \
    {                                                                                                                       \
    public:                                                                                                                 \
        CSpeechIntent_##name() { describeIntent(*this, dialog::target, text); }                                             \
    };
#include "vocabulary/intents.def"
} // namespace Speech
