#pragma once

#include "battle/weapons/kinds/grenades/Grenade.h"

namespace GameFlow {

/// A grenade that leaves a glowing patch on the ground at each bounce, and a row of them where it explodes.
class Uranium : public Grenade {
    FIELDS(Uranium, Grenade, radiationOnTerrainCount, distanceBetweenRadiation)

public:
    int radiationOnTerrainCount = 4;  ///< Number of patches in the row, without the middle one.
    float distanceBetweenRadiation = 200;

    void StartMovingAction() override;
    void HandleCollision(const CollisionInfo& collision) override;
    void BeforeDestroyActions() override;
};

}
