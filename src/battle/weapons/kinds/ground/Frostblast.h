#pragma once

#include "battle/weapons/kinds/ground/BlizzardEmpty.h"

namespace GameFlow {

/// Winter breaks out, and spreads along the ground.
class Frostblast : public BlizzardEmpty {
    FIELDS(Frostblast, BlizzardEmpty, distanceeBetweenAdditionalEffect, firstLevelTerrainDestroyRadius,
           firstLevelAdditionalEffectCount, secondLevelTerrainDestroyRadius, secondLevelAdditionalEffectCount,
           fourthLevelTerrainDestroyRadius, fourthLevelAdditionalEffectCount)

public:
    float distanceeBetweenAdditionalEffect = 150;
    float firstLevelTerrainDestroyRadius = 2.5f;
    int firstLevelAdditionalEffectCount = 4;
    float secondLevelTerrainDestroyRadius = 3;
    int secondLevelAdditionalEffectCount = 6;
    float fourthLevelTerrainDestroyRadius = 3.5f;
    int fourthLevelAdditionalEffectCount = 8;

    void WeaponLevelActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
