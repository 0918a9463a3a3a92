#pragma once

#include "engine/core/Ref.h"
#include "engine/core/Vec2.h"

namespace engine {

class Collider;

/// Where a ray meets a collider for the first time. A ray that starts inside of one meets it at distance 0.
struct RayHit {
    Ref<Collider> collider;
    Vec2 point;
    Vec2 normal;  // Points out of the collider.
    float distance = 0;
};

}
