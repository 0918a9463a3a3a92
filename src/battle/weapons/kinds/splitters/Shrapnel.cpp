#include "battle/weapons/kinds/splitters/Shrapnel.h"

#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(Shrapnel)

void Shrapnel::DivideExplosionActivity() {
    _targetTank = FindNearestEnemy(tankDetectDistance);
    if (_targetTank)
        SetWeaponAngle(GetAngleTo(_targetTank->GetCenterPoint()));
    WeaponGeneral::DivideExplosionActivity();
}

void Shrapnel::ChildEmitAction(WeaponGeneral& child) {
    if (_targetTank)
        return;
    child.SetWeaponFlyType(WeaponFlyType::PhysicalArc);
    child.ChangeMoveParametrs(child.GetStartVelocityAngle(), 0, childArcFlyVelocity);
}

}
