#pragma once

#include "foundation/GameFlow.h"

#include <optional>

namespace engine {
struct RayHit;
class Transform;
}

namespace GameFlow {

/// The rotation in degrees of an object that stands where a ray has hit the ground. 0 without a hit.
float GetGroundSlope(const std::optional<RayHit>& hit);

/// Moves an object up or down onto the surface, and turns it upright to the slope.
void StandOnGround(Transform& transform);

}
