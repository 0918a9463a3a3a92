/*
 * Adds a sample in which a copy of the tombstone template starts at a height of 700, with its
 * groundHeight at -200.
 */
#include "engine/Game.h"
#include "engine/render/Camera.h"
#include "samples/Sample.h"
#include "samples/Tombstone.h"

namespace samples {

static const Sample sample(
    "Drop a tombstone",
    [](SceneObject& stage) {
        stage.Add<Camera>();
        const auto& tombstone = *Game::Get().templates.Get("Tombstone").Find<Tombstone>();
        Tombstone& dropped = Instantiate(tombstone, stage, Vec3{0, 700, 0});
        dropped.groundHeight = -200;
    });

}
