/*
 * Lets the base animation read and write the target's offset, the value that it animates.
 */
#include "foundation/windows/stateanimations/MovementAnimation.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Move {

COMPONENT(MovementAnimation)

engine::Vec2 MovementAnimation::Get() const {
    return target->GetOffset();
}

void MovementAnimation::Set(const engine::Vec2& value) {
    target->SetOffset(value);
}

}
