#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

/// A part of the battle window that stays over an object of the battle, such as a tank. Its size doesn't
/// depend on the camera. Its parent has to fill the screen, and the part has to lie in the middle of the
/// parent.
class WorldSpaceUiBase : public Component {
    FIELDS(WorldSpaceUiBase, Component, rectTransform, offset)

public:
    /// The rectangle that is moved. By default this is the rectangle of the object with this component.
    Ref<Rectangle> rectTransform;
    /// Distance on the screen from the object of the battle to this part of the window.
    Vec2 offset;

    void Initialize(const SceneObject& target) { _target = const_cast<SceneObject&>(target); }
    Rectangle& GetPlace() const;

    void OnAfterFrame() override;

    /// Converts a point of the battle to a position in the window to which the object belongs.
    static Vec2 CalculatePositionFromGameToGUI(const SceneObject& object, Vec2 worldPoint);

protected:
    /// If the bars at the upper edge of the screen would cover this part, moves it down, but by this distance
    /// at most. Returns how far it has moved.
    float MoveBelowBars(float longest) const;

private:
    Ref<SceneObject> _target;
};

}
