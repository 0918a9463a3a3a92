#pragma once

#include "engine/ui/Rectangle.h"
#include "ui/menu/map/animations/FinishableAnimation.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Move {

/// Moves a part of a window. Positions are measured from the place that the layout gives to this part.
class UIMovementAnimation : public Base::FinishableAnimation<engine::Rectangle, engine::Vec2> {
    FIELDS(UIMovementAnimation, Base::FinishableAnimationBase, target, from, to, playFromCurrentValue)

protected:
    engine::Vec2 Get() const override;
    void Set(const engine::Vec2& value) override;
};

}
