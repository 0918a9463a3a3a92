#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Hangs where it stops, and tries one spell after another before the big one. At its highest level the
/// spells alone are strong enough.
class MagicArrow : public WeaponGeneral {
    FIELDS(MagicArrow, WeaponGeneral, explosionDelay, damageApplyCounter, firstLevelActivateEffect,
           secondLevelActivateEffect, secondLevelTerrainDestroyRadius, firstLevelExplodeEffect,
           secondLevelExplodeEffect)

public:
    MagicArrow() { actionType = WeaponActionType::Physic; }

    float explosionDelay = 0.4f;  ///< Between the spells; multiplied by 0.4.
    int damageApplyCounter = 5;
    float secondLevelTerrainDestroyRadius = 4;

    // What is seen when it stops, and around the big one.
    WeaponEffectType firstLevelActivateEffect = WeaponEffectType::None;
    WeaponEffectType secondLevelActivateEffect = WeaponEffectType::None;
    WeaponEffectType firstLevelExplodeEffect = WeaponEffectType::None;
    WeaponEffectType secondLevelExplodeEffect = WeaponEffectType::None;

    void WeaponLevelActivity() override;
    void PhysicActivity() override;

protected:
    virtual Task<> CreateBlackHole();
    virtual void UniqueLevelActivity();
};

}
