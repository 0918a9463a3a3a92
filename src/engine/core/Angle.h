#pragma once

#include <cmath>
#include <numbers>

namespace engine {

// Convert angles between degrees and radians. Angles are in degrees unless a name or comment says otherwise.
constexpr float ToRadians(float degrees) {
    return degrees * std::numbers::pi_v<float> / 180;
}
constexpr float ToDegrees(float radians) {
    return radians * 180 / std::numbers::pi_v<float>;
}

// For everything that decides a match. Each system's C library rounds std::sin(float) and the like in its own
// way. If the result for a double is rounded to a float, it is the same on all devices.
inline float Sin(float radians) {
    return float(std::sin(double(radians)));
}
inline float Cos(float radians) {
    return float(std::cos(double(radians)));
}
inline float Tan(float radians) {
    return float(std::tan(double(radians)));
}
inline float Atan2(float y, float x) {
    return float(std::atan2(double(y), double(x)));
}

}
