#pragma once

#include <numbers>

namespace engine {

// Convert angles between degrees and radians. Angles are in degrees unless a name or comment says otherwise.
constexpr float ToRadians(float degrees) {
    return degrees * std::numbers::pi_v<float> / 180;
}
constexpr float ToDegrees(float radians) {
    return radians * 180 / std::numbers::pi_v<float>;
}

}
