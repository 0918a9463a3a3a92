#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Bursts, and then fizzes and bursts again. Slime spreads to both sides.
class CorosiveShot : public WeaponGeneral {
    FIELDS(CorosiveShot, WeaponGeneral, coroosionDelay, levelSetting, additionalEffectCount,
           distanceeBetweenAdditionalEffect, destroyDelay)

public:
    struct ExplosionsCountOnLevel {
        FIELDS(ExplosionsCountOnLevel, void, explosionsCount)
        int explosionsCount = 2;
    };

    CorosiveShot() { actionType = WeaponActionType::Physic; }

    float coroosionDelay = 0.5f;                              ///< Between the blasts.
    std::vector<ExplosionsCountOnLevel> levelSetting = {{}};  ///< How many more blasts there are.
    int additionalEffectCount = 8;
    float distanceeBetweenAdditionalEffect = 100;
    float destroyDelay = 0.2f;

    void WeaponLevelActivity() override;
    void PhysicActivity() override;

protected:
    virtual Task<> CorrosiveAction();
    void AddAdditionalEffectOnTerrain() const;

    int damageApplyCounter = 2;
};

}
