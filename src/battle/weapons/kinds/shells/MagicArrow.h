#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Hangs where it stops, and tries one spell after another before the big one.
class MagicArrow : public WeaponGeneral {
    FIELDS(MagicArrow, WeaponGeneral, explosionDelay, damageApplyCounter, spells,
           secondLevelTerrainDestroyRadius)

public:
    MagicArrow() { actionType = WeaponActionType::Physic; }

    float explosionDelay = 0.4f;  ///< Between the spells; multiplied by 0.4.
    int damageApplyCounter = 5;
    std::vector<WeaponEffectType> spells;  ///< What is seen of them, one after another.
    float secondLevelTerrainDestroyRadius = 4;

    void WeaponLevelActivity() override;
    void PhysicActivity() override;

private:
    Task<> CreateBlackHole();
};

}
