// Push-to-talk asks for the dialog of the screen on display. The answer has to come faster than from a std::map.

#include "speechdialogmanager/src/CSpeechDialogStateFactory.h"
#include <algorithm>
#include <benchmark/benchmark.h>
#include <chrono>
#include <map>
#include <random>
#include <vector>

using namespace Speech;

// Both look up the same screens in turn, so that whatever else the machine does slows both.
static void screenMap(benchmark::State& state)
{
    const std::map<int, unsigned> map = {
#define SCREEN_DIALOG(screen, name) {screen, dialog::name},
#include "vocabulary/screen-dialogs.def"
    };
    CSpeechDialogStateFactory factory;
    std::vector<int> screens;
    for (const auto& [screen, dialogId] : map) screens.insert(screens.end(), {screen, screen + 1});
    std::ranges::shuffle(screens, std::mt19937(1));

    const auto secondsFor = [&](auto lookUp)
    {
        const auto start = std::chrono::steady_clock::now();
        for (const int screen : screens) benchmark::DoNotOptimize(lookUp(screen));
        return std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
    };
    double ours = 0, maps = 0;
    for (auto _ : state)
    {
        ours += secondsFor([&](int screen) { return factory.getDialogIDAccordingToGC(screen); });
        maps += secondsFor(
            [&](int screen)
            {
                const auto found = map.find(screen);
                return found == map.end() ? factory.defaultDialogId : found->second;
            });
    }
    const double lookUps = double(state.iterations()) * double(screens.size());
    state.counters["ns"] = ours / lookUps * 1e9;
    state.counters["ns_std::map"] = maps / lookUps * 1e9;
    state.counters["times_faster"] = maps / ours;
    // One round alone measures how the memory warms up.
    if (state.iterations() > 1 && ours >= maps) state.SkipWithError("std::map is faster");
}
BENCHMARK(screenMap);
