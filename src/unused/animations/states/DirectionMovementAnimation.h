#pragma once

#include "ui/menu/map/animations/FinishableAnimation.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Move {

/// Moves an object through the world in the direction "to". The distance is the speed times the duration.
class DirectionMovementAnimation : public Base::FinishableAnimation<engine::SceneObject, engine::Vec3> {
    FIELDS(DirectionMovementAnimation, Base::FinishableAnimationBase, target, from, to, playFromCurrentValue,
           speed)

public:
    float speed = 0;  ///< The average speed in units a second.

    void SetSpeed(float value) { speed = value; }

protected:
    engine::Vec3 Get() const override;
    void Set(const engine::Vec3& value) override;
    engine::Vec3 ToValue() const override;
};

}
