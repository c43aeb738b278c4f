/*
 * Tells the name service what the numbers used by the dialog manager are called. Each register
 * function builds a constant table from one vocabulary file and hands it, with the matching member
 * function of the service, to registerNames, which makes one call per row. The service has to
 * exist by then, since nothing is kept for a later attempt.
 */
#include "NameRegistries.h"
#include "platform/SpeechServices.h"
#include <span>

using Speech::INameService;

namespace
{
struct Named
{
    unsigned id;
    const char* name;
};

// The member pointer lets one loop serve each kind of name, provided that the service's functions
// share this signature.
void registerNames(void (INameService::*registerName)(unsigned, const std::string&), std::span<const Named> names)
{
    auto* service = hmiplugin::get<INameService>();
    if (!service) return;
    for (const auto& [id, name] : names) (service->*registerName)(id, name);
}
} // namespace

void registerDialogNames()
{
    // The # turns the name into text, so DIALOG(7, Foo) becomes {7, "Foo"}.
    static constexpr Named names[] = {
#define DIALOG(id, name) {id, #name},
#include "vocabulary/dialogs.def"
    };
    registerNames(&INameService::registerDialogName, names);
}

void registerIntentNames()
{
    // The macro has to accept all four arguments of an intent entry, though it uses two.
    static constexpr Named names[] = {
#define INTENT(id, name, target, text) {id, #name},
#include "vocabulary/intents.def"
    };
    registerNames(&INameService::registerIntentName, names);
}

void registerIntentGroupNames()
{
    static constexpr Named names[] = {
#define INTENT_GROUP(id, name) {id, #name},
#include "vocabulary/intent-groups.def"
    };
    registerNames(&INameService::registerIntentGroupName, names);
}

void registerVariantNames()
{
    static constexpr Named names[] = {
#define VARIANT(id, name) {id, #name},
#include "vocabulary/variants.def"
    };
    registerNames(&INameService::registerVariantName, names);
}

void registerCommandNames()
{
    static constexpr Named names[] = {
#define VOICE_COMMAND(id, name) {id, #name},
#include "vocabulary/voice-commands.def"
    };
    registerNames(&INameService::registerCommandName, names);
}

void registerDMEventNames()
{
    static constexpr Named names[] = {
#define DIALOG_MANAGER_EVENT(id, name) {id, #name},
#include "vocabulary/dialog-manager-events.def"
    };
    registerNames(&INameService::registerDMEventName, names);
}

void registerSDStates()
{
    static constexpr Named names[] = {
#define DIALOG_STATE_VALUE(id, name) {id, #name},
#include "vocabulary/dialog-states.def"
    };
    registerNames(&INameService::registerSDStateName, names);
}
