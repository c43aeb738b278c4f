// A handler answers every event with one command. Writing it as a conversation must cost nothing beyond that command.

#include "headunit/HeadUnit.h"
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"
#include <benchmark/benchmark.h>
#include <chrono>
#include <cstdlib>

using namespace Speech;

static unsigned allocations = 0;
// Takes the place of the head unit's own.
void* HmiDebugAllocate(std::size_t size)
{
    ++allocations;
    return std::malloc(size);
}

namespace
{
// Asks the same question again and again.
class Dialog : public CDLGSTATE_DEFAULT
{
    static constexpr EFunctionBlocks QUESTION = FB_LIST_QUESTION;

public:
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                PROMPT(TXT_SHORT_ACK);
                return again(QUESTION);
            }
            BLOCK(QUESTION) return listen({.intents = {{intent::Gen_Confirm, again(QUESTION)}}});
        }
    }

    static CSpeechDlgCmd command() { return prompt(TXT_SHORT_ACK); }
};

struct Cost
{
    double seconds = 0;
    unsigned allocations = 0;

    // Measures a thousand calls.
    template <class Work>
    void add(Work work)
    {
        const unsigned before = ::allocations;
        const auto start = std::chrono::steady_clock::now();
        for (int i = 0; i < 1000; ++i) work();
        seconds += std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
        allocations = (::allocations - before) / 1000;
    }
};

// All are measured in turn, so that whatever else the machine does slows all.
void handlerCall(benchmark::State& state)
{
    headunit::HeadUnit unit;
    unit.recording = false;
    unit.install(dialog::Nav_History, std::make_unique<Dialog>());
    unit.start(dialog::Nav_History, DEFAULT);
    CSpeechDialog& dialog = *unit.dialogState(dialog::Nav_History);

    Cost command, call, cycle;
    for (auto _ : state)
    {
        command.add([] { benchmark::DoNotOptimize(Dialog::command()); });
        call.add(
            [&]
            {
                unsigned short step = 0;
                benchmark::DoNotOptimize(dialog.gotoState(DEFAULT, step, FB_ENTRY));
            });
        cycle.add([&] { unit.say(intent::Gen_Confirm); });
    }
    state.counters["ns_call"] = call.seconds / double(state.iterations()) * 1e6;
    state.counters["call/command"] = call.seconds / command.seconds;
    state.counters["cycle/command"] = cycle.seconds / command.seconds;
    state.counters["allocations_command"] = command.allocations;
    state.counters["allocations_call"] = call.allocations;
    state.counters["allocations_cycle"] = cycle.allocations;
    if (call.allocations > command.allocations) state.SkipWithError("the handler allocates beside its command");
    if (!unit.listening() || !unit.faults.empty()) state.SkipWithError("the dialog does not listen again");
}
BENCHMARK(handlerCall);
} // namespace
