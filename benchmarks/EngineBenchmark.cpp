/*
 * Measures the basic costs of the engine: copying objects, calling OnFrame, drawing sprites and
 * particles, and starting a game. The benchmarks build their scenes before the timed loop, except
 * FirstFrame, where building is what gets measured. Those for copies and callbacks need only a
 * Loop, while those that draw use a SmallGame, whose camera shows the scene.
 */
#include "engine/core/Instantiate.h"
#include "engine/Game.h"
#include "engine/render/Camera.h"
#include "engine/render/ParticleEffect.h"
#include "engine/render/Sprite.h"
#include "tools/Folders.h"

#include <benchmark/benchmark.h>

namespace engine {

/// Only counts frames, to show what a call of OnFrame costs.
class Ticking : public Component {
    FIELDS(Ticking, Component)

public:
    void OnFrame() override { ++ticks; }
    int ticks = 0;
};
COMPONENT(Ticking)

namespace {

constexpr double Frame = 1 / 60.0;

/// A game with nothing but a camera.
struct SmallGame : Game {
    SmallGame() : Game(ContentFolder, AtlasFolder, FontFolder, {{1920, 1080}, {}}) {
        GetRoot().AddChild("Camera").Add<Camera>();
    }
};

// Copies a template with ten objects. Destroying the copies isn't measured.
void Instantiate10(benchmark::State& state) {
    Loop loop;
    SceneObject original("Original");
    original.Add<Ticking>();
    // Starts at 1, because the original itself is the first of the ten objects.
    for (int i = 1; i < 10; ++i)
        original.AddChild("Child").Add<Ticking>();
    int count = 0;
    for ([[maybe_unused]] auto _ : state) {
        Instantiate(original, loop.GetScene().GetRoot());
        // The copies pile up under the root and are cleared only at 1000, 2000 and so on, so that
        // the timer is rarely paused.
        if (++count % 1000 != 0)
            continue;
        state.PauseTiming();
        for (const auto& child : loop.GetScene().GetRoot().GetChildren())
            child->Destroy();
        loop.Advance(0);
        state.ResumeTiming();
    }
}
BENCHMARK(Instantiate10)->Unit(benchmark::kMicrosecond);

void FrameCallbacks100k(benchmark::State& state) {
    Loop loop;
    for (int i = 0; i < 100'000; ++i)
        loop.GetScene().GetRoot().AddChild("Object").Add<Ticking>();
    for ([[maybe_unused]] auto _ : state)
        loop.Advance(Frame);
}
BENCHMARK(FrameCallbacks100k)->Unit(benchmark::kMillisecond);

void Sprites5000(benchmark::State& state) {
    SmallGame game;
    for (int i = 0; i < 5000; ++i) {
        SceneObject& object = game.GetRoot().AddChild("Star");
        // A grid of 100 columns and 50 rows. The last sprite, 4999, is at x = 99 * 18 - 900 = 882
        // and y = 49 * 20 - 500 = 480, with z = 4999 % 7 = 1. The division i / 100 must stay one
        // of integers, or the rows would slant.
        object.transform.SetPosition({float(i % 100) * 18 - 900, float(i / 100) * 20 - 500, float(i % 7)});
        object.Add<Sprite>().SetDrawing(i % 2 == 0 ? "star" : "coin");
    }
    for ([[maybe_unused]] auto _ : state)
        Viewer::ShowAll(game.loop.GetScene(), game.painter, game.screen);
}
BENCHMARK(Sprites5000)->Unit(benchmark::kMillisecond);

void Particles5000(benchmark::State& state) {
    SmallGame game;
    ParticleEffect& effect = game.GetRoot().AddChild("Cloud").Add<ParticleEffect>();
    effect.drawings = {"ember"};
    effect.burst = 5000;
    effect.life = {1000, 1000};
    effect.speed = {0, 100};
    effect.sizes = {0.5f};
    effect.Stop();
    effect.Play();
    for ([[maybe_unused]] auto _ : state) {
        // Moving the particles is timed together with drawing them, whereas Sprites5000 times only
        // the drawing.
        game.loop.Advance(Frame);
        Viewer::ShowAll(game.loop.GetScene(), game.painter, game.screen);
    }
}
BENCHMARK(Particles5000)->Unit(benchmark::kMillisecond);

// The start of the game up to its first frame, without the graphics driver.
void FirstFrame(benchmark::State& state) {
    for ([[maybe_unused]] auto _ : state) {
        // The game is created inside the loop, so each iteration starts anew. Its destruction is
        // timed, too.
        Game game(ContentFolder, AtlasFolder, FontFolder, {{1920, 1080}, {}});
        Instantiate(game.templates.Get("Main"), game.GetRoot());
        game.Advance(Frame);
    }
}
BENCHMARK(FirstFrame)->Unit(benchmark::kMillisecond);

}
}
