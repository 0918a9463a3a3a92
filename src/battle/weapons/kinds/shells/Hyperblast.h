#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that becomes a black hole where it stops. The black hole explodes once or several times.
class Hyperblast : public WeaponGeneral {
    FIELDS(Hyperblast, WeaponGeneral, explosionSoundDelay, explosionDelay, damageApplyCounter,
           firstLevelExplosionEffect, firstLevelTerrainDestroyRadius, secondLevelExplosionEffect,
           secondLevelTerrainDestroyRadius, fourthLevelExplosionEffect, fourthLevelTerrainDestroyRadius)

public:
    Hyperblast() { actionType = WeaponActionType::Physic; }

    float explosionSoundDelay = 0.4f;  ///< Seconds from the final explosion until the black hole disappears.
    float explosionDelay = 0.4f;       ///< Between two explosions, in units of 0.4 seconds.
    int damageApplyCounter = 1;

    // The effect of the black hole and the radius of its crater at each level.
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
