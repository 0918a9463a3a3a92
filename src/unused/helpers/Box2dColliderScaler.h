#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class BoxCollider;
class Rectangle;
}

namespace GameFlow {

/// Keeps a BoxCollider as large as a Rectangle. Null means the component of its own object.
class Box2dColliderScaler : public Component {
    FIELDS(Box2dColliderScaler, Component, rootTransform, rootCollider)

public:
    Ref<Rectangle> rootTransform;
    Ref<BoxCollider> rootCollider;

    void OnCreate() override;
    void OnAfterFrame() override;
};

}
