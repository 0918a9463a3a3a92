/*
 * Steers a spark through two phases. PhysicActivity switches the curve on, and UpdateWeapon then
 * bends the path until the spark crosses the vertical line through its start, where AimToParent
 * sends it straight back. Until then, collisions are filtered by time and height. On destruction
 * the spark reports to its LoveStory, which waits for these reports to end itself.
 */
#include "battle/weapons/kinds/splitters/LoveStoryEmpty.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/flight/CollisionInfo.h"
#include "battle/weapons/kinds/splitters/LoveStory.h"

#include "battle/weapons/base/WeaponSoundType.h"
#include <algorithm>

namespace GameFlow {

COMPONENT(LoveStoryEmpty)

void LoveStoryEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    // The side is fixed here because the curve later changes the flight direction.
    _directionSign = IsFlyingLeft() ? -1 : 1;
    const std::size_t last = terrainDestroyRadiusByNumber.size() - 1;
    // DivideNumber counts pairs from 0 here. The list needs at least one value, or there is no
    // last entry to fall back on.
    terrainDestroyRadius = terrainDestroyRadiusByNumber[std::min(std::size_t(DivideNumber), last)];
    Later(doNotDestroyTankDelay, [this] { _isDamagingTank = true; });
}

void LoveStoryEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (_isDrawingCurve)
        DrawCurve(deltaTime);
    if (GetPosition().y < ParentWeaponCachedPosition.y - DESTROY_Y_OFFSET)
        SetNeedDestroy();
}

// Moves the spark along one half of a heart, until the spark crosses the vertical line through its start.
void LoveStoryEmpty::DrawCurve(float deltaTime) {
    // In a step of 1/60 second, pair 0 turns by 9 degrees and pair 2 by 9 - 2 * 2 = 5, so later
    // pairs draw wider curves. The sign bends both halves up and inwards: 160 degrees becomes 151,
    // and 20 becomes 29.
    const float turn = 60 * deltaTime * (stepAngleChange - stepAngleSubtraction * float(DivideNumber));
    ChangeMoveParametrs(GetVelocityAngle() + _directionSign * turn, GetVelocity() * velocityDecreasingCoeff);
    // The product is positive while the spark is on its own side, left or right, and turns
    // negative once it has crossed the middle.
    if ((GetPosition().x - ParentWeaponCachedPosition.x) * _directionSign < 0)
        AimToParent();
}

void LoveStoryEmpty::AimToParent() {
    _isDrawingCurve = false;
    ChangeMoveParametrs(GetAngleTo(ParentWeaponCachedPosition), 0, aimingParentVelocity);
}

// The spark flies through hills that are higher than its start.
void LoveStoryEmpty::StartCollision(const CollisionInfo& collision) {
    // Tanks count only after doNotDestroyTankDelay, and anything else only at or below the height
    // of the start.
    if (collision.tank ? _isDamagingTank : GetPosition().y <= ParentWeaponCachedPosition.y)
        WeaponGeneral::StartCollision(collision);
}

void LoveStoryEmpty::CollisionActivity(const CollisionInfo& collision) {
    if (collision.tank) {
        Hit(collision.tank);
        PlayEffect(OnExplosionEffect);
        PlayAudio(WeaponSoundType::OnCollissionForTank);
    } else if (!IsLastInSequence) {
        PlayEffect(WeaponEffectType::FourthAdditionalEffect);
    }
    Activate(WeaponActivationType::Collision, &collision);
    PlayAudio(WeaponSoundType::OnCollision);
    Burst();
}

void LoveStoryEmpty::BeforeDestroyActions() {
    // The cast gives null if the parent is gone or is no LoveStory, and then nothing is counted.
    if (auto* story = dynamic_cast<LoveStory*>(ParentWeapon.Get()))
        story->RemoveEmittedWeapon();
}

}
