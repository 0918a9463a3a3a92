#include "battle/terrain/BezierPlatformType.h"
#include "battle/terrain/DecalType.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/core/Random.h"
#include "engine/Game.h"
#include "engine/physics/Physics.h"
#include "engine/render/Camera.h"
#include "progress/ProgressManager.h"
#include "tools/Folders.h"

#include <benchmark/benchmark.h>

namespace GameFlow {
namespace {

/// A game with a hilly ground, without tanks.
class Battlefield {
public:
    Battlefield() {
        // Players with fewer than 10 battles get only low hills.
        ProgressManager::Instance().SetBattleCount(20);
        Renew();
        Dig(9000);  // Loads the drawings of craters before anything is measured.
        Renew();
    }

    void Renew() {
        TerrainManager& manager = TerrainManager::Instance();
        if (manager.currentTerrain)
            manager.currentTerrain->GetOwner().Destroy();
        manager.CreateTerrain(BackgroundType::Canyon);
        _game.Advance(0.02);
    }

    void Dig(float x) {
        TerrainManager& manager = TerrainManager::Instance();
        manager.DecreaseTerrain(Vec3::From(manager.GetTerrainPositionForCurrentXPosition(x)), 2.5,
                                DecalType::Explosion_1, 6, BezierPlatformType::MediumExplodeCrater);
    }

    Game& GetGame() { return _game; }

private:
    Game _game{ContentFolder, AtlasFolder, FontFolder, {{1920, 1080}, {}}};
};

// The time to dig a crater, and to update everything that shows the ground or stands on it.
void Crater400(benchmark::State& state) {
    Battlefield battlefield;
    int count = 0;
    for (auto _ : state) {
        battlefield.Dig(float(2000 + count % 20 * 800));
        if (++count % 20 == 0) {
            state.PauseTiming();
            battlefield.Renew();
            state.ResumeTiming();
        }
    }
}
BENCHMARK(Crater400)->Unit(benchmark::kMicrosecond);

// The whole ground with ten craters, seen as at the start of a battle.
void GroundFrame(benchmark::State& state) {
    Battlefield battlefield;
    for (int i = 0; i < 10; ++i)
        battlefield.Dig(float(2000 + i * 1700));
    SceneObject& eye = battlefield.GetGame().GetRoot().AddChild("Eye");
    eye.transform.SetPosition({10000, 2200, 0});
    eye.transform.SetScale({2, 2, 1});
    eye.Add<Camera>();
    battlefield.GetGame().Advance(1 / 60.0);  // Loads all needed drawings before anything is measured.
    for (auto _ : state) {
        TerrainManager::Instance().currentTerrain->UpdateBackground({10000, 2200}, 1);
        battlefield.GetGame().Advance(1 / 60.0);
    }
    state.counters["draw calls"] = battlefield.GetGame().painter.GetLastFrame().drawCalls;
}
BENCHMARK(GroundFrame)->Unit(benchmark::kMicrosecond);

void Rays1000(benchmark::State& state) {
    Battlefield battlefield;
    Random::Seed(1);
    std::size_t hits = 0;
    for (auto _ : state)
        for (int i = 0; i < 1000; ++i)
            hits += Physics::Get()
                        .CastRayThrough({Random::Range(0.0f, 20000.0f), 3100},
                                        {Random::Range(-1.0f, 1.0f), Random::Range(-0.2f, 0.05f)})
                        .size();
    state.counters["hits"] = double(hits) / double(state.iterations());
}
BENCHMARK(Rays1000)->Unit(benchmark::kMicrosecond);

}
}
