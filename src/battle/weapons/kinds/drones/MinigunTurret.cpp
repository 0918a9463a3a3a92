#include "battle/weapons/kinds/drones/MinigunTurret.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(MinigunTurret)

void MinigunTurret::DivideExplosionActivity() {
    IsDisablePhysic = true;
    if (!GetAliveEnemies().empty())
        ChangeMoveParametrs(GetAngleTo(GetLevel().GetAliveEnemy().GetTransform().GetWorldPosition()), 0, 1);
    if (barrelRoot)
        barrelRoot->transform.SetWorldRotation(GetWeaponAngle());
    Later(startShootDelay, [this] {
        if (effectRoot)
            PlayEffectOn(*effectRoot, WeaponEffectType::AdditionalEffect);
        WeaponGeneral::DivideExplosionActivity();
    });
}

void MinigunTurret::ChildEmitAction(WeaponGeneral& child) {
    if (effectRoot)
        child.SetPosition(effectRoot->transform.GetWorldPosition());
}

}
