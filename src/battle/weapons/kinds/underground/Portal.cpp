#include "battle/weapons/kinds/underground/Portal.h"

#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(Portal)

void Portal::CollisionActivity(const CollisionInfo& collision) {
    if (IsDisablePhysic)
        return;
    WeaponGeneral::CollisionActivity(collision);
    IsDisablePhysic = true;
    if (Tank* tank = FindNearestEnemy(catchRadius)) {
        Run(Drop(*tank));
        return;
    }
    IncreaseDecreaseTerrain();
    ExplosionActions();
    SetNeedDestroy();
}

Task<> Portal::Drop(Ref<Tank> tank) {
    for (int i = 0; i < falls && tank; ++i) {
        PlayEffect(WeaponEffectType::OnHit, tank->GetCenterPoint());
        co_await Wait(fallSeconds);
    }
    if (tank) {
        SetCollidePosition(tank->GetCenterPoint());
        Hit(tank);
        PlayEffect(WeaponEffectType::OnExplosion, tank->GetCenterPoint());
        ShakeCamera(CameraShakeType::HardShake);
    }
    IncreaseDecreaseTerrain();
    SetNeedDestroy();
}

}
