#pragma once
#include "export.h"
#include "platform/SpeechTypes.h"

namespace Speech
{
// Where the dialog manager gets its intents from.
class SPEECH_EXPORT CSpeechIntentFactory
{
public:
    CSpeechIntentFactory();

    CSpeechIntent* createIntent(unsigned intentId); // a new object, which the caller owns, or null
};
} // namespace Speech
