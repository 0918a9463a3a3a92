/*
 * Shows the present aim with one sprite and the last shot with another. SetAim stores the angle
 * and sets colour and size at once, while OnAfterFrame applies both angles in world space, so that
 * the tilt of the tank doesn't turn the arcs. When a shot is fired, SetPrevious copies the present
 * state to the pale sprite, which is hidden until then.
 */
#include "battle/AimCircle.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "gameflow/LevelManager.h"

namespace GameFlow {

COMPONENT(AimCircle)

namespace {

constexpr float GhostOpacity = 1 / 3.0f;

}

void AimCircle::OnCreate() {
    previousTrajectory->GetOwner().SetActive(false);
    Level::OnPlayerFire.Add(this, &AimCircle::Level_OnPlayerFire);
}

void AimCircle::OnDestroy() {
    Level::OnPlayerFire.Remove(this, &AimCircle::Level_OnPlayerFire);
}

void AimCircle::Level_OnPlayerFire() {
    // The event is shared by all circles, so each one checks that its own tank has the turn.
    if (LevelManager::Instance().GetLevel()->GetCurrentTank() == GetOwner().FindInParents<Tank>())
        SetPrevious();
}

Color AimCircle::GetColor(float dragRatio) const {
    // Each branch stretches its part of the range to 0 to 1: a ratio of 0.65 gives 0.15 / 0.3,
    // halfway between the second and third colours.
    if (dragRatio < 0.5f)
        return Color::Mix(minDragColor, fiftyPercentColor, dragRatio / 0.5f);
    if (dragRatio < 0.8f)
        return Color::Mix(fiftyPercentColor, eightyPercentColor, (dragRatio - 0.5f) / 0.3f);
    return Color::Mix(eightyPercentColor, maxDragColor, (dragRatio - 0.8f) / 0.2f);
}

void AimCircle::SetAim(float angle, float dragRatio) {
    _angle = angle;
    currentTrajectory->color = GetColor(dragRatio);
    // With weakestSize 0.6, half the power gives 0.6 + 0.4 * 0.5 = 0.8.
    const float size = weakestSize + (1 - weakestSize) * dragRatio;
    currentTrajectory->GetTransform().SetScale({size, size, 1});
}

void AimCircle::SetPrevious() {
    _previousAngle = _angle;
    previousTrajectory->GetOwner().SetActive(true);
    previousTrajectory->GetTransform().SetScale(currentTrajectory->GetTransform().GetScale());
    previousTrajectory->color = currentTrajectory->color;
    // Must follow the copy of the colour, which also overwrites alpha.
    previousTrajectory->color.alpha = std::uint8_t(255 * GhostOpacity);
}

// The tank may stand on a slope; the arcs lie around its middle, upright.
void AimCircle::OnAfterFrame() {
    if (const Tank* tank = GetOwner().FindInParents<Tank>())
        GetTransform().SetWorldPosition(
            Vec3::From(tank->GetCenterPoint().GetFlat(), GetTransform().GetWorldPosition().z));
    currentTrajectory->GetTransform().SetWorldRotation(_angle - 90);
    previousTrajectory->GetTransform().SetWorldRotation(_previousAngle - 90);
}

}
