#include "battle/weapons/kinds/drones/MinigunTurret.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(MinigunTurret)

void MinigunTurret::DivideExplosionActivity() {
    IsDisablePhysic = true;
    if (!GetAliveEnemies().empty())
        SetWeaponAngle(GetAngleTo(GetLevel().GetAliveEnemy().GetCenterPoint()));
    PlayAudio(WeaponSoundType::AdditionalSound);
    Later(startShootDelay, [this] { WeaponGeneral::DivideExplosionActivity(); });
}

}
