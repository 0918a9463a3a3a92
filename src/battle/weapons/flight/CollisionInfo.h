#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Ref.h"
#include "engine/core/Vec3.h"

namespace GameFlow {

DECLARE_ENUM(CollideObjectType)
class Tank;

/// A point where a projectile enters or leaves the ground or a tank.
class CollisionInfo {
public:
    engine::Vec3 IntersectionPoint;
    CollideObjectType Type{};
    engine::Ref<Tank> tank;  ///< The tank that was hit. Null for the ground.
};

}
