#pragma once

#include "battle/weapons/flight/MovementsPhysics.h"

namespace GameFlow {

/// The flight of a projectile that keeps its height, or moves only up and down. If the projectile was fired
/// nearly straight up, it falls like other projectiles.
class MovementsPhysicsFreeze : public MovementsPhysics {
    FIELDS(MovementsPhysicsFreeze, MovementsPhysics, freezeMoving)

public:
    Vec2 freezeMoving;  ///< The projectile doesn't move along an axis whose value isn't 0.

    void MovementStart(Vec2 from, Vec2 to) override;
    void UpdatePosition(float deltaTime) override;

private:
    bool _isSteep = false;
};

}
