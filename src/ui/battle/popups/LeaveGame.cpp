#include "ui/battle/popups/LeaveGame.h"

#include "battle/Level.h"
#include "battle/match/BattleFinish.h"
#include "battle/online/WebsocketsManager.h"
#include "engine/core/Loop.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/ResultScreenType.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/CommonEvents.h"

#include <cmath>

namespace GameFlow {

// The match may have ended meanwhile.
void LeaveGame::Leave() const {
    LevelManager& levels = LevelManager::Instance();
    const Level* level = levels.GetLevel();
    if (!level)
        return;
    const BattleFinish finish = level->GetBattleFinish("leave");
    Level::SendLevelFinishEvent(finish);
    levels.LastLevelType = level->levelType;
    levels.LastLevelResultType = ResultScreenType::None;
    if (level->levelType == LevelType::Multiplayer) {
        WebsocketsManager::Instance().Disconnect(false);
        WebsocketsManager::Instance().Connect();
    }
    GameManager::Instance().SetCurrentGameState(GameState::Menu);
    if (auto* events = Loop::Get().GetScene().GetContainer().Find<CommonEvents>())
        events->SendLevelFinish(ProgressManager::Instance().GetBattleCount(), std::trunc(finish.timeInLevel),
                                LevelResult::Exit, "");
}

}
