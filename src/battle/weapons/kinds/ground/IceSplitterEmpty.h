#pragma once

#include "battle/weapons/kinds/ground/BlizzardEmpty.h"

namespace GameFlow {

/// Ice that is hard enough to dig.
class IceSplitterEmpty : public BlizzardEmpty {
    FIELDS(IceSplitterEmpty, BlizzardEmpty)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
