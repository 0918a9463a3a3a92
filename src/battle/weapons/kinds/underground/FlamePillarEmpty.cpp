#include "battle/weapons/kinds/underground/FlamePillarEmpty.h"

#include "battle/weapons/base/WeaponEffectType.h"
#include "progress/VibrationManager.h"

namespace GameFlow {

COMPONENT(FlamePillarEmpty)

void FlamePillarEmpty::DestroyTerrainActivity() {
    LayOnTerrain();
    AreaStrikeEmpty::DestroyTerrainActivity();
}

void FlamePillarEmpty::ExplosionActions() {
    VibrationManager::Instance().PlayVibration(Haptic::Failure);
    Explode(true, false);
    PlayEffect(WeaponEffectType::OnExplosion);
}

}
