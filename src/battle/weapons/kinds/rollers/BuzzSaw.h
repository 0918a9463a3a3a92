#pragma once

#include "battle/weapons/kinds/rollers/HeavyRoller.h"

namespace GameFlow {

/// A HeavyRoller that passes through tanks and hits each of them once.
class BuzzSaw : public HeavyRoller {
    FIELDS(BuzzSaw, HeavyRoller, additionalEffect)

public:
    Ref<SceneObject> additionalEffect;  ///< A part of the saw that fades out when the saw ends.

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
