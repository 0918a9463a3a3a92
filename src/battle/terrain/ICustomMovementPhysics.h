#pragma once

#include "engine/core/Ref.h"
#include "engine/core/Vec3.h"

#include <vector>

namespace GameFlow {

class CollisionInfo;
class Tank;

/// A projectile as MovementsPhysics uses it. It is told when it enters or leaves the ground or a tank.
class ICustomMovementPhysics {
public:
    virtual ~ICustomMovementPhysics() = default;
    /// Called after StartCollision and EndCollision.
    virtual void HandleCollision(const CollisionInfo& collision) = 0;
    virtual void StartCollision(const CollisionInfo& collision) = 0;
    virtual void EndCollision(const CollisionInfo& collision) = 0;

    /// The tanks in the projectile's way. The flight collides only with these, and removes each tank that it
    /// has hit.
    virtual std::vector<engine::Ref<Tank>>& GetTanksForCheckingCollide() = 0;

    /// The projectile's position before the current step.
    virtual engine::Vec3 GetPreviousPosition() const = 0;

    /// 0 for a projectile that a tank has fired. Its pieces count from 1.
    virtual int GetDivideNumber() const = 0;

    /// Called when the flight is reset.
    virtual void StopMoving() {}
};

}
