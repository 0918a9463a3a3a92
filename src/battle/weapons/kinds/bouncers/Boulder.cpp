/*
 * Hops to and fro, and bursts when no bounce is left. WeaponLevelActivity sets the number of
 * bounces, CollisionActivity hurts a tank without making a crater, and BounceActivity starts the
 * next hop or ends the flight.
 */
#include "battle/weapons/kinds/bouncers/Boulder.h"

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "battle/weapons/flight/CollisionInfo.h"

namespace GameFlow {

COMPONENT(Boulder)

void Boulder::StartMovingAction() {
    BounceExplosion::StartMovingAction();
    // Must follow the base call, which sets bounceCount to 0.
    WeaponLevelActivity();
}

void Boulder::WeaponLevelActivity() {
    BounceExplosion::WeaponLevelActivity();
    bounceCount = GetWeaponLevel() < 2 ? firstLevelBounceCount : secondLevelBounceCount;
}

// Doesn't call the function of the base class, which would explode at each landing.
void Boulder::CollisionActivity(const CollisionInfo& collision) {
    deltaTimeMultiple = 2;
    PlayEffect(WeaponEffectType::OnCollision, GetCollidePosition());
    PlayAudio(WeaponSoundType::OnCollision);
    if (collision.tank)
        PlayAudio(WeaponSoundType::OnCollissionForTank);
    Activate(WeaponActivationType::Collision, &collision);
    Hit(collision.tank);
}

// Each hop mirrors the one before: right, left, right.
void Boulder::BounceActivity() {
    // With a bounceCount of 3, this holds when currentBounce is 2, so earlier landings keep the
    // usual radius.
    if (currentBounce + 1 == bounceCount && GetWeaponLevel() >= 5)
        terrainDestroyRadius = fourthLevelTerrainDestroyRadius;
    if (CanBounce()) {
        // The damping applies to the highest speed, not to that of the last hop, so it doesn't add
        // up. An angle of 60 becomes 120, then 60 again.
        Leave(180 - GetStartVelocityAngle(), GetMaxVelocity() * SCALE * bounceDamping);
        return ShakeCamera();
    }
    PlayEffect(WeaponEffectType::OnDivide);
    Burst();
    ShakeCamera(CameraShakeType::MediumShake);
}

}
