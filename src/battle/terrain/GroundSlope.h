#pragma once

#include "foundation/GameFlow.h"

#include <optional>

namespace engine {
struct RayHit;
class Transform;
}

namespace GameFlow {

class TerrainBase;

/// The rotation in degrees of an object that stands where a ray has hit the ground. 0 without a hit.
float GetGroundSlope(const std::optional<RayHit>& hit);

/// The rotation in degrees of an object that lies on the ground and is about as wide as a crate. The
/// position of its middle, x, is in the ground's coordinates.
float GetGroundSlope(const TerrainBase& ground, float x);

/// Moves an object up or down onto the surface, and turns it upright to the slope.
void StandOnGround(Transform& transform);

/// Bends a part of a patch along the surface to both sides of its parent. Takes a point of the part as it
/// would lie on level ground, and returns where it lies now. Both are in the coordinates of the part.
Vec2 BendAlongGround(const SceneObject& part, Vec2 point);

}
