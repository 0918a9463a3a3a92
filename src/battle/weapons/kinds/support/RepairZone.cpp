#include "battle/weapons/kinds/support/RepairZone.h"

#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(RepairZone)

void RepairZone::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    IsDisablePhysic = true;
    LayOnTerrain(GetSurfacePosition(tankOwner->GetTransform().GetWorldPosition().x));
    SetNeedDestroy();
}

}
