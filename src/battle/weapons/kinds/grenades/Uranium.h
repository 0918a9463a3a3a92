#pragma once

#include "battle/weapons/kinds/grenades/Grenade.h"

namespace GameFlow {

/// Leaves something glowing at each bounce, and a whole line of it in the end.
class Uranium : public Grenade {
    FIELDS(Uranium, Grenade, radiationOnTerrainCount, distanceBetweenRadiation)

public:
    int radiationOnTerrainCount = 4;
    float distanceBetweenRadiation = 200;

    void StartMovingAction() override;
    void HandleCollision(const CollisionInfo& collision) override;
    void BeforeDestroyActions() override;
};

}
