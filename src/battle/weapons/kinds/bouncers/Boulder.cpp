#include "battle/weapons/kinds/bouncers/Boulder.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"

namespace GameFlow {

COMPONENT(Boulder)

void Boulder::StartMovingAction() {
    Bounce::StartMovingAction();
    bounceCount = GetWeaponLevel() < 2 ? firstLevelBounceCount : secondLevelBounceCount;
    if (GetWeaponLevel() >= 5)
        terrainDestroyRadius = fourthLevelTerrainDestroyRadius;
}

void Boulder::CollisionActivity(const CollisionInfo& collision) {
    deltaTimeMultiple = 2;
    Hit(collision.tank);
    Bounce::CollisionActivity(collision);
}

// Each arc mirrors the one before.
void Boulder::BounceActivity() {
    if (CanBounce()) {
        Leave(180 - GetStartVelocityAngle(), GetMaxVelocity() * SCALE * bounceDamping);
        return ShakeCamera();
    }
    PlayEffect(WeaponEffectType::OnDivide);
    Burst();
    ShakeCamera(CameraShakeType::MediumShake);
}

}
