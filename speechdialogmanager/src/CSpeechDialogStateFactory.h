#pragma once
#include "export.h"
#include "platform/SpeechTypes.h"

namespace Speech
{
// Where the dialog manager gets its dialog states from.
class SPEECH_EXPORT CSpeechDialogStateFactory
{
public:
    CSpeechDialogStateFactory();

    bool init();                                    // gives the name service its names
    CSpeechDialog* createDialog(unsigned dialogId); // a new object, which the caller owns, or null
    unsigned getDialogIDAccordingToGC(int graphicalContext);
    bool isStateSupportedByOnboardFunctionality(int graphicalContext);

    // The dialog manager allocates the factory itself and reads these.
    const char* version = "DST-2-NLU_2018-04-01";
    unsigned defaultDialogId = dialog::DEFAULT;
    unsigned errorDialogId = dialog::DefaultErrorHandling;
};
} // namespace Speech
