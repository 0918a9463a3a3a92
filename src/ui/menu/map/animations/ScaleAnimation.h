#pragma once

#include "ui/menu/map/animations/FinishableAnimation.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Scale {

/// An animation that changes the scale of an object.
class ScaleAnimation : public Base::FinishableAnimation<engine::SceneObject, float> {
    FIELDS(ScaleAnimation, Base::FinishableAnimationBase, target, from, to, playFromCurrentValue)

protected:
    float Get() const override;
    void Set(const float& value) override;
};

}
