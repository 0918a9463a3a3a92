#pragma once

#include "foundation/GameFlow.h"

#include <optional>

namespace engine {
struct RayHit;
class Transform;
}

namespace GameFlow {

/// How far an object must be turned to stand upright on the ground that a ray has hit: 0 on level ground, and
/// if nothing was hit.
float GetGroundSlope(const std::optional<RayHit>& hit);

/// Puts something onto the surface above or below it, upright to the slope.
void StandOnGround(Transform& transform);

}
