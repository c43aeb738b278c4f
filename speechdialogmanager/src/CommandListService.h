#pragma once
#include "export.h"
#include "platform/SpeechServices.h"

namespace Speech
{
// Tells the dialog manager which voice commands the vehicle has.
class SPEECH_EXPORT CommandListService : public ICommandListService
{
public:
    bool isCommandValidByCoding(int commandId) override;
    int getFirstCodedCommandInSlot(ESlot slot, SlotContainer& slots) override;
};
} // namespace Speech
