#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// The rotation and size of a projectile's picture. The picture points where the projectile flies, but is
/// never upside down.
class ShellPose : public Component {
    FIELDS(ShellPose, Component, spin, isUpright, wobble, wobbleSeconds, pulse, fallsAtRest, heightOnGround)

public:
    float spin = 0;              ///< Degrees a second that the picture turns.
    bool isUpright = false;      ///< The picture stands upright and only faces left or right.
    float wobble = 0;            ///< Degrees that the picture swings to each side.
    float wobbleSeconds = 0.4f;  ///< Duration of one swing or pulse.
    float pulse = 0;             ///< Share by which the picture grows and shrinks.
    /// When the projectile has stopped, its picture falls to the ground and stands there.
    bool fallsAtRest = false;
    /// Height of the picture's middle above the ground when the projectile rolls or has stopped.
    float heightOnGround = 0;

    void OnEnable() override;
    void OnFrame() override;

private:
    bool IsWeaponInAir() const;
    void FallOnGround();
    float StandOnSlope();  ///< Returns the slope in degrees.

    float _seconds = 0;
    Vec3 _scale = {1, 1, 1};
    bool _isCreated = false;
};

}
