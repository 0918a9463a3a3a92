#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// The rotation and size of a projectile's picture. The picture points where the projectile flies, but is
/// never upside down.
class ShellPose : public Component {
    FIELDS(ShellPose, Component, spin, isUpright, wobble, wobbleSeconds, pulse, fallsAtRest, heightOnGround)

public:
    float spin = 0;              ///< Speed at which the picture turns, in degrees a second.
    bool isUpright = false;      ///< If true, the picture stands upright and only faces left or right.
    float wobble = 0;            ///< Angle by which the picture swings to each side, in degrees.
    float wobbleSeconds = 0.4f;  ///< Duration of one swing or pulse in seconds.
    float pulse = 0;             ///< The picture grows and shrinks by this share of its size.
    /// If true, the picture falls to the ground when the projectile has stopped, and stands there.
    bool fallsAtRest = false;
    /// Height of the picture's middle above the ground when the projectile rolls or has stopped.
    float heightOnGround = 0;

    void OnEnable() override;
    void OnFrame() override;

private:
    bool IsWeaponInAir() const;
    void FallOnGround();
    float StandOnSlope();  ///< Tilts the picture with the ground, and returns the slope in degrees.

    float _seconds = 0;
    Vec3 _scale = {1, 1, 1};
    bool _isCreated = false;
};

}
