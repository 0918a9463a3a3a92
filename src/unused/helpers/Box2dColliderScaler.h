#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class BoxCollider;
class Rectangle;
}

namespace GameFlow {

/// Keeps a box that things bump into as large as a part of the interface. Without other references it takes
/// both from its own object.
class Box2dColliderScaler : public Component {
    FIELDS(Box2dColliderScaler, Component, rootTransform, rootCollider)

public:
    Ref<Rectangle> rootTransform;
    Ref<BoxCollider> rootCollider;

    void OnCreate() override;
    void OnAfterFrame() override;
};

}
