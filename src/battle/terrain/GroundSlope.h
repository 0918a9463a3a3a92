#pragma once

#include "foundation/GameFlow.h"

#include <optional>

namespace engine {
struct RayHit;
class Transform;
}

namespace GameFlow {

/// Returns the rotation in degrees with which an object stands upright on the ground that a ray has hit. The
/// result is 0 on level ground, and if the ray has hit nothing.
float GetGroundSlope(const std::optional<RayHit>& hit);

/// Moves an object up or down onto the surface, and turns it upright to the slope.
void StandOnGround(Transform& transform);

}
