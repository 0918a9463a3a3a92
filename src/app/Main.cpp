#include "app/Run.h"
#include "engine/core/Instantiate.h"
#include "engine/Game.h"

// The template Main holds all that makes the game start.
int main(int count, char* arguments[]) {
    return app::Run(
        {arguments + 1, arguments + count},
        [](engine::Game& game) { Instantiate(game.templates.Get("Main"), game.GetRoot()); });
}
