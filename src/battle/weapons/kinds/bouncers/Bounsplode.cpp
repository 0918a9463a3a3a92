#include "battle/weapons/kinds/bouncers/Bounsplode.h"

#include "battle/Level.h"

namespace GameFlow {

COMPONENT(Bounsplode)

namespace {

constexpr float JumpHeight = 200;      // Lifts the projectile out of its own crater before it jumps.
constexpr float LargestDeviation = 5;  // Each jump deviates by up to 5 degrees to each side.

}

void Bounsplode::StartMovingAction() {
    BounceExplosion::StartMovingAction();
    WeaponLevelActivity();
}

void Bounsplode::WeaponLevelActivity() {
    BounceExplosion::WeaponLevelActivity();
    bounceCount = ForLevel(firstLevelBounceCount, secondLevelBounceCount, thirdLevelBounceCount);
}

void Bounsplode::BounceActivity() {
    deltaTimeMultiple = 1.5f;
    if (CanBounce()) {
        Leave(180 - GetStartVelocityAngle() + GetLevel().RandomFloat(-LargestDeviation, LargestDeviation),
              GetMaxVelocity() * SCALE * bounceDamping);
        SetPosition(GetPosition() + Vec3{0, JumpHeight, 0});
    }
    if (!CanBounce())
        SetNeedDestroy();
}

}
