#include "battle/weapons/kinds/underground/FlamePillarEmpty.h"

#include "battle/weapons/base/WeaponEffectType.h"
#include "progress/VibrationManager.h"

namespace GameFlow {

COMPONENT(FlamePillarEmpty)

void FlamePillarEmpty::DestroyTerrainActivity() {
    IncreaseDecreaseTerrain();
    ExplosionActions();
    LayOnTerrain(GetPosition());
    SetNeedDestroy();
}

void FlamePillarEmpty::ExplosionActions() {
    VibrationManager::Instance().PlayVibration(Haptic::Failure);
    if (!GetWeaponDamage())
        return;
    Explode(true, false);
    PlayEffect(WeaponEffectType::OnExplosion);
}

}
