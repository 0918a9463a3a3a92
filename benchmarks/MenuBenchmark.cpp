#include "benchmarks/Allocations.h"
#include "engine/core/Instantiate.h"
#include "engine/Game.h"
#include "tools/Folders.h"

#include <benchmark/benchmark.h>

namespace engine {
namespace {

constexpr double FrameSeconds = 1 / 60.0;

// The menu as players see it, clouds and all. It fails if a frame takes memory from the heap while the menu
// stands still; a test looks at that.
void MainMenuFrame(benchmark::State& state) {
    Game game(ContentFolder, AtlasFolder, FontFolder, {{1920, 1080}, {}});
    for (const char* done : {"cons", "was_super_foolish_popup_closed"})  // No papers, and no opening film.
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
        state.SkipWithError("a frame of the menu takes memory");
}
BENCHMARK(MainMenuFrame)->Unit(benchmark::kMillisecond)->Iterations(1000);

}
}
