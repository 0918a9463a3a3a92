#pragma once

#include "battle/weapons/kinds/rollers/BuzzSaw.h"

namespace GameFlow {

/// Walks over the ground, drags along whom it meets and leaves its powder behind.
class Tornado : public BuzzSaw {
    FIELDS(Tornado, BuzzSaw, dragSpeed, distanceBetweenEffects)

public:
    float dragSpeed = 750;
    float distanceBetweenEffects = 200;

    void UpdateWeapon(float deltaTime) override;

protected:
    void OnCollision(Tank& tank) override;

private:
    float _lastEffect = 0;
};

}
