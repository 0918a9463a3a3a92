/*
 * Turns the projectile back when it has gone too far sideways from its start. On a collision it
 * hits the tank, changes the terrain, explodes and is removed.
 */
#include "battle/weapons/kinds/strikes/BeaconEmpty.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"
#include <cmath>

namespace GameFlow {

COMPONENT(BeaconEmpty)

void BeaconEmpty::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    // Overwrites clampDistance, so that UpdateWeapon needn't know the level.
    if (GetWeaponLevel() >= 2)
        clampDistance = secondLevelClampDistance;
}

void BeaconEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    const float way = GetPosition().x - GetStartPosition().x;
    // The product is positive only while the projectile moves away from its start, so it isn't
    // turned again on its way back. A clampDistance of 1000 allows 500 to each side. The new angle
    // swaps left and right but still points down: -30 becomes 210.
    if (std::abs(way) > clampDistance / 2 && way * GetVelocityVector().x > 0)
        ChangeMoveParametrs(180 - GetStartVelocityAngle());
}

void BeaconEmpty::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    Hit(collision.tank);
    IncreaseDecreaseTerrain();
    ExplosionActions();
    LayOnTerrain();
    SetNeedDestroy();
}

}
