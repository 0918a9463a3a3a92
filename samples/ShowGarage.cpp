/*
 * Adds a sample that opens the menu from the GarageMenu template.
 */
#include "engine/Game.h"
#include "samples/Sample.h"

namespace samples {

static const Sample sample(
    "Open a whole menu",
    [](SceneObject& stage) { Instantiate(Game::Get().templates.Get("GarageMenu"), stage); });

}
