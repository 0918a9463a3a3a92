/*
 * Copies the template Main under the root of the scene; with DEBUG_TARGET, the developer templates
 * and both debug objects are set up before it.
 */
#include "app/StartGame.h"

#include "engine/core/Instantiate.h"
#include "engine/Game.h"

#ifdef DEBUG_TARGET
#include "devtools/panel/DebugManager.h"
#include "devtools/panel/DebugTool.h"
#endif

namespace app {

void StartGame(engine::Game& game) {
#ifdef DEBUG_TARGET
    game.templates.AddFolder(game.content + "/developer");
    GameFlow::DebugTool::Instance();
    GameFlow::DebugManager::Instance();
#endif
    Instantiate(game.templates.Get("Main"), game.GetRoot());
}

}
