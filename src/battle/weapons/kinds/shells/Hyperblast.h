#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Opens a dark mouth that draws everything in, and snaps shut.
class Hyperblast : public WeaponGeneral {
    FIELDS(Hyperblast, WeaponGeneral, explosionSoundDelay, explosionDelay, damageApplyCounter,
           firstLevelExplosionEffect, firstLevelTerrainDestroyRadius, secondLevelExplosionEffect,
           secondLevelTerrainDestroyRadius, fourthLevelExplosionEffect, fourthLevelTerrainDestroyRadius)

public:
    Hyperblast() { actionType = WeaponActionType::Physic; }

    float explosionSoundDelay = 0.4f;  ///< From the last blast to the end.
    float explosionDelay = 0.4f;       ///< Between the blasts; multiplied by 0.4.
    int damageApplyCounter = 1;

    // What is seen of the mouth at each level, and its crater.
    WeaponEffectType firstLevelExplosionEffect = WeaponEffectType::AdditionalEffect;
    float firstLevelTerrainDestroyRadius = 2.5f;
    WeaponEffectType secondLevelExplosionEffect = WeaponEffectType::AdditionalEffect;
    float secondLevelTerrainDestroyRadius = 3;
    WeaponEffectType fourthLevelExplosionEffect = WeaponEffectType::AdditionalEffect;
    float fourthLevelTerrainDestroyRadius = 3.5f;

    void WeaponLevelActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void PhysicActivity() override;

private:
    Task<> CreateBlackHole();
};

}
