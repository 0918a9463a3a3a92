/*
 * Declares a shell with three pairs of explosion effect and crater radius, of which the weapon's
 * level selects one.
 */
#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A plain shell that explodes when it hits something. Its crater grows with the weapon's level.
class BigShot : public WeaponGeneral {
    FIELDS(BigShot, WeaponGeneral, firstLevelExplosionEffect, firstLevelTerrainDestroyRadius,
           secondLevelExplosionEffect, secondLevelTerrainDestroyRadius, fourthLevelExplosionEffect,
           fourthLevelTerrainDestroyRadius)

public:
    // The pairs are passed to ForLevel in this order, and the last applies from level 4 on.
    WeaponEffectType firstLevelExplosionEffect = WeaponEffectType::OnExplosion;
    // By default the radius grows by 0.5 with each pair: 2.5, 3, 3.5. It replaces
    // terrainDestroyRadius when the level is applied.
    float firstLevelTerrainDestroyRadius = 2.5f;
    WeaponEffectType secondLevelExplosionEffect = WeaponEffectType::OnExplosion;
    float secondLevelTerrainDestroyRadius = 3;
    WeaponEffectType fourthLevelExplosionEffect = WeaponEffectType::OnExplosion;
    float fourthLevelTerrainDestroyRadius = 3.5f;

    void WeaponLevelActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void ExplosionActions() override;
};

}
