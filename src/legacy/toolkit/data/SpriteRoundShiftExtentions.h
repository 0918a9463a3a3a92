/*
 * Rounds each coordinate of a vector down, so -0.5 becomes -1 and not 0.
 */
#pragma once

#include "engine/core/Vec3.h"

#include <cmath>

namespace GameFlow {

class SpriteRoundShiftExtentions {
public:
    static engine::Vec3 FloorVector(const engine::Vec3& vector) {
        return {std::floor(vector.x), std::floor(vector.y), std::floor(vector.z)};
    }
};

}
