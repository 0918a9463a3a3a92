#include "battle/weapons/kinds/shells/Hyperblast.h"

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

Task<> Hyperblast::CreateBlackHole() {
    PlayEffect(WeaponEffectType::AdditionalEffect);
    PlayAudio(WeaponSoundType::AdditionalSound);
    Vanish();
    for (int i = 0; i < damageApplyCounter; ++i) {
        co_await Wait(0.4f * explosionDelay);
        ExplosionActions();
    }
    IncreaseDecreaseTerrain();
    ShakeCamera(CameraShakeType::HardShake);
    co_await Wait(explosionSoundDelay);
    SetNeedDestroy();
}

}
