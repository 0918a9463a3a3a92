/*
 * Reacts to an impact by reshaping the terrain, exploding and firing its pieces, then plays the
 * effect of its level on the new surface.
 */
#include "battle/weapons/kinds/underground/AcidVolcano.h"

namespace GameFlow {

COMPONENT(AcidVolcano)

void AcidVolcano::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    _effectType = AtLevel(levelSettings).effectType;
}

void AcidVolcano::CollisionActivity(const CollisionInfo&) {
    // A contact while physics is off changes nothing, so the hill isn't heaped up again.
    if (IsDisablePhysic)
        return;
    IncreaseDecreaseTerrain(GetCollidePosition(), terrainDestroyRadius, bezierCraterType);
    ExplosionActions();
    BurstFireActivity();
    // The terrain has just changed, so the surface is looked up again. Otherwise the position
    // would still be that of the impact.
    SetPosition(GetSurfacePosition(GetPosition().x));
    SetCollidePosition(GetPosition());
    PlayEffect(_effectType);
}

}
