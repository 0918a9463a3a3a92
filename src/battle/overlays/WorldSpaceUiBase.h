#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

/// A part of the battle window that stays over something in the battle, as large at any distance. It lies in
/// the middle of a parent that fills the screen.
class WorldSpaceUiBase : public Component {
    FIELDS(WorldSpaceUiBase, Component, rectTransform, offset)

public:
    Ref<Rectangle> rectTransform;  ///< What moves. Unless set, its own object.
    Vec2 offset;                   ///< From where the target is seen.

    void Initialize(const SceneObject& target) { _target = const_cast<SceneObject&>(target); }
    Rectangle& GetPlace() const;

    void OnAfterFrame() override;

    /// The place on the canvas around an object where a point of the battle is seen.
    static Vec2 CalculatePositionFromGameToGUI(const SceneObject& object, Vec2 worldPoint);

private:
    Ref<SceneObject> _target;
};

}
