#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A magic wand that hangs where it has stopped and explodes several times. A larger explosion follows,
/// except at level 6.
class MagicArrow : public WeaponGeneral {
    FIELDS(MagicArrow, WeaponGeneral, explosionDelay, damageApplyCounter, firstLevelActivateEffect,
           secondLevelActivateEffect, secondLevelTerrainDestroyRadius, firstLevelExplodeEffect,
           secondLevelExplodeEffect)

public:
    MagicArrow() { actionType = WeaponActionType::Physic; }

    float explosionDelay = 0.4f;  ///< The pause before each explosion is 0.4 times this number of seconds.
    int damageApplyCounter = 5;
    float secondLevelTerrainDestroyRadius = 4;

    // Effects that are shown when the wand stops (Activate) and at the larger explosion (Explode): one for
    // level 1, and one for all higher levels.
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
