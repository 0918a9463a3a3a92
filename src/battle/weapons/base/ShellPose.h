#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// How a shell holds itself in the air. It points to where it flies, and never lies on its back.
class ShellPose : public Component {
    FIELDS(ShellPose, Component, spin, isUpright, wobble, wobbleSeconds, pulse, fallsAtRest, heightOnGround)

public:
    float spin = 0;          ///< Degrees a second, head over heels.
    bool isUpright = false;  ///< It stands, and only looks to where it flies.
    float wobble = 0;        ///< Swings so many degrees to both sides,
    float wobbleSeconds = 0.4f;
    float pulse = 0;           ///< and grows and shrinks by such a share.
    bool fallsAtRest = false;  ///< Once its weapon stays where it is, it stands upright on the ground below.
    float heightOnGround = 0;  ///< So high its middle is above the ground there, or while its weapon rolls.

    void OnEnable() override;
    void OnFrame() override;

private:
    bool IsWeaponInAir() const;
    void FallOnGround();
    float StandOnSlope();  ///< Returns how far it is turned there.

    float _seconds = 0;
    Vec3 _scale = {1, 1, 1};
    bool _isCreated = false;
};

}
