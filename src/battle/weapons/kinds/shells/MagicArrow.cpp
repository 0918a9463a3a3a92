#include "battle/weapons/kinds/shells/MagicArrow.h"

#include "battle/weapons/base/WeaponDamage.h"

namespace GameFlow {

COMPONENT(MagicArrow)

void MagicArrow::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    if (GetWeaponLevel() >= 2)
        terrainDestroyRadius = secondLevelTerrainDestroyRadius;
}

void MagicArrow::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    ShakeCamera();
    Run(CreateBlackHole());
}

Task<> MagicArrow::CreateBlackHole() {
    for (int i = 0; i < damageApplyCounter; ++i) {
        co_await Wait(0.4f * explosionDelay);
        GetWeaponDamage()->Explode();
        PlayEffect(spells.empty() ? WeaponEffectType::OnActivate : spells[std::size_t(i) % spells.size()]);
    }
    co_await Wait(0.2f);
    Vanish();
    IncreaseDecreaseTerrain();
    ExplosionActions();
    ShakeCamera(CameraShakeType::MediumShake);
    SetNeedDestroy();
}

}
