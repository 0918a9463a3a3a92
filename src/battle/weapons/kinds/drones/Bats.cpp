#include "battle/weapons/kinds/drones/Bats.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"

namespace GameFlow {

COMPONENT(Bats)

void Bats::CollisionActivity(const CollisionInfo& collision) {
    if (IsDisablePhysic)
        return;
    WeaponGeneral::CollisionActivity(collision);
    IsDisablePhysic = true;
    Vanish();
    Run(Swarm());
}

void Bats::CallSwarm(float place) {
    const Vec3 start = GetPosition() + Vec3{place * batsSpawnOffset.x, batsSpawnOffset.y, 0};
    if (SceneObject* swarm = PlayEffect(WeaponEffectType::AdditionalEffect, start))
        Tween(*swarm).Position(swarm->transform.GetPosition() - (start - GetPosition()),
                               Duration(batsFlyToObjectDuration));
}

Task<> Bats::Swarm() {
    const int count = AtLevel(numberOfBats);
    for (int i = 0; i < count; ++i)
        CallSwarm(float(i) - float(count - 1) / 2);
    co_await Wait(batsFlyToObjectDuration);
    for (float time = 0; time < batsFlyAwayDelay; time += AtLevel(hitDelta)) {
        PlayEffect(WeaponEffectType::OnExplosion);
        for (const Ref<Tank>& tank : Team(GetLevel().tanks))
            if (tank && tank->IsAlive() &&
                (tank->GetCenterPoint() - GetPosition()).GetFlat().GetLength() < batsHitRadius)
                Hit(tank);
        co_await Wait(AtLevel(hitDelta));
    }
    SetNeedDestroy();
}

}
