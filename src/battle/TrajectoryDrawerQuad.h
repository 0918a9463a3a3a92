#pragma once

#include "foundation/GameFlow.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"

namespace GameFlow {

class Tank;

/// A mark that a tank leaves in the battle: seen while its side aims, and gone with its next shot.
class TrajectoryDrawerQuad : public Component {
    FIELDS(TrajectoryDrawerQuad, Component, quad)

public:
    Ref<SceneObject> quad;
    Ref<Tank> TankOwner;

    void OnEnable() override;
    void OnDisable() override;

private:
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void GameManager_OnGameStateChanged(GameState previous, GameState state);
};

}
