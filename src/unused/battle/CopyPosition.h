#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Follows another object, but keeps its own z coordinate.
class CopyPosition : public Component {
    FIELDS(CopyPosition, Component, targetTransform)

public:
    Ref<SceneObject> targetTransform;

    void OnFrame() override;
};

}
