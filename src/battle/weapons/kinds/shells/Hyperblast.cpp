/*
 * Turns the stopped projectile into a series of explosions, followed by one crater, a delayed
 * sound and a hard camera shake. The physic action starts this sequence as a task, and the
 * projectile is marked for destruction only at its end.
 */
#include "battle/weapons/kinds/shells/Hyperblast.h"

#include "battle/weapons/base/WeaponSoundType.h"

namespace GameFlow {

COMPONENT(Hyperblast)

void Hyperblast::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    terrainDestroyRadius = ForLevel(firstLevelTerrainDestroyRadius, secondLevelTerrainDestroyRadius,
                                    fourthLevelTerrainDestroyRadius);
}

void Hyperblast::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    ShakeCamera(CameraShakeType::MediumShake);
}

void Hyperblast::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    Run(CreateBlackHole());
}

// Only the last explosion digs a crater.
Task<> Hyperblast::CreateBlackHole() {
    PlayEffect(ForLevel(firstLevelExplosionEffect, secondLevelExplosionEffect, fourthLevelExplosionEffect));
    Vanish();
    for (int i = 0; i < damageApplyCounter; ++i) {
        // The first explosion comes at once. With the default delay, the others follow 0.4 * 0.4 =
        // 0.16 seconds apart.
        if (i > 0)
            co_await Wait(0.4f * explosionDelay);
        ExplosionActions();
    }
    IncreaseDecreaseTerrain();
    co_await Wait(explosionSoundDelay);
    PlayAudio(WeaponSoundType::AdditionalSound);
    ShakeCamera(CameraShakeType::HardShake);
    SetNeedDestroy();
}

}
