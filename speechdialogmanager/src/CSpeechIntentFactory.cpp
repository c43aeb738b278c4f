/*
 * Creates intent objects by number. The switch is filled from vocabulary/intents.def, so an entry
 * there needs a class named CSpeechIntent_ plus its name, and an id that no other entry has.
 */
#include "CSpeechIntentFactory.h"
#include "intents/intents.h"
#include <new>

namespace Speech
{
CSpeechIntentFactory::CSpeechIntentFactory() = default;

CSpeechIntent* CSpeechIntentFactory::createIntent(unsigned intentId)
{
    CSpeechIntent* pReturn = nullptr;
    switch (intentId)
    {
#define INTENT(id, name, target, text)                                                                                      \
    case id:                                                                                                                \
        pReturn = new (std::nothrow) CSpeechIntent_##name;                                                                  \
        break;
#include "vocabulary/intents.def"
        default: break;
    }
    // An id without a case ends here too, not just an allocation that nothrow turned into null.
    if (!pReturn) HmiAssertComment("pReturn != nullptr", __FILE__, __LINE__, __func__, false, nullptr);
    return pReturn;
}
} // namespace Speech
