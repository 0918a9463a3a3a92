#include "battle/weapons/kinds/grenades/DubstepGrenade.h"

#include "battle/weapons/base/WeaponDamage.h"

namespace GameFlow {

COMPONENT(DubstepGrenade)

void DubstepGrenade::BounceActivity() {
    if (CanBounce())
        Reflect();
    else if (!IsDisablePhysic)
        PhysicActivity();
}

void DubstepGrenade::PhysicActivity() {
    Bounce::PhysicActivity();
    Run(PlaySolo());
}

Task<> DubstepGrenade::PlaySolo() {
    const int count = AtLevel(levelSetting);
    for (int i = 0; i < count; ++i) {
        co_await Wait(timeDeltas.empty() ? 0.3f : timeDeltas[std::size_t(i) % timeDeltas.size()]);
        GetWeaponDamage()->Explode();
        PlayEffect(effects.empty() ? WeaponEffectType::OnExplosion
                                   : effects[std::size_t(i) % effects.size()]);
    }
    IncreaseDecreaseTerrain();
    SetNeedDestroy();
}

}
