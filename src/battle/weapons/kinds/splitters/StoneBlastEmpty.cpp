/*
 * Takes a stone through its flight in UpdateWeapon: a countdown, then braking, then one call of
 * Approach that schedules the final straight flight.
 */
#include "battle/weapons/kinds/splitters/StoneBlastEmpty.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(StoneBlastEmpty)

void StoneBlastEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneralCollision::UpdateWeapon(deltaTime);
    if (!_isFlyingOut || IsNeedDestroy())
        return;
    if (flyTime > 0) {
        flyTime -= deltaTime;
        if (flyTime <= 0)
            PlayEffectOn(GetOwner(), WeaponEffectType::AdditionalEffect);
        return;
    }
    // The speed falls by about 167 units in a step of 1/60 second. At zero or below, the stone
    // stops braking and approaches.
    const float speed = GetVelocity() - speedDecreaseCoeff * deltaTime;
    if (speed > 0)
        return ChangeMoveParametrs(GetStartVelocityAngle(), speed);
    _isFlyingOut = false;
    Approach();
}

void StoneBlastEmpty::Approach() {
    // Holds the stone still until its turn comes.
    IsDisablePhysic = true;
    // The place is fixed before the wait, so a tank that moves on meanwhile is not followed.
    const Vec3 place = Aim ? Aim->GetTransform().GetWorldPosition() : ParentWeaponCachedPosition;
    // With the defaults, stone 2 waits 0.3 + 0.2 * 2 = 0.7 seconds.
    Later(Aim ? startMovingBackDelay + delayBetweenHits * float(DivideNumber) : 0, [this, place] {
        IsDisablePhysic = false;
        FlyStraightTo(place, 0, movingToTankSpeed);
    });
}

}
