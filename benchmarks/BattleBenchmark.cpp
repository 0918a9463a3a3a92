#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "devtools/DebugMatch.h"
#include "engine/core/Random.h"
#include "engine/Game.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIScreenManager.h"
#include "tools/Folders.h"

#include <benchmark/benchmark.h>

#include <algorithm>
#include <ctime>

namespace GameFlow {
namespace {

constexpr double Frame = 1 / 60.0;

// The tanks are there as soon as the match has started.
void StartBotMatch(engine::Game& game) {
    Level& level = DebugMatch::Start(LevelType::OneVsOneLevel);
    game.loop.Advance(0);
    for (const Ref<Tank>& tank : level.tanks)
        level.AddAi(*tank);
}

// Two bots fight, and all that they throw at each other is drawn: explosions, craters, flying stones, the
// window.
void BattleFrame(benchmark::State& state) {
    engine::Game game(engine::ContentFolder, engine::AtlasFolder, engine::FontFolder, {{1920, 1080}, {}});
    Random::Seed(1);
    GUIScreenManager::Instance();
    StartBotMatch(game);
    for (int i = 0; i < 600; ++i)
        game.Advance(Frame);

    double slowest = 0;
    int drawCalls = 0;
    for ([[maybe_unused]] auto _ : state) {
        const std::clock_t before = std::clock();
        game.Advance(Frame);
        slowest = std::max(slowest, 1000.0 * double(std::clock() - before) / CLOCKS_PER_SEC);
        drawCalls = std::max(drawCalls, game.painter.GetLastFrame().drawCalls);
    }
    state.counters["slowestMilliseconds"] = slowest;
    state.counters["drawCalls"] = drawCalls;
}
BENCHMARK(BattleFrame)->Unit(benchmark::kMillisecond)->Iterations(1500);

// Five minutes of a match that nobody looks at, as tests play them.
void UnseenMatch(benchmark::State& state) {
    constexpr double Step = 0.1;
    constexpr double Seconds = 300;
    engine::Game game(engine::ContentFolder, engine::AtlasFolder, engine::FontFolder, {{1920, 1080}, {}});
    for ([[maybe_unused]] auto _ : state) {
        Random::Seed(1);
        StartBotMatch(game);
        for (double time = 0; time < Seconds; time += Step)
            game.loop.Advance(Step);
        DebugMatch::End();
        game.loop.Advance(Step);
    }
    state.counters["timesAsFastAsPlayed"] =
        benchmark::Counter(Seconds * double(state.iterations()), benchmark::Counter::kIsRate);
}
BENCHMARK(UnseenMatch)->Unit(benchmark::kMillisecond);

}
}
