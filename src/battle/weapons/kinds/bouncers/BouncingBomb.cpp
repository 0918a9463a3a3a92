#include "battle/weapons/kinds/bouncers/BouncingBomb.h"

namespace GameFlow {

COMPONENT(BouncingBomb)

void BouncingBomb::WeaponLevelActivity() {
    Bounce::WeaponLevelActivity();
    bounceCount = AtLevel(levelSettings).bounceCount;
}

// The first landing decides to which side it hops.
void BouncingBomb::CollisionActivity(const CollisionInfo& collision) {
    if (!std::exchange(_isNewAngleTuned, true) && IsLeftOfOwner())
        newAngle = 180 - newAngle;
    WeaponLevelActivity();  // A tank does not take its other hops away.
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
