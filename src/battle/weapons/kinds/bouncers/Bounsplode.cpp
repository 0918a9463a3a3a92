#include "battle/weapons/kinds/bouncers/Bounsplode.h"

#include "battle/Level.h"

namespace GameFlow {

COMPONENT(Bounsplode)

namespace {

constexpr float JumpHeight = 200;  // Out of its own crater.
constexpr float Crookedness = 5;   // Degrees to both sides.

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
        Leave(180 - GetStartVelocityAngle() + GetLevel().RandomFloat(-Crookedness, Crookedness),
              GetMaxVelocity() * SCALE * bounceDamping);
        SetPosition(GetPosition() + Vec3{0, JumpHeight, 0});
    }
    if (!CanBounce())
        SetNeedDestroy();
}

}
