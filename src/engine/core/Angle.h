#pragma once

#include <numbers>

namespace engine {

// Angles are in degrees everywhere but in mathematical functions.
constexpr float ToRadians(float degrees) {
    return degrees * std::numbers::pi_v<float> / 180;
}
constexpr float ToDegrees(float radians) {
    return radians * 180 / std::numbers::pi_v<float>;
}

}
