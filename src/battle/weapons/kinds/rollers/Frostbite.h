#pragma once

#include "battle/weapons/kinds/rollers/FlameWall.h"

namespace GameFlow {

/// A roller that passes through tanks and freezes them: they can't drive until the ice below melts.
class Frostbite : public FlameWall {
    FIELDS(Frostbite, FlameWall)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
