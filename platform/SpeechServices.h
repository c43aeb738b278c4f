#pragma once
// The services of the head unit that dialogs look up by name, each time they need one.

#include "platform/SpeechTypes.h"

namespace Speech
{
// Executes requests.
class ISDCDispatcher
{
public:
    static constexpr const char* INTERFACE_NAME = "Speech::ISDCDispatcher";

    virtual SDC_Params& getResultParams() = 0;
    virtual int getResultCode() = 0;
    virtual const char* getFailedCommandName() = 0;

protected:
    ~ISDCDispatcher() = default;
};

class IDataPool
{
public:
    static constexpr const char* INTERFACE_NAME = "Speech::IDataPool";

    virtual void setDynamicValue(unsigned variantId, int value) = 0;
    virtual int getDynamicValue(unsigned variantId) = 0;
    virtual int getResourceValue(unsigned variantId) = 0;
    virtual int getCodedOptionValue(ESlot slot) = 0;

protected:
    ~IDataPool() = default;
};

class IIntentService
{
public:
    static constexpr const char* INTERFACE_NAME = "Speech::IIntentService";

    virtual CSpeechIntent* getIntent(unsigned intentId) = 0; // null for an intent that it does not hold
    virtual void setCurrentTargetState(unsigned intentId, const CSpeechDlgCmd& target) = 0;
    virtual CSpeechDlgCmd getTargetState(unsigned intentId) = 0;
    virtual CSpeechRuleset& getRuleset() = 0;
    virtual Text getRecognizedText(unsigned index) = 0;

protected:
    ~IIntentService() = default;
};

class IDialogStateService
{
public:
    static constexpr const char* INTERFACE_NAME = "Speech::IDialogStateService";

    virtual CSpeechDialog* getDialogState(unsigned dialogId) = 0;
    virtual unsigned getDialogIDAccordingToGC(int graphicalContext) = 0;
    virtual void resetDialogStates() = 0;

protected:
    ~IDialogStateService() = default;
};

// Keeps the name of every identifier.
class INameService
{
public:
    static constexpr const char* INTERFACE_NAME = "Speech::INameService";

    virtual void registerIntentName(unsigned id, const std::string& name) = 0;
    virtual void registerDialogName(unsigned id, const std::string& name) = 0;
    virtual void registerSDStateName(unsigned id, const std::string& name) = 0;
    virtual void registerIntentGroupName(unsigned id, const std::string& name) = 0;
    virtual void registerVariantName(unsigned id, const std::string& name) = 0;
    virtual std::string getCommandName(unsigned id) = 0;
    virtual void registerCommandName(unsigned id, const std::string& name) = 0;
    virtual void registerDMEventName(unsigned id, const std::string& name) = 0;

protected:
    ~INameService() = default;
};

// Filters voice commands by what the vehicle has. The library implements it.
class ICommandListService
{
public:
    virtual bool isCommandValidByCoding(int commandId) = 0;
    virtual int getFirstCodedCommandInSlot(ESlot slot, SlotContainer& slots) = 0; // 0: none

protected:
    ~ICommandListService() = default;
};

// The dialog manager's context of the running dialog.
class IDialogContext
{
public:
    virtual CSpeechVoiceCommandService& getVoiceCommandService() = 0;
    virtual void setReturnPositionByConfirmation(const CDialogPosition& position) = 0;
    virtual void setReturnPositionByNegation(const CDialogPosition& position) = 0;

protected:
    ~IDialogContext() = default;
};
} // namespace Speech
