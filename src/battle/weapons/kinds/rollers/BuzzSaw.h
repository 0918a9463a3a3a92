#pragma once

#include "battle/weapons/kinds/rollers/HeavyRoller.h"

namespace GameFlow {

/// Rolls through everybody, and bumps each of them once.
class BuzzSaw : public HeavyRoller {
    FIELDS(BuzzSaw, HeavyRoller, additionalEffect)

public:
    Ref<SceneObject> additionalEffect;  ///< A child, as it looks when rolling to the right.

    void PhysicActivity() override;
    void ExplosionActions() override;
    void BeforeDestroyActions() override;
    void StartCollision(const CollisionInfo& collision) override { CollisionActivity(collision); }
    void CollisionActivity(const CollisionInfo& collision) override;

protected:
    void OnCollision(const CollisionInfo&) override {}
    void OnCollisionWithTank() override {}
    void SetTrailAngle() const;

    std::vector<Ref<Tank>> damagetTanks;
};

}
