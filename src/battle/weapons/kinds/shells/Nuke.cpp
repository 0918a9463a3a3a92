#include "battle/weapons/kinds/shells/Nuke.h"

#include "battle/weapons/base/WeaponDamage.h"
#include "gameflow/VibrationManager.h"

namespace GameFlow {

COMPONENT(Nuke)

void Nuke::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    if (GetWeaponLevel() >= 4)
        terrainDestroyRadius = thirdLevelTerrainDestroyRadius;
}

// The cloud stands on the floor of the crater, not on the tank that was hit.
void Nuke::CollisionActivity(const CollisionInfo&) {
    IncreaseDecreaseTerrain();
    ExplosionActions();
    SetPosition(GetSurfacePosition(GetPosition().x));
    SetCollidePosition(GetPosition());
    LayOnTerrainAside(radiationOnTerraiCount, distanceBetweenRadiation);
    IsDisablePhysic = true;
    Vanish();
    Later(viewSeconds, [this] { SetNeedDestroy(); });
}

void Nuke::ExplosionActions() {
    VibrationManager::Instance().PlayVibration(Haptic::Failure);
    GetWeaponDamage()->Explode(true, false);
    PlayEffect(WeaponEffectType::OnExplosion);
}

}
