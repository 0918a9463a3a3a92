#pragma once

#include "battle/camera/CameraInfo.h"
#include "battle/camera/LevelCameraSettings.h"
#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

class WeaponGeneral;

/// The battle camera: follows the tank whose turn it is and whatever flies.
class CameraController : public SingletonComponent<CameraController> {
    FIELDS(CameraController, SingletonComponent<CameraController>, tweenOnFlyToCurrentTeamTargeting,
           scaleMaxWeaponFollow)

public:
    float tweenOnFlyToCurrentTeamTargeting = 2;  ///< Seconds to the team whose turn begins.
    float scaleMaxWeaponFollow = 10;             ///< Shots are seen from so far away.

    void SetStartCameraSettings(const LevelCameraSettings& vertical, const LevelCameraSettings& horizontal,
                                Tank* enemyTank);

    // Called by the match in each step.
    void UpdateCamera(const std::vector<Ref<Tank>>& currentTeam, Tank* playerTank,
                      const std::vector<Ref<WeaponGeneral>>& weapons, Tank* currentTank);
    void CustomUpdate(float deltaTime);

    void ChangeCameraStateIgnorePriority(CameraState state) { _state = state; }
    void SetPositionScale(const CameraInfo& info);  ///< Goes to a place.
    void SetPositionTank(const CameraInfo& info);   ///< Goes to where it sees the tanks of the request.

    Vec2 GetPosition() const { return GetTransform().GetWorldPosition().GetFlat(); }
    float GetScale() const { return GetTransform().GetScale().x; }
    float GetStartCameraScale() const { return _settings.startScale; }
    float GetRelativeScale() const { return GetScale() / _settings.minScale; }
    const LevelCameraSettings& GetLevelSettings() const { return _settings; }

private:
    CameraState _state = CameraState::None;
    LevelCameraSettings _settings;
    Vec2 _target;
    float _targetScale = 1;
};

}
