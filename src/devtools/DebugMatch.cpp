#include "devtools/DebugMatch.h"

#include "battle/Level.h"
#include "foundation/kinds/GameState.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/LevelSetup.h"
#include "progress/StoryManager.h"

namespace GameFlow {

Level& DebugMatch::Start(LevelType type, TankType left, TankType right) {
    LevelManager& manager = LevelManager::Instance();
    const ContentManager& content = ContentManager::Instance();
    manager.currentLevelType = type;
    manager.levelSetup = StoryManager::Instance().GetLevelSetup();
    manager.currentSessionTankTypeLeftPlayer = left;
    manager.currentSessionTankTypeRightPlayer =
        right == TankType::None ? manager.levelSetup->EnemyTankType : right;
    manager.currentSessionWeaponLeftPlayer = content.GetStartWeaponForTank(left);
    manager.currentSessionWeaponRightPlayer =
        content.GetStartWeaponForTank(manager.currentSessionTankTypeRightPlayer);
    if (manager.CurrentChoosedTournament.number == 0 && !manager.tournamentInfo.empty())
        manager.CurrentChoosedTournament = manager.tournamentInfo.front();
    GameManager::Instance().SetCurrentGameState(GameState::Versus);
    if (!manager.GetLevel())
        manager.CreateLevel();
    return *manager.GetLevel();
}

void DebugMatch::End() {
    GameManager::Instance().SetCurrentGameState(GameState::Menu);
    LevelManager::Instance().ShowBackground();
}

}
