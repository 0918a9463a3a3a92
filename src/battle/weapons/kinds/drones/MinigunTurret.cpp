/*
 * Stops the turret, aims it at a living enemy and, after startShootDelay, lets the base class
 * divide it, with each piece moved to the muzzle.
 */
#include "battle/weapons/kinds/drones/MinigunTurret.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(MinigunTurret)

void MinigunTurret::DivideExplosionActivity() {
    IsDisablePhysic = true;
    // Without a living enemy the turret keeps its angle and still fires.
    if (!GetAliveEnemies().empty())
        ChangeMoveParametrs(GetAngleTo(GetLevel().GetAliveEnemy().GetTransform().GetWorldPosition()), 0, 1);
    // Read after the aiming, so that the barrel shows the new angle.
    barrelRoot->transform.SetWorldRotation(GetWeaponAngle());
    Later(startShootDelay, [this] {
        PlayEffectOn(*effectRoot, WeaponEffectType::AdditionalEffect);
        WeaponGeneral::DivideExplosionActivity();
    });
}

void MinigunTurret::ChildEmitAction(WeaponGeneral& child) {
    child.SetPosition(effectRoot->transform.GetWorldPosition());
}

}
