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

    float explosionDelay = 0.4f;  ///< Seconds before each explosion, multiplied by 0.4.
    int damageApplyCounter = 5;
    float secondLevelTerrainDestroyRadius = 4;

    // Effects when the wand stops, and at the larger explosion: at level 1, and from level 2 on.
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
