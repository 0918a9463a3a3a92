#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/kinds/ground/Napalm.h"

namespace GameFlow {

/// A projectile that explodes twice at the same moment, freezes tanks and leaves ice on both sides.
class Frostblast : public Napalm {
    FIELDS(Frostblast, Napalm, distanceeBetweenAdditionalEffect, firstLevelExplosionEffect,
           firstLevelTerrainDestroyRadius, firstLevelAdditionalEffectCount, secondLevelExplosionEffect,
           secondLevelTerrainDestroyRadius, secondLevelAdditionalEffectCount, fourthLevelExplosionEffect,
           fourthLevelTerrainDestroyRadius, fourthLevelAdditionalEffectCount)

public:
    float distanceeBetweenAdditionalEffect = 150;

    // For each level: an additional effect, the radius of the crater, and the number of ice patches.
    WeaponEffectType firstLevelExplosionEffect = WeaponEffectType::AdditionalEffect;
    float firstLevelTerrainDestroyRadius = 2.5f;
    int firstLevelAdditionalEffectCount = 4;
    WeaponEffectType secondLevelExplosionEffect = WeaponEffectType::AdditionalEffect;
    float secondLevelTerrainDestroyRadius = 3;
    int secondLevelAdditionalEffectCount = 6;
    WeaponEffectType fourthLevelExplosionEffect = WeaponEffectType::AdditionalEffect;
    float fourthLevelTerrainDestroyRadius = 3.5f;
    int fourthLevelAdditionalEffectCount = 8;

    void WeaponLevelActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;

private:
    WeaponEffectType _onExplosionEffect = WeaponEffectType::AdditionalEffect;
    int _additionalEffectCount = 0;
};

}
