#include "battle/weapons/kinds/ground/MineFieldEmpty.h"

#include "battle/weapons/base/ShellPose.h"
#include "battle/weapons/flight/CollisionInfo.h"

namespace GameFlow {

COMPONENT(MineFieldEmpty)

void MineFieldEmpty::StartCollision(const CollisionInfo& collision) {
    WeaponGeneral::StartCollision(collision);
    IsDisablePhysic = true;
    if (collision.Type != CollideObjectType::Terrain)
        return;
    SetWeaponAngle(GetCollideNormalAngle(CollideObjectType::All, GroundRayLength, GetPointAboveTanks()) - 90);
    if (auto* pose = GetOwner().FindInChildren<ShellPose>())
        // From now on the projectile's picture leans with the slope, even if it was upright in flight.
        pose->isUpright = false;
}

void MineFieldEmpty::ExplosionActions() {
    SetCollidePosition({});
    WeaponGeneral::ExplosionActions();
    IncreaseDecreaseTerrain();
    SetNeedDestroy();
}

}
