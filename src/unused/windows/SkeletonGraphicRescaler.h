#pragma once

#include "engine/ui/Rectangle.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Scales an object in proportion to the width of a Rectangle.
class SkeletonGraphicRescaler : public Component {
    FIELDS(SkeletonGraphicRescaler, Component, targetTransform, referencedTransform, initialSize,
           defaultResolution)

public:
    Ref<SceneObject> targetTransform;
    Ref<Rectangle> referencedTransform;
    Vec2 initialSize = {1, 1};  ///< Scale for the size defaultResolution; later the current scale.
    Vec2 defaultResolution;

    void OnStart() override { _previous = defaultResolution; }
    void OnFrame() override;

private:
    Vec2 _previous;
};

}
