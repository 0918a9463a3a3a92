/*
 * Builds the tween that carries an object to the end point. Start and way are read once, when the
 * tween is made, so later movement of the end point doesn't bend the path.
 */
#include "foundation/windows/animations/MoveToAnimation.h"

#include "engine/core/Mix.h"
#include "foundation/tweens/MoveObject.h"

namespace GameFlow::GUI::Canvas::Animations {

COMPONENT(MoveToAnimation)

std::optional<PropertyTween> MoveToAnimation::AnimationTween() {
    if (!targetTransform)
        return {};
    const Vec3 from = targetTransform->transform.GetPosition();
    const Vec3 way =
        targetTransform->GetParent()->transform.FromWorld(endPoint->transform.GetWorldPosition()) - from;
    const auto apply = [object = targetTransform.Get(), from, way, arc = Vec3::From(arc)](float share) {
        // The arc term is 0 at both ends and full at half way: 4 * 0.5 * 0.5 = 1. At a share of
        // 0.25 it is 0.75.
        MoveObject(*object, from + way * share + arc * (4 * share * (1 - share)));
    };
    return PropertyTween{targetTransform, lenght, apply};
}

}
