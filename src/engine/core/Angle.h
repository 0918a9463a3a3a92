#pragma once

#include <numbers>

namespace engine {

// Converts degrees for mathematical functions. Everywhere else angles are in degrees.
constexpr float ToRadians(float degrees) {
    return degrees * std::numbers::pi_v<float> / 180;
}
constexpr float ToDegrees(float radians) {
    return radians * 180 / std::numbers::pi_v<float>;
}

}
