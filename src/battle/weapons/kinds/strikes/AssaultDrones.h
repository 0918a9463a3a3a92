#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// Calls drones. Its sign is heard as soon as it touches the ground.
class AssaultDrones : public Mark {
    FIELDS(AssaultDrones, Mark)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
