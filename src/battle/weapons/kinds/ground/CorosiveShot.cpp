/*
 * Explodes once on landing and then again after each delay, as often as the level says. Subclasses
 * can replace CorrosiveAction and keep the first explosion, which PhysicActivity makes.
 */
#include "battle/weapons/kinds/ground/CorosiveShot.h"

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"

namespace GameFlow {

COMPONENT(CorosiveShot)

void CorosiveShot::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    damageApplyCounter = AtLevel(levelSetting).explosionsCount;
}

void CorosiveShot::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    ExplosionActions();
    Run(CorrosiveAction());
}

Task<> CorosiveShot::CorrosiveAction() {
    ClearEffects();
    PlayEffect(WeaponEffectType::OnActivate);
    // With the default values the explosions come at 0, 0.5 and 1 second, and the projectile ends
    // at 1.2 seconds.
    for (int i = 0; i < damageApplyCounter; ++i) {
        co_await Wait(coroosionDelay);
        ExplosionActions();
        PlayEffect(WeaponEffectType::OnActivate);
        PlayAudio(WeaponSoundType::AdditionalSound);
    }
    co_await Wait(destroyDelay);
    SetNeedDestroy();
    AddAdditionalEffectOnTerrain();
}

void CorosiveShot::AddAdditionalEffectOnTerrain() const {
    LayOnTerrainAside(additionalEffectCount, distanceeBetweenAdditionalEffect);
}

}
