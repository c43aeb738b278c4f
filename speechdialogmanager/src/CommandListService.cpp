/*
 * Decides which voice commands the present vehicle supports and finds the first such command in a
 * slot. The switch gets its cases from vocabulary/voice-commands.def, and the slot search asks it
 * about one item after another until one is valid.
 */
#include "CommandListService.h"
#include "speechdialog/common/vehicle.h"

namespace Speech
{
namespace
{
// A status of the system. This service may be asked while there is no data pool yet.
bool reported(Status variant) { return hmiplugin::get<IDataPool>() && status(variant); }
} // namespace

bool CommandListService::isCommandValidByCoding(int commandId)
{
    switch (commandId)
    {
// The condition is evaluated at each call, so the answer can change with the state that it reads.
#define VOICE_COMMAND_IF(id, name, condition)                                                                               \
    case id:                                                                                                                \
        return condition;
#define VOICE_COMMAND(id, name) VOICE_COMMAND_IF(id, name, true)
#include "vocabulary/voice-commands.def"
        default: return false;
    }
}

int CommandListService::getFirstCodedCommandInSlot(ESlot slot, SlotContainer& slots)
{
    static constexpr hmilog::Source here{"Speech::Scope", __FILE__, __func__};
    hmilog::debug(here, "Entry.");
    hmilog::message(here, "called!");

    const Slot& commands = slots.getSlot(slot);
    // Items are counted from 1, so the size itself is the last index.
    for (unsigned i = 1; i <= commands.getSize(); ++i)
    {
        const int command = slots.getIntValueFromSlotByIndex(slot, i);
        const bool enabled = isCommandValidByCoding(command);
        auto* names = hmiplugin::get<INameService>();
        const std::string name = names ? names->getCommandName(command) : std::to_string(command);
        hmilog::message(here, "COMMAND_" + name + " bEnabled: " + (enabled ? "true" : "false"));
        if (enabled) return command;
    }
    // Also the result for an empty slot.
    return 0;
}
} // namespace Speech
