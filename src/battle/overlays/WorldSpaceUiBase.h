#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

/// A part of the battle window that stays over an object of the battle. Its size doesn't depend on the
/// camera. It has to lie in the middle of a parent that fills the screen.
class WorldSpaceUiBase : public Component {
    FIELDS(WorldSpaceUiBase, Component, rectTransform, offset)

public:
    Ref<Rectangle> rectTransform;  ///< The rectangle that moves. By default this is that of the same object.
    Vec2 offset;                   ///< Distance from the place where the target is seen.

    void Initialize(const SceneObject& target) { _target = const_cast<SceneObject&>(target); }
    Rectangle& GetPlace() const;

    void OnAfterFrame() override;

    /// Returns the place where a point of the battle is seen, on the canvas that contains the object.
    static Vec2 CalculatePositionFromGameToGUI(const SceneObject& object, Vec2 worldPoint);

private:
    Ref<SceneObject> _target;
};

}
