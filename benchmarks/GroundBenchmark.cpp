#include "battle/terrain/TerrainManager.h"
#include "engine/core/Random.h"
#include "engine/Game.h"
#include "engine/physics/Physics.h"
#include "engine/render/Window.h"
#include "progress/ProgressManager.h"
#include "tools/Folders.h"

#include <benchmark/benchmark.h>

namespace GameFlow {
namespace {

/// A ground with hills.
class Battlefield {
public:
    Battlefield() {
        ProgressManager::Instance().SetBattleCount(20);
        Renew();
    }

    void Renew() {
        TerrainManager& manager = TerrainManager::Instance();
        if (manager.currentTerrain)
            manager.currentTerrain->GetOwner().Destroy();
        manager.CreateTerrain(BackgroundType::Canyon);
        _game.Advance(0.02);
    }

private:
    Window _window{"Benchmark", 960, 540};
    Game _game{ContentFolder, AtlasFolder, FontFolder, {{960, 540}, {}}};
};

// With all that shows it or stands on it.
void Crater400(benchmark::State& state) {
    Battlefield battlefield;
    TerrainManager& manager = TerrainManager::Instance();
    int count = 0;
    for (auto _ : state) {
        const Vec2 place = manager.GetTerrainPositionForCurrentXPosition(float(2000 + count % 20 * 800));
        manager.DecreaseTerrain(Vec3::From(place), 2.5, DecalType::None, 1,
                                BezierPlatformType::MediumExplodeCrater);
        if (++count % 20 == 0) {
            state.PauseTiming();
            battlefield.Renew();
            state.ResumeTiming();
        }
    }
}
BENCHMARK(Crater400)->Unit(benchmark::kMicrosecond);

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
