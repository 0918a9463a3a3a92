#pragma once

#include "battle/weapons/kinds/rollers/FlameWall.h"

namespace GameFlow {

/// Slides through everybody. Whom it hugs stands on ice, and cannot drive in the next turn.
class Frostbite : public FlameWall {
    FIELDS(Frostbite, FlameWall)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
