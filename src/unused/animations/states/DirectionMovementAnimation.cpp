/*
 * Turns a direction, a speed and a duration into an end point for the base class, in world
 * coordinates.
 */
#include "unused/animations/states/DirectionMovementAnimation.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Move {

COMPONENT(DirectionMovementAnimation)

engine::Vec3 DirectionMovementAnimation::Get() const {
    return target->transform.GetWorldPosition();
}

void DirectionMovementAnimation::Set(const engine::Vec3& value) {
    target->transform.SetWorldPosition(value);
}

engine::Vec3 DirectionMovementAnimation::ToValue() const {
    const float distance = to.GetLength();
    // Dividing by the length leaves only the direction: (0, 2, 0) with speed 3 and length 4 adds
    // 12 to y. A direction of almost zero can't be divided by, so the object stays in place.
    return distance < 0.00001f ? Get() : Get() + to * (speed * length / distance);
}

}
