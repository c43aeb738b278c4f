#pragma once
// Drives dialogs as the dialog manager does, and looks at what comes out.

#include "headunit/HeadUnit.h"
#include "headunit/names.h"
#include <gtest/gtest.h>

class Dialogs : public testing::Test
{
protected:
    headunit::HeadUnit unit;

    Dialogs() { unit.typed = true; }
    void TearDown() override { EXPECT_TRUE(unit.faults.empty()) << unit.faults[0]; }

    // What one handler does until it listens, ends or hands over to another dialog.
    std::string run(Speech::dialog::Id dialog, Speech::DialogState state, unsigned block = 0)
    {
        unit.takeRecord();
        unit.runAlone(dialog, state, block);
        return "\n" + unit.takeRecord();
    }

    std::string runOn(int screen, Speech::dialog::Id dialog, Speech::DialogState state, unsigned block = 0)
    {
        unit.screen = screen;
        return run(dialog, state, block);
    }

    // The same for an answer that a dialog has just listened for.
    std::string hear(Speech::intent::Id intent, const Speech::SlotValues& heard = {})
    {
        const Speech::CSpeechDlgCmd target = unit.targetOf(intent);
        for (const auto& [slot, value] : heard) unit.slotsOf(Speech::dialog::Id(target.dialogId())).setSlot(slot, value);
        return run(Speech::dialog::Id(target.dialogId()), target.state(), target.block());
    }

    // The same for an entry of its menu, by the voice command.
    std::string name(Speech::dialog::Id dialog, int command, Speech::DialogState state = Speech::PROCESS_SLOTINPUT)
    {
        unit.slotsOf(dialog).setSlot(Speech::SLOT_RECOG_ENTRY_ID, {{std::to_string(command).c_str()}});
        return run(dialog, state);
    }

    // The next button that is pressed leads to this screen.
    void leadTo(int screen) { unit.answer(Speech::request::HMI_GraphicalContext_Execute, {.results = {screen}}); }

    // The last thing that a dialog has said or done, or where it leads.
    static std::string outcome(std::string record)
    {
        if (record.ends_with("\n  FINISHED\n")) record.resize(record.size() - 11);
        record.pop_back();
        return record.substr(record.rfind('\n') + 3);
    }

    // Whether a failure has ended the dialog, and the driver was told.
    static bool toldFailure(const std::string& record)
    {
        return record.ends_with(" TXT_NOT_POSSIBLE_NOW, 0, 0, false\n  FINISHED\n");
    }

    static bool has(const std::string& part, const std::string& text) { return text.find(part) != std::string::npos; }

    static void expectPart(const std::string& record, const std::string& part)
    {
        EXPECT_NE(record.find(part), std::string::npos) << record;
    }

    // Expects the fault that the test has provoked.
    void expectFault(const std::string& part)
    {
        ASSERT_FALSE(unit.faults.empty());
        EXPECT_NE(unit.faults.back().find(part), std::string::npos) << unit.faults.back();
        unit.faults.pop_back();
    }
};
