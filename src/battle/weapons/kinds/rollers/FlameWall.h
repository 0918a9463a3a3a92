#pragma once

#include "battle/weapons/kinds/rollers/BuzzSaw.h"

namespace GameFlow {

/// A projectile that rolls over the ground, passes through tanks and splits at the end of its way.
class FlameWall : public BuzzSaw {
    FIELDS(FlameWall, BuzzSaw)

public:
    FlameWall() { actionType = WeaponActionType::Physic; }

    void CollisionActivity(const CollisionInfo& collision) override;
    void PhysicActivity() override;
    void DestroyTerrainActivity() override {}

protected:
    void ActivateOnStart() override {}
};

}
