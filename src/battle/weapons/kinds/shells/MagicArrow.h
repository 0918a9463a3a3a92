#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A magic wand that stops and explodes several times. A larger explosion follows, except at level 6.
class MagicArrow : public WeaponGeneral {
    FIELDS(MagicArrow, WeaponGeneral, explosionDelay, damageApplyCounter, firstLevelActivateEffect,
           secondLevelActivateEffect, secondLevelTerrainDestroyRadius, firstLevelExplodeEffect,
           secondLevelExplodeEffect)

public:
    MagicArrow() { actionType = WeaponActionType::Physic; }

    float explosionDelay = 0.4f;  ///< Before each explosion, in units of 0.4 seconds.
    int damageApplyCounter = 5;
    float secondLevelTerrainDestroyRadius = 4;

    // Effects at the stop (Activate) and at the larger explosion (Explode): for level 1, and for all others.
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
