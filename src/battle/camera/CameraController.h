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

/// The battle camera. Everybody may ask it to look somewhere; what it does at the moment decides whether it
/// listens. A larger scale shows more of the battle. CameraDirector tells it what to follow.
class CameraController : public SingletonComponent<CameraController> {
    FIELDS(CameraController, SingletonComponent<CameraController>, tweenScaleBounceOnBorderDuration,
           tweenOnFlyToCurrentTeamTargeting, isEnableBounceOnZoom, decelerationSwipeMultiplier,
           cameraOffsetFromTankPosition, cameraStatePriorityList, curvesForCameraTweens, curvesForCameraShake,
           maxShake, scaleMinRatio, scaleMaxRatio, scaleMin1x1, scaleMax1x1, scaleWeaponFlyMultiple,
           tweenScaleOnFlyWeaponTime)

public:
    float tweenScaleBounceOnBorderDuration = 0.5;      ///< Seconds to spring back when the fingers let go.
    float tweenOnFlyToCurrentTeamTargeting = 2;        ///< Seconds to the team whose turn begins.
    bool isEnableBounceOnZoom = false;                 ///< Whether the scale springs back too.
    float decelerationSwipeMultiplier = 2;             ///< The camera is so much slower than the finger.
    Vec2 cameraOffsetFromTankPosition;                 ///< See Tank::CameraPositionByBarrelAngle.
    std::vector<CameraState> cameraStatePriorityList;  ///< Highest first; empty: every request counts.
    std::vector<CurvesForCameraTweens> curvesForCameraTweens;
    std::vector<CurvesForCameraShake> curvesForCameraShake;
    float maxShake = 1000;

    // How a shot can change the scale.
    float scaleMinRatio = 0.6f;
    float scaleMaxRatio = 1;
    float scaleMin1x1 = 4.3f;
    float scaleMax1x1 = 9;
    float scaleWeaponFlyMultiple = 0.5f;
    float tweenScaleOnFlyWeaponTime = 0.5f;

    /// Begins a battle on a ground, seen from the normal distance.
    void SetStartCameraSettings(const LevelCameraSettings& settings);
    const LevelCameraSettings& GetLevelSettings() const { return _settings; }

    // Where it is and how much it sees. Both stay within the bounds of the ground.
    Vec2 GetPosition() const { return _position; }
    void SetPosition(Vec2 position);
    void ChangePositionIgnoreGeneralBorders(Vec2 position);  ///< Anywhere, even between battles.
    float GetScale() const { return _scale; }
    void SetScale(float scale);
    float GetMinCameraScale() const;  ///< The farthest away, and so the largest.
    float GetMaxCameraScale() const;
    float GetStartCameraScale() const { return _settings.startScale; }
    float GetRelativeScale() const { return _scale / _settings.minScale; }
    void SetScaleImmediately(float size) { SetScale(size); }
    Vec2 GetVisibleSize() const { return GetVisibleSize(_scale); }
    bool IsVisibleObject(const Vec3& point) const;
    Vec2 ConstrainedPosition(Vec2 position, bool isPushed = false);  ///< The nearest place where it may be.

    // From where it looks at a tank, and at the living ones of several, if there are any.
    Vec2 GetPlaceFor(const Tank& tank) const;
    std::optional<Vec2> GetPlaceFor(const std::vector<Ref<Tank>>& tanks) const;

    /// Shows another scale at once, for scenes that are no battle.
    void ForceSetCameraZoom(float zoomFactor);

    // What it does.
    CameraState GetCameraState() const { return _state; }
    void SetCameraState(CameraState state);  ///< If the priorities allow it.
    void ChangeCameraStateIgnorePriority(CameraState state);
    bool CanChangeCameraState(CameraState state) const;

    // Requests. They count only if the priorities let their state in, which ends with them if they say so.
    void SetPosition(const CameraInfo& info, bool mustConstrainedPosition = false);
    void SetScale(const CameraInfo& info, bool isOnlyTarget = false);  ///< Or only where it is on its way to.
    void SetPositionScale(const CameraInfo& info);
    void SetPositionTank(const CameraInfo& info);  ///< Goes to where it sees the tanks of the request.
    void ChangeCameraTweenPositionIgnoreRules(const CameraInfo& info);
    void ChangeCameraTweenScaleIgnoreRules(const CameraInfo& info);

    // Scales that no match asks for today: to see something so far away, for a share of the range between
    // near and far, and for a shot by its speed, from -1 to 1.
    float EnoughScaleForVisibleObject(Vec2 way) const;
    float CalculateScaleByRatio(float ratio) const;
    void UpdateScaleWithWeaponSpeed(float ratio);
    void UpdateScaleWithWeaponSpeedDecrease(bool isDecrease);
    float startShootScale = 0;  ///< When the last shot began.

    // What carries it there.
    CameraTweenPosition& GetTweenPosition() const;
    CameraTweenScale& GetTweenScale() const;
    void StopTweens() const;

    /// Shakes the screen, and the player's hands if wanted. Duration and amplitude count for the Default type
    /// only. Another shake in the next step is fine: it begins where this one is over.
    void ApplyShakeWithDuration(float duration, float amplitude, bool mustVibrate, CameraShakeType type);
    void CustomUpdate(float deltaTime);  ///< Called at the end of each step of a match.
    float ShakeDurationByType(CameraShakeType type) const;
    float ShakeAmplitudeByType(CameraShakeType type) const;

    // Fingers. After them it follows nobody until the match goes on.
    void BackgroundButtonDown() { _bounds.ForgetBorders(); }
    void UpdateCameraSwipe(Vec2 step);    ///< A finger moved by so many screen heights.
    void UpdateCameraZoom(float closer);  ///< Two fingers came closer, on a screen that is 1080 high.
    void DisableCameraFollowOnSwipe();    ///< They let go.
    bool IsSwipe() const { return _isSwipe; }
    void SetIsSwipe(bool isSwipe) { _isSwipe = isSwipe; }

    /// What the player has chosen to see; two players on one device have a view each.
    float GetPlayerScale() const { return _playerViews[IsSecondPlayer()].scale; }
    Vec2 GetPlayerPosition() const { return _playerViews[IsSecondPlayer()].position; }
    void SetPlayerScales(float playerScale, float enemyPlayerScale);

    /// Between battles it stays where it is.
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
    static bool IsLesson();

    Vec2 _position;
    LevelCameraSettings _settings;
    CameraBounds _bounds;
    float _scale = 1;
    std::array<PlayerView, 2> _playerViews;
    CameraState _state = CameraState::None;
    CameraState _previousState = CameraState::None;
    Scheduler::TaskPointer _returnTask;  // Ends the state of the last request.
    bool _isSwipe = false;
    bool _isLocked = false;

    CameraShake _shake;
    Vec2 _shakeOffset;
};

}
