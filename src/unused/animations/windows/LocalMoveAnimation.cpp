/*
 * Builds a tween that moves an object from its place at that moment to endPoint, or none without a
 * target.
 */
#include "unused/animations/windows/LocalMoveAnimation.h"

#include "engine/core/Mix.h"
#include "foundation/tweens/MoveObject.h"

namespace GameFlow::GUI::Canvas::Animations {

COMPONENT(LocalMoveAnimation)

std::optional<PropertyTween> LocalMoveAnimation::AnimationTween() {
    if (!targetTransform)
        return {};
    // Start and end are copied when the tween is made, so a new endPoint counts only for the next
    // tween.
    const auto apply = [object = targetTransform.Get(), from = targetTransform->transform.GetPosition(),
                        to = endPoint](float share) { MoveObject(*object, Mix(from, to, share)); };
    return PropertyTween{targetTransform, lenght, apply};
}

}
