#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "devtools/DebugMatch.h"
#include "engine/core/Random.h"
#include "engine/Game.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"
#include "gameflow/GUIScreenManager.h"
#include "progress/CharacterManager.h"
#include "tools/Folders.h"

#include <benchmark/benchmark.h>

#include <algorithm>
#include <ctime>
#include <numeric>

namespace GameFlow {
namespace {

constexpr double Frame = 1 / 60.0;

// Advances the game once before it adds the bots, because the tanks appear in the first frame.
void StartBotMatch(engine::Game& game) {
    Level& level = DebugMatch::Start(LevelType::OneVsOneLevel);
    game.loop.Advance(0);
    for (const Ref<Tank>& tank : level.tanks)
        level.AddAi(*tank);
}

// Draws a match between bots: explosions, craters, flying stones and the window.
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

void Heal(Tank& tank) {
    tank.hpMultiplier = 100;
    tank.SetHealthPoints(tank.GetMaxHealthPoints());
}

// Fires a weapon and returns the average of the ten slowest frames, in milliseconds.
double MeasureShot(engine::Game& game, Level& level, WeaponType weapon) {
    constexpr std::size_t Count = 10;
    const auto play = [&](auto isOver) {
        for (double time = 0; time < 60 && !isOver(); time += Frame)
            game.loop.Advance(Frame);
    };
    play([&] { return level.IsTargeting(); });
    for (const Ref<Tank>& tank : level.tanks)
        Heal(*tank);
    Tank& tank = *level.GetCurrentTeam()->front();
    tank.ChangeWeapon(CharacterManager::Instance().WeaponByType(weapon), 6);
    tank.AngleOnChange(0.6f, tank.IsRightTank ? 135 : 45);
    tank.SetReadyForShot(true);
    level.Fire();
    std::vector<double> frames(Count);
    for (double time = 0; time < 60 && level.IsShooting(); time += Frame) {
        const std::clock_t before = std::clock();
        game.Advance(Frame);
        frames.push_back(1000.0 * double(std::clock() - before) / CLOCKS_PER_SEC);
    }
    std::ranges::sort(frames, std::greater());
    return std::accumulate(frames.begin(), frames.begin() + Count, 0.0) / Count;
}

// Each weapon has a match of its own: after a hundred shots, dozens of animals would live on the ground. The
// label names the weapon with the slowest frames.
void WildestWeapon(benchmark::State& state) {
    engine::Game game(engine::ContentFolder, engine::AtlasFolder, engine::FontFolder, {{1920, 1080}, {}});
    Random::Seed(1);
    GUIScreenManager::Instance();
    double slowest = 0;
    for ([[maybe_unused]] auto _ : state)
        for (const WeaponType weapon : ValuesOf<WeaponType>()) {
            if (weapon == WeaponType::None || !CharacterManager::HasWeapon(weapon))
                continue;
            Level& level =
                DebugMatch::Start(LevelType::OneVsOneLevel, TankType::Abrams, TankType::AbramsEnemy);
            game.loop.Advance(0);
            // The first shot isn't measured, because it loads what the weapon needs.
            MeasureShot(game, level, weapon);
            const double milliseconds = MeasureShot(game, level, weapon);
            DebugMatch::End();
            game.loop.Advance(Frame);
            if (milliseconds > slowest)
                state.SetLabel(std::string(NameOf(weapon)));
            slowest = std::max(slowest, milliseconds);
        }
    state.counters["frameMilliseconds"] = slowest;
}
BENCHMARK(WildestWeapon)->Unit(benchmark::kSecond)->Iterations(1);

// Plays five minutes of a match without drawing it, as tests do.
void UnseenMatch(benchmark::State& state) {
    constexpr double Step = 0.1;
    constexpr double Seconds = 300;
    engine::Game game(engine::ContentFolder, engine::AtlasFolder, engine::FontFolder, {{1920, 1080}, {}});
    unsigned match = 0;
    for ([[maybe_unused]] auto _ : state) {
        Random::Seed(++match);
        StartBotMatch(game);
        for (double time = 0; time < Seconds; time += Step)
            game.loop.Advance(Step);
        DebugMatch::End();
        game.loop.Advance(Step);
    }
    state.counters["timesAsFastAsPlayed"] =
        benchmark::Counter(Seconds * double(state.iterations()), benchmark::Counter::kIsRate);
}
BENCHMARK(UnseenMatch)->Unit(benchmark::kMillisecond)->Iterations(20);

}
}
