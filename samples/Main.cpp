#include "app/Run.h"
#include "engine/core/Instantiate.h"
#include "engine/Game.h"
#include "tools/Folders.h"

// Starts the menu of samples: small programs that show how to use the engine.
int main(int count, char* arguments[]) {
    return app::Run(
        {arguments + 1, arguments + count},
        [](engine::Game& game) { Instantiate(game.templates.Get("SampleMenu"), game.GetRoot()); },
        {engine::SampleFolder});
}
