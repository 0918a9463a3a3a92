#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

/// A part of the battle window that stays over an object of the battle, such as a tank. Its size doesn't
/// depend on the camera. Its parent has to fill the screen, and the part has to lie in the middle of the
/// parent. Where the edge of the screen or the health bars would hide the part, or where it would cover its
/// tank or an earlier child of the parent, it moves aside.
class WorldSpaceUiBase : public Component {
    FIELDS(WorldSpaceUiBase, Component, rectTransform, offset)

public:
    /// The rectangle that is moved. By default this is the rectangle of the object with this component.
    Ref<Rectangle> rectTransform;
    /// Distance on the screen from the object of the battle to this part of the window.
    Vec2 offset;

    void Initialize(const SceneObject& target) { _target = const_cast<SceneObject&>(target); }
    void Initialize(Vec2 point) { _point = point; }  ///< Stays over a point of the battle.
    Rectangle& GetPlace() const;

    void OnAfterFrame() override;

    /// Converts a point of the battle to a position in the window to which the object belongs.
    static Vec2 CalculatePositionFromGameToGUI(const SceneObject& object, Vec2 worldPoint);

protected:
    Vec2 _flight;  // Way from the place of this part to the one where its text ends up.

private:
    Rect GetArea() const;         // That of the text at the end of its flight.
    void MoveAside(Vec2 target);  // To the nearest free place. The target is the position of the tank.

    Ref<SceneObject> _target;
    std::optional<Vec2> _point;  // The latest position of the target.
};

}
