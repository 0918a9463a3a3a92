#pragma once

#include "engine/ui/Rectangle.h"
#include "ui/menu/map/animations/FinishableAnimation.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Move {

/// Moves something away from where the layout puts it, or back.
class UIMovementAnimation : public Base::FinishableAnimation<engine::Rectangle, engine::Vec2> {
    FIELDS(UIMovementAnimation, Base::FinishableAnimationBase, target, from, to, playFromCurrentValue)

protected:
    engine::Vec2 Get() const override;
    void Set(const engine::Vec2& value) override;
};

}
