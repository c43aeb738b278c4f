#pragma once
// The services of the head unit that dialogs look up by name, each time they need one. All of them answer at once, on the
// dialog manager's thread. All must be there before a dialog is driven, but for INameService, which may be missing.

#include "platform/SpeechTypes.h"

namespace Speech
{
// Executes the requests that handlers answer with. The dialog manager calls the handler again when one is done, and these
// tell how it went. vocabulary/requests.def lists them, with what dialogs rely on.
class ISDCDispatcher
{
public:
    static constexpr const char* INTERFACE_NAME = "Speech::ISDCDispatcher";

    virtual SDC_Params& getResultParams() = 0;
    virtual int getResultCode() = 0; // 1: done
    // The last request whose result code was not 1, with or without "SDC_". When a dialog gets GENERAL_ERROR, a prompt is
    // called "System_Prompt".
    virtual const char* getFailedCommandName() = 0;

protected:
    ~ISDCDispatcher() = default;
};

class IDataPool
{
public:
    static constexpr const char* INTERFACE_NAME = "Speech::IDataPool";

    // dyn_...: the flags of the dialogs, 0 at first. vocabulary/variants.def tells which the head unit writes.
    virtual void setDynamicValue(unsigned variantId, int value) = 0;
    virtual int getDynamicValue(unsigned variantId) = 0;
    virtual int getResourceValue(unsigned variantId) = 0; // res_...: the state of the head unit
    // The first command in this slot of the running dialog that the vehicle offers, as ICommandListService finds it, or 0.
    virtual int getCodedOptionValue(ESlot slot) = 0;

protected:
    ~IDataPool() = default;
};

// Keeps one object for each intent. An utterance can hold several intents, the likeliest first.
class IIntentService
{
public:
    static constexpr const char* INTERFACE_NAME = "Speech::IIntentService";

    virtual CSpeechIntent* getIntent(unsigned intentId) = 0; // null for an intent that it does not hold
    // Binds an intent, until it is bound again or its target is cleared: also beyond the dialog and the interaction.
    // "Current dialog" and STATUS_CURRENT mean those of this moment.
    virtual void setCurrentTargetState(unsigned intentId, const CSpeechDlgCmd& target) = 0;
    virtual CSpeechDlgCmd getTargetState(unsigned intentId) = 0; // of an unknown one: (DEFAULT, DIALOG_END, 0)
    virtual CSpeechRuleset& getRuleset() = 0;
    virtual Text getRecognizedText(unsigned index) = 0; // the words of the last utterance

protected:
    ~IIntentService() = default;
};

class IDialogStateService
{
public:
    static constexpr const char* INTERFACE_NAME = "Speech::IDialogStateService";

    virtual CSpeechDialog* getDialogState(unsigned dialogId) = 0; // the one object that the factory has made for this id
    virtual unsigned getDialogIDAccordingToGC(int graphicalContext) = 0; // as the factory answers
    // Push-to-talk begins. The objects, their slots, the bindings and the previous dialog stay: the driver may go on with a
    // list.
    virtual void resetDialogStates() = 0;

protected:
    ~IDialogStateService() = default;
};

// Keeps the names that the library registers.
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
//
// Before a handler lets another one work, it stores where it wants to go on. Both calls then store the same one position.
// Positions nest: NO_TRANSITION goes on at the innermost, and ends the interaction where there is none. They outlast a
// recognition, since a dialog may ask the driver while another one waits for it, and are dropped when an interaction begins.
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
