#include "CSpeechDialogStateFactory.h"

namespace Speech
{
// Each dialog state's file defines its own.
#define DIALOG(id, name) CSpeechDialog* create_##name();
#define PLANNED(id, name)
#include "vocabulary/dialogs.def"

CSpeechDialogStateFactory::CSpeechDialogStateFactory() = default;

CSpeechDialog* CSpeechDialogStateFactory::createDialog(unsigned dialogId)
{
    CSpeechDialog* pReturn = nullptr;
    switch (dialogId)
    {
#define DIALOG(id, name)                                                                                                    \
    case id:                                                                                                                \
        pReturn = create_##name();                                                                                          \
        break;
#define PLANNED(id, name)
#include "vocabulary/dialogs.def"
        default: break;
    }
    if (!pReturn) HmiAssertComment("pReturn != nullptr", __FILE__, __LINE__, __func__, false, nullptr);
    return pReturn;
}

bool CSpeechDialogStateFactory::init() { return true; }
unsigned CSpeechDialogStateFactory::getDialogIDAccordingToGC(int) { return defaultDialogId; }
bool CSpeechDialogStateFactory::isStateSupportedByOnboardFunctionality(int) { return false; }
} // namespace Speech
