/*
 * Shows or hides quad as the level changes state, and gives the whole object back to the pool when
 * its use ends. While a team aims, quad is active only if TankOwner belongs to that team. That
 * team's shot, or a change to the menu, ends it.
 */
#include "unused/battle/TrajectoryDrawerQuad.h"

#include "battle/Level.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/pool/ObjectPoolHelper.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TrajectoryDrawerQuad)

void TrajectoryDrawerQuad::OnEnable() {
    Listen(Level::OnLevelStateChanged, &TrajectoryDrawerQuad::Level_OnLevelStateChanged);
    Listen(GameManager::OnGameStateChanged, &TrajectoryDrawerQuad::GameManager_OnGameStateChanged);
}

void TrajectoryDrawerQuad::Level_OnLevelStateChanged(LevelState state, LevelState) {
    if (!TankOwner || (!IsTargetingState(state) && !IsShootingState(state)))
        return;
    const Team& acting = *LevelManager::Instance().GetLevel()->GetCurrentTeam();
    // Another team's shot leaves the object alone: it stays hidden and out of the pool until its
    // own team shoots.
    const bool isOwners = std::ranges::find(acting, TankOwner) != acting.end();
    if (IsTargetingState(state))
        quad->SetActive(isOwners);
    else if (isOwners)
        ObjectPoolHelper::ReturnToPool(GetOwner());
}

// The new state comes second here, but first in Level_OnLevelStateChanged.
void TrajectoryDrawerQuad::GameManager_OnGameStateChanged(GameState, GameState state) {
    if (state == GameState::Menu)
        ObjectPoolHelper::ReturnToPool(GetOwner());
}

}
