#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(GameState)
DECLARE_ENUM(LevelState)
class Tank;

/// A mark that belongs to a tank, such as a dot on its trajectory. It is shown while the tank's team aims,
/// and disappears with the team's next shot.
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
