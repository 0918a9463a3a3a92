#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

/// A part of the battle window that stays over something in the battle, as large at any distance. It lies in
/// the middle of a parent that fills the screen.
class WorldSpaceUiBase : public Component {
    FIELDS(WorldSpaceUiBase, Component, rectTransform, offset, carrier, offsetFromCarrier, isShout)

public:
    Ref<Rectangle> rectTransform;  ///< What moves. Unless set, its own object.
    Vec2 offset;                   ///< From where the target is seen.

    /// Another sign that it stands on as long as that is shown: where that goes, it goes too.
    Ref<WorldSpaceUiBase> carrier;
    Vec2 offsetFromCarrier;
    bool isShout = false;  ///< It finds a place between the others, and moves none of them.

    void Initialize(const SceneObject& target) { _target = const_cast<SceneObject&>(target); }
    SceneObject* GetTarget() const { return _target.Get(); }
    Rectangle& GetPlace() const;

    /// Where the target is seen; for a sign without one, its own place.
    Vec2 GetTargetPlace() const;

    /// What it stands on, or itself.
    const WorldSpaceUiBase* GetCarrier() const;

    void OnAfterFrame() override;

    /// The place on the canvas around an object where a point of the battle is seen.
    static Vec2 CalculatePositionFromGameToGUI(const SceneObject& object, Vec2 worldPoint);

private:
    Ref<SceneObject> _target;
};

}
