#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A part of the battle window that stays over something in the battle. It lies in the middle of a parent
/// that fills the screen.
class WorldSpaceUiBase : public Component {
    FIELDS(WorldSpaceUiBase, Component, offset)

public:
    Vec2 offset;  ///< From its target, in units of the battle.

    void Initialize(const SceneObject& target) { _target = const_cast<SceneObject&>(target); }
    SceneObject* GetTarget() const { return _target.Get(); }

    void OnAfterFrame() override;

    /// The place on the canvas around an object where a point of the battle is seen.
    static Vec2 GetPlace(const SceneObject& object, Vec2 worldPoint);

private:
    Ref<SceneObject> _target;
};

}
