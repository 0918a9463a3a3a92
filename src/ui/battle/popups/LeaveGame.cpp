/*
 * Ends a running match early and returns to the menu. The result is taken from the level first,
 * completed with the names of both tanks and sent; then the last level's type and result are
 * stored. The state changes to Menu only after the level has been read.
 */
#include "ui/battle/popups/LeaveGame.h"

#include "battle/Level.h"
#include "battle/online/WebsocketsManager.h"
#include "battle/tanks/Tank.h"
#include "engine/core/Loop.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/kinds/TankType.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/CommonEvents.h"

#include <cmath>

namespace GameFlow {

// Calls Level's own GetBattleFinish, not that of tournaments, so that all matches are reported alike.
void LeaveGame::Leave(bool reportsTankTypes) const {
    LevelManager& levels = LevelManager::Instance();
    Level* level = levels.GetLevel();
    if (!level)
        return;
    BattleFinish finish = level->Level::GetBattleFinish("leave");
    const MatchReports& match = level->GetReports();
    // With true the enum's own name is reported, otherwise the name that ContentManager has for
    // analytics.
    const auto getTankName = [reportsTankTypes](TankType type) {
        return reportsTankTypes ? std::string(NameOf(type)) : ContentManager::GetNameTankForAnalytics(type);
    };
    // If a tank is missing, its name stays as GetBattleFinish left it.
    if (const Tank* player = match.GetPlayerTank())
        finish.playerTank = getTankName(player->tankType);
    if (const Tank* enemy = match.GetEnemyTank())
        finish.foeTank = getTankName(enemy->tankType);
    Level::SendLevelFinishEvent(finish);
    levels.LastLevelType = level->levelType;
    levels.LastLevelResultType = ResultScreenType::None;
    if (level->levelType == LevelType::Multiplayer) {
        WebsocketsManager::Instance().Disconnect(false);
        WebsocketsManager::Instance().Connect();
    }
    GameManager::Instance().SetCurrentGameState(GameState::Menu);
    // Uses the local copy of the result, not the level. The time loses its fraction: 83.7 becomes
    // 83.
    if (auto* events = Loop::Get().GetScene().GetContainer().Find<CommonEvents>())
        events->SendLevelFinish(ProgressManager::Instance().GetBattleCount(), std::trunc(finish.timeInLevel),
                                LevelResult::Exit, "");
}

}
