#pragma once

#include "battle/camera/CameraFrame.h"
#include "battle/LevelTeams.h"
#include "engine/core/Edges.h"
#include "engine/core/Enum.h"
#include "foundation/SingletonComponent.h"

#include <optional>

namespace GameFlow {

DECLARE_ENUM(GameState)
DECLARE_ENUM(LevelState)
class CameraController;
class WeaponGeneral;

/// Tells the battle camera what is worth looking at: all tanks while somebody aims, a shot and whom it may
/// hit, whoever was thrown or has died. Fingers have the last word until the match goes on.
class CameraDirector : public SingletonComponent<CameraDirector> {
    FIELDS(CameraDirector, SingletonComponent<CameraDirector>, scaleMaxWeaponFollow, glideSeconds, tankReach,
           signHeight, shotReach, covered, coveredInFlight)

public:
    float scaleMaxWeaponFollow = 10;  ///< Shots are seen from so far away at most.
    float glideSeconds = 0.3f;        ///< It needs about three times as long to another view.

    // What must be seen, around the middle of each thing.
    float tankReach = 230;
    float signHeight = 260;  ///< Signs hang over tanks.
    float shotReach = 300;

    // What the battle window covers at the edges of the screen, in its units: with the controls and without.
    Edges covered;
    Edges coveredInFlight;

    /// Called by the match in each step in which somebody aims or fires, and while the dust settles.
    void UpdateCamera(const std::vector<Ref<WeaponGeneral>>& weapons, const Tank* currentTank);

    /// Glides to where all tanks are seen, or at least those that live.
    void ViewTanks(float seconds);

    /// The lower edge of the bars at the top of the screen, as a height in the battle.
    float GetClearHeight() const;

    void OnEnable() override;
    void OnDisable() override;

private:
    void FollowTanks(const Tank* currentTank);
    void FollowShot(const std::vector<Ref<WeaponGeneral>>& weapons, const Tank* owner);
    CameraFrame::View GetView(const CameraFrame& frame, const Edges& covered, float farthest) const;
    void Approach(const CameraFrame& frame, const Edges& covered, float farthest);
    void Glide(const CameraFrame& frame, float seconds);
    void LookAt(const Tank& tank);

    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void Level_OnTankDeathEvent(Tank& tank);
    void Level_OnTankIsFlyAfterExplode(Tank& tank);
    void GameManager_OnGameStateChanged(GameState previous, GameState state);

    CameraController& GetCamera() const;

    Ref<Tank> _damagedTank;                // Thrown by the present shot.
    std::optional<CameraFrame> _lastShot;  // What was to be seen while it flew.

    // Where it has brought the camera, and how fast that still is.
    Vec2 _position;
    Vec2 _speed;
    float _scaleSpeed = 0;
};

}
