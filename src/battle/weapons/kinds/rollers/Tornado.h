#pragma once

#include "battle/weapons/kinds/rollers/BuzzSaw.h"

namespace GameFlow {

/// Walks over the ground, drags along whom it meets and leaves its powder behind.
class Tornado : public BuzzSaw {
    FIELDS(Tornado, BuzzSaw, damagePeriod, dragSpeed, distanceBetweenEffects)

public:
    float damagePeriod = 0.25f;  ///< Seconds until it hurts the same tank again.
    float dragSpeed = 750;
    float distanceBetweenEffects = 200;

    void UpdateWeapon(float deltaTime) override;
    void HandleCollision(const CollisionInfo& collision) override;
    void CollisionActivity(const CollisionInfo&) override {}

private:
    void Drag(Tank& tank) const;

    float _lastEffect = 0;
};

}
