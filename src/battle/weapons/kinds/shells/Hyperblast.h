#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Opens a dark mouth that draws everything in, and snaps shut.
class Hyperblast : public WeaponGeneral {
    FIELDS(Hyperblast, WeaponGeneral, explosionSoundDelay, explosionDelay, damageApplyCounter,
           firstLevelTerrainDestroyRadius, secondLevelTerrainDestroyRadius, fourthLevelTerrainDestroyRadius)

public:
    Hyperblast() { actionType = WeaponActionType::Physic; }

    float explosionSoundDelay = 0.4f;  ///< From the last blast to the end.
    float explosionDelay = 0.4f;       ///< Before each blast; multiplied by 0.4.
    int damageApplyCounter = 1;
    float firstLevelTerrainDestroyRadius = 2.5f;
    float secondLevelTerrainDestroyRadius = 3;
    float fourthLevelTerrainDestroyRadius = 3.5f;

    void WeaponLevelActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void PhysicActivity() override;

private:
    Task<> CreateBlackHole();
};

}
