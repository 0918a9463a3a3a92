#pragma once

#include "engine/core/Ref.h"
#include "engine/core/Vec2.h"

namespace engine {

class Collider;

/// The first point at which a ray hits a collider.
struct RayHit {
    Ref<Collider> collider;
    Vec2 point;
    Vec2 normal;         // Points out of the collider, or against the ray if it starts inside.
    float distance = 0;  // 0 if the ray starts inside of the collider.
};

}
