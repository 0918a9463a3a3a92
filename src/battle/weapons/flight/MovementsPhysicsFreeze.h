#pragma once

#include "battle/weapons/flight/MovementsPhysics.h"

namespace GameFlow {

/// The flight of a projectile that keeps its height, or moves only up and down.
class MovementsPhysicsFreeze : public MovementsPhysics {
    FIELDS(MovementsPhysicsFreeze, MovementsPhysics, freezeMoving)

public:
    Vec2 freezeMoving;  ///< The projectile doesn't move along an axis whose value isn't 0.

    void UpdatePosition(float deltaTime) override;
};

}
