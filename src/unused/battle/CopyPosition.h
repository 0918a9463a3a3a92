#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Goes wherever something else goes, at its own depth.
class CopyPosition : public Component {
    FIELDS(CopyPosition, Component, targetTransform)

public:
    Ref<SceneObject> targetTransform;

    void OnFrame() override;
};

}
