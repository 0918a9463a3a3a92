/*
 * Scales the target from the scale it has when the tween is made. Both x and y end at the same
 * size, and z keeps its value.
 */
#include "foundation/windows/animations/ScaleAnimation.h"

#include "engine/core/Mix.h"

namespace GameFlow::GUI::Canvas::Animations::Scale {

COMPONENT(ScaleAnimation)

std::optional<PropertyTween> ScaleAnimation::AnimationTween() {
    // The check is here because ScaleTween uses the target without testing it.
    return targetTransform ? ScaleTween(targetSize, lenght) : std::nullopt;
}

std::optional<PropertyTween> ScaleAnimation::ScaleTween(float size, float duration) {
    Transform& transform = targetTransform->transform;
    const Vec3 from = transform.GetScale();
    const auto apply = [&transform, from, size](float share) {
        transform.SetScale({Mix(from.x, size, share), Mix(from.y, size, share), from.z});
    };
    return PropertyTween{targetTransform, duration, apply};
}

}
