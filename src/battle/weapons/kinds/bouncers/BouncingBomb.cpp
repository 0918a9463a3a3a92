#include "battle/weapons/kinds/bouncers/BouncingBomb.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"

namespace GameFlow {

COMPONENT(BouncingBomb)

void BouncingBomb::StartMovingAction() {
    Bounce::StartMovingAction();
    bounceCount = AtLevel(levelSettings);
}

void BouncingBomb::CollisionActivity(const CollisionInfo& collision) {
    if (currentBounce == 0)
        _isToLeft = tankOwner && tankOwner->GetTransform().GetWorldPosition().x > GetPosition().x;
    Hit(collision.tank);
    IncreaseDecreaseTerrain();
    ExplosionActions();
    Bounce::CollisionActivity(collision);
}

void BouncingBomb::BounceActivity() {
    if (CanBounce()) {
        Leave(_isToLeft ? 180 - newAngle : newAngle, newVelocity * SCALE);
        Transform& shell = GetOwner().FindChild("Shell")->transform;
        shell.SetScale(shell.GetScale() * shellScaleCoeff);
    }
    if (!CanBounce())
        SetNeedDestroy();
}

}
