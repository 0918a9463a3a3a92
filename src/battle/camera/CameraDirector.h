#pragma once

#include "battle/LevelState.h"
#include "battle/LevelTeams.h"
#include "foundation/SingletonComponent.h"
#include "gameflow/GameState.h"

namespace GameFlow {

class CameraController;
class WeaponGeneral;

/// Tells the battle camera what is worth looking at: the side whose turn it is, a shot, whoever was thrown or
/// has died. Fingers have the last word until the match goes on.
class CameraDirector : public SingletonComponent<CameraDirector> {
    FIELDS(CameraDirector, SingletonComponent<CameraDirector>, scaleMaxWeaponFollow, shootTweenDuration)

public:
    float scaleMaxWeaponFollow = 10;  ///< Shots are seen from so far away.
    float shootTweenDuration = 2;     ///< Seconds until it has caught up with a shot.

    /// Called by the match in each step in which somebody aims or fires.
    void UpdateCamera(const Team& currentTeam, const std::vector<Ref<WeaponGeneral>>& weapons,
                      Tank* currentTank);

    void OnEnable() override;
    void OnDisable() override;

private:
    void FollowTanks(const Team& team, const Tank* currentTank);
    void FollowShot(const std::vector<Ref<WeaponGeneral>>& weapons, const Tank* owner);
    void Approach(Vec2 target, float seconds);
    void LookAt(const Tank& tank);
    void FlyToTeam();

    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void Level_OnTankDeathEvent(Tank& tank);
    void Level_OnTankIsFlyAfterExplode(Tank& tank);
    void GameManager_OnGameStateChanged(GameState previous, GameState state);

    CameraController& GetCamera() const;

    Ref<Tank> _damagedTank;  // Thrown by the present shot.
    bool _hasReachedShot = false;
    float _side = 1;  // To which it looks ahead of the player's tank, from -1 to 1.
};

}
