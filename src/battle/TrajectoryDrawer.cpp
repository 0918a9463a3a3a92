/*
 * Draws two lines of dots whose sprites Init creates once: _current for the player's aim and
 * _previous for the tutorial. The setters only store the angle, speed and length of a shot;
 * CustomUpdate then places the dots, so a change is seen in the next physics step. SetParentTank
 * comes first, because each point is counted from that tank's barrel. Driving switches the common
 * parent of the dots, while isShown hides a single line.
 */
#include "battle/TrajectoryDrawer.h"

#include "battle/EffectManager.h"
#include "battle/Level.h"
#include "battle/ShootPositionChecker.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Angle.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/EffectType.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TrajectoryDrawer)

namespace {

constexpr float ShowDelay = 1.25;  // Seconds between the end of a drive and the return of the dotted line.
// The dots of the tutorial's line are larger, so that those of the player's line fit into them.
constexpr float TutorialSize = 1.7f;

}

// Shows the dotted line at the beginning of a turn, when all tanks stand. The dots appear in the following
// physics step, when they have their positions.
void TrajectoryDrawer::OnEnable() {
    for (const Trace* trace : {&_current, &_previous})
        for (const Ref<Sprite>& dot : trace->dots)
            dot->GetOwner().SetActive(false);
    forTurnOffSceneObject->SetActive(true);
    Listen(TankEngine::OnMovingStateChanged, &TrajectoryDrawer::TankEngine_OnMovingStateChanged);
    Listen(EventsDispatcher::Instance().OnTankControl, &TrajectoryDrawer::GameScreen_OnTankControl);
}

void TrajectoryDrawer::SetParentTank(Tank& tank) {
    if (!_parentTank)
        _parentTank = tank;
}

void TrajectoryDrawer::Init() {
    GetShootPositionChecker().Initialize(*this);
    for (int i = 0; i < maxDotsCount; ++i) {
        _current.dots.push_back(CreateDot());
        const Ref<Sprite> previous = CreateDot();
        previous->GetOwner().name = PREVIOUS_DOTS_NAME;
        ++previous->order;
        _previous.dots.push_back(previous);
    }
}

Ref<Sprite> TrajectoryDrawer::CreateDot() const {
    Sprite& dot = Instantiate(*dotTemplate, *forTurnOffSceneObject);
    dot.GetOwner().SetActive(false);
    return dot;
}

// With limits of 5 and 25 and a ratio of 0.52, dots is 10.4, so dotsCount is 15 and timeOffset
// 0.4. At ratio 1, added stops at 19: 24 dots and an offset of 1, still a length of 25.
void TrajectoryDrawer::SetDotsCount(Trace& trace, float ratio) const {
    const int range = maxDotsCount - minDotsCount;
    const float dots = ratio * float(range);
    const int added = std::min(int(dots), range - 1);
    trace.dotsCount = minDotsCount + added;
    trace.timeOffset = dots - float(added);
}

void TrajectoryDrawer::UpdateTrajectory(float angle, float strength, float ratio) {
    // The raised ratio counts for both speed and length: if constantPercent is 0.3, a ratio of 0.1
    // gives 0.3 * strength.
    _dragRatio = std::max(ratio, constantPercent);
    _current.angle = angle;
    _current.strength = _dragRatio * strength;
    SetDotsCount(_current, _dragRatio);
}

void TrajectoryDrawer::UpdateTrajectory(float angle) {
    _current.angle = angle;
    SetDotsCount(_current, _dragRatio);
}

void TrajectoryDrawer::SetAim(float angle) {
    UpdateTrajectory(ToRadians(angle));
}

void TrajectoryDrawer::SetAim(float angle, float ratio, float maxVelocity) {
    UpdateTrajectory(ToRadians(angle), maxVelocity * WeaponGeneral::SCALE, ratio);
}

void TrajectoryDrawer::CustomUpdate(float deltaTime) {
    if (!GetOwner().IsActiveInHierarchy())
        return;
    _moveTimeOffset += dotsMoveSpeed * deltaTime;
    // At an offset of 1, a dot stands where the next one stood at 0, so the step back isn't seen.
    // The rest is kept: 1.02 becomes 0.02. One subtraction is enough while dotsMoveSpeed *
    // deltaTime stays below 1.
    if (_moveTimeOffset >= 1)
        _moveTimeOffset -= 1;
    Draw(_current, 0);
    Draw(_previous, 1);
}

void TrajectoryDrawer::Draw(const Trace& trace, int first) const {
    const float span = (float(trace.dotsCount) + trace.timeOffset + 1) * dotsTimeInterval;
    // The tutorial's line is drawn from 1, so its dot 0 stays hidden as CreateDot left it.
    for (int i = first; i < int(trace.dots.size()); ++i) {
        Sprite& dot = *trace.dots[std::size_t(i)];
        // The strength is 0 if the weapon doesn't fly, like a shield.
        const bool isShown = trace.isShown && trace.strength > 0 && i < trace.dotsCount;
        dot.GetOwner().SetActive(isShown);
        if (!isShown)
            continue;
        // Place 1 belongs to startTime. With offsets of 0.4 and 0.5, dot 0 is at place 0.9, so its
        // share is slightly negative, and the clamp below gives it startAlfaColor.
        const float place = float(i) + trace.timeOffset + _moveTimeOffset;
        const float time = (place - 1) * dotsTimeInterval;
        const float share = time / span;  // Place of the dot on the line: 0 at the barrel, 1 at the far end.
        const Vec2 position = CalculateDotCoordinate(trace, startTime + time);
        dot.GetTransform().SetWorldPosition(Vec3::From(position, dot.GetTransform().GetWorldPosition().z));
        const float scale = CalculateDotScale(share, place) * trace.size;
        dot.GetTransform().SetScale({scale, scale, 1});
        const float opacity =
            std::min(share / transitionFadePercentStart, (1 - share) / transitionFadePercentEnd);
        dot.color = Color::Mix(startAlfaColor, trace.color, std::clamp(opacity, 0.0f, 1.0f));
    }
}

float TrajectoryDrawer::CalculateDotScale(float dotRatio, float dotNumber) const {
    // With the defaults, place 4 gives 0.8 of dotScale. The second factor stays 1 up to the last
    // fifth of the line and then falls, for example to 0.5 at a share of 0.9.
    return dotScale * (1 - deltaScale * dotNumber) *
           std::min(1.0f, (1 - dotRatio) / transitionScalePercentEnd);
}

Vec2 TrajectoryDrawer::GetStartPosition() const {
    return _parentTank->GetWeaponSpawnPoint().GetFlat();
}

Vec2 TrajectoryDrawer::CalculateDotCoordinate(const Trace& trace, float time) const {
    const Vec2 way = Vec2{std::cos(trace.angle), std::sin(trace.angle)} * (trace.strength * time);
    const float gravity =
        _parentTankWeaponFlyType == WeaponFlyType::Direct ? 0 : WeaponGeneral::GRAVITY_ACCELERATION;
    // The straight way at constant speed, minus the fall of g * t * t / 2. With Direct the fall is
    // 0, so the line is straight.
    return GetStartPosition() + way - Vec2{0, gravity * WeaponGeneral::SCALE * time * time / 2};
}

// The size of the list decides how many points are made. The time grows before each use, so with
// the defaults the points are at 0.15, 0.2 and 0.25 seconds and so on.
void TrajectoryDrawer::UpdatePhantomDots(std::vector<Vec3>& points) {
    _current.timeOffset = _moveTimeOffset = 1;
    float time = startTime;
    for (Vec3& point : points)
        point = Vec3::From(CalculateDotCoordinate(_current, time += dotsTimeInterval));
}

ShootPositionChecker& TrajectoryDrawer::GetShootPositionChecker() const {
    return GetOwner().Get<ShootPositionChecker>();
}

// Hides the dotted line while the player drives.
void TrajectoryDrawer::TankEngine_OnMovingStateChanged(Tank& tank, MovingState state) {
    if (&tank != _parentTank.Get() || !tank.IsPlayerTank())
        return;
    // If the tank starts again within ShowDelay, the task of the earlier stop must not show the
    // line during the new drive.
    _showing.Cancel();
    _showing = {};
    if (state == MovingState::None)
        Run(_showing.Add(ShowAfterDriving()));
    else
        forTurnOffSceneObject->SetActive(false);
}

Task<> TrajectoryDrawer::ShowAfterDriving() {
    co_await Seconds(ShowDelay);
    forTurnOffSceneObject->SetActive(true);
}

void TrajectoryDrawer::GameScreen_OnTankControl() {
    _showing.Cancel();
    _showing = {};
    if (_parentTank->IsPlayerTank())
        forTurnOffSceneObject->SetActive(_parentTank->GetMovingState() == MovingState::None);
}

// Unlike UpdateTrajectory, takes strength as the final speed and doesn't multiply it by ratio. The
// ratio sets the length and is compared in IsAimEqualTutorial. Init must have run, because the
// order is read from the first tutorial dot.
void TrajectoryDrawer::SetTutorialTrajectory(float angle, float strength, float ratio) {
    GetOwner().SetActive(true);
    _previous.angle = angle;
    _previous.strength = strength;
    _tutorialDragRatio = ratio;
    _previous.size = TutorialSize;
    for (const Ref<Sprite>& dot : _current.dots)
        dot->order = _previous.dots.front()->order + 1;
    SetDotsCount(_previous, ratio);
}

void TrajectoryDrawer::SetTutorialTrajectoryActive(bool isActive) {
    _previous.isShown = isActive;
    if (!isActive)
        SetActiveDots(true);
}

void TrajectoryDrawer::CreateNewDots() {
    // The tutorial keeps its own sprites through the copy. Otherwise both lines would hold the
    // player's sprites and move the same dots.
    const std::vector<Ref<Sprite>> dots = std::move(_previous.dots);
    _previous = _current;
    _previous.dots = dots;
    _previous.color = colorForPrevDots;
}

void TrajectoryDrawer::ResetDotColors() {
    _previous.color = {};
}

bool TrajectoryDrawer::IsAimEqualTutorial() {
    const float turn = ToDegrees(std::abs(_previous.angle - _current.angle));
    const bool isEqual =
        std::abs(_dragRatio - _tutorialDragRatio) < tutorDeltaDragRatio && turn < tutorDeltaAngle;
    _previous.color = isEqual ? tutorialColor : colorForPrevDots;
    // Has to come before SetActiveDots, which hides the player's line on a match. While the match
    // lasts, isShown is then false and the effect isn't repeated.
    if (isEqual && _current.isShown)
        PlayTutorialEffect();
    SetActiveDots(!isEqual);
    return isEqual;
}

void TrajectoryDrawer::PlayTutorialEffect() const {
    for (const Ref<Sprite>& dot : _previous.dots)
        if (dot->GetOwner().IsActiveInHierarchy())
            EffectManager::Instance().PlayEffectWith(EffectType::TutorialDot, dot->GetOwner(), {}, 1);
}

}
