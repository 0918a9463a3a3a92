#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// The plain shell: it hits, it bursts. Its crater grows with its level.
class BigShot : public WeaponGeneral {
    FIELDS(BigShot, WeaponGeneral, firstLevelTerrainDestroyRadius, secondLevelTerrainDestroyRadius,
           fourthLevelTerrainDestroyRadius)

public:
    float firstLevelTerrainDestroyRadius = 2.2f;
    float secondLevelTerrainDestroyRadius = 2.4f;
    float fourthLevelTerrainDestroyRadius = 2.7f;

    void WeaponLevelActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
