#include "ui/battle/popups/LeaveGame.h"

#include "battle/Level.h"
#include "battle/match/BattleFinish.h"
#include "battle/online/WebsocketsManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"

namespace GameFlow {

// The match may have ended meanwhile.
void LeaveGame::Leave() const {
    LevelManager& levels = LevelManager::Instance();
    const Level* level = levels.GetLevel();
    if (!level)
        return;
    Level::SendLevelFinishEvent(level->GetBattleFinish("leave"));
    levels.LastLevelType = level->levelType;
    levels.LastLevelResultType = ResultScreenType::None;
    if (level->levelType == LevelType::Multiplayer) {
        WebsocketsManager::Instance().Disconnect(false);
        WebsocketsManager::Instance().Connect();
    }
    GameManager::Instance().SetCurrentGameState(GameState::Menu);
}

}
