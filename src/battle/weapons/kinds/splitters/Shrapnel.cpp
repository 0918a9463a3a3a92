/*
 * Looks for a target just before the split, because ChildEmitAction needs the result for the
 * pieces.
 */
#include "battle/weapons/kinds/splitters/Shrapnel.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponFlyType.h"

#include <cmath>

namespace GameFlow {

COMPONENT(Shrapnel)

void Shrapnel::DivideExplosionActivity() {
    // Takes the first enemy in range, which need not be the nearest. Height is ignored: with the
    // default, an enemy 1400 units to the side counts at any altitude.
    for (const Ref<Tank>& enemy : GetAliveEnemies())
        if (!_targetTank &&
            std::abs(enemy->GetTransform().GetWorldPosition().x - GetPosition().x) < tankDetectDistance)
            _targetTank = enemy;
    if (_targetTank)
        SetWeaponAngle(GetAngleTo(_targetTank->GetTransform().GetWorldPosition()));
    WeaponGeneralCollision::DivideExplosionActivity();
}

void Shrapnel::ChildEmitAction(WeaponGeneral& child) {
    // With a target, the pieces keep the flight they were sent out with, along the angle set
    // before the split.
    if (_targetTank)
        return;
    child.SetWeaponFlyType(WeaponFlyType::PhysicalArc);
    child.ChangeMoveParametrs(child.GetStartVelocityAngle(), child.GetVelocity(), childArcFlyVelocity);
}

}
