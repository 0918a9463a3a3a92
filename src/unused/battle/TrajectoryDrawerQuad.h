#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(GameState)
DECLARE_ENUM(LevelState)
class Tank;

/// A mark of a tank, such as a dot on its trajectory. Shown while its team aims, until the team's next shot.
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
