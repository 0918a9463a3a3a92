#include "battle/terrain/GroundSlope.h"

#include "engine/physics/RayHit.h"

#include <cmath>
#include <numbers>

namespace GameFlow {

float GetGroundSlope(const std::optional<RayHit>& hit) {
    if (!hit || hit->normal == Vec2{})
        return 0;
    return std::atan2(-hit->normal.x, hit->normal.y) * 180 / std::numbers::pi_v<float>;
}

}
