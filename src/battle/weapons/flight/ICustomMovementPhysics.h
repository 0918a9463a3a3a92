#pragma once

#include "engine/core/Ref.h"
#include "engine/core/Vec3.h"

#include <vector>

namespace GameFlow {

class CollisionInfo;
class Tank;

/// A projectile, as MovementsPhysics sees it.
class ICustomMovementPhysics {
public:
    virtual ~ICustomMovementPhysics() = default;

    // StartCollision is called when the projectile enters the ground or a tank, and EndCollision when it
    // comes out again. HandleCollision follows each of these calls.
    virtual void HandleCollision(const CollisionInfo& collision) = 0;
    virtual void StartCollision(const CollisionInfo& collision) = 0;
    virtual void EndCollision(const CollisionInfo& collision) = 0;

    /// The tanks in the projectile's way. The projectile collides only with these, and MovementsPhysics
    /// removes each tank that was hit.
    virtual std::vector<engine::Ref<Tank>>& GetTanksForCheckingCollide() = 0;

    /// The projectile's position before the current physics step.
    virtual engine::Vec3 GetPreviousPosition() const = 0;

    /// The number of a piece, from 1 on. 0 for a projectile that a tank has fired.
    virtual int GetDivideNumber() const = 0;

    virtual void StopMoving() {}  ///< Called only by MovementsPhysics::Reset, so never.
};

}
