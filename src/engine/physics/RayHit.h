#pragma once

#include "engine/core/Ref.h"
#include "engine/core/Vec2.h"

namespace engine {

class Collider;

/// The first point at which a ray hits a collider. If the ray starts inside of the collider, the distance is
/// 0.
struct RayHit {
    Ref<Collider> collider;
    Vec2 point;
    Vec2 normal;  // Points out of the collider.
    float distance = 0;
};

}
