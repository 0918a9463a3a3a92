#pragma once

#include "engine/ui/Rectangle.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Scales a figure in proportion to the width of a Rectangle, such as its frame.
class SkeletonGraphicRescaler : public Component {
    FIELDS(SkeletonGraphicRescaler, Component, targetTransform, referencedTransform, initialSize,
           defaultResolution)

public:
    Ref<SceneObject> targetTransform;
    Ref<Rectangle> referencedTransform;
    Vec2 initialSize = {1, 1};  ///< The scale of the figure if the Rectangle has the size defaultResolution.
    Vec2 defaultResolution;

    void OnStart() override { _previous = defaultResolution; }
    void OnFrame() override;

private:
    Vec2 _previous;
};

}
