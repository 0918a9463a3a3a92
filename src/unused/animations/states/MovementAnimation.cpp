/*
 * Jumps to the start of the movement in world coordinates; without a target, it only stops the
 * animation.
 */
#include "unused/animations/states/MovementAnimation.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Move {

COMPONENT(MovementAnimation)

void MovementAnimation::PlayStartAnimationImmediately() {
    Stop();
    if (target)
        target->GetTransform().SetWorldPosition(engine::Vec3::From(from));
}

}
