#pragma once

#include "battle/LevelTeams.h"
#include "engine/core/Enum.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

DECLARE_ENUM(GameState)
DECLARE_ENUM(GUILayouterRotationType)
DECLARE_ENUM(LevelState)
class CameraController;
class WeaponGeneral;

/// Tells the battle camera what to show: the team whose turn it is, its shot, and tanks that were thrown or
/// have died. After a swipe the camera stays where it is until the state of the match changes.
class CameraDirector : public SingletonComponent<CameraDirector> {
    FIELDS(CameraDirector, SingletonComponent<CameraDirector>, scaleMaxWeaponFollow, shootTweenDuration)

public:
    float scaleMaxWeaponFollow = 10;  ///< Scale of the camera at which shots are shown.
    float shootTweenDuration = 2;     ///< Seconds until the camera has caught up with a shot.

    /// Moves the camera while somebody aims or fires. Called in each physics step.
    void UpdateCamera(const Team& currentTeam, const std::vector<Ref<WeaponGeneral>>& weapons,
                      const Tank* currentTank);

    void OnEnable() override;

private:
    void FollowTanks(const Team& team, const Tank* currentTank) const;
    void FollowShot(const std::vector<Ref<WeaponGeneral>>& weapons, const Tank* owner);
    void Approach(Vec2 target, float seconds) const;
    void FlyToCurrentTeam() const;
    void LookAt(const Tank& tank) const;

    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void Level_OnTankDeathEvent(Tank& tank);
    void Level_OnTankIsFlyAfterExplode(Tank& tank);
    void GameManager_OnGameStateChanged(GameState previous, GameState state);
    void GUIOrientationManager_OnDeviceOrientationChanged(GUILayouterRotationType type);

    CameraController& GetCamera() const;

    Ref<Tank> _damagedTank;                 // The tank that the current shot has thrown.
    bool _isWasStartPositionTween = false;  // Whether the camera has begun to follow the current shot.
};

}
