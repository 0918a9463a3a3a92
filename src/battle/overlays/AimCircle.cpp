/*
 * Draws a tank's live aim, a pale copy of its last shot and a tutorial aim as three arcs. Callers
 * set angles and powers; the power changes an arc's sprites at once, while an angle is just stored
 * until OnAfterFrame turns the arcs. When the player fires, SetPrevious copies the live arc, so it
 * needs the aim of that shot to be still in place.
 */
#include "battle/overlays/AimCircle.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "foundation/tweens/TweenColor.h"
#include "gameflow/LevelManager.h"

#include <cmath>

namespace GameFlow {

COMPONENT(AimCircle)

namespace {

constexpr std::uint8_t GhostAlpha = 255 / 3;
constexpr float NearDragRatio = 0.2f;
constexpr float NearAngle = 10;

}

void AimCircle::OnCreate() {
    previousTrajectoryObject->SetActive(false);
    tutorialTrajectoryObject->SetActive(false);
    Level::OnPlayerFire.Add(this, &AimCircle::Level_OnPlayerFire);
}

void AimCircle::OnDestroy() {
    Level::OnPlayerFire.Remove(this, &AimCircle::Level_OnPlayerFire);
}

void AimCircle::Level_OnPlayerFire() {
    // The event doesn't say which tank fired, so the circle reacts only if its own tank is the
    // level's current one.
    if (LevelManager::Instance().GetLevel()->GetCurrentTank() == GetOwner().FindInParents<Tank>())
        SetPrevious();
}

Color AimCircle::GetColor(float dragRatio) const {
    if (dragRatio < 0.5f)
        return Color::Mix(minDragColor, fiftyPercentColor, dragRatio / 0.5f);
    // A power of 0.65 gives (0.65 - 0.5) / 0.3 = 0.5, halfway between the fifty and eighty percent
    // colours.
    if (dragRatio < 0.8f)
        return Color::Mix(fiftyPercentColor, eightyPercentColor, (dragRatio - 0.5f) / 0.3f);
    return Color::Mix(eightyPercentColor, maxDragColor, (dragRatio - 0.8f) / 0.2f);
}

void AimCircle::SetAim(float angle, float dragRatio) {
    _angle = angle;
    _currentDragRatio = dragRatio;
    Sprite& power = *currentTrajectorySprites.front();
    power.GetTransform().SetScale({dragRatio, dragRatio, 1});
    // Outside 0 to 1 the arc is still scaled but keeps its last colour.
    if (dragRatio >= 0 && dragRatio <= 1)
        power.color = GetColor(dragRatio);
}

void AimCircle::SetPrevious() {
    _previousAngle = _angle;
    previousTrajectoryObject->SetActive(true);
    // Both lists share the index, so the live arc needs at least as many sprites as the pale one.
    for (std::size_t i = 0; i < previousTrajectorySprites.size(); ++i) {
        const Sprite& live = *currentTrajectorySprites[i];
        Sprite& ghost = *previousTrajectorySprites[i];
        ghost.GetTransform().SetScale(live.GetTransform().GetScale());
        ghost.color = live.color;
        // Must follow the colour copy, which would overwrite the alpha.
        ghost.color.alpha = GhostAlpha;
    }
}

void AimCircle::SetTutorial(float angle, float dragRatio) {
    _tutorialAngle = angle;
    _tutorialDragRatio = dragRatio;
    tutorialTrajectoryObject->SetActive(true);
    tutorialTrajectoryTweenColor->Play();
    for (const Ref<Sprite>& sprite : tutorialTrajectorySprites)
        sprite->GetTransform().SetScale({dragRatio, dragRatio, 1});
}

bool AimCircle::IsAimEqualTutorial() {
    // The remainder compares angles across the full turn: 358 and 3 differ by 355, which becomes
    // -5 and counts as near.
    const bool isEqual = std::abs(_currentDragRatio - _tutorialDragRatio) < NearDragRatio &&
                         std::abs(std::remainder(_angle - _tutorialAngle, 360.0f)) < NearAngle;
    if (isEqual)
        SetAim(_tutorialAngle, _tutorialDragRatio);
    return isEqual;
}

// Moves the arcs of the aim to the root of the barrel, around which the barrel turns.
void AimCircle::OnAfterFrame() {
    if (const Tank* tank = GetOwner().FindInParents<Tank>())
        GetTransform().SetWorldPosition(
            Vec3::From(tank->GetBarrelPoint().GetFlat(), GetTransform().GetWorldPosition().z));
    // An aim of 90 degrees leaves an arc unturned.
    currentTrajectoryObject->transform.SetWorldRotation(_angle - 90);
    previousTrajectoryObject->transform.SetWorldRotation(_previousAngle - 90);
    tutorialTrajectoryObject->transform.SetWorldRotation(_tutorialAngle - 90);
}

}
