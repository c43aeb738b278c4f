#pragma once
#include "platform/SpeechTypes.h"
#include "speechdialogmanager/src/export.h"

namespace Speech
{
// An intent holds no logic: its class says where it leads by default and what is shown for it.
#define INTENT(id, name, target, text)                                                                                      \
    class SPEECH_EXPORT CSpeechIntent_##name : public CSpeechIntent                                                         \
    {                                                                                                                       \
    public:                                                                                                                 \
        CSpeechIntent_##name();                                                                                             \
    };
#include "vocabulary/intents.def"
} // namespace Speech
