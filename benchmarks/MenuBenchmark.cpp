#include "benchmarks/Allocations.h"
#include "engine/core/Instantiate.h"
#include "engine/Game.h"
#include "foundation/windows/UiManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "tools/Folders.h"
#include "ui/menu/hangar/HangarButtonTank.h"
#include "ui/menu/hangar/HangarPopup.h"
#include "ui/menu/MainMenuWindow.h"

#include <algorithm>
#include <benchmark/benchmark.h>
#include <ctime>

namespace engine {
namespace {

constexpr double FrameSeconds = 1 / 60.0;

// Fails if a frame allocates memory while nothing happens in the menu. A test runs this benchmark.
void MainMenuFrame(benchmark::State& state) {
    Game game(ContentFolder, AtlasFolder, FontFolder, {{1920, 1080}, {}});
    // Skips the consent window and the opening video.
    for (const char* done : {"cons", "was_super_foolish_popup_closed"})
        game.device.store.SetInt(done, 1);
    Instantiate(game.templates.Get("Main"), game.GetRoot());
    for (int i = 0; i < 300; ++i)
        game.Advance(FrameSeconds);
    const long long allocationsBefore = GetAllocationCount();
    for ([[maybe_unused]] auto _ : state)
        game.Advance(FrameSeconds);
    const double allocations = double(GetAllocationCount() - allocationsBefore) / double(state.iterations());
    state.counters["allocations"] = allocations;
    if (allocations >= 0.1)
        state.SkipWithError("a frame of the menu allocates memory");
}
BENCHMARK(MainMenuFrame)->Unit(benchmark::kMillisecond)->Iterations(1000);

/// The computing time of this thread. Other programs on the machine don't count.
double GetProcessorMilliseconds() {
    timespec time;
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
    return double(time.tv_sec) * 1e3 + double(time.tv_nsec) / 1e6;
}

/// The main menu with an open hangar, and a player who owns all tanks.
class Hangar {
public:
    Hangar() {
        game.device.store.SetInt("cons", 1);
        game.device.store.SetInt("Battles", 10);
        for (const auto& tank : GameFlow::ContentManager::Instance().allTanks)
            game.device.store.SetInt("tank." + std::string(NameOf(tank->type)), 1);
        Instantiate(game.templates.Get("Main"), game.GetRoot());
        Advance(300);
        const double start = GetProcessorMilliseconds();
        GameFlow::UiManager::Instance().Get<GameFlow::MainMenuWindow>().ShowHangarPopup();
        Advance(8);  // Waits until the hangar is visible.
        millisecondsToOpen = GetProcessorMilliseconds() - start;
        Advance(180);  // During these frames the hangar creates all other tanks.
    }

    void Advance(int frames) {
        for (int i = 0; i < frames; ++i)
            game.Advance(FrameSeconds);
    }

    Game game{ContentFolder, AtlasFolder, FontFolder, {{1920, 1080}, {}}};
    double millisecondsToOpen = 0;
};

// Fails if opening the hangar takes too long, or if frames allocate memory while nothing happens. Only the
// tank's animation "joke" may do so.
void HangarFrame(benchmark::State& state) {
    Hangar hangar;
    const long long allocationsBefore = GetAllocationCount();
    for ([[maybe_unused]] auto _ : state)
        hangar.game.Advance(FrameSeconds);
    const double allocations = double(GetAllocationCount() - allocationsBefore) / double(state.iterations());
    state.counters["allocations"] = allocations;
    state.counters["ms-to-open"] = hangar.millisecondsToOpen;
    if (allocations >= 0.2)
        state.SkipWithError(
            ("allocations in each frame of the hangar: " + std::to_string(allocations)).c_str());
    if (hangar.millisecondsToOpen >= 100)
        state.SkipWithError(
            ("milliseconds until the hangar is open: " + std::to_string(hangar.millisecondsToOpen)).c_str());
}
BENCHMARK(HangarFrame)->Unit(benchmark::kMillisecond)->Iterations(1000);

// Swipes from tank to tank, so that each is shown for the first time. No frame should take more than 4 ms,
// but the limit is twice as long, because the machine may be busy.
void HangarSwipe(benchmark::State& state) {
    Hangar hangar;
    double longest = 0;
    int frame = 0;
    for ([[maybe_unused]] auto _ : state) {
        const double start = GetProcessorMilliseconds();
        if (frame++ % 30 == 0)
            GameFlow::UiManager::Instance().Get<GameFlow::HangarPopup>().hangarButtonTank->OnDragButton(true,
                                                                                                        true);
        hangar.game.Advance(FrameSeconds);
        longest = std::max(longest, GetProcessorMilliseconds() - start);
    }
    state.counters["longest-ms"] = longest;
    if (longest >= 8)
        state.SkipWithError(
            ("milliseconds of the slowest frame of a swipe through the hangar: " + std::to_string(longest))
                .c_str());
}
BENCHMARK(HangarSwipe)->Unit(benchmark::kMillisecond)->Iterations(1200);

}
}
