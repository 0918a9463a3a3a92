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

/// Tells the battle camera what is worth looking at: the side whose turn it is, its shot, whoever was thrown
/// or has died. Fingers have the last word until the match goes on.
class CameraDirector : public SingletonComponent<CameraDirector> {
    FIELDS(CameraDirector, SingletonComponent<CameraDirector>, scaleMaxWeaponFollow, shootTweenDuration)

public:
    float scaleMaxWeaponFollow = 10;  ///< Shots are seen from so far away.
    float shootTweenDuration = 2;     ///< Seconds until it has caught up with a shot.

    /// Called by the match in each step in which somebody aims or fires.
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

    Ref<Tank> _damagedTank;                 // Thrown by the present shot.
    bool _isWasStartPositionTween = false;  // It has caught up with that shot.
};

}
