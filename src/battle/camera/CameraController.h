#pragma once

#include "battle/camera/CameraInfo.h"
#include "battle/camera/LevelCameraSettings.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

class Tank;
class WeaponGeneral;

/// The battle camera.
class CameraController : public SingletonComponent<CameraController> {
    FIELDS(CameraController, SingletonComponent<CameraController>, tweenOnFlyToCurrentTeamTargeting)

public:
    float tweenOnFlyToCurrentTeamTargeting = 2;  ///< Seconds to fly to the team whose turn begins.

    void SetStartCameraSettings(const LevelCameraSettings& vertical, const LevelCameraSettings& horizontal,
                                Tank* enemyTank);

    // Called by the match in each step.
    void UpdateCamera(const std::vector<Ref<Tank>>& currentTeam, Tank* playerTank,
                      const std::vector<Ref<WeaponGeneral>>& weapons, Tank* currentTank);
    void CustomUpdate(float deltaTime);

    void ChangeCameraStateIgnorePriority(CameraState state) { _state = state; }
    CameraState GetCameraState() const { return _state; }
    void SetPosition(const CameraInfo& info);       ///< Goes to a place,
    void SetPositionScale(const CameraInfo& info);  ///< and changes its scale on the way.
    void SetPositionTank(const CameraInfo& info);   ///< Goes to where it sees the tanks of the request.

    Vec2 GetPosition() const;
    float GetScale() const { return _scale; }
    float GetStartCameraScale() const { return _settings.startScale; }
    float GetRelativeScale() const { return _scale / _settings.minScale; }
    const LevelCameraSettings& GetLevelSettings() const { return _settings; }

private:
    CameraState _state = CameraState::None;
    LevelCameraSettings _settings;
    float _scale = 1;
};

}
