#pragma once

#include "ui/menu/map/animations/FinishableAnimation.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Move {

/// Moves an object. The positions are relative to its parent.
class LocalMovementAnimations : public Base::FinishableAnimation<engine::SceneObject, engine::Vec3> {
    FIELDS(LocalMovementAnimations, Base::FinishableAnimationBase, target, from, to, playFromCurrentValue)

protected:
    engine::Vec3 Get() const override;
    void Set(const engine::Vec3& value) override;
};

}
