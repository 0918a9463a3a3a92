/*
 * Declares a colliding projectile that keeps a list of effects by level and remembers the chosen
 * one.
 */
#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A rocket whose explosion can look different at each level.
class Bazooka : public WeaponGeneralCollision {
    FIELDS(Bazooka, WeaponGeneralCollision, levelSettings)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, explosionEffect)
        WeaponEffectType explosionEffect = WeaponEffectType::OnExplosion;
    };

    // Holds one default entry from the start, so the list is not empty without a template value.
    std::vector<LevelSettings> levelSettings = {{}};

    void WeaponLevelActivity() override;
    void ExplosionActions() override;

private:
    // Set by WeaponLevelActivity and read by ExplosionActions.
    WeaponEffectType _effectType = WeaponEffectType::OnExplosion;
};

}
