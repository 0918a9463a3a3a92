/*
 * Connects FinishableAnimation to the offset of a Rectangle, so the animation leaves the layout's
 * own position alone.
 */
#include "ui/menu/map/animations/UIMovementAnimation.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Move {

COMPONENT(UIMovementAnimation)

engine::Vec2 UIMovementAnimation::Get() const {
    return target->GetOffset();
}

void UIMovementAnimation::Set(const engine::Vec2& value) {
    target->SetOffset(value);
}

}
