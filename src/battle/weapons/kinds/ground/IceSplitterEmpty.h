#pragma once

#include "battle/weapons/kinds/strikes/BlizzardEmpty.h"

namespace GameFlow {

/// An ice cube that freezes tanks like a BlizzardEmpty and also digs a crater.
class IceSplitterEmpty : public BlizzardEmpty {
    FIELDS(IceSplitterEmpty, BlizzardEmpty)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
