#include "app/Run.h"
#include "engine/core/Instantiate.h"
#include "engine/Game.h"
#include "tools/Folders.h"

// The small programs that show the engine, chosen from a menu.
int main(int count, char* arguments[]) {
    return app::Run(
        {arguments + 1, arguments + count},
        [](engine::Game& game) { Instantiate(game.templates.Get("SampleMenu"), game.GetRoot()); },
        {engine::SampleFolder});
}
