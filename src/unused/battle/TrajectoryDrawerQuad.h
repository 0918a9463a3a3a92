#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(GameState)
DECLARE_ENUM(LevelState)
class Tank;

/// A mark that a tank leaves in the battle: seen while its side aims, and gone with its next shot.
class TrajectoryDrawerQuad : public Component {
    FIELDS(TrajectoryDrawerQuad, Component, quad)

public:
    Ref<SceneObject> quad;
    Ref<Tank> TankOwner;

    void OnEnable() override;

private:
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void GameManager_OnGameStateChanged(GameState previous, GameState state);
};

}
