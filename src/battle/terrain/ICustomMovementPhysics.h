#pragma once

namespace GameFlow {

class CollisionInfo;

/// Hears from the flight of a projectile whenever it enters or leaves the ground or a tank.
class ICustomMovementPhysics {
public:
    virtual ~ICustomMovementPhysics() = default;
    virtual void HandleCollision(const CollisionInfo& collision) = 0;  ///< After each of the others.
    virtual void StartCollision(const CollisionInfo& collision) = 0;
    virtual void EndCollision(const CollisionInfo& collision) = 0;
};

}
