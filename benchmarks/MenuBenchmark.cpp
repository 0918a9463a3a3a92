#include "benchmarks/Allocations.h"
#include "engine/core/Instantiate.h"
#include "engine/Game.h"
#include "tools/Folders.h"

#include <benchmark/benchmark.h>

#include <ctime>

namespace engine {
namespace {

constexpr double Frame = 1 / 60.0;

// The menu as players see it, clouds and all. It fails if a frame costs a millisecond, or takes memory from the
// heap while the menu stands still; a test looks at that.
void MainMenuFrame(benchmark::State& state) {
    Game game(ContentFolder, AtlasFolder, FontFolder, {{1920, 1080}, {}});
    Instantiate(game.templates.Get("Main"), game.GetRoot());
    for (int i = 0; i < 300; ++i)
        game.Advance(Frame);
    const long long allocationsBefore = GetAllocationCount();
    const std::clock_t clockBefore = std::clock();
    for ([[maybe_unused]] auto _ : state)
        game.Advance(Frame);
    const double count = double(state.iterations());
    const double milliseconds = 1000.0 * double(std::clock() - clockBefore) / CLOCKS_PER_SEC / count;
    const double allocations = double(GetAllocationCount() - allocationsBefore) / count;
    state.counters["allocations"] = allocations;
    if (milliseconds >= 1 || allocations >= 0.1)
        state.SkipWithError("a frame of the menu costs too much");
}
BENCHMARK(MainMenuFrame)->Unit(benchmark::kMillisecond)->Iterations(1000);

}
}
