#pragma once

#include "ui/menu/map/animations/FinishableAnimation.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Move {

/// Moves something through the world: from where it is, in the direction of "to", as far as it gets with its
/// speed.
class DirectionMovementAnimation : public Base::FinishableAnimation<engine::SceneObject, engine::Vec3> {
    FIELDS(DirectionMovementAnimation, Base::FinishableAnimationBase, target, from, to, playFromCurrentValue,
           speed)

public:
    float speed = 0;  ///< Units in a second.

    void SetSpeed(float value) { speed = value; }

protected:
    engine::Vec3 Get() const override;
    void Set(const engine::Vec3& value) override;
    engine::Vec3 ToValue() const override;
};

}
