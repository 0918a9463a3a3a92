#pragma once

#include "battle/terrain/MovementsPhysics.h"

namespace GameFlow {

/// Flies, but keeps its height, or its place above the ground. Fired nearly straight up it falls like others.
class MovementsPhysicsFreeze : public MovementsPhysics {
    FIELDS(MovementsPhysicsFreeze, MovementsPhysics, freezeMoving)

public:
    Vec2 freezeMoving;  ///< It does not move in directions that are not 0.

    void MovementStart(Vec2 from, Vec2 to) override;
    void UpdatePosition(float deltaTime) override;

private:
    bool _isSteep = false;
};

}
