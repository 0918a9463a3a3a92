/*
 * Takes its direction from the parent weapon at the start, and leaves a decal at the hit if the
 * terrain there calls for one.
 */
#include "battle/weapons/kinds/drones/AssaultDronesEmpty.h"

#include "battle/terrain/TerrainManager.h"

namespace GameFlow {

COMPONENT(AssaultDronesEmpty)

void AssaultDronesEmpty::StartMovingAction() {
    WeaponGeneralCollision::StartMovingAction();
    // Comes after the base class's start, so that the parent's angle replaces the one set before.
    if (ParentWeapon)
        ChangeMoveParametrs(ParentWeapon->GetWeaponAngle());
}

void AssaultDronesEmpty::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneralCollision::CollisionActivity(collision);
    if (TerrainManager::Instance().IsMustCreateDecal(decalType, GetCollidePosition()))
        LeaveDecal();
}

}
