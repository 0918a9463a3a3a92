/*
 * Runs a timed series of explosions where the projectile stops, then a level-dependent final one,
 * before it ends the projectile.
 */
#include "battle/weapons/kinds/shells/MagicArrow.h"

#include "battle/weapons/base/WeaponDamage.h"

namespace GameFlow {

COMPONENT(MagicArrow)

void MagicArrow::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    // Level 1 keeps the radius it already has.
    if (GetWeaponLevel() >= 2)
        terrainDestroyRadius = secondLevelTerrainDestroyRadius;
}

void MagicArrow::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    ShakeCamera();
    Run(CreateBlackHole());
}

Task<> MagicArrow::CreateBlackHole() {
    ClearEffects();
    PlayEffect(GetWeaponLevel() < 2 ? firstLevelActivateEffect : secondLevelActivateEffect);
    Vanish();
    for (int i = 0; i < damageApplyCounter; ++i) {
        // By default five waits of 0.16 seconds take 0.8 seconds, so the final explosion comes
        // about one second after the stop.
        co_await Wait(0.4f * explosionDelay);
        ExplosionActions();
    }
    co_await Wait(0.2f);
    UniqueLevelActivity();
    SetNeedDestroy();
    ShakeCamera(CameraShakeType::MediumShake);
}

// From level 6 on, this final step does nothing, so there is no crater from here either.
void MagicArrow::UniqueLevelActivity() {
    if (GetWeaponLevel() >= 6)
        return;
    PlayEffect(GetWeaponLevel() < 2 ? firstLevelExplodeEffect : secondLevelExplodeEffect);
    IncreaseDecreaseTerrain();
    ExplosionActions();
}

}
