/*
 * Gives the base class access to the position relative to the parent: reads come from the
 * transform, writes go through MoveObject.
 */
#include "unused/animations/states/LocalMovementAnimations.h"

#include "foundation/tweens/MoveObject.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Move {

COMPONENT(LocalMovementAnimations)

engine::Vec3 LocalMovementAnimations::Get() const {
    return target->transform.GetPosition();
}

void LocalMovementAnimations::Set(const engine::Vec3& value) {
    GameFlow::MoveObject(*target, value);
}

}
