#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// One heavy blast. Everybody may look at the cloud for two seconds, and the ground glows for a long time.
class Nuke : public WeaponGeneral {
    FIELDS(Nuke, WeaponGeneral, thirdLevelTerrainDestroyRadius, radiationOnTerraiCount,
           distanceBetweenRadiation, viewSeconds)

public:
    float thirdLevelTerrainDestroyRadius = 5;
    int radiationOnTerraiCount = 8;
    float distanceBetweenRadiation = 100;
    float viewSeconds = 2;

    void WeaponLevelActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void ExplosionActions() override;
};

}
