#pragma once

#include "engine/core/Ref.h"
#include "engine/core/Vec3.h"

#include <vector>

namespace GameFlow {

class CollisionInfo;
class Tank;

/// A projectile as its flight knows it. It hears whenever it enters or leaves the ground or a tank.
class ICustomMovementPhysics {
public:
    virtual ~ICustomMovementPhysics() = default;
    virtual void HandleCollision(const CollisionInfo& collision) = 0;  ///< After each of the others.
    virtual void StartCollision(const CollisionInfo& collision) = 0;
    virtual void EndCollision(const CollisionInfo& collision) = 0;

    /// The tanks in its way. The flight looks for contacts with these only, and takes out whom it has met.
    virtual std::vector<engine::Ref<Tank>>& GetTanksForCheckingCollide() = 0;

    /// Where it was before this step.
    virtual engine::Vec3 GetPreviousPosition() const = 0;

    /// 0 for what a tank fired; parts of a shell count from 1.
    virtual int GetDivideNumber() const = 0;

    /// Its flight begins anew.
    virtual void StopMoving() {}
};

}
