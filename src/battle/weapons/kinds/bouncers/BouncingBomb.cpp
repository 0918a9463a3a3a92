#include "battle/weapons/kinds/bouncers/BouncingBomb.h"

namespace GameFlow {

COMPONENT(BouncingBomb)

void BouncingBomb::WeaponLevelActivity() {
    Bounce::WeaponLevelActivity();
    bounceCount = AtLevel(levelSettings).bounceCount;
}

// Explodes at a landing. The first landing decides whether all hops go to the left or to the right.
void BouncingBomb::CollisionActivity(const CollisionInfo& collision) {
    if (!std::exchange(_isNewAngleTuned, true) && IsLeftOfOwner())
        newAngle = 180 - newAngle;
    WeaponLevelActivity();  // Restores bounceCount, which HandleCollision may have lowered because of a tank.
    IncreaseDecreaseTerrain();
    ExplosionActions();
    Bounce::CollisionActivity(collision);
}

void BouncingBomb::BounceActivity() {
    if (CanBounce()) {
        Leave(newAngle, newVelocity * SCALE);
        shell->transform.SetScale(shell->transform.GetScale() * shellScaleCoeff);
    }
    if (!CanBounce())
        SetNeedDestroy();
}

}
