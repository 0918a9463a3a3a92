#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that explodes several times where it lands, and then leaves acid on both sides.
class CorosiveShot : public WeaponGeneral {
    FIELDS(CorosiveShot, WeaponGeneral, coroosionDelay, levelSetting, additionalEffectCount,
           distanceeBetweenAdditionalEffect, destroyDelay)

public:
    struct ExplosionsCountOnLevel {
        FIELDS(ExplosionsCountOnLevel, void, explosionsCount)
        int explosionsCount = 2;
    };

    CorosiveShot() { actionType = WeaponActionType::Physic; }

    float coroosionDelay = 0.5f;                              ///< Seconds between two explosions.
    std::vector<ExplosionsCountOnLevel> levelSetting = {{}};  ///< Number of explosions after the first one.
    int additionalEffectCount = 8;                            ///< Number of patches of acid in all.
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
