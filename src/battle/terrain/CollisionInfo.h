#pragma once

#include "battle/CollideObjectType.h"
#include "engine/core/Ref.h"
#include "engine/core/Vec3.h"

namespace GameFlow {

class Tank;

/// Where a projectile met the ground or a tank.
class CollisionInfo {
public:
    engine::Vec3 IntersectionPoint;
    CollideObjectType Type = CollideObjectType::None;
    engine::Ref<Tank> tank;  ///< Null for the ground.
};

}
