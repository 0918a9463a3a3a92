#pragma once

#include "foundation/GameFlow.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Rotation {

/// Rotates an object all the time.
class RotationAnimation : public engine::Component {
    FIELDS(RotationAnimation, engine::Component, targetTransform, direction, rotationSpeed)

public:
    engine::Ref<engine::SceneObject> targetTransform;
    float direction = 1;      ///< 1 turns counter-clockwise, -1 clockwise.
    float rotationSpeed = 0;  ///< Degrees a second.

    void OnFrame() override;
};

}
