#pragma once

#include "battle/weapons/kinds/rollers/HeavyRoller.h"

namespace GameFlow {

/// Rolls through everybody, and bumps each of them once.
class BuzzSaw : public HeavyRoller {
    FIELDS(BuzzSaw, HeavyRoller, additionalEffect)

public:
    Ref<SceneObject> additionalEffect;  ///< A child that fades when it ends.

    void ExplosionActions() override;
    void BeforeDestroyActions() override;
    void StartCollision(const CollisionInfo& collision) override { CollisionActivity(collision); }
    void CollisionActivity(const CollisionInfo& collision) override;

protected:
    void OnCollision(const CollisionInfo&) override {}
    void OnCollisionWithTank() override {}

    std::vector<Ref<Tank>> damagetTanks;
};

}
