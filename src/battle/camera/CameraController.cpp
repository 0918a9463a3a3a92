/*
 * Holds the battle camera's position and scale, and writes them together with the shake to the
 * transform in Show. SetPosition and SetScale with plain values act at once, while those with a
 * CameraInfo start tweens, and a position request must first pass the check of the state's
 * priority. CameraBounds limits the positions and remembers which borders a swipe has passed,
 * which DisableCameraFollowOnSwipe needs for springing back. A smaller scale is nearer, so
 * minScale must not be a smaller number than maxScale. The bounds depend on the scale, so a change
 * of both has to begin with the scale.
 */
#include "battle/camera/CameraController.h"

#include "battle/camera/CameraTweenPosition.h"
#include "battle/camera/CameraTweenScale.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "engine/Game.h"
#include "engine/render/Camera.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "gameflow/LevelManager.h"
#include "progress/VibrationManager.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(CameraController)

namespace {

constexpr float CAMERA_START_POSITION_Z = -500;  // The camera's z position between battles.
// Size of the screen that is assumed if the game runs without one.
constexpr Vec2 UsualScreen = {1920, 1080};
// Visible heights that the camera moves for a swipe over the full height of the screen, before the
// slowness and the grip reduce it.
constexpr float SwipeSpeed = 1.5f;

bool Is1x1() {
    return LevelManager::Instance().Is1x1State();
}

}

// The camera must be unlocked, or only the settings are stored. SetScale ignores a scale that is
// already set, so the detour over the farthest one fits the position to the new ground even if the
// camera already has the start scale.
void CameraController::SetStartCameraSettings(const LevelCameraSettings& settings) {
    _settings = settings;
    SetScale(GetMinCameraScale());
    SetScale(settings.startScale);
}

float CameraController::GetMinCameraScale() const {
    return _settings.minScale + _settings.scaleRangeOnBounce;
}

float CameraController::GetMaxCameraScale() const {
    return std::min(_settings.maxScale, _settings.maxUserZoomScale) -
           _settings.scaleRangeOnBounce / _settings.minScale * _settings.maxUserZoomScale;
}

// The size grows in proportion to the scale. Without a Camera component, an area of 480 by 270
// stands for scale 1.
Vec2 CameraController::GetVisibleSize(float scale) const {
    const Vec2 screen = engine::Game::Exists() ? engine::Game::Get().screen.size : UsualScreen;
    const Camera* camera = GetOwner().Find<Camera>();
    const Rect least = camera ? Rect{0, 0, camera->width, camera->height} : Rect{0, 0, 480, 270};
    return engine::View::Showing(least, screen).GetVisible().GetSize() * scale;
}

// Measures from _position, which excludes the shake, so a shaking camera gives the same answer. A
// point exactly on the edge counts as not visible.
bool CameraController::IsVisibleObject(const Vec3& point) const {
    const Vec2 way = point.GetFlat() - _position;
    const Vec2 half = GetVisibleSize() * 0.5f;
    return std::abs(way.x) < half.x && std::abs(way.y) < half.y;
}

void CameraController::SetPosition(Vec2 position) {
    if (_isLocked)
        return;
    // The wider bounds stay in force while a swipe has left the camera past a border. With the
    // normal ones it would jump back at once instead of gliding.
    _position = ConstrainedPosition(position, _isSwipe && _bounds.IsNearBorder());
    Show();
}

void CameraController::SetScale(float scale) {
    if (_isLocked || scale == _scale)
        return;
    _scale = scale;
    // The new scale must be stored first, because the bounds are computed from it. A camera that
    // moves away shows more, so its old position may no longer be allowed.
    ChangePositionIgnoreGeneralBorders(ConstrainedPosition(_position));
}

// Bypasses both the lock and the bounds. A zoom of 2 gives scale 0.5, and the factor must not be
// 0.
void CameraController::ForceSetCameraZoom(float zoomFactor) {
    _scale = 1 / zoomFactor;
    Show();
}

// This is more than a query: it also replaces the overshoot and the resting place in _bounds, and
// may mark a border as passed.
Vec2 CameraController::ConstrainedPosition(Vec2 position, bool isPushed) {
    return _bounds.ConstrainedPosition(
        position, _settings, {GetVisibleSize(), GetVisibleSize(GetMinCameraScale()), _scale}, isPushed);
}

float CameraController::GetFinalScale() const {
    return GetTweenScale().IsRun() ? GetTweenScale().endScale : _scale;
}

Vec2 CameraController::GetFinalPosition(Vec2 position) const {
    const float scale = GetFinalScale();
    // A temporary CameraBounds does the calculation, so asking for a future position leaves the
    // memory of the current swipe in _bounds untouched.
    return CameraBounds().ConstrainedPosition(
        position, _settings, {GetVisibleSize(scale), GetVisibleSize(GetMinCameraScale()), scale}, false);
}

// The shake is added only here and never to _position, so it can't make the camera drift. The z
// position is kept as it is.
void CameraController::Show() {
    GetTransform().SetPosition(Vec3::From(_position + _shakeOffset, GetTransform().GetPosition().z));
    GetTransform().SetScale({_scale, _scale, 1});
}

bool CameraController::CanChangeCameraState(CameraState state) const {
    const auto getRank = [this](CameraState searched) {
        const auto& list = cameraStatePriorityList;
        // The search runs from the back, so the last entry counts if a state is listed twice. In a
        // list of three, the last state has rank 3 - 1 = 2. States that aren't listed share the
        // lowest priority, rank 3.
        const auto found = std::find(list.rbegin(), list.rend(), searched);
        return found == list.rend() ? list.size() : std::size_t(list.rend() - found) - 1;
    };
    return getRank(state) <= getRank(_state);
}

void CameraController::SetCameraState(CameraState state) {
    // Without the first test, repeating the current state would overwrite _previousState with it,
    // and ReturnLater would have no earlier state to restore.
    if (state != _state && CanChangeCameraState(state))
        ChangeCameraStateIgnorePriority(state);
}

void CameraController::ChangeCameraStateIgnorePriority(CameraState state) {
    _previousState = std::exchange(_state, state);
}

void CameraController::SetPosition(const CameraInfo& info, bool mustConstrainedPosition) {
    SetCameraState(info.InputCameraState);
    // The state may have been refused, and then the tween that is running must go on undisturbed.
    if (_state != info.InputCameraState)
        return;
    CameraInfo way = info;
    if (mustConstrainedPosition) {
        // OffsetY is a share of the visible height and counts only on this path. At 0.1 and a
        // visible height of 1000, the camera aims 100 higher.
        const Vec2 raised = info.Position.GetFlat() + Vec2{0, info.OffsetY * GetVisibleSize().y};
        way.Position = Vec3::From(ConstrainedPosition(raised));
    }
    ChangeCameraTweenPositionIgnoreRules(way);
    ReturnLater(info);
}

void CameraController::ReturnLater(const CameraInfo& info) {
    if (!info.MustChangeStateAfter)
        return;
    const auto comeBack = [this, state = info.InputCameraState] {
        // If another state has taken over in the meantime, it stays. Otherwise this late return
        // would cut off the newer request.
        if (_state == state)
            _state = _previousState;
    };
    _returnTask =
        Scheduler::Instance().CallMethodWithDelay(this, comeBack, info.ChangeStateDelay + info.Duration);
}

void CameraController::SetScale(const CameraInfo& info, bool isOnlyTarget) {
    // The running tween keeps its own duration and curve, so those of the request count only if a
    // new tween starts.
    if (isOnlyTarget && GetTweenScale().IsRun())
        GetTweenScale().endScale = info.NewScale;
    else
        ChangeCameraTweenScaleIgnoreRules(info);
}

// Expects distances without a sign, as negative parts count as 0. If scale 2 shows a width of
// 1000, a distance of 1500 needs scale 3.
float CameraController::EnoughScaleForVisibleObject(Vec2 way) const {
    const Vec2 seen = GetVisibleSize();
    return std::max({way.x / seen.x, way.y / seen.y, 0.0f}) * _scale;
}

// Ratio 0 gives the start scale and 1 the farthest one. From 2 to 4, a ratio of 0.5 gives 3.
float CameraController::CalculateScaleByRatio(float ratio) const {
    const float start = _settings.startScale;
    return std::clamp(start + (GetMinCameraScale() - start) * ratio, start, GetMinCameraScale());
}

void CameraController::UpdateScaleWithWeaponSpeed(float ratio) {
    // Only the magnitude is limited, and the sign survives: with the default limits, 0.2 becomes
    // 0.6 and -0.2 becomes -0.6. As maxScale is the smaller number, a positive ratio brings the
    // camera nearer. With maxScale 2 and minScale 6, 0.6 changes the scale by 0.6 * 0.5 * -4 =
    // -1.2.
    const float limited = std::copysign(std::clamp(std::abs(ratio), scaleMinRatio, scaleMaxRatio), ratio);
    const float change = limited * scaleWeaponFlyMultiple * (_settings.maxScale - _settings.minScale);
    SetScale({.Duration = tweenScaleOnFlyWeaponTime,
              .NewScale = std::clamp(startShootScale + change, _settings.maxScale, _settings.minScale)},
             true);
}

void CameraController::UpdateScaleWithWeaponSpeedDecrease(bool isDecrease) {
    // A player scale of 0 means that none has been chosen. The outer max lets this limit win even
    // over minScale.
    const float nearest = GetPlayerScale() == 0 ? _settings.startScale : GetPlayerScale();
    const float scale = isDecrease ? scaleMax1x1 : scaleMin1x1;
    SetScale({.Duration = tweenScaleOnFlyWeaponTime,
              .NewScale = std::max(std::min(scale, _settings.minScale), nearest)},
             true);
}

// Moves the camera and changes its scale. On the way from one team to the other, the camera first shows more,
// and comes closer again when it has nearly arrived.
void CameraController::SetPositionScale(const CameraInfo& info) {
    // A scale of 0 cancels the whole request, including its position.
    if (info.NewScale == 0)
        return;
    const bool isBetweenTeams = info.CameraTweenScaleType == CameraTweenType::TankSwitcherCurve;
    CameraInfo zoom = info;
    // The flight time is split into two equal changes of the scale. With the default of 2 seconds,
    // the first takes 1 second, and comeCloser then starts another of 1 second.
    if (isBetweenTeams)
        zoom.Duration = tweenOnFlyToCurrentTeamTargeting / 2;
    SetScale(zoom);  // Before SetPosition, which needs the final scale.
    SetPosition(info);
    if (!isBetweenTeams)
        return;
    const auto comeCloser = [this, zoom]() mutable {
        // The level is looked up again when the delay is over, since it may have ended or the
        // player's tank may have died by then.
        const Level* level = LevelManager::Instance().GetLevel();
        const Tank* player = level ? level->GetPlayerTank() : nullptr;
        const bool isPlayersTurn = player && zoom.Tanks == level->GetPlayerTeam() && player->IsAlive() &&
                                   _state != CameraState::FollowWeaponsFromMe;
        zoom.NewScale = Is1x1() || isPlayersTurn ? _settings.startScale : _settings.minScale;
        SetScale(zoom);
    };
    Scheduler::Instance().CallMethodWithDelay(this, comeCloser, zoom.Duration);
}

// Averages the places of the living tanks. Without any there is no place, which also avoids a
// division by zero.
std::optional<Vec2> CameraController::GetPlaceFor(const std::vector<Ref<Tank>>& tanks, float scale) const {
    Vec2 sum;
    int count = 0;
    for (const Ref<Tank>& tank : tanks)
        if (tank && tank->IsAlive()) {
            sum += GetPlaceFor(*tank, scale);
            ++count;
        }
    return count == 0 ? std::nullopt : std::optional(sum * (1 / float(count)));
}

// A near camera shows the tank below the middle of the picture, so that there is room for the dotted line of
// the aim.
Vec2 CameraController::GetPlaceFor(const Tank& tank, float scale) const {
    constexpr float NearShare = 0.15f;
    // The fourth power keeps the share close to NearShare until the camera is far away. At half of
    // minScale the distance is only 0.0625, and at minScale it is 1, which gives
    // tankOnScreenPositionY in full.
    const float distance = std::pow(scale / _settings.minScale, 4.0f);
    const float share = std::lerp(NearShare, _settings.tankOnScreenPositionY, distance);
    return tank.GetTransform().GetWorldPosition().GetFlat() + Vec2{0, share * GetVisibleSize(scale).y};
}

void CameraController::SetPositionTank(const CameraInfo& info) {
    const Level* level = LevelManager::Instance().GetLevel();
    const Tank* player = level ? level->GetPlayerTank() : nullptr;
    const bool isOnlyPlayer = !Is1x1() && player && player->IsAlive() && info.Tanks == level->GetPlayerTeam();
    // With the present scale, the tank of a player who has zoomed in would be outside of the picture.
    const std::optional<Vec2> place =
        isOnlyPlayer ? GetPlaceFor(*player, info.NewScale) : GetPlaceFor(info.Tanks, info.NewScale);
    if (!place)
        return;
    CameraInfo way = info;
    way.Position = Vec3::From(*place);
    // If the goal is already in the picture, the camera needn't show more on the way. The default
    // type also makes SetPositionScale skip the second change of the scale.
    if (IsVisibleObject(way.Position)) {
        if (way.CameraTweenScaleType == CameraTweenType::TankSwitcherCurve)
            way.NewScale = _settings.startScale;
        way.CameraTweenScaleType = CameraTweenType::Default;
    }
    SetPositionScale(way);
}

std::optional<Curve> CameraController::AnimationCurveByType(CameraTweenType type) const {
    if (type == CameraTweenType::Default)
        return {};
    const auto found =
        std::ranges::find(curvesForCameraTweens, type, &CurvesForCameraTweens::CameraTweenType);
    // A type that is missing from the list falls back to a straight curve, while Default gives no
    // curve at all.
    return found == curvesForCameraTweens.end() ? StraightCurve : found->AnimationCurve;
}

// On the way to a position that isn't allowed, the camera would stop abruptly at the bounds.
void CameraController::ChangeCameraTweenPositionIgnoreRules(const CameraInfo& info) {
    CameraTweenPosition::SetPosition(GetOwner(), GetFinalPosition(info.Position.GetFlat()), info.Duration)
        .SetCurve(AnimationCurveByType(info.CameraTweenPositionType));
}

void CameraController::ChangeCameraTweenScaleIgnoreRules(const CameraInfo& info) {
    CameraTweenScale::SetScale(GetOwner(), info.NewScale, info.Duration)
        .SetCurve(AnimationCurveByType(info.CameraTweenScaleType));
}

CameraTweenPosition& CameraController::GetTweenPosition() const {
    return GetOwner().Get<CameraTweenPosition>();
}

CameraTweenScale& CameraController::GetTweenScale() const {
    return GetOwner().Get<CameraTweenScale>();
}

void CameraController::StopTweens() const {
    GetTweenPosition().SetEnabled(false);
    GetTweenScale().SetEnabled(false);
}

// The pointer leads into curvesForCameraShake, so it must not be kept across a change of that
// list. It is null for a type without an entry.
const CurvesForCameraShake* CameraController::ShakeCurvesByType(CameraShakeType type) const {
    const auto found = std::ranges::find(curvesForCameraShake, type, &CurvesForCameraShake::CameraShakeType);
    return found == curvesForCameraShake.end() ? nullptr : &*found;
}

float CameraController::ShakeDurationByType(CameraShakeType type) const {
    const CurvesForCameraShake* curves = ShakeCurvesByType(type);
    return curves ? curves->duration : 0;
}

float CameraController::ShakeAmplitudeByType(CameraShakeType type) const {
    const CurvesForCameraShake* curves = ShakeCurvesByType(type);
    return curves ? curves->amplitude : 0;
}

void CameraController::ApplyShakeWithDuration(float duration, float amplitude, bool mustVibrate,
                                              CameraShakeType type) {
    if (type == CameraShakeType::None)
        return;
    // The limit maxShake applies only here. The other types take everything from their entry, and
    // without one they start no shake but can still vibrate.
    if (type == CameraShakeType::Default)
        _shake.Start(duration, std::min(amplitude, maxShake));
    else if (const CurvesForCameraShake* curves = ShakeCurvesByType(type))
        _shake.Start(*curves);
    if (!mustVibrate)
        return;
    if (type == CameraShakeType::MediumShake)
        VibrationManager::Instance().PlayVibration(Haptic::MediumImpact);
    else if (type == CameraShakeType::HardShake)
        VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
    else if (type == CameraShakeType::EasyShake)
        VibrationManager::Instance().PlayVibration(Haptic::Selection);
}

void CameraController::CustomUpdate(float deltaTime) {
    _shakeOffset = _shake.Advance(deltaTime);
    Show();
}

// A missing level counts as preparing. IsTutorial uses the level without a test, so callers must
// check this first.
bool CameraController::IsPreparing() {
    const Level* level = LevelManager::Instance().GetLevel();
    return !level || level->GetCurrentLevelState() == LevelState::Prepare;
}

bool CameraController::IsTutorial() {
    return LevelManager::Instance().GetLevel()->levelType == LevelType::LevelTutorial;
}

// Moves the camera with a swipe. From far away a swipe passes more of the world, so the camera follows it
// more slowly.
void CameraController::UpdateCameraSwipe(Vec2 step) {
    if (IsPreparing())
        return;
    _isSwipe = true;
    // The factor falls as the scale grows. With minUserZoomScale 4, a nearest scale of 1 and a
    // divisor of 2, it is 0.5 at scale 1 and 0.125 at scale 4.
    const float slowness = (_settings.minUserZoomScale + GetMaxCameraScale() - _scale) /
                           _settings.minUserZoomScale / decelerationSwipeMultiplier;
    // The minus sign moves the camera against the finger, so that the ground seems to follow it.
    // Beyond a border, the grip shortens the step.
    const Vec2 way = step * _bounds.GetGrip() * (-GetVisibleSize().y * SwipeSpeed * slowness);
    if (way == Vec2{} || IsTutorial())
        return;
    // The old borders are cleared first, so that only those which this step passes are remembered.
    // A tween left running would compete with the finger.
    _bounds.ForgetBorders();
    StopTweens();
    ChangePositionIgnoreGeneralBorders(ConstrainedPosition(_position + way, true));
    _playerViews[IsSecondPlayer()].position = _position;
}

void CameraController::ChangePositionIgnoreGeneralBorders(Vec2 position) {
    _position = position;
    Show();
}

void CameraController::UpdateCameraZoom(float closer) {
    if (closer == 0 || IsPreparing() || IsTutorial())
        return;
    // While the player aims, the camera goes on following the tank, which would otherwise leave the picture.
    _isSwipe |= !LevelManager::Instance().GetLevel()->IsPlayerAiming();
    // The pinch takes over the scale, so a running change of it has to end. The position's tween
    // may continue as long as the camera still follows the tank.
    GetTweenScale().SetEnabled(false);
    if (_isSwipe)
        GetTweenPosition().SetEnabled(false);
    const float scale = _scale + closer * _settings.cameraZoomCoeff;
    // Fingers that come closer raise the scale and show more. The nearest allowed scale is applied
    // last and wins if the limits contradict each other.
    SetScale(std::max(std::min(scale, _settings.minUserZoomScale), GetMaxCameraScale()));
    _playerViews[IsSecondPlayer()] = {_scale, _position};
}

void CameraController::DisableCameraFollowOnSwipe() {
    const float duration = tweenScaleBounceOnBorderDuration;
    if (_bounds.IsNearBorder()) {
        SetPosition({.Duration = duration,
                     .Position = Vec3::From(_bounds.GetRest()),
                     .CameraTweenPositionType = CameraTweenType::ScaleBounceOnPosition,
                     .InputCameraState = CameraState::Nothing,
                     .MustChangeStateAfter = true});
        // The border has to be remembered until the camera is back, because SetPosition allows
        // places beyond the normal bounds only that long.
        Scheduler::Instance().CallMethodWithDelay(
            this, [this] { _bounds.ForgetBorders(); }, duration);
    }
    // The next swipe starts with full grip again.
    _bounds.ForgetOvershoot();
    if (_state == CameraState::FollowMoveByTank)
        ChangeCameraStateIgnorePriority(CameraState::FollowTank);
    // Despite its name, this first value limits how far away the camera is, and the next line
    // limits how near. With minScale 4 and maxUserZoomScale 1.5, a scale of 4.3 returns to 4, and
    // 1.35 to 1.5.
    const float nearest = std::min(_scale, _settings.minScale);
    const float rest = std::max(nearest, _settings.maxUserZoomScale);
    if (isEnableBounceOnZoom && rest != _scale)
        SetScale(
            {.Duration = duration, .NewScale = rest, .CameraTweenScaleType = CameraTweenType::ScaleBounce});
}

// The result serves as an index into _playerViews. It is true only for the right tank when two
// players share the device, so in other matches both sides use the first view.
bool CameraController::IsSecondPlayer() {
    const Level* level = LevelManager::Instance().GetLevel();
    const Tank* current = LevelManager::Instance().GetShownTank();
    return current && level->IsHotSeat() && current->IsRightTank;
}

void CameraController::SetPlayerScales(float playerScale, float enemyPlayerScale) {
    _playerViews[0].scale = playerScale;
    _playerViews[1].scale = enemyPlayerScale;
}

void CameraController::Lock() {
    ChangeCameraStateIgnorePriority(CameraState::Nothing);
    StopTweens();
    // A pending return could undo the state set above. A request made in the state Nothing, such
    // as the one for springing back, would still find its own state and restore the earlier one.
    if (_returnTask)
        Scheduler::Instance().UnscheduleTask(_returnTask);
    // Writes _position without the shake. This bypasses SetPosition, which would keep the old z.
    GetTransform().SetPosition(Vec3::From(_position, CAMERA_START_POSITION_Z));
    _isLocked = true;
}

void CameraController::OnDestroy() {
    // The delayed calls capture this object and must not run after its end. The scheduler itself
    // may already be gone, so it is not created anew here.
    if (Scheduler* scheduler = Scheduler::InstanceIfExist())
        scheduler->UnscheduleAllMethodForTarget(this);
}

}
