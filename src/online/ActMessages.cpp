/*
 * Converts an angle around the z axis to a Quaternion and back, and writes a movement message as
 * text.
 */
#include "online/ActMessages.h"

#include <cmath>
#include <numbers>

namespace GameFlow {

Quaternion Quaternion::FromAngle(float degrees) {
    // A quaternion holds half the angle, so dividing by 360 halves it and converts it to radians:
    // 90 degrees give z and w of about 0.707.
    const double half = degrees * std::numbers::pi / 360;
    return {0, 0, float(std::sin(half)), float(std::cos(half))};
}

float Quaternion::ToAngle() const {
    const double degrees = std::atan2(double(z), double(w)) * 360 / std::numbers::pi;
    // Doubling the half angle can give a negative result: z -0.707 and w 0.707 give -90, returned
    // as 270.
    return float(degrees < 0 ? degrees + 360 : degrees);
}

std::string MovementStateChangeMessage::ToString() const {
    const auto write = [](const Vec3& value) {
        return "(" + std::to_string(value.x) + ", " + std::to_string(value.y) + ", " +
               std::to_string(value.z) + ")";
    };
    // The text after Rotation is eulerAngleZ, not the field Rotation.
    return "DriverID: " + DriverID + ", MovingStateType: " + std::to_string(MovingStateType) +
           ", Position: " + write(Position) + ", Rotation: " + std::to_string(eulerAngleZ) +
           ", IsFliped: " + (IsFliped ? "True" : "False");
}

}
