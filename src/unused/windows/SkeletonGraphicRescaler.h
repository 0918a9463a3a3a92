#pragma once

#include "engine/ui/Rectangle.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Lets a figure grow and shrink with the width of something that the layout sizes, such as its frame.
class SkeletonGraphicRescaler : public Component {
    FIELDS(SkeletonGraphicRescaler, Component, targetTransform, referencedTransform, initialSize,
           defaultResolution)

public:
    Ref<SceneObject> targetTransform;
    Ref<Rectangle> referencedTransform;
    Vec2 initialSize = {1, 1};  ///< The scale of the figure when the frame has the size below.
    Vec2 defaultResolution;

    void OnStart() override { _previous = defaultResolution; }
    void OnFrame() override;

private:
    Vec2 _previous;
};

}
