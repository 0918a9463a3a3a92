#pragma once

#include "battle/camera/CameraBounds.h"
#include "battle/camera/CameraInfo.h"
#include "battle/camera/CameraShake.h"
#include "battle/camera/CurvesForCameraTweens.h"
#include "foundation/GameFlow.h"
#include "foundation/Scheduler.h"

#include <array>

namespace GameFlow {

class CameraTweenPosition;
class CameraTweenScale;

/// The battle camera: its position, its scale, and how it moves and shakes. A larger scale shows more of the
/// battle.
///
/// CameraDirector tells the camera what to follow. Other classes can ask the camera to look somewhere, for
/// example by SetPositionTank. The current state of the camera decides whether such a request counts.
/// CameraBounds keeps the camera over the ground.
class CameraController : public SingletonComponent<CameraController> {
    FIELDS(CameraController, SingletonComponent<CameraController>, tweenScaleBounceOnBorderDuration,
           tweenOnFlyToCurrentTeamTargeting, isEnableBounceOnZoom, decelerationSwipeMultiplier,
           cameraOffsetFromTankPosition, cameraStatePriorityList, curvesForCameraTweens, curvesForCameraShake,
           maxShake, scaleMinRatio, scaleMaxRatio, scaleMin1x1, scaleMax1x1, scaleWeaponFlyMultiple,
           tweenScaleOnFlyWeaponTime)

public:
    /// Seconds until the camera has sprung back after a swipe.
    float tweenScaleBounceOnBorderDuration = 0.5;
    /// Seconds in which the camera flies to the team whose turn begins.
    float tweenOnFlyToCurrentTeamTargeting = 2;
    /// If true, the camera's scale also springs back after a pinch that went too far.
    bool isEnableBounceOnZoom = false;
    /// The distance that a swipe moves the camera is divided by this.
    float decelerationSwipeMultiplier = 2;
    /// Distance of the camera from the tank at which it looks. Used only by
    /// Tank::CameraPositionByBarrelAngle.
    Vec2 cameraOffsetFromTankPosition;
    /// The states of the camera, from the highest priority to the lowest. If the list is empty, every request
    /// counts.
    std::vector<CameraState> cameraStatePriorityList;
    std::vector<CurvesForCameraTweens> curvesForCameraTweens;
    std::vector<CurvesForCameraShake> curvesForCameraShake;
    float maxShake = 1000;  ///< Largest amplitude of a shake of the type Default.

    // Scales of the camera during a shot. Only for functions that the game doesn't call.
    float scaleMinRatio = 0.6f;
    float scaleMaxRatio = 1;
    float scaleMin1x1 = 4.3f;
    float scaleMax1x1 = 9;
    float scaleWeaponFlyMultiple = 0.5f;
    float tweenScaleOnFlyWeaponTime = 0.5f;

    /// Prepares the camera for a battle on a ground, and shows the ground at the normal distance.
    void SetStartCameraSettings(const LevelCameraSettings& settings);
    const LevelCameraSettings& GetLevelSettings() const { return _settings; }

    // The camera's position and scale. SetPosition and SetScale keep the middle of the camera within the
    // bounds of the ground.
    Vec2 GetPosition() const { return _position; }
    void SetPosition(Vec2 position);
    /// Moves the camera anywhere, even beyond the bounds of the ground and if the camera is locked.
    void ChangePositionIgnoreGeneralBorders(Vec2 position);
    float GetScale() const { return _scale; }
    void SetScale(float scale);
    /// Returns the scale at the farthest distance, which is the largest number.
    float GetMinCameraScale() const;
    float GetMaxCameraScale() const;  ///< Returns the scale at the nearest distance.
    float GetStartCameraScale() const { return _settings.startScale; }
    float GetRelativeScale() const { return _scale / _settings.minScale; }
    void SetScaleImmediately(float size) { SetScale(size); }
    Vec2 GetVisibleSize() const { return GetVisibleSize(_scale); }
    bool IsVisibleObject(const Vec3& point) const;
    /// Returns the allowed position of the camera that is nearest to the given one.
    Vec2 ConstrainedPosition(Vec2 position, bool isPushed = false);

    /// Returns the scale at which a running change of the scale ends, or else the current scale.
    float GetFinalScale() const;
    /// Returns the position nearest to the given one that is allowed at the final scale.
    Vec2 GetFinalPosition(Vec2 position) const;

    // Return the camera's position for looking at a tank, or at the living tanks of a list, at a scale.
    Vec2 GetPlaceFor(const Tank& tank, float scale) const;
    std::optional<Vec2> GetPlaceFor(const std::vector<Ref<Tank>>& tanks, float scale) const;

    /// Changes the camera's scale at once. For scenes outside of a battle.
    void ForceSetCameraZoom(float zoomFactor);

    // The state of the camera, for example that the camera follows a shot.
    CameraState GetCameraState() const { return _state; }
    /// Changes the state of the camera. Does nothing if the priorities don't allow the new state.
    void SetCameraState(CameraState state);
    void ChangeCameraStateIgnorePriority(CameraState state);
    bool CanChangeCameraState(CameraState state) const;

    // Requests to the camera. SetPosition, SetPositionScale and SetPositionTank move the camera only if the
    // priorities allow the state of the request. If MustChangeStateAfter is set, the earlier state returns at
    // the end.
    void SetPosition(const CameraInfo& info, bool mustConstrainedPosition = false);
    /// Changes the scale. If isOnlyTarget is true and the scale is already changing, only its final value
    /// changes.
    void SetScale(const CameraInfo& info, bool isOnlyTarget = false);
    void SetPositionScale(const CameraInfo& info);
    /// Moves the camera to where it sees the tanks of the request.
    void SetPositionTank(const CameraInfo& info);
    void ChangeCameraTweenPositionIgnoreRules(const CameraInfo& info);
    void ChangeCameraTweenScaleIgnoreRules(const CameraInfo& info);

    // Not called by the game. Scales for showing two places at once, for following a fast projectile and the
    // like.
    float EnoughScaleForVisibleObject(Vec2 way) const;
    float CalculateScaleByRatio(float ratio) const;
    void UpdateScaleWithWeaponSpeed(float ratio);
    void UpdateScaleWithWeaponSpeedDecrease(bool isDecrease);
    float startShootScale = 0;  ///< Scale at the start of the latest shot.

    // The animations that move the camera and change its scale.
    CameraTweenPosition& GetTweenPosition() const;
    CameraTweenScale& GetTweenScale() const;
    void StopTweens() const;

    /// Shakes the screen. Duration and amplitude count only for the type Default, and mustVibrate only for
    /// EasyShake, MediumShake and HardShake. A new shake replaces a running one.
    void ApplyShakeWithDuration(float duration, float amplitude, bool mustVibrate, CameraShakeType type);
    /// Continues a running shake of the camera. Called in each physics step of a match.
    void CustomUpdate(float deltaTime);
    float ShakeDurationByType(CameraShakeType type) const;
    float ShakeAmplitudeByType(CameraShakeType type) const;

    // Functions that move the camera when the player swipes or pinches. Afterwards the camera follows nothing
    // until the state of the match changes. Only after a pinch in the player's turn does it follow the tank.
    void BackgroundButtonDown() { _bounds.ForgetBorders(); }
    /// Moves the camera. The step of the finger is measured in screen heights.
    void UpdateCameraSwipe(Vec2 step);
    /// Changes the scale after two fingers have come closer by this distance, on a screen that is 1080 high.
    void UpdateCameraZoom(float closer);
    /// Lets the camera spring back if it was moved or zoomed too far. Called when the fingers leave the
    /// screen.
    void DisableCameraFollowOnSwipe();
    bool IsSwipe() const { return _isSwipe; }
    void SetIsSwipe(bool isSwipe) { _isSwipe = isSwipe; }

    /// The scale and position of the camera that the player has chosen with the fingers. Two players on one
    /// device each have their own.
    float GetPlayerScale() const { return _playerViews[IsSecondPlayer()].scale; }
    Vec2 GetPlayerPosition() const { return _playerViews[IsSecondPlayer()].position; }
    void SetPlayerScales(float playerScale, float enemyPlayerScale);

    /// Keeps the camera where it is, until Unlock is called. Used between battles.
    void Lock();
    void Unlock() { _isLocked = false; }

    void OnDestroy() override;

private:
    struct PlayerView {
        float scale = 0;
        Vec2 position;
    };

    Vec2 GetVisibleSize(float scale) const;
    void Show();
    std::optional<Curve> AnimationCurveByType(CameraTweenType type) const;
    const CurvesForCameraShake* ShakeCurvesByType(CameraShakeType type) const;
    void ReturnLater(const CameraInfo& info);
    static bool IsSecondPlayer();
    static bool IsPreparing();
    static bool IsTutorial();

    Vec2 _position;
    LevelCameraSettings _settings;
    CameraBounds _bounds;
    float _scale = 1;
    std::array<PlayerView, 2> _playerViews;
    CameraState _state = CameraState::None;
    CameraState _previousState = CameraState::None;
    Scheduler::TaskPointer _returnTask;  // Returns the camera to its earlier state after a request.
    bool _isSwipe = false;
    bool _isLocked = false;

    CameraShake _shake;
    Vec2 _shakeOffset;
};

}
