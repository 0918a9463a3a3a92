#pragma once

#include "engine/ui/Rectangle.h"
#include "foundation/windows/stateanimations/FinishableAnimation.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Move {

/// Moves something away from where the layout puts it, or back.
class MovementAnimation : public Base::FinishableAnimation<engine::Rectangle, engine::Vec2> {
    FIELDS(MovementAnimation, Base::FinishableAnimationBase, target, from, to, playFromCurrentValue)

protected:
    engine::Vec2 Get() const override;
    void Set(const engine::Vec2& value) override;
};

}
