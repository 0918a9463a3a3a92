#include "app/Run.h"
#include "engine/core/Instantiate.h"
#include "engine/Game.h"

#ifdef DEBUG_TARGET
#include "devtools/panel/DebugManager.h"
#include "devtools/panel/DebugTool.h"
#endif

namespace {

// The template Main contains everything that starts the game.
void StartGame(engine::Game& game) {
#ifdef DEBUG_TARGET
    game.templates.AddFolder(game.content + "/developer");
    GameFlow::DebugTool::Instance();
    GameFlow::DebugManager::Instance();
#endif
    Instantiate(game.templates.Get("Main"), game.GetRoot());
}

}

int main(int count, char* arguments[]) {
    return app::Run({arguments + 1, arguments + count}, StartGame);
}
