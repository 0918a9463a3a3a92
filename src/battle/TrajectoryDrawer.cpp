#include "battle/TrajectoryDrawer.h"

#include "battle/Level.h"
#include "battle/ShootPositionChecker.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/render/ParticleEffect.h"
#include "foundation/EventsDispatcher.h"
#include "ui/battle/AimCircle.h"

#include <algorithm>
#include <numbers>

namespace GameFlow {

COMPONENT(TrajectoryDrawer)

namespace {

constexpr float ShowDelay = 1.25;  // Seconds after the tank has stopped.
constexpr float RadiansPerDegree = std::numbers::pi_v<float> / 180;

}

void TrajectoryDrawer::OnEnable() {
    TankEngine::OnMovingStateChanged.Add(this, &TrajectoryDrawer::TankEngine_OnMovingStateChanged);
    EventsDispatcher::Instance().OnTankControl.Add(this, &TrajectoryDrawer::GameScreen_OnTankControl);
}

void TrajectoryDrawer::OnDisable() {
    TankEngine::OnMovingStateChanged.Remove(this, &TrajectoryDrawer::TankEngine_OnMovingStateChanged);
    if (EventsDispatcher* events = EventsDispatcher::InstanceIfExist())
        events->OnTankControl.Remove(this, &TrajectoryDrawer::GameScreen_OnTankControl);
}

void TrajectoryDrawer::Init(Tank& parentTank) {
    _parentTank = parentTank;
    CreateDots(_aim, 0);
    CreateDots(_tutorial, 1);
}

void TrajectoryDrawer::CreateDots(Trace& trace, int order) const {
    for (int i = 0; i < maxDotsCount; ++i) {
        Sprite& dot = Instantiate(*dotTemplate, *forTurnOffSceneObject);
        dot.order += order;
        dot.GetOwner().SetActive(false);
        trace.dots.push_back(dot);
    }
}

void TrajectoryDrawer::SetDotsCount(Trace& trace, float ratio) const {
    const int range = maxDotsCount - minDotsCount;
    const float dots = ratio * float(range);
    const int added = std::min(int(dots), range - 1);
    trace.dotsCount = minDotsCount + added;
    trace.timeOffset = dots - float(added);
}

void TrajectoryDrawer::UpdateTrajectory(float angle, float strength, float ratio) {
    _dragRatio = std::max(ratio, constantPercent);
    _aim.angle = angle;
    _aim.strength = _dragRatio * strength;
    SetDotsCount(_aim, _dragRatio);
}

void TrajectoryDrawer::SetAim(float angle, float ratio, float maxVelocity) {
    UpdateTrajectory(angle * RadiansPerDegree, maxVelocity * WeaponGeneral::SCALE, ratio);
    if (aimCircle)
        aimCircle->SetAim(angle, _dragRatio);
}

void TrajectoryDrawer::CustomUpdate(float deltaTime) {
    if (!GetOwner().IsActiveInHierarchy())
        return;
    _moveTimeOffset += dotsMoveSpeed * deltaTime;
    if (_moveTimeOffset >= 1)
        _moveTimeOffset -= 1;
    Draw(_aim);
    Draw(_tutorial);
}

void TrajectoryDrawer::Draw(const Trace& trace) const {
    const float span = (float(trace.dotsCount) + trace.timeOffset + 1) * dotsTimeInterval;
    for (int i = 0; i < int(trace.dots.size()); ++i) {
        Sprite& dot = *trace.dots[std::size_t(i)];
        const bool isShown = trace.isShown && i < trace.dotsCount;
        dot.GetOwner().SetActive(isShown);
        if (!isShown)
            continue;
        const float place = float(i) + trace.timeOffset + _moveTimeOffset;
        const float time = (place - 1) * dotsTimeInterval;
        const float share = time / span;  // Of the line, from the barrel on.
        const Vec2 position = CalculateDotCoordinate(trace, startTime + time);
        dot.GetTransform().SetWorldPosition(Vec3::From(position, dot.GetTransform().GetWorldPosition().z));
        const float scale =
            dotScale * (1 - deltaScale * place) * std::min(1.0f, (1 - share) / transitionScalePercentEnd);
        dot.GetTransform().SetScale({scale, scale, 1});
        const float opacity =
            std::min(share / transitionFadePercentStart, (1 - share) / transitionFadePercentEnd);
        dot.color = Color::Mix(startAlfaColor, trace.color, std::clamp(opacity, 0.0f, 1.0f));
    }
}

Vec2 TrajectoryDrawer::CalculateDotCoordinate(const Trace& trace, float time) const {
    const Vec2 start = _parentTank->GetWeaponSpawnPoint().GetFlat();
    const Vec2 way = Vec2{std::cos(trace.angle), std::sin(trace.angle)} * (trace.strength * time);
    const float gravity = _flyType == WeaponFlyType::Direct ? 0 : WeaponGeneral::GRAVITY_ACCELERATION;
    return start + way - Vec2{0, gravity * WeaponGeneral::SCALE * time * time / 2};
}

void TrajectoryDrawer::UpdatePhantomDots(std::vector<Vec3>& points) const {
    float time = startTime;
    for (Vec3& point : points)
        point = Vec3::From(CalculateDotCoordinate(_aim, time += dotsTimeInterval));
}

ShootPositionChecker& TrajectoryDrawer::GetShootPositionChecker() const {
    return *GetOwner().Find<ShootPositionChecker>();
}

// While the player drives there is nothing to aim at.
void TrajectoryDrawer::TankEngine_OnMovingStateChanged(Tank& tank, MovingState state) {
    if (&tank != _parentTank.Get() || !tank.IsPlayerTank())
        return;
    _showing.Cancel();
    _showing = {};
    if (state == MovingState::None)
        Run(_showing.Add(ShowAfterDriving()));
    else
        forTurnOffSceneObject->SetActive(false);
}

Task<> TrajectoryDrawer::ShowAfterDriving() {
    co_await Seconds(ShowDelay);
    _aim.angle = std::atan2(lastStretchVector.y, lastStretchVector.x);
    forTurnOffSceneObject->SetActive(true);
}

void TrajectoryDrawer::GameScreen_OnTankControl() {
    _showing.Cancel();
    _showing = {};
    if (_parentTank->IsPlayerTank())
        forTurnOffSceneObject->SetActive(_parentTank->GetMovingState() == MovingState::None);
}

void TrajectoryDrawer::SetTutorialTrajectory(float angle, float strength, float ratio) {
    GetOwner().SetActive(true);
    _tutorial.angle = angle;
    _tutorial.strength = strength;
    _tutorialDragRatio = ratio;
    SetDotsCount(_tutorial, ratio);
}

void TrajectoryDrawer::SetTutorialTrajectoryActive(bool isActive) {
    _tutorial.isShown = isActive;
}

bool TrajectoryDrawer::IsAimEqualTutorial() {
    const float turn = std::abs(_tutorial.angle - _aim.angle) / RadiansPerDegree;
    const bool isEqual =
        std::abs(_dragRatio - _tutorialDragRatio) < tutorDeltaDragRatio && turn < tutorDeltaAngle;
    _tutorial.color = isEqual ? tutorialColor : colorForPrevDots;
    if (isEqual && _aim.isShown)
        for (const Ref<Sprite>& dot : _tutorial.dots)
            ParticleEffect::PlayAll(dot->GetOwner());
    _aim.isShown = !isEqual;
    return isEqual;
}

}
