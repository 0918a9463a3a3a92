#pragma once

#include "foundation/GameFlow.h"

#include <optional>

namespace engine {
struct RayHit;
}

namespace GameFlow {

/// How far an object must be turned to stand upright on the ground that a ray has hit: 0 on level ground, and
/// if nothing was hit.
float GetGroundSlope(const std::optional<RayHit>& hit);

}
